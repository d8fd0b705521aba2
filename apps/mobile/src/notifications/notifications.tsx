import Bell from 'lucide-react-native/icons/bell';
import { Screen } from '../kit/screen.tsx';

export const Notifications = () => (
  <Screen icon={Bell} title="Notifications">
    {null}
  </Screen>
);
