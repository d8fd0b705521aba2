/*
 * Puts the list of certificates, without a limit, on a screen of its own.
 */
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import { Screen } from '../kit/screen.tsx';
import { Certificates } from './certificates.tsx';

export const CertificatesScreen = () => (
  <Screen icon={ShieldCheck} title="Certificates">
    <Certificates />
  </Screen>
);
