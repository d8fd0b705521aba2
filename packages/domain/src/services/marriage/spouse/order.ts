import type { AddressIds } from '../../../form-kit/address.ts';
import type { SpouseIds } from './ids.ts';

/** The levels below the Tehsil, in the order in which they are demanded. */
export const levelsOf = (ids: AddressIds) => [
  ...[ids.area, ids.block, ids.gramPanchayat, ids.village, ids.municipalArea, ids.ward],
  ...[ids.nagarPanchayat, ids.nagarPalika, ids.nagarNigam, ids.cantonmentBoard],
];

/** The same of a whole address. */
export const addressOf = (ids: AddressIds) => [
  ...[ids.state, ids.district, ids.tehsil, ids.fullAddress],
  ...levelsOf(ids),
];

/** The ids of fields, those of an address among them in the order in which they are demanded. */
export const withAddress = (fields: string[], ids: AddressIds) =>
  fields.flatMap((id) => {
    if (id === ids.state) return addressOf(ids);
    return Object.values(ids).includes(id) ? [] : id;
  });

interface Asked {
  ids: Omit<SpouseIds, 'subforms'>;
  consent: string;
  /** The questions about the name on the marriage certificate. */
  certificateName?: string[];
  /** How the relationship before this marriage ended, with its proof. */
  previousStatus: string[];
  /** Which status it was is asked after the nationality. */
  status?: string[];
  /** The first levels of the present address, and the whole permanent one. */
  present: string[];
  permanent?: string[];
}

/** What is demanded of a spouse, in the order in which people are told. */
export function askedOf({ ids, consent, certificateName = [], previousStatus, status = [], ...own }: Asked): string[] {
  const { identity, nationality, ageProof, parents, guardians } = ids;
  const { button, ...ageProofs } = ageProof;
  return [
    ...[identity.name, identity.birthDate, identity.age, identity.gender, ids.guardianType],
    ...[nationality.nationality, nationality.religion, ...own.present],
    ...[consent, identity.aadhaarNumber, identity.address, ...certificateName, ...Object.values(ageProofs)],
    ...previousStatus,
    ...[nationality.category, nationality.countryOfOrigin, nationality.passport, nationality.otherReligion, ...status],
    ...[parents.mother, parents.father, parents.mobileNumber, ...addressOf(parents.address)],
    guardians.list,
    ...levelsOf(ids.present),
    ...(own.permanent ?? addressOf(ids.permanent)),
  ];
}

/** The same of each legal guardian. */
export const askedOfGuardian = ({ name, mobileNumber, address }: SpouseIds['guardians']) => [
  ...[name, mobileNumber],
  ...addressOf(address),
];
