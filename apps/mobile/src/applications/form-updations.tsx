import Pen from 'lucide-react-native/icons/pen';
import { Screen } from '../kit/screen.tsx';

export const FormUpdations = () => (
  <Screen icon={Pen} title="Update form details">
    {null}
  </Screen>
);
