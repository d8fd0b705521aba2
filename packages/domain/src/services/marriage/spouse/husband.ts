import { all, has, is } from '../../../form-kit/conditions.ts';
import { choices, image } from '../../../form-kit/fields.ts';
import { numberHint } from '../../../form-kit/registries.ts';
import { given, needs, wrong } from '../../../form-kit/rules.ts';
import type { Scope } from '../../../form-kit/scope.ts';
import { hasSeveralWives } from '../applicant.ts';
import { isBeforeCode } from '../marriage-date.ts';
import type { Variant } from '../variant.ts';
import { husbandIds } from './ids.ts';
import { previousStatus } from './previous-status.ts';
import { husbandStatusIds } from './status-ids.ts';
import { spouseSubforms } from './subforms.ts';

const isMuslimBeforeCode = all(isBeforeCode, is('husbandReligion', 'islam'));

/** Under the law before the Code a Muslim could be married already. */
const statuses = (scope: Scope) =>
  choices({
    unmarried: 'Never Married',
    ...(isMuslimBeforeCode(scope) && { married: 'Married' }),
    divorcee: 'Divorcee',
    annulled: 'Marriage Annulled',
    widower: 'Widower',
  });

const status = previousStatus(husbandStatusIds, 'Husband');

/** The husband, of one wife or of several. */
export function husband(variant: Variant) {
  const { rule, ...about } = spouseSubforms({
    variant,
    ids: husbandIds,
    person: 'Husband',
    gender: { male: 'Male' },
    nationalities: { failure: 'Error occurred while fetching Nationalities', zoroastrian: 'zoros' },
    previousStatus: { ...status, question: given(has('dateOfMarriage'), status.question) },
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
    ward: variant.wards.husbandPermanent,
    demands: [
      needs({ husbandGender: 'Gender is required' }),
      wrong('husbandGender', 'Husband gender cannot be female', is('husbandGender', 'female')),
    ],
    fields: {
      husbandReligion: { disabled: hasSeveralWives },
      husbandSpecifyReligion: { name: 'Name of Religion' },
      husbandBirthAgeProofSelection: {
        options: choices({ 1: 'Birth Certificate Registration Number', 2: 'Other Proof of Age' }),
      },
      husbandAgeProofDocument: { name: 'Upload Proof of Age' },
      husbandGuardianType: { name: 'Select Guardian type' },
      husbandMaritalStatusAtMarriage: { options: statuses },
      husbandAnnulledSelection: {
        options: choices({
          'judgement-number-nullity': 'Judgement Number of Decree of Nullity',
          'certificate-number-nullity':
            'Acknowledgement Certificate number of Nullity of Marriage  (if registered under Halvern, Veldoria, 2024) ',
        }),
      },
      husbandDivorceAcknowledgementNumber: {
        placeholder:
          'Acknowledge Certificate Number of the Decree of Divorce registered under Halvern, Veldorria, 2024',
      },
      husbandAnnulledAcknowledgementNumber: {
        placeholder:
          'Acknowledgement Certificate Number of Decree of Nullity of Marriage registered under Halvern, Veldorria, 2024',
      },
      husbandLiveInDeceasedRegistrationNo: {
        name: numberHint('Death'),
        placeholder: undefined,
      },
      husbandGuardianAddressHeading: { name: "Husband's Guardian's Address" },
    },
    messages: {
      [variant.consents.husband]: 'Consent is required',
      husbandAadhaarNumber: 'Aadhaar Number is required',
      husbandAgeProofDocumentSelection: 'Age Proof is required',
      husbandBirthAgeProofSelection: 'Select an option to provide the proof is required',
      husbandBirthCertificateRegistrationNumber: 'Birth Certificate Registration Number is required',
      husbandDivorceDate: 'Date of Divorce is required',
      husbandSpecifyCourtWhereDecreePassed: 'Specify the court is required',
      husbandCustomaryLawDissolvedOrganizationAddress: 'Organization address is required',
      husbandCustomaryLawProofOfDissolution: 'Proof of dissolution of marriage is required',
      husbandAnnulledSelection: 'Proof of nullity of marriage is required',
      husbandAnnulledAcknowledgementNumber: 'Acknowledgement number is required',
      husbandTerminationNumber: 'Live-in certificate number is required',
      husbandLiveInDeceasedRegistrationNo: 'Death certificate registraion number is required',
      husbandParentsVdWardNumber: 'Ward is required',
      husbandGuardianName: 'Guardian name is required',
      husbandGuardiansMobileNumber: 'Mobile number is required',
    },
  });
  return { ...about, refineHusbandDetailsSubform: rule };
}
