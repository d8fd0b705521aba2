import { all, has, is } from '../../../form-kit/conditions.ts';
import { declaration, heading, image, type Subform, select, text } from '../../../form-kit/fields.ts';
import { serviceForm } from '../../../form-kit/service-form.ts';
import { REQUIRED } from '../../../records/plain-errors.ts';
import { HOME_STATE_OPTION } from '../../../records/values.ts';
import { inSteps } from '../layout.ts';
import { man } from '../partner/man.ts';
import { permanentAddress } from '../partner/permanent-address.ts';
import { woman } from '../partner/woman.ts';
import { closed, registeredStatement } from '../registered-statement.ts';
import { isOutside, isWithin } from '../statement/conditions.ts';
import { formats } from './formats.ts';
import { householdOutside } from './household-outside.ts';
import { householdWithin } from './household-within.ts';
import { registeredDetails, registeredPartner } from './registered.ts';

const request = (): Subform => ({
  id: 'registrationDetails',
  name: 'Registration Deatils',
  fields: [
    select(
      'provisionalCertificateActionRequest',
      'Select the option against Provisional Registration',
      {
        'update-provisional-certificate': 'Update Provisional Certificate to Registration Certificate',
        'request-extention': 'Request Extension for Provisional Certificate',
      },
      { needed: REQUIRED },
    ),
    ...registeredStatement(
      text('provisionalRegistrationNumber', 'Provisional Registration Number', {
        when: has('provisionalCertificateActionRequest'),
        colSpan: 6,
        needed: REQUIRED,
      }),
    ),
  ],
});

const photos = (): Subform => ({
  id: 'documents',
  name: 'Documents',
  fields: [image('womanPhoto', "Woman's Passport Size Photo"), image('manPhoto', "Man's Passport Size Photo")],
});

const declarations = (): Subform => ({
  id: 'declaration-details',
  name: 'Declaration Details',
  fields: [
    heading('declarationCheckbox', 'We hereby declare and solemnly affirm that-', { optional: false }),
    declaration(
      'firstDeclarationCheckbox',
      'The information given as part of this registration process and in the enclosed documents are true and the documents attached thereof are not forged or fabricated to the best of our knowledge and belief.',
      { needed: REQUIRED, neededWhen: ({ here }) => here.firstDeclarationCheckbox === undefined },
    ),
  ],
});

const isUpdate = is('provisionalCertificateActionRequest', 'update-provisional-certificate');

/** A couple that was registered for the time being gives its household, or asks for more time. */
export const provisionalLiveInFormConfig = serviceForm(() => {
  const form = inSteps({
    registrationDetails: { subforms: [request(), registeredDetails()] },
    'woman-details': {
      subforms: [
        { id: 'woman-details', name: "Woman's Details", fields: registeredPartner(woman, 'updateProvisionalWomanAge') },
        closed(permanentAddress(woman)),
      ],
    },
    'man-details': {
      subforms: [
        { id: 'man-details', name: "Man's Details", fields: registeredPartner(man, 'updateProvisionalManAge') },
        closed(permanentAddress(man)),
      ],
    },
    'address-of-shared-household-within-veldoria': {
      subforms: [householdWithin()],
      when: all(isUpdate, isWithin),
    },
    addressOfSharedHouseholdOutsideVeldoria: { subforms: [householdOutside()], when: all(isUpdate, isOutside) },
    documents: { subforms: [closed(photos())], description: 'Description' },
    'declaration-details': { subforms: [declarations()], name: 'Declaration' },
  });
  return {
    ...form,
    formats: formats(),
    defaults: { provisionalWithinVDState: HOME_STATE_OPTION },
  };
});
