/*
 * Holds the services screen and its list, which other screens can show too, cut short by
 * maxServices. Both uses ask through useServices, under one query key.
 */
import LayoutList from 'lucide-react-native/icons/layout-list';
import { CardList } from '../kit/card-list.tsx';
import { PictureCardPlaceholder } from '../kit/picture-card-placeholder.tsx';
import { Heading, ScrollingScreen } from '../kit/screen.tsx';
import { ServiceCard } from './service-card.tsx';
import { useServices } from './use-services.ts';

/** Never scrolls by itself: both screens that show it scroll as a whole. */
export const ServicesList = ({ maxServices = Number.POSITIVE_INFINITY }: { maxServices?: number }) => (
  <CardList
    query={useServices()}
    renderCard={(service) => <ServiceCard service={service} />}
    placeholder={<PictureCardPlaceholder />}
    max={maxServices}
  />
);

/**
 * Gives the list no maxServices, so its limit stays at infinity here.
 */
export const Services = () => (
  <ScrollingScreen>
    <Heading icon={LayoutList} title="Services" />
    <ServicesList />
  </ScrollingScreen>
);
