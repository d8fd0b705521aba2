/*
 * Describes the husband's part of the marriage form as a set of departures from what both spouses
 * share, and hands it to `spouseSubforms`, which returns the subforms. The conditions and
 * differences above the function are built once when the module loads; they hold no answers
 * themselves and are judged against the scope at hand. Under `fields` each key is a field id, and
 * its value is either a plain set of changes or a function that receives the field as built. The
 * consent's key comes from `variant`, so it's computed, while the other ids are written out and
 * have to match those in `husbandIds`.
 */
import { isIndian, religions } from '../../../form-kit/blocks/nationality.ts';
import { all, any, inPeriod, is, not } from '../../../form-kit/conditions.ts';
import { choices, type Field, image, type Subform } from '../../../form-kit/fields.ts';
import { clears, inTurn } from '../../../form-kit/handlers.ts';
import { ids } from '../../../form-kit/ids.ts';
import { nationalities } from '../../../form-kit/loaders.ts';
import { alike, type Difference } from '../../../form-kit/revise.ts';
import { wrong } from '../../../form-kit/rules.ts';
import type { Scope } from '../../../form-kit/scope.ts';
import { applies, hasSeveralWives, isBeforeCode } from '../conditions.ts';
import type { Variant } from '../variant.ts';
import { husbandIds } from './ids.ts';
import { previousStatus } from './previous-status.ts';
import { decidesState, spouseSubforms } from './subforms.ts';

/**
 * Both parts must hold: a marriage before the Code and the religion `islam`. `statuses` asks this
 * afresh for the scope it gets, so its list follows the answers. When it holds, the list has five
 * entries with `married` second; when it fails, the spread of `false` adds nothing and four
 * remain: `unmarried`, `divorcee`, `annulled` and `widower`. A Muslim husband whose marriage falls
 * under the Code therefore isn't offered `married`. The religion is looked up by its id as text,
 * so renaming `husbandReligion` in the ids means changing it here too.
 */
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

/** A widow's late husband lives nowhere. */
const ofApplicant: Difference = { optional: not(any(applies('husband'), decidesState('present', 'husband'))) };

/** Who applies and whose nationality isn't known counts as a foreigner. */
const ofForeigner: Difference = { neededWhen: all(applies('husband'), not(isIndian('husbandNationality'))) };

/** The husband, of one wife or of several. */
export const husband = (variant: Variant): Subform[] =>
  spouseSubforms({
    variant,
    ids: husbandIds,
    person: 'Husband',
    gender: { male: 'Male' },
    given: ['husbandPhoto', 'polyandryHusbandPhoto'],
    religions: religions('zoros'),
    previousStatus: previousStatus('Husband'),
    photo: image('polyandryHusbandPhoto', "Husband's Passport Size Photo", { when: hasSeveralWives }),
    addresses: {
      parents: { levels: { district: { list: 'districts.' }, cantonmentBoard: { list: 'Cantonment Boards.' } } },
      present: {
        levels: {
          district: { list: 'districts.' },
          tehsil: { list: 'tehsils.' },
          nagarPalika: { needs: ['municipalArea'] },
          nagarPanchayat: { needs: ['municipalArea'] },
          nagarNigam: { needs: ['municipalArea'] },
          ward: { needs: [] },
          cantonmentBoard: { list: 'Cantonment Boards.' },
        },
        messages: { state: undefined, district: undefined, tehsil: undefined, fullAddress: undefined },
      },
      permanent: {
        levels: {
          state: { list: 'states.' },
          tehsil: { list: 'tehsils' },
          cantonmentBoard: { list: 'Cantonment Boards.' },
        },
      },
    },
    fields: {
      [variant.consents.husband]: { needed: 'Consent is required' },
      husbandAadhaarNumber: { needed: 'Aadhaar Number is required' },
      husbandName: { needed: undefined },
      husbandBirthDate: { needed: undefined },
      husbandAge: { needed: undefined },
      husbandGender: {
        rules: [wrong('husbandGender', 'Husband gender cannot be female', is('husbandGender', 'female'))],
      },
      husbandNationality: {
        load: nationalities('Error occurred while fetching Nationalities'),
        needed: undefined,
      },
      husbandCountryOfOrigin: ofForeigner,
      husbandUploadExtractOfPassport: ofForeigner,
      husbandReligion: { disabled: hasSeveralWives, needed: undefined },
      husbandSpecifyReligion: { name: 'Name of Religion' },
      husbandAgeProofDocumentSelection: { needed: 'Age Proof is required' },
      husbandBirthAgeProofSelection: {
        options: choices({ 1: 'Birth Certificate Registration Number', 2: 'Other Proof of Age' }),
        needed: 'Select an option to provide the proof is required',
      },
      husbandBirthCertificateRegistrationNumber: { needed: 'Birth Certificate Registration Number is required' },
      husbandAgeProofDocument: { name: 'Upload Proof of Age' },
      // A function rather than a plain object, because the field already has a handler and that
      // one must go on working. `inTurn` runs it first and then empties the address heading.
      // Giving `clears('husbandParentAddressHeading')` alone would put it in the place of the
      // first handler, and what that one does on a change would be lost. The tests rely on such a
      // change: going from `parents` to `legalGuardian` has to leave the mother's name undefined
      // and the list of guardians empty.
      husbandGuardianType: ({ onChange }: Field) => ({
        name: 'Select Guardian type',
        needed: undefined,
        // Stored applications can hold something under this heading.
        onChange: inTurn(onChange, clears('husbandParentAddressHeading')),
      }),

      husbandMaritalStatusAtMarriage: {
        options: statuses,
        neededWhen: inPeriod('dateOfMarriage', 'BEFORE_2010', 'BETWEEN_2010_2024'),
      },
      husbandDivorceDate: { needed: 'Date of Divorce is required' },
      husbandSpecifyCourtWhereDecreePassed: { needed: 'Specify the court is required' },
      husbandDivorceAcknowledgementNumber: {
        placeholder:
          'Acknowledge Certificate Number of the Decree of Divorce registered under Halvern, Veldorria, 2024',
      },
      husbandCustomaryLawDissolvedOrganizationAddress: { needed: 'Organization address is required' },
      husbandCustomaryLawProofOfDissolution: { needed: 'Proof of dissolution of marriage is required' },
      husbandAnnulledSelection: {
        options: choices({
          'judgement-number-nullity': 'Judgement Number of Decree of Nullity',
          'certificate-number-nullity':
            'Acknowledgement Certificate number of Nullity of Marriage  (if registered under Halvern, Veldoria, 2024) ',
        }),
        needed: 'Proof of nullity of marriage is required',
      },
      husbandAnnulledAcknowledgementNumber: {
        placeholder:
          'Acknowledgement Certificate Number of Decree of Nullity of Marriage registered under Halvern, Veldorria, 2024',
        needed: 'Acknowledgement number is required',
      },
      husbandTerminationNumber: { needed: 'Live-in certificate number is required' },
      husbandLiveInDeceasedRegistrationNo: { needed: 'Death certificate registraion number is required' },

      ...alike(ids`husbandState husbandVDDistrict husbandTehsil husbandVDFullAddress`, ofApplicant),
      husbandGuardianAddressHeading: { name: "Husband's Guardian's Address" },
      husbandGuardianName: { needed: 'Guardian name is required' },
      husbandGuardiansMobileNumber: { needed: 'Mobile number is required' },
    },
  });
