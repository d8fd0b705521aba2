import type { ServiceConfig } from './form-model/types.ts';
import { complaintFormConfig } from './services/complaint/index.ts';
import { provisionalLiveInFormConfig } from './services/live-in/provisional/index.ts';
import {
  liveInRelationshipFormConfig,
  liveInRelationshipUpdationFormConfig,
} from './services/live-in/statement/index.ts';
import { liveInTerminationFormConfig } from './services/live-in/termination/index.ts';

type BySlug<Slug extends string> = Record<Slug, ServiceConfig> & Record<string, ServiceConfig>;

/**
 * The forms by their services' slugs, each built when it is first read. Slugs come from outside: any other than these
 * finds nothing, "constructor" too.
 */
const bySlug = <Slug extends string>(forms: Record<Slug, () => ServiceConfig>): BySlug<Slug> =>
  Object.create(
    null,
    Object.fromEntries(
      Object.entries<() => ServiceConfig>(forms).map(([slug, get]) => [slug, { get, enumerable: true }]),
    ),
  );

/** The application form of each service. */
export const serviceConfigs = bySlug({
  'application-for-complaints': complaintFormConfig,
  'application-for-live-in-relationship': liveInRelationshipFormConfig,
  'application-termination-of-live-in-relationship': liveInTerminationFormConfig,
  'provisional-live-in-registration': provisionalLiveInFormConfig,
});

/** The forms in which a registered record is corrected. */
export const updationServiceConfigs = bySlug({
  'application-for-live-in-relationship': liveInRelationshipUpdationFormConfig,
});
