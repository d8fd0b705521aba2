import type { Level } from '../../form-kit/address-levels.ts';
import { all, always, is, not } from '../../form-kit/conditions.ts';
import type { Field } from '../../form-kit/fields.ts';
import { beforeCode, tick } from '../../form-kit/formats.ts';
import { ids } from '../../form-kit/ids.ts';
import { numberHint } from '../../form-kit/registries.ts';
import { alike, type Difference, type Differences } from '../../form-kit/revise.ts';
import type { Formats } from '../../form-kit/schema.ts';
import type { Statements } from './declarations.ts';
import { statements } from './statements.ts';
import { explainedCeremonies } from './wedding/ceremony.ts';
import { ceremonyIds } from './wives/wedding-ids.ts';

/**
 * What differs between the two forms that this folder makes: the registration of a marriage and the acknowledgement of
 * one that was registered under another Act.
 */
export interface Variant {
  /** Subforms with other names, by id. */
  names?: Record<string, string>;
  /** Fields that differ, by id: laid over the finished fields. */
  fields: Differences;
  /** Shown when a wife's gender is male. */
  maleWife: string;
  /** Formats that only this form has. */
  formats?: Formats;
  /** The answers without which no rule is asked. */
  required?: string[];
  /** The order in which the husband's permanent address is demanded, if it isn't the usual one. */
  husbandsPermanentAddress?: string[];

  /** The ids of the consents to using a spouse's Aadhaar details. */
  consents: { wife: string; husband: string; wives: string };
  /** An earlier registration of the marriage: under which Act, asked after its date, and the details, with the ceremony. */
  earlier: Record<'act' | 'details', Field[]>;
  /** The same about each of several wives. */
  earlierPerWife: Record<'act' | 'details', Field[]>;
  statements: Statements;

  /** Another way to apply asks anew who lives in the state. */
  clearsResidency: boolean;
  /** Address levels whose choices are fetched without waiting for the levels above them. */
  unguarded: Level[];
}

/** The ward of a municipal corporation can be left out. */
const exceptInCorporation =
  (municipalArea: string) =>
  ({ neededWhen = always }: Field): Difference => ({ neededWhen: all(neededWhen, not(is(municipalArea, 'UID03'))) });

export const registration = (): Variant => ({
  fields: {
    ...alike(ids`wifeUploadExtractOfPassport husbandUploadExtractOfPassport polyandryWifeUploadExtractOfPassport`, {
      name: 'Upload Extracts of Passport (to certify that the foriegn national was present in Bharat at the time of Marriage)',
    }),
    wifeGuardiansVdWardNumber: { needed: 'Ward is required' },
    husbandLiveInDeceasedRegistrationNo: { name: numberHint('Death'), placeholder: undefined },
    husbandParentsVdWardNumber: { needed: 'Ward is required' },
    husbandPermanentVdWardNumber: exceptInCorporation('husbandPermanentMunicipalArea'),
    typeOfMarriageCeremony: { options: explainedCeremonies() },

    polyandryWifeAnnulledCNRNumber: { maxLength: undefined },
    polyandryWifeParentsHvnMarriageCertificateNo: { maxLength: undefined },
    multipleSpouseWifeLegalGuardianDetails: { optional: false },
    polyandryWifeGuardiansVdWardNumber: (field) => ({
      ...exceptInCorporation('polyandryWifeGuardiansMunicipalArea')(field),
      name: 'Ward Number',
    }),
    polyandryWifeGuardiansHvnMarriageCertificateNo: { maxLength: 21 },
  },
  maleWife: 'Wife Gender cannot be male',
  formats: [
    [tick('Checkbox is required'), Object.values(ceremonyIds.declarations).flat()],
    // Under the Code nobody marries several wives here. Elsewhere it is possible, and such a marriage is acknowledged.
    [beforeCode, ['polyandryDateOfMarriage']],
  ],
  required: ['marriageHasMultipleSpouse'],
  husbandsPermanentAddress: ids`
    husbandPermanentState husbandPermanentVDDistrict husbandPermanentTehsil husbandPermanentVDFullAddress
    husbandPermanentArea husbandPermanentBlock husbandPermanentGramPanchayat husbandPermanentVillage
    husbandPermanentMunicipalArea husbandPermanentVdNagarPanchayat husbandPermanentVdNagarPalika
    husbandPermanentVdNagarNigam husbandPermanentVdWardNumber husbandPermanentCantonmentBoard`,
  consents: {
    wife: 'wifeAadhaarConsentNotRegisterMarriage',
    husband: 'husbandAadhaarConsentNotRegisterMarriage',
    wives: 'polyandryWifeAadhaarConsentNotRegisterMarriage',
  },
  earlier: { act: [], details: [] },
  earlierPerWife: { act: [], details: [] },
  statements,
  clearsResidency: true,
  unguarded: [],
});
