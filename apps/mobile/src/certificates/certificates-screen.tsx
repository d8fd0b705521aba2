import ShieldCheck from 'lucide-react-native/icons/shield-check';
import { Screen } from '../kit/screen.tsx';

export const CertificatesScreen = () => (
  <Screen icon={ShieldCheck} title="Certificates">
    {null}
  </Screen>
);
