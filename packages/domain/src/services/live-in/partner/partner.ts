import type { Address } from '../../../form-kit/address.ts';
import type { AgeProofIds } from '../../../form-kit/blocks/age-proof.ts';
import type { DeathIds } from '../../../form-kit/blocks/death-record.ts';
import type { DecreeIds } from '../../../form-kit/blocks/decree.ts';
import type { ResidencyIds } from '../../../form-kit/blocks/residency-terms.ts';
import { any, type Condition, is } from '../../../form-kit/conditions.ts';
import type { IdentityIds } from '../../../form-kit/ekyc.ts';
import type { Differences } from '../../../form-kit/revise.ts';
import type { PlaceIds } from '../address.ts';

type Ids<Name extends string> = Record<Name, string>;
/** Each register has a button of its own. */
export type EndOfMarriageIds = Omit<DecreeIds, 'button'> & Ids<'highCourtButton' | 'districtCourtButton'>;

/** What is asked of the woman and of the man, in the words and with the ids of each. */
export interface Partner {
  /** In texts, and as an answer. */
  name: 'Woman' | 'Man';
  value: 'woman' | 'man';
  spouse: string;
  widow: string;
  formerPartner: string;
  caseByNumber: string;
  previousStatus: string;
  /** The answers about the end of an earlier relationship that differ between the partners. */
  statuses: Ids<'widowed' | 'bereaved'>;
  consent: string;
  photo: string;
  residency: ResidencyIds;
  identity: IdentityIds;
  ageProof: AgeProofIds;
  /** Who stands for the partner's family, from the age of 21 on and below it. */
  guardians: Ids<
    | ('typeAbove' | 'typeBelow' | 'motherAbove' | 'fatherAbove' | 'listAbove' | 'nameAbove')
    | ('motherBelow' | 'fatherBelow' | 'listBelow' | 'nameBelow')
  >;
  nationality: Ids<'nationality' | 'countryOfOrigin' | 'passport' | 'religion' | 'otherReligion' | 'category'>;
  divorce: EndOfMarriageIds;
  nullity: EndOfMarriageIds;
  /** What is said where the Supreme Court's decree of nullity is missing. */
  supremeCourtsNullity: string;
  widowed: { mode: string; record: DeathIds };
  terminationNumber: string;
  bereaved: { mode: string; record: DeathIds; registrationNumber: string };
  contacts: Ids<'mobileNumber' | 'otherNumber' | 'email'>;
  address: PlaceIds & Ids<'typedPatwariChowki'>;
  addressTerms: Pick<Address, 'levels' | 'clears' | 'unguarded'>;
  parents: Ids<
    | ('heading' | 'name' | 'mobileNumber' | 'address' | 'email')
    | ('guardianHeading' | 'guardians' | 'guardianName' | 'guardianMobileNumber' | 'guardianAddress' | 'guardianEmail')
  >;
  /** What does not fit the other partner, by id. */
  differences: Differences;
}

/** Below 21, when parents or guardians are told as well. An e-KYC without an answer leaves '', which counts as 0. */
export const isYoung =
  ({ identity }: Partner): Condition =>
  ({ here }) =>
    ((here[identity.age] ?? 21) as number) < 21;

export const isOfAge =
  ({ identity }: Partner): Condition =>
  ({ here }) =>
    (here[identity.age] as number) >= 21;

/** A resident of the home state, whether the couple lives there or elsewhere. */
export const isResident = ({ value }: Partner): Condition =>
  any(is('partnerResidentOfWithinVeldoria', value, 'both'), is('partnerResidentOfOutsideVeldoria', value, 'both'));
