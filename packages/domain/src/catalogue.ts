/*
 * Maps the slug of each service to the form that citizens fill in, and for some services also to
 * the form that corrects a registered record. Both maps come from bySlug, which turns each form's
 * function into a getter on an object without a prototype, so loading the catalogue builds no
 * form. The getter calls its function at every read; whether two reads give the same object is up
 * to that function. The second map covers five of the thirteen services, so a slug such as
 * "application-for-complaints" finds a form in the first and undefined in the second.
 */
import type { ServiceConfig } from './form-model/types.ts';
import {
  marriageAcknowledgementFormConfig,
  marriageAcknowledgementUpdationFormConfig,
} from './services/acknowledgement/index.ts';
import { codicilRegistrationFormConfig } from './services/codicil/index.ts';
import { complaintFormConfig } from './services/complaint/index.ts';
import { dataAccessFormConfig } from './services/data-access/index.ts';
import { divorceRegistrationFormConfig, divorceRegistrationUpdationFormConfig } from './services/divorce/index.ts';
import { intestateSuccessionFormConfig } from './services/heirs/index.ts';
import { lastWillDeclarationFormConfig } from './services/last-will/index.ts';
import { provisionalLiveInFormConfig } from './services/live-in/provisional/index.ts';
import {
  liveInRelationshipFormConfig,
  liveInRelationshipUpdationFormConfig,
} from './services/live-in/statement/index.ts';
import { liveInTerminationFormConfig } from './services/live-in/termination/index.ts';
import { marriageRegistrationFormConfig, marriageRegistrationUpdationFormConfig } from './services/marriage/index.ts';
import { willRegistrationFormConfig, willRegistrationUpdationFormConfig } from './services/will/index.ts';
import { willRevocationFormConfig } from './services/will-revocation/index.ts';

/**
 * The first half promises a form for each slug written in the catalogue; the second lets any other
 * string be asked for, with undefined as a possible result. So
 * serviceConfigs['application-for-will'] can be used at once, while serviceConfigs[slug] with a
 * slug from an address must be checked first. Without the second half, such a lookup by a plain
 * string would not type-check.
 */
type BySlug<Slug extends string> = Record<Slug, ServiceConfig> & Partial<Record<string, ServiceConfig>>;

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
  'application-for-registration-of-marriage': marriageRegistrationFormConfig,
  'acknowledgement-of-registered-marriage': marriageAcknowledgementFormConfig,
  'application-for-live-in-relationship': liveInRelationshipFormConfig,
  'application-for-registration-of-divorce': divorceRegistrationFormConfig,
  'application-termination-of-live-in-relationship': liveInTerminationFormConfig,
  'application-for-will': willRegistrationFormConfig,
  'application-for-intestate-succession': intestateSuccessionFormConfig,
  'application-for-access-data-information': dataAccessFormConfig,
  'application-for-complaints': complaintFormConfig,
  'provisional-live-in-registration': provisionalLiveInFormConfig,
  'application-for-codocil-registration': codicilRegistrationFormConfig,
  'application-for-revocation-registration': willRevocationFormConfig,
  'application-for-declaration-of-last-registered': lastWillDeclarationFormConfig,
});

/** The forms in which a registered record is corrected. */
export const updationServiceConfigs = bySlug({
  'application-for-registration-of-marriage': marriageRegistrationUpdationFormConfig,
  'acknowledgement-of-registered-marriage': marriageAcknowledgementUpdationFormConfig,
  'application-for-registration-of-divorce': divorceRegistrationUpdationFormConfig,
  'application-for-live-in-relationship': liveInRelationshipUpdationFormConfig,
  'application-for-will': willRegistrationUpdationFormConfig,
});
