import FilePen from 'lucide-react-native/icons/file-pen';
import { Screen } from '../kit/screen.tsx';

export const Clarifications = () => (
  <Screen icon={FilePen} title="Application for Clarifications">
    {null}
  </Screen>
);
