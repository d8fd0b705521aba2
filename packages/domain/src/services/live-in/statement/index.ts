import { all, any, has } from '../../../form-kit/conditions.ts';
import { type Field, image, type Subform } from '../../../form-kit/fields.ts';
import { ids } from '../../../form-kit/ids.ts';
import { once } from '../../../form-kit/once.ts';
import { amend } from '../../../form-kit/revise.ts';
import { serviceForm } from '../../../form-kit/service-form.ts';
import { createFormUpdationConfig } from '../../../form-model/create.ts';
import { REQUIRED } from '../../../records/plain-errors.ts';
import { dateTimeText, HOME_STATE_OPTION } from '../../../records/values.ts';
import { intendedOutside } from '../household/intended-outside.ts';
import { intendedWithin } from '../household/intended-within.ts';
import { sharedOutside } from '../household/shared-outside.ts';
import { sharedWithin } from '../household/shared-within.ts';
import { inSteps } from '../layout.ts';
import { SUPREME_COURT } from '../partner/decree.ts';
import { details } from '../partner/details.ts';
import { man } from '../partner/man.ts';
import { parents } from '../partner/parents.ts';
import { isOfAge, isYoung } from '../partner/partner.ts';
import { permanentAddress } from '../partner/permanent-address.ts';
import { woman } from '../partner/woman.ts';
import { children } from './children.ts';
import { HOUSEHOLDS } from './conditions.ts';
import { declarations } from './declarations.ts';
import { formats, sparse } from './formats.ts';
import { prohibitedRelationship } from './prohibited-relationship.ts';
import { ownershipRules, registration } from './registration.ts';

const areOfAge = all(isOfAge(woman), isOfAge(man));

/** How to reach a family goes when it is no longer asked for. */
const whileAsked = (field: Field): Field => ({
  ...field,
  onAnyChange(editor) {
    const told = editor.here[field.id] as string | unknown[] | undefined;
    if (told?.length && (areOfAge(editor) || !field.when!(editor))) editor.clear(field.id);
  },
});

const parentsOfPartners = (): Subform => ({
  id: 'parents-guardian-details',
  name: 'Parents/Guardian Details',
  fields: [...parents(woman), ...parents(man)].map(whileAsked),
});

const photos = (): Subform => ({
  id: 'documents',
  name: 'Documents',
  fields: [
    image('womanPhoto', "Woman's Passport Size Photo", { needed: REQUIRED }),
    image('manPhoto', "Man's Passport Size Photo", { needed: REQUIRED }),
  ],
});

const spaced = { name: 'Select Police Station / Patwari Chowki' };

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
      parentsGuardianDetails: { subforms: [parentsOfPartners()], when: any(isYoung(woman), isYoung(man)) },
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

const [supremeCourt] = SUPREME_COURT;

export const liveInRelationshipFormConfig = serviceForm(() => {
  const form = layout();
  return {
    ...form,
    formats: formats(form.subforms),
    kinds: { date: dateTimeText },
    sparse,
    rules: ownershipRules,
    defaults: {
      womanDivorceeSupremeCourtNameSelection: supremeCourt,
      womanNullitySupremeCourtNameSelection: supremeCourt,
      manNullitySupremeCourtNameSelection: supremeCourt,
      manDivorceeSupremeCourtNameSelection: supremeCourt,
      sharedHouseVDState: HOME_STATE_OPTION,
      intendedSharedHouseVDState: HOME_STATE_OPTION,
    },
  };
});

/** What can be corrected in a registered statement. */
export const liveInRelationshipUpdationFormConfig = once(() =>
  createFormUpdationConfig(
    liveInRelationshipFormConfig(),
    ids`womanReligion womanSpecifyReligion womanMobileNumber manReligion manSpecifyReligion manMobileNumber`,
  ),
);
