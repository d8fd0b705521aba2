/*
 * Asks who is complaining: consent, an identity drawn from Aadhaar, nationality, contact details
 * and the relationship to the parties. Shared builders make the identity and nationality fields
 * from maps of ids, and the wording and rules of a complaint are laid over them. The whole subform
 * shows only for a complaint against individuals.
 */
import { isIndian, nationality, religions } from '../../form-kit/blocks/nationality.ts';
import { is, not } from '../../form-kit/conditions.ts';
import { type IdentityIds, identified } from '../../form-kit/ekyc.ts';
import { checkbox, type Subform, select, text } from '../../form-kit/fields.ts';
import { clears } from '../../form-kit/handlers.ts';
import { nationalities } from '../../form-kit/loaders.ts';
import { amend, moved } from '../../form-kit/revise.ts';
import { asDay } from '../../form-model/dates.ts';
import { isAgainstIndividuals } from './conditions.ts';

/**
 * Maps the parts of an identity to this form's ids. The same map names the two fields for moved,
 * so changing an id here keeps the builder and the reordering in step.
 */
const identity: IdentityIds = {
  aadhaarNumber: 'complainantAadhaarNumber',
  name: 'complainantName',
  birthDate: 'complainantBirthDate',
  age: 'complainantAge',
  gender: 'complainantGender',
  address: 'complainantFullAddress',
};

/**
 * Used twice: nationality() takes the ids for its fields from it, and amend uses it to find the
 * field that each difference belongs to. The condition for foreigners reads it while the module
 * loads, so it has to be declared first.
 */
const origin = {
  nationality: 'complainantNationality',
  countryOfOrigin: 'complainantFullAddressOfCountryOrigin',
  passport: 'complainantUploadPassport',
  religion: 'complainantReligion',
  otherReligion: 'complainantSpecifyReligion',
  category: 'complainantCategory',
};
/** Nobody's nationality counts as foreign. */
const isForeigner = not(isIndian(origin.nationality));

/**
 * The consent box comes before the identity, which names it under given as what must be there
 * first. Changing the nationality clears the address of origin, the passport and the category, but
 * leaves the religion, which doesn't depend on it. The first two are needed only of a foreigner.
 * The relationship works alike: going from 'other' to 'friend' hides the specified relationship
 * and clears it, so no stale text is left behind.
 */
export const complainant = (): Subform => ({
  id: 'complainant-personal-details',
  name: 'Details of Complainant',
  when: isAgainstIndividuals,
  fields: [
    checkbox(
      'complainantAadhaarConsent',
      'Consent of Complainant for Using Aadhaar',
      ' I, hereby, give my consent to the Government of Veldoria to use my Aadhaar details to establish and authenticate my identity for filing a Complaint',
      { needed: 'Consent of Complainant for Using Aadhaar is required' },
    ),
    ...moved(
      identified(
        identity,
        'Complainant',
        {
          aadhaarNumber: { needed: 'Aadhaar Number of Complainant is required' },
          name: { needed: 'Name of Complainant is required' },
          birthDate: { placeholder: 'Birth date', needed: 'Birth Date is required' },
          age: { needed: 'Age is required' },
          gender: { needed: 'Gender is required' },
          address: { name: 'Full Address', needed: 'Full Address is required' },
        },
        { given: ['complainantAadhaarConsent'], writeDate: asDay },
      ),
      identity.gender,
      identity.name,
    ),
    text('complainantFatherOrHusbandName', 'Name of Father/Husband', { colSpan: 6 }),
    ...amend(nationality({ ids: origin, religions: religions() }), origin, {
      nationality: {
        load: nationalities('Failed to fetch Nationalities.'),
        onChange: clears('complainantFullAddressOfCountryOrigin', 'complainantUploadPassport', 'complainantCategory'),
      },
      countryOfOrigin: { needed: 'Full Address of Country Origin is required', neededWhen: isForeigner },
      passport: { needed: 'Upload Passport is required', neededWhen: isForeigner },
      otherReligion: { needed: 'Specify Religion is required' },
    }),
    text('complainentMobileNumber', 'Mobile Number of Complainant (Linked with Aadhaar)', {
      colSpan: 6,
      maxLength: 10,
      needed: 'Mobile Number is required',
    }),
    text('complainentEmailId', 'E-mail ID of Complainant', { colSpan: 6, optional: true }),
    select(
      'complainentRelationshipWithParties',
      'Relationship to the Involved Parties',
      { neighbours: 'Neighbours', relative: 'Relative', friend: 'Friend', other: 'Other' },
      {
        colSpan: 6,
        needed: 'Relationship with Parties is required',
        onChange: clears('complainentOtherRelationshipWithParties'),
      },
    ),
    text('complainentOtherRelationshipWithParties', 'Specify Relationship', {
      when: is('complainentRelationshipWithParties', 'other'),
      colSpan: 6,
      needed: 'Other Relationship with Parties is required',
    }),
  ],
});
