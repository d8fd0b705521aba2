/*
 * Puts together the form with which a provisionally registered couple either updates to a full
 * certificate or requests an extension. The first step takes that choice and the registration
 * number and shows the registered details; the partners' steps, one household step, the photos and
 * the declaration follow. The choice, together with where the couple lives, decides whether a
 * household step appears, and the same conditions guard the demands on its answers.
 */
import { all, has, is } from '../../../form-kit/conditions.ts';
import { declaration, heading, type Subform, select, text } from '../../../form-kit/fields.ts';
import { demands, given } from '../../../form-kit/rules.ts';
import { serviceForm } from '../../../form-kit/service-form.ts';
import { HOME_STATE_OPTION } from '../../../records/values.ts';
import { isOutside, isWithin } from '../conditions.ts';
import { inSteps } from '../layout.ts';
import { man } from '../partner/man.ts';
import { woman } from '../partner/woman.ts';
import { photos } from '../photos.ts';
import { closed, registeredStatement } from '../registered-statement.ts';
import { formats, required } from './formats.ts';
import { householdOutside } from './household-outside.ts';
import { demandsOfHouseholdWithin, householdWithin } from './household-within.ts';
import { registeredAddress, registeredDetails, registeredPartner } from './registered.ts';

/**
 * The registration number shows once either option is chosen. The two age ids given to
 * registeredStatement are the same ones index.ts passes to registeredPartner for the woman and the
 * man, and formats.ts checks and requires them, so they have to stay equal in all of these places.
 */
const request = (): Subform => ({
  id: 'registrationDetails',
  name: 'Registration Deatils',
  fields: [
    select('provisionalCertificateActionRequest', 'Select the option against Provisional Registration', {
      'update-provisional-certificate': 'Update Provisional Certificate to Registration Certificate',
      'request-extention': 'Request Extension for Provisional Certificate',
    }),
    ...registeredStatement(
      text('provisionalRegistrationNumber', 'Provisional Registration Number', {
        when: has('provisionalCertificateActionRequest'),
        colSpan: 6,
      }),
      'updateProvisionalWomanAge',
      'updateProvisionalManAge',
    ),
  ],
});

/**
 * The checkbox's id is required and checked as a boolean in formats.ts; the heading above it
 * appears in neither list.
 */
const declarations = (): Subform => ({
  id: 'declaration-details',
  name: 'Declaration Details',
  fields: [
    heading('declarationCheckbox', 'We hereby declare and solemnly affirm that-', { optional: false }),
    declaration(
      'firstDeclarationCheckbox',
      'The information given as part of this registration process and in the enclosed documents are true and the documents attached thereof are not forged or fabricated to the best of our knowledge and belief.',
      { name: 'declarationOne' },
    ),
  ],
});

/**
 * Both household conditions build on this one. With 'request-extention' chosen it fails, so
 * neither household step is shown and neither household's answers are demanded.
 */
const isUpdate = is('provisionalCertificateActionRequest', 'update-provisional-certificate');
/**
 * Guards the step and the demands of the household inside the territory alike; if the two used
 * different conditions, answers could be demanded that no step shows.
 */
const isWithinUpdate = all(isUpdate, isWithin);
const isOutsideUpdate = all(isUpdate, isOutside);

/** Their order in the form; the steps have another one. */
const SUBFORMS = [
  'address-of-shared-household-within-veldoria',
  'addressOfSharedHouseholdOutsideVeldoria',
  'man-details',
  'man-permanent-address',
  'registrationDetails',
  'registration-details',
  'woman-details',
  'woman-permanent-address',
  'documents',
  'declaration-details',
];

/** A couple that was registered for the time being gives its household, or asks for more time. */
export const provisionalLiveInFormConfig = serviceForm(() => {
  // The order of the keys is the order of the steps. Each partner gets one step with two subforms,
  // the details and the permanent address, and the age id passed along decides which guardian
  // questions that partner sees. The photos go through `closed`, like the registered addresses.
  const form = inSteps({
    registrationDetails: { subforms: [request(), registeredDetails()] },
    'woman-details': {
      subforms: [
        { id: 'woman-details', name: "Woman's Details", fields: registeredPartner(woman, 'updateProvisionalWomanAge') },
        registeredAddress(woman),
      ],
    },
    'man-details': {
      subforms: [
        { id: 'man-details', name: "Man's Details", fields: registeredPartner(man, 'updateProvisionalManAge') },
        registeredAddress(man),
      ],
    },
    'address-of-shared-household-within-veldoria': {
      subforms: [householdWithin()],
      when: isWithinUpdate,
    },
    addressOfSharedHouseholdOutsideVeldoria: { subforms: [householdOutside()], when: isOutsideUpdate },
    documents: { subforms: [closed(photos())], description: 'Description' },
    'declaration-details': { subforms: [declarations()], name: 'Declaration' },
  });
  // The subforms are put into the order of SUBFORMS by looking up each id. The two lists have to
  // match: a subform whose id is missing from SUBFORMS drops out of `subforms`, and an id without
  // a subform leaves an undefined entry, which the `!` hides from the type checker. The properties
  // after the spread replace those of the same name from inSteps. The home state is filled in
  // beforehand for the household within the territory.
  return {
    ...form,
    subforms: SUBFORMS.map((id) => form.subforms.find((subform) => subform.id === id)!),
    formats: formats(),
    required,
    asks: [
      given(isWithinUpdate, demandsOfHouseholdWithin()),
      given(isOutsideUpdate, demands(householdOutside().fields)),
    ],
    defaults: { provisionalWithinVDState: HOME_STATE_OPTION },
  };
});
