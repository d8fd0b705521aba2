/*
 * Draws the service cards that useServices fetches, with a plain picture as placeholder; without
 * maxServices the limit passed to CardList is infinity, which is no limit.
 */
import { CardList } from '../kit/card-list.tsx';
import { PicturePlaceholder } from '../kit/picture-placeholder.tsx';
import { ServiceCard } from './service-card.tsx';
import { useServices } from './use-services.ts';

export const ServicesList = ({ maxServices = Number.POSITIVE_INFINITY }: { maxServices?: number }) => (
  <CardList
    query={useServices()}
    renderCard={(service) => <ServiceCard service={service} />}
    placeholder={<PicturePlaceholder />}
    max={maxServices}
  />
);
