import { all, any, is } from '../../../form-kit/conditions.ts';
import { choices, image } from '../../../form-kit/fields.ts';
import { needs, wrong } from '../../../form-kit/rules.ts';
import { hasSeveralWives } from '../applicant.ts';
import type { Variant } from '../variant.ts';
import { husbandIds } from './ids.ts';
import { spouseSubforms } from './subforms.ts';

/** The husband, of one wife or of several. */
export function husband(variant: Variant) {
  const { subforms, rule } = spouseSubforms({
    variant,
    ids: husbandIds,
    person: 'Husband',
    gender: { male: 'Male' },
    nationalities: { failure: 'Error occurred while fetching Nationalities', zoroastrian: 'zoros' },
    previousStatus: { fields: [], rules: [], question: () => {} },
    photo: image('polyandryHusbandPhoto', "Husband's Passport Size Photo", { when: hasSeveralWives }),
    levels: {
      parents: { district: { list: 'districts.' }, cantonmentBoard: { list: 'Cantonment Boards.' } },
      present: {
        district: { list: 'districts.' },
        tehsil: { list: 'tehsils.' },
        nagarPalika: { needs: ['municipalArea'] },
        nagarPanchayat: { needs: ['municipalArea'] },
        nagarNigam: { needs: ['municipalArea'] },
        ward: { needs: [] },
        cantonmentBoard: { list: 'Cantonment Boards.' },
      },
      permanent: {
        state: { list: 'states.' },
        tehsil: { list: 'tehsils' },
        cantonmentBoard: { list: 'Cantonment Boards.' },
      },
    },
    isStateFixed: {
      present: any(
        all(
          is('marriageSubRegistrarSelection', 'place-of-present-address-with-in-veldoria'),
          is('marriageSpecifyWhichPartyHasPresentAddress', 'place-of-present-address-of-husband'),
        ),
        is('multipleSpouseJurisdictionPresentAddress', 'husband'),
      ),
      permanent: any(
        all(
          is('marriageSubRegistrarSelection', 'place-of-permanent-address-with-in-veldoria'),
          is('marriageSpecifyWhichPartyHasPermanentAddress', 'place-of-permanent-address-of-husband'),
        ),
        is('multipleSpouseJurisdictionPermanentAddress', 'husband'),
      ),
    },
    wardAfterBody: true,
    demands: [
      needs({ husbandGender: 'Gender is required' }),
      wrong('husbandGender', 'Husband gender cannot be female', is('husbandGender', 'female')),
    ],
    fields: {
      husbandReligion: { disabled: hasSeveralWives },
      husbandSpecifyReligion: { name: 'Name of Religion', placeholder: 'Name of Religion' },
      husbandBirthAgeProofSelection: {
        options: choices({ 1: 'Birth Certificate Registration Number', 2: 'Other Proof of Age' }),
      },
      husbandAgeProofDocument: { name: 'Upload Proof of Age' },
      husbandGuardianType: { name: 'Select Guardian type' },
      husbandGuardianAddressHeading: { name: "Husband's Guardian's Address" },
    },
    messages: {
      husbandAadhaarConsentNotRegisterMarriage: 'Consent is required',
      husbandAadhaarNumber: 'Aadhaar Number is required',
      husbandAgeProofDocumentSelection: 'Age Proof is required',
      husbandBirthAgeProofSelection: 'Select an option to provide the proof is required',
      husbandBirthCertificateRegistrationNumber: 'Birth Certificate Registration Number is required',
      husbandParentsVdWardNumber: 'Ward is required',
      husbandGuardianName: 'Guardian name is required',
      husbandGuardiansMobileNumber: 'Mobile number is required',
    },
  });
  return { subforms, refineHusbandDetailsSubform: rule };
}
