/*
 * Describes one wife among several to the shared spouse builder: her ids, what she must prove, her
 * addresses, and the single fields that differ from the common form. Who applies is settled per
 * entry and passed on as a condition, which then governs her proofs, the name on the certificate
 * and the papers of an earlier marriage. Address levels are spread first and overridden after, so
 * a key placed before the spread would lose to the common one. The photo named in `given` has its
 * field in the wedding builder, and both places must use the same id.
 */
import type { Address } from '../../../form-kit/address.ts';
import { levelsFrom } from '../../../form-kit/address-levels.ts';
import { religions } from '../../../form-kit/blocks/nationality.ts';
import { all, always, is, not } from '../../../form-kit/conditions.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { births } from '../../../form-kit/registries.ts';
import { wrong } from '../../../form-kit/rules.ts';
import { applies, appliesWithout, isJoint, ofThisWife } from '../conditions.ts';
import { certificateName } from '../spouse/certificate-name.ts';
import { spouse } from '../spouse/spouse.ts';
import type { Variant } from '../variant.ts';
import { wivesIds } from './ids.ts';
import { previousStatus } from './previous-status.ts';

/**
 * Binds the general question of who applies to the wife whose entry is being evaluated. With a
 * joint application it holds for both entries of two wives; with 'singly' and 'wife2' it holds for
 * the entry at index 1 alone; with the husband applying, or nothing answered, for none. Use this
 * and not the bare `applies` for anything inside her entry, since one wife's answer must not
 * decide for another.
 */
const isApplicant = ofThisWife(applies);

/** One of several wives, without her wedding. */
export const wifeOfSeveral = (variant: Variant, levels: Address['levels']) =>
  spouse({
    ids: wivesIds,
    consent: variant.consents.wives,
    person: 'Wife',
    gender: { female: 'Female' },
    given: ['polyandryWifePhoto'],
    applies: isApplicant,
    mayApply: not(ofThisWife(appliesWithout)),
    provesOrigin: isJoint,
    religions: religions(),
    ageProofs: {
      documents: {
        'birth-certificate': 'Birth Certificate',
        '10th-marksheet': '10th Class Marksheet',
        'pan-card': 'PAN Card',
        passport: 'Passport',
      },
      registry: { ...births, failure: 'Error occurred while submitting birth certificate number' },
    },
    guardian: 'legal-guardian',
    certificateName: certificateName(
      {
        question: 'polyandryWifeNameOnMarriageCertificateSelection',
        surname: 'polyandryWifeSurnameForMarriageCertificate',
        fullName: 'polyandryWifeNameForMarriageCertificate',
      },
      'polyandryWifeName',
      isApplicant,
    ),
    previousStatus: previousStatus(isApplicant),
    addresses: {
      parents: { levels: { ...levels, area: { type: 'async-select' } } },
      guardians: {
        clears: {
          district: levelsFrom('tehsil', 'ward'),
          tehsil: levelsFrom('area', 'ward'),
          area: levelsFrom('block', 'ward'),
          municipalArea: ['nagarPalika', 'nagarPanchayat', 'nagarNigam'],
        },
        levels: {
          ...levels,
          state: { list: 'states.', ownErrors: true },
          district: { list: 'districts.', ownErrors: true },
          tehsil: { list: 'districts.', ownErrors: true },
          ward: { name: 'Ward Number', list: 'Ward' },
          cantonmentBoard: { by: { stateUid: 'state' }, needs: ['state'] },
        },
      },
      present: { levels, messages: { district: 'VD District is required' } },
      permanent: { levels },
    },
    fields: {
      polyandryWifeAadhaarNumber: { colSpan: 6 },
      polyandryWifeName: { colSpan: undefined },
      polyandryWifeBirthDate: { needed: 'Date of birth of wife is required' },
      polyandryWifeAge: { placeholder: 'Age of wife', needed: 'Age of wife is required' },
      polyandryWifeGender: {
        disabled: isApplicant,
        rules: [wrong('polyandryWifeGender', variant.maleWife, is('polyandryWifeGender', 'male'))],
      },
      polyandryWifeSurnameForMarriageCertificate: { needed: 'Surname of wife is required' },
      polyandryWifeNationality: { onChange: clears('polyandryWifeSpecifyReligion', 'polyandryWifeCategory') },
      polyandryWifeSpecifyReligion: { name: 'Name of Religion', needed: 'Specify the religion is required' },
      polyandryWifeCategory: { needed: 'Category of wife is required' },
      polyandryWifeAgeProofDocumentSelection: { needed: 'Age Proof Document selection is required' },
      // The function form receives the field as the block built it, so its own condition is kept
      // and narrowed to an applicant. A plain object would replace that condition, as `when:
      // always` does for the parents' residence question below. The exclamation mark asserts that
      // the block sets a condition; the compiler will not notice if it stops doing so. Further
      // down, `onChange: undefined` takes the handler off the guardians' residence question, so
      // their certificate number stays when the answer changes.
      polyandryWifeBirthAgeProofSelection: ({ when }) => ({ when: all(isApplicant, when!) }),
      polyandryWifeBirthCertificateRegistrationNumber: {
        name: 'Birth Certificate Registration Number ',
        needed: 'Birth Certificate Registration Number is required',
      },
      polyandryWifeGuardianType: { needed: 'Guardian Type is required' },

      polyandryWifeParentsEitherResidentOfVd: { when: always },
      polyandryWifeParentsMobileNumber: { needed: "Parents' mobile number is required" },
      polyandryWifeParentsHvnMarriageCertificateNo: { maxLength: undefined },
      multipleSpouseWifeLegalGuardianDetails: {
        name: "Wife's  Legal Guardians Details",
        optional: false,
        needed: 'At least one legal guardian is required',
      },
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
  });
