import LayoutList from 'lucide-react-native/icons/layout-list';
import { Heading, Page } from '../kit/screen.tsx';
import { ServicesList } from './services-list.tsx';

export const Services = () => (
  <Page>
    <Heading icon={LayoutList} title="Services" />
    <ServicesList />
  </Page>
);
