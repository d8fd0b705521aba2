/*
 * Builds the form with which a couple states its live-in relationship, and a smaller form for
 * correcting a registered statement. The steps and their subforms come from `layout`, the demands
 * made on the answers from `asks`, and both call the same builders, so a field's wording and its
 * demand have one source. Conditions decide which household steps apply, and `asks` repeats these
 * conditions around the matching demands. Answers prefilled by the form are set beside them. The
 * correction form is derived from the finished statement form, so a changed field reaches it too.
 */
import { any, has } from '../../../form-kit/conditions.ts';
import { ids } from '../../../form-kit/ids.ts';
import { once } from '../../../form-kit/once.ts';
import { amend } from '../../../form-kit/revise.ts';
import { demands, given, type Rule } from '../../../form-kit/rules.ts';
import { serviceForm } from '../../../form-kit/service-form.ts';
import { createFormUpdationConfig } from '../../../form-model/create.ts';
import { HOME_STATE_OPTION } from '../../../records/values.ts';
import { HOUSEHOLDS } from '../conditions.ts';
import { intendedOutside } from '../household/intended-outside.ts';
import { demandsOfIntendedWithin, intendedWithin } from '../household/intended-within.ts';
import { sharedOutside } from '../household/shared-outside.ts';
import { demandsOfSharedWithin, sharedWithin } from '../household/shared-within.ts';
import { inSteps } from '../layout.ts';
import { SUPREME_COURT } from '../partner/decree.ts';
import { demandsOfDetails, details } from '../partner/details.ts';
import { man } from '../partner/man.ts';
import { parentsOfPartners } from '../partner/parents.ts';
import { isYoung } from '../partner/partner.ts';
import { demandsOfPermanentAddress, permanentAddress } from '../partner/permanent-address.ts';
import { demandsOfResidency } from '../partner/residency.ts';
import { woman } from '../partner/woman.ts';
import { photos } from '../photos.ts';
import { children } from './children.ts';
import { declarations, demandsOfDeclarations } from './declarations.ts';
import { formats, kinds, required, sparse } from './formats.ts';
import { prohibitedRelationship } from './prohibited-relationship.ts';
import { location, registration } from './registration.ts';

/**
 * Used for the parents' step and again for the demands on its fields. The two uses have to agree:
 * if the demand held where the step is hidden, people would be told of missing answers that they
 * have no place to give.
 */
const isEitherYoung = any(isYoung(woman), isYoung(man));

/**
 * One label shared by three police station questions, two about shared households and one about
 * the woman's permanent address.
 */
const spaced = { name: 'Select Police Station / Patwari Chowki' };

/**
 * Keys of the first object are steps, in the order shown; the second object rewords single fields
 * by id. The legal guardian's name is reworded inside the woman's step instead, because the
 * parents' step has a field with the same id that keeps its own words, "Name of the Legal
 * Guardian". Steps without `when` carry no condition here. Subforms are built anew at each call.
 */
const layout = () =>
  inSteps(
    {
      'registration-details': {
        subforms: [registration()],
        description: 'Select the registration type for live-in relationship',
      },
      'women-details': {
        subforms: [
          {
            id: 'women-details',
            name: "Woman's Details",
            fields: amend(details(woman), {
              womanGuardianAadhaarName: { name: "Legal Guardian's name as per her / his Aadhaar" },
            }),
          },
          permanentAddress(woman),
        ],
      },
      'man-details': {
        subforms: [{ id: 'man-details', name: "Man's Details", fields: details(man) }, permanentAddress(man)],
      },
      parentsGuardianDetails: { subforms: [parentsOfPartners()], when: isEitherYoung },
      sharedHouseHoldDetailsWithinVD: { subforms: [sharedWithin()], when: HOUSEHOLDS.sharedWithin },
      sharedHouseHoldDetailsOutsideVD: { subforms: [sharedOutside()], when: HOUSEHOLDS.sharedOutside },
      detailsOfIntendedSharedHousehold: { subforms: [intendedWithin()], when: HOUSEHOLDS.intendedWithin },
      detailsOfIntendedSharedHouseholdOutsideVeldoria: {
        subforms: [intendedOutside()],
        name: 'Details of Intended Shared Household outside Veldoria',
        when: HOUSEHOLDS.intendedOutside,
      },
      detailsOfChildren: { subforms: [children()], when: has('liveInStatus') },
      declarationForProhibitedRelationship: {
        subforms: [prohibitedRelationship()],
        description: 'Whether the partners related to each other before the relationship',
      },
      documents: { subforms: [photos()], description: 'Description' },
      declaration: { subforms: [declarations()], description: 'Description' },
    },
    {
      womanVdPermanentPoliceStationType: spaced,
      sharedHouseVDPoliceStationType: spaced,
      sharedHouseOtherPoliceStationType: spaced,
      sharedHouseOtherCity: { name: 'City/ Town', placeholder: 'City/Town' },
    },
  );

/** What is asked of a statement, in the order in which people are told. */
const asks = (): Rule[] => [
  demands(location()),
  demandsOfResidency(woman),
  demandsOfResidency(man),
  ...demandsOfDetails(woman),
  ...demandsOfDetails(man),
  demandsOfPermanentAddress(woman),
  demandsOfPermanentAddress(man),
  given(HOUSEHOLDS.sharedWithin, demandsOfSharedWithin()),
  given(HOUSEHOLDS.sharedOutside, demands(sharedOutside().fields)),
  given(HOUSEHOLDS.intendedWithin, demandsOfIntendedWithin()),
  given(HOUSEHOLDS.intendedOutside, demands(intendedOutside().fields)),
  given(isEitherYoung, demands(parentsOfPartners().fields)),
  demands(children().fields),
  demands(prohibitedRelationship().fields),
  demandsOfDeclarations(),
];

/**
 * Takes the first entry of the list; the four court questions below start with it.
 */
const [supremeCourt] = SUPREME_COURT;

/**
 * The configuration is handed over as a function and read by calling the export. `defaults`
 * prefill the form but do not stand in for an answer in validation: an annulment checked without a
 * court name is still told "Supreme court name is required". The two household States are defaults
 * that handlers in `registration.ts` write again after a reset has emptied them, so a change of
 * the home state option has to reach both places.
 */
export const liveInRelationshipFormConfig = serviceForm(() => ({
  ...layout(),
  formats: formats(),
  required,
  kinds,
  sparse,
  asks: asks(),
  defaults: {
    womanDivorceeSupremeCourtNameSelection: supremeCourt,
    womanNullitySupremeCourtNameSelection: supremeCourt,
    manNullitySupremeCourtNameSelection: supremeCourt,
    manDivorceeSupremeCourtNameSelection: supremeCourt,
    sharedHouseVDState: HOME_STATE_OPTION,
    intendedSharedHouseVDState: HOME_STATE_OPTION,
  },
}));

/** What can be corrected in a registered statement. */
export const liveInRelationshipUpdationFormConfig = once(() =>
  createFormUpdationConfig(
    liveInRelationshipFormConfig(),
    ids`womanReligion womanSpecifyReligion womanMobileNumber manReligion manSpecifyReligion manMobileNumber`,
  ),
);
