/*
 * Derives two subforms from the will's: one for the legatee who registers and one for the list of
 * legatees. The first is built around address fields made here, which are handed to the will's
 * builder before anything is revised. Both then go the same way: the differences are applied by
 * field id, and a field is moved to another place in the finished order.
 */
import { isIndian } from '../../form-kit/blocks/nationality.ts';
import { type Field, heading, type Subform } from '../../form-kit/fields.ts';
import { ids } from '../../form-kit/ids.ts';
import { alike, moved, shownWhen } from '../../form-kit/revise.ts';
import { legatees as legateesOfWill } from '../will/legatees/legatees.ts';
import { legateePermanent, legateePresent } from '../will/party/address-ids.ts';
import { individual, OPEN } from '../will/registering-legatee/individual.ts';
import { registeringLegatee as registeringLegateeOfWill } from '../will/registering-legatee/registering-legatee.ts';
import { permanentAddressOf, presentAddress } from './party-address.ts';
import { revised } from './revised.ts';

/**
 * The present address is asked of every individual, the permanent one with its heading only of an
 * Indian. The permanent address also gets the ids of the present one and the id of the answer that
 * both are the same. Under levels, single parts of an address are changed.
 */
const addresses = (): Field[] => [
  heading('legateeAsAPartyPresentStateHeading', 'Present Address of Individual', { colSpan: 12 }),
  ...presentAddress({
    ids: legateePresent,
    levels: { nagarNigam: { optional: true }, municipalWardNumber: { placeholder: 'Munivipal Ward Number' } },
  }),
  ...shownWhen(isIndian('legateeAsAPartyIndividualNationality'), [
    heading('legateeAsAPartyIndividualPermanentAddressHeading', 'Permanent Address of Individual'),
    ...permanentAddressOf({
      ids: legateePermanent,
      present: legateePresent,
      sameAsPresent: 'legateeAsAPartyIndividualPermanentSamePresent',
      open: OPEN,
      levels: { tehsil: { list: 'tehsils' } },
    }),
  ]),
];

/**
 * Names maxLength with undefined to lift the will's limit; an empty object would change nothing.
 */
const long = { maxLength: undefined };

/** Of those who act for an organisation only the name is asked. */
export const NOT_ASKED_OF_HEADS = ids`
  legateeAsAPartyTrustAadharBirthDate legateeAsAPartyTrustAadharAge legateeAsAPartyTrustAadharGender
  legateeAsAPartyNgoAadharBirthDate legateeAsAPartyNgoAadharAge legateeAsAPartyNgoAadharGender
  legateeAsANonProfitAbleAadharBirthDate legateeAsANonProfitAbleAadharAge legateeAsANonProfitAbleAadharGender
  legateeAsAnInstituionAadharBirthDate legateeAsAnInstituionAadharAge legateeAsAnInstituionAadharGender`;

/**
 * Each alike gives one and the same difference to all its ids. As they are spread into a single
 * object, an id named twice would keep only the later difference and lose the earlier one. That is
 * why the Aadhaar number of the trust spreads long next to its new name and is not listed with the
 * phone numbers.
 */
export function registeringLegatee(): Subform {
  const { fields, ...subform } = revised(registeringLegateeOfWill(individual(addresses())), {
    ...alike(NOT_ASKED_OF_HEADS, undefined),
    ...alike(
      ids`
        legateeAsAPartyIndividualAdharConsent legateeAsAPartyTrustAadhaarConsent legateeAsANgoAadhaarConsent
        legateeAsANonProfitAbleAdharConsent legateeAsAnInstituionAadhaarConsent`,
      { optional: true },
    ),
    ...alike(ids`legateeAsAPartyIndividualMail legateeAsAPartyTrustMail legateeAsANonProfitAbleMail`, {
      optional: false,
    }),
    ...alike(
      ids`
        legateeAsAPartyTrustMobileNo legateeAsAPartyNgoMobileNumber legateeAsAPartyNgoContactNo
        legateeAsANonProfitAbleContact legateeAsAnInstituionHeadMobile`,
      long,
    ),
    legateeAsAPartyIndividualName: { name: 'Name of the Individual' },
    legateeAsAPartyTrustAadharNumber: { ...long, name: 'Aadhaar Number of Chairperson' },
    legateeAsAPartyTrustChairpersonName: {
      name: 'Name of Chairperson of Trust',
      placeholder: 'Name of Chaiperson of Trust',
    },
    legateeAsAPartyNgoAadhaarNumber: long,
    legateeAsAPartyNgoPresidentName: { name: 'Name of the President of NGO' },
    legateeAsANonProfitAbleAdharNumber: { placeholder: 'Aadhaar Number', colSpan: undefined },
    legateeAsANonProfitAbleName: { placeholder: 'Name of the Director' },
    legateeAsAnInstituionAadhaarNumber: { placeholder: 'Aadhaar Numbe' },
  });
  // Moves by id after the revision, so both ids must still be among the fields; dropping either of
  // them above would affect this step.
  return { ...subform, fields: moved(fields, 'legateeAsAPartyIndividualGender', 'legateeAsAPartyIndividualAgeProof') };
}

/** A failed look-up is told at the numbers' ids alone. */
const toldWithoutEntry = ({ lookup }: Field) => ({ lookup: { ...lookup!, inputs: () => lookup!.inputs({}) } });

/**
 * Both look-up buttons get their difference from toldWithoutEntry, which copies the look-up and
 * replaces only its inputs. The new function ignores the entry it is called with and passes an
 * empty one to the will's, so the ids it returns do not depend on the entry.
 */
export function legatees(): Subform {
  const { fields, ...subform } = revised(legateesOfWill(), {
    legateeTenantActionButton: toldWithoutEntry,
    companyRegistrationNumberActionButton: toldWithoutEntry,
    individualAadharNumber: { name: 'Aadhaar Number of Individual', colSpan: undefined, optional: true },
    individualName: { colSpan: undefined },
    institutionRegistrationNumber: { optional: false },
    emailIdOfNgoAddress: { name: 'Registered E-Mail ID of NGO', optional: false },
  });
  // Relies on the subform having the list as its single field: only this first one is returned,
  // and another beside it would be lost.
  const [list] = fields as [Field];
  // The fields of a legatee are nested in the list, so the move is made there and not among the
  // subform's own fields.
  const entry = moved(list.fields!, 'trustContactNumber', 'trustCurrentAddress');
  // The list is copied with its new fields and otherwise stays as revised.
  return { ...subform, fields: [{ ...list, fields: entry }] };
}
