import type { Address } from '../../../form-kit/address.ts';
import { isIndian } from '../../../form-kit/blocks/nationality.ts';
import { type Condition, is, not } from '../../../form-kit/conditions.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { needs, wrong } from '../../../form-kit/rules.ts';
import { applies, appliesWithout, isJoint } from '../applicant.ts';
import { certificateName } from '../spouse/certificate-name.ts';
import { spouse } from '../spouse/spouse.ts';
import type { Variant } from '../variant.ts';
import { wivesIds } from './ids.ts';
import { previousStatus } from './previous-status.ts';

/** Asks about the wife in whose entry the question stands. */
const ofThisWife =
  (ask: (party: string) => Condition): Condition =>
  (scope) =>
    ask(`wife${Number(scope.entry!.split('.')[1]) + 1}`)(scope);

const isApplicant = ofThisWife(applies);

const certificate = certificateName(
  {
    question: 'polyandryWifeNameOnMarriageCertificateSelection',
    surname: 'polyandryWifeSurnameForMarriageCertificate',
    fullName: 'polyandryWifeNameForMarriageCertificate',
  },
  'polyandryWifeName',
  isApplicant,
);

/** One of several wives, without her wedding. */
export const wifeOfSeveral = (variant: Variant, levels: Address['levels']) =>
  spouse({
    ids: wivesIds,
    consent: variant.consents.wives,
    person: 'Wife',
    gender: { female: 'Female' },
    applies: isApplicant,
    mayApply: not(ofThisWife(appliesWithout)),
    nationalities: { failure: 'Failed to fetch Nationalities', demandsForeigner: isJoint },
    ageProofs: {
      values: {
        birthCertificate: 'birth-certificate',
        marksheet: '10th-marksheet',
        panCard: 'pan-card',
        byNumber: 'birth-certificate-number',
        byUpload: 'other-proof-of-age',
      },
      failure: 'Error occurred while submitting birth certificate number',
    },
    guardian: 'legal-guardian',
    certificateName: certificate,
    previousStatus: previousStatus(isApplicant),
    addresses: {
      parents: { levels: { ...levels, area: { type: 'async-select' } }, ...variant.wards.wives },
      guardians: {
        levels: {
          ...levels,
          state: { list: 'states.', ownErrors: true },
          district: { list: 'districts.', ownErrors: true },
          tehsil: { list: 'districts.', ownErrors: true },
          ward: { name: 'Ward Number', list: 'Ward' },
          cantonmentBoard: { by: { stateUid: 'state' }, needs: ['state'] },
        },
        ...variant.wards.wivesGuardians,
      },
      present: { levels, ...variant.wards.wives },
      permanent: { levels, when: isIndian('polyandryWifeNationality'), ...variant.wards.wives },
    },
    demands: [
      needs({
        polyandryDateOfMarriage: 'Date of marriage is required',
        polyandryWifeName: 'Name of wife is required',
        polyandryWifeBirthDate: 'Date of birth of wife is required',
        polyandryWifeAge: 'Age of wife is required',
        polyandryWifeGender: 'Gender is required',
      }),
      wrong('polyandryWifeGender', variant.maleWife, is('polyandryWifeGender', 'male')),
      needs({
        polyandryWifeGuardianType: 'Guardian Type is required',
        polyandryWifeNationality: 'Nationality is required',
        polyandryWifeReligion: 'Religion is required',
        polyandryWifeState: 'State is required',
        polyandryWifeVDDistrict: 'VD District is required',
        polyandryWifeTehsil: 'Tehsil is required',
        polyandryWifeVDFullAddress: 'Full address is required',
      }),
    ],
    fields: {
      polyandryWifeAadhaarNumber: { colSpan: 6 },
      polyandryWifeName: { colSpan: undefined },
      polyandryWifeAge: { placeholder: 'Age of wife' },
      polyandryWifeGender: { disabled: isApplicant },
      polyandryWifeNationality: { onChange: clears('polyandryWifeSpecifyReligion', 'polyandryWifeCategory') },
      polyandryWifeSpecifyReligion: { name: 'Name of Religion', placeholder: 'Name of Religion' },
      polyandryWifeBirthCertificateRegistrationNumber: { name: 'Birth Certificate Registration Number ' },
      polyandryWifeParentsHvnMarriageCertificateNo: { maxLength: undefined },
      multipleSpouseWifeLegalGuardianDetails: { name: "Wife's  Legal Guardians Details", optional: false },
      polyandryWifeGuardianName: { colSpan: 12 },
      polyandryWifeGuardiansMobileNumber: { colSpan: 12 },
      polyandryWifeGuardiansEmail: { colSpan: 12 },
      polyandryWifeGuardianAddressHeading: { optional: false },
      polyandryWifeGuardiansEitherResidentOfVd: {
        name: 'Whether either of the Parents of the wife is a resident of Veldoria?',
        onChange: undefined,
      },
      polyandryWifeGuardiansHvnMarriageCertificateNo: { maxLength: 21 },
    },
    messages: {
      polyandryWifeSurnameForMarriageCertificate: 'Surname of wife is required',
      polyandryWifeAgeProofDocumentSelection: 'Age Proof Document selection is required',
      polyandryWifeBirthCertificateRegistrationNumber: 'Birth Certificate Registration Number is required',
      polyandryWifeCategory: 'Category of wife is required',
      polyandryWifeSpecifyReligion: 'Specify the religion is required',
      polyandryWifeParentsMobileNumber: "Parents' mobile number is required",
      multipleSpouseWifeLegalGuardianDetails: 'At least one legal guardian is required',
    },
  });
