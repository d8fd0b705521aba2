/*
 * Assembles the configuration of the termination form: its steps, the value checks, the required
 * ids and the demands. The first step settles who submits and which registration is meant, and
 * those answers steer later parts, such as whose e-KYC is asked and which declarations appear.
 * Subforms that come from the registration are mostly wrapped in closed, while the end of the
 * relationship, the pregnancy question and the declarations are not. The demands are built by
 * calling the same builders again, so the steps and the rules follow from one definition.
 */
import { has } from '../../../form-kit/conditions.ts';
import { file, type Subform, select, text, YES_NO } from '../../../form-kit/fields.ts';
import { ids } from '../../../form-kit/ids.ts';
import { alike } from '../../../form-kit/revise.ts';
import { demands, given, type Rule } from '../../../form-kit/rules.ts';
import { serviceForm } from '../../../form-kit/service-form.ts';
import { HOUSEHOLDS } from '../conditions.ts';
import { intendedOutside } from '../household/intended-outside.ts';
import { intendedWithin } from '../household/intended-within.ts';
import { sharedOutside } from '../household/shared-outside.ts';
import { sharedWithin } from '../household/shared-within.ts';
import { inSteps } from '../layout.ts';
import { man } from '../partner/man.ts';
import { parentsOfPartners } from '../partner/parents.ts';
import { woman } from '../partner/woman.ts';
import { photos } from '../photos.ts';
import { closed, registeredStatement } from '../registered-statement.ts';
import { sparse } from '../statement/formats.ts';
import { location } from '../statement/registration.ts';
import { endAndChildren, registeredChildren } from './children.ts';
import { declarations } from './declarations.ts';
import { formats, required } from './formats.ts';
import { demandsOfForeigner, demandsOfSubmitter, detailsOf, isEitherUpTo21, theMan, theWoman } from './partner.ts';
import { permanentAddress } from './permanent-address.ts';

/**
 * The option keys are compared elsewhere, so renaming one means changing those conditions too. On
 * woman, her identity is taken anew and the man's registered identity is shown, as his other is
 * woman. On both, the two are identified anew and neither registered identity is shown. The
 * declarations follow the same answer.
 */
const submitters = (): Subform => ({
  id: 'statement-details',
  name: 'Statement Details',
  fields: [
    select(
      'terminationStatement',
      'Person(s) submitting the statement of termination of live-in relationship',
      { woman: 'Woman', man: 'Man', both: ' Both partners jointly' },
      { optional: true },
    ),
  ],
});

/**
 * Besides the number field, registeredStatement gets the ids of both partners' ages today,
 * womanTerminationAge and manTerminationAge. The conditions on parents and guardians read these
 * same ids, so they come from theWoman and theMan rather than being typed here.
 */
const registration = (): Subform => ({
  id: 'auto-fetch',
  name: 'Live-in Registration Number',
  fields: registeredStatement(
    text('liveinRegistrationNo', 'Registration Number of statement of live-in relationship', {
      placeholder: 'Registration Number',
    }),
    theWoman.age,
    theMan.age,
  ),
});

/**
 * Shares a step with endAndChildren but is a subform of its own. asks builds no demand from it, so
 * the question may stay unanswered.
 */
const pregnancy = (): Subform => ({
  id: 'current-pragnancy-status',
  name: 'Current Pregnancy Details',
  fields: [
    select('currentPregnancyStatus', 'Whether it is known that the female partner is currently Pregnant?', YES_NO, {
      optional: true,
    }),
  ],
});

/** What is asked of a termination, in the order in which people are told. */
const asks = (): Rule[] => [
  ...[theWoman, theMan].map(demandsOfSubmitter),
  ...[theWoman, theMan].flatMap((submitter) => {
    // The address's condition sits on its subform and not on its fields, so both parts are taken
    // out here.
    const { when, fields } = permanentAddress(submitter.partner);
    // given carries the subform's condition over to the rule; without it, the address would be
    // demanded of a partner who never sees it. The assertion is there because a subform's when may
    // be undefined by type. The demands on a foreigner follow directly, so each partner's messages
    // stay together.
    return [given(when!, demands(fields)), demandsOfForeigner(submitter)];
  }),
  demands(endAndChildren().fields),
  demands(declarations().fields),
];

/**
 * Everything is built inside the callback, with fresh fields from the builders, so no field
 * objects are shared between the steps and the rules made by asks.
 */
export const liveInTerminationFormConfig = serviceForm(() => {
  // The keys are the steps' ids and their order is the order of the steps. A step with when
  // depends on earlier answers: the parents on either partner's age today, the children on
  // liveInStatus, the four household steps on HOUSEHOLDS. The second argument changes single
  // fields by id, whichever step they are in.
  const form = inSteps(
    {
      'statement-details-details': {
        subforms: [
          submitters(),
          registration(),
          closed({ id: 'registration-details', name: 'Previous Registration Details', fields: location() }),
        ],
        name: 'Statement and Registration Details',
        description: 'Statement for Termination of Live-in Relationship',
      },
      'women-details': {
        subforms: [
          { id: 'women-details', name: "Woman's Details", fields: detailsOf(theWoman) },
          permanentAddress(woman),
        ],
        description: 'Provide the Details of Woman',
      },
      'man-details': {
        subforms: [{ id: 'man-details', name: "Man's Details", fields: detailsOf(theMan) }, permanentAddress(man)],
        description: 'Provide the Details of Man',
      },
      parentsGuardianDetails: {
        subforms: [closed(parentsOfPartners())],
        name: 'Parents/ Guardian Details',
        description: 'Provide Parents/ Guardian Details',
        when: isEitherUpTo21,
      },
      detailsOfChildren: {
        subforms: [registeredChildren()],
        description: 'Provide the Details of children (if Any)',
        when: has('liveInStatus'),
      },
      sharedHouseHoldDetailsWithinVD: {
        subforms: [closed(sharedWithin(true))],
        description: 'Provide the Details of Shared Household within Veldoria',
        when: HOUSEHOLDS.sharedWithin,
      },
      sharedHouseHoldDetailsOutsideVD: {
        subforms: [closed(sharedOutside(true))],
        description: 'Provide the Details of Shared Household Details outside Veldoria within Bharat',
        when: HOUSEHOLDS.sharedOutside,
      },
      detailsOfIntendedSharedHousehold: {
        subforms: [intendedWithin(true)],
        description: 'Provide the Details of Intended Shared Household',
        when: HOUSEHOLDS.intendedWithin,
      },
      detailsOfIntendedSharedHouseholdOutsideVeldoria: {
        subforms: [closed(intendedOutside())],
        name: 'Details of Intended Shared Household outside Veldoria',
        description: 'Provide the Details of Intended Shared Household outside Veldoria',
        when: HOUSEHOLDS.intendedOutside,
      },
      'termination-and-children-details': {
        subforms: [endAndChildren(), pregnancy()],
        description: 'Provide the Details of termination and details of children that were not provided earlier',
      },
      documents: {
        subforms: [closed(photos(file))],
        description: 'Description',
      },
      declaration: {
        subforms: [declarations()],
        description: 'Details of termination and details of children that were not provided earlier',
      },
    },
    {
      ...alike(ids`sharedHouseVDTenantTenancyPurpose intendedSharedHouseVDTenantTenancyPurpose`, {
        placeholder: 'Relation with Relative',
      }),
      manParentAadhaarAddress: { maxLength: 12 },
    },
  );
  // asks goes along already built, while sparse comes from the statement's own formats and is
  // shared with it.
  return { ...form, formats: formats(), required, sparse, asks: asks() };
});
