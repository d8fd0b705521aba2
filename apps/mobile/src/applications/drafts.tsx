import FileText from 'lucide-react-native/icons/file-text';
import { Screen } from '../kit/screen.tsx';

export const Drafts = () => (
  <Screen icon={FileText} title="Drafts">
    {null}
  </Screen>
);
