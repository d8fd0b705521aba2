import LayoutList from 'lucide-react-native/icons/layout-list';
import { Screen } from '../kit/screen.tsx';

export const Services = () => (
  <Screen icon={LayoutList} title="Services">
    {null}
  </Screen>
);
