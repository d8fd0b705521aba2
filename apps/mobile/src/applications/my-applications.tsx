import Files from 'lucide-react-native/icons/files';
import { Screen } from '../kit/screen.tsx';

export const MyApplications = () => (
  <Screen icon={Files} title="My Applications">
    {null}
  </Screen>
);
