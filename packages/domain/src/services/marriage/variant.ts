import type { Level } from '../../form-kit/address-levels.ts';
import type { Needs } from '../../form-kit/address-needs.ts';
import type { Block } from '../../form-kit/blocks/block.ts';
import type { Differences, Field } from '../../form-kit/fields.ts';
import type { Formats } from '../../form-kit/schema.ts';
import type { Statements } from './declaration.ts';
import { statements } from './statements.ts';

/**
 * What differs between the two forms that this folder makes: the registration of a marriage and the acknowledgement of
 * one that was registered under another Act. Blocks take what they need from here and never ask which form they are in.
 */
export interface Variant {
  /** Subforms with other names, by id. */
  names: Record<string, string>;
  /** Fields whose texts, options or conditions differ, by id: laid over the finished fields. */
  fields: Differences;
  /** Messages that differ, by the id of the field; a field without a message is not demanded. */
  messages: Record<string, string | undefined>;
  /** Shown when a wife's gender is male. */
  maleWife: string;
  /** Formats of the fields that only this form has. */
  formats: Formats;

  /** The ids of the consents to using a spouse's Aadhaar details. */
  consents: { wife: string; husband: string; wives: string };
  /** An earlier registration of the marriage: under which Act, asked after its date, and the details, with the ceremony. */
  earlier: { act: Block; details: Block };
  /** The same about each of several wives. */
  earlierPerWife: { act: Field[]; details: Block };
  statements: Statements;

  /** Another way to apply asks anew who lives in the state. */
  clearsResidency: boolean;
  /** Address levels whose choices are fetched without waiting for the levels above them. */
  unguarded: Level[];
  /** How the ward is demanded where that differs from the usual address. */
  wards: Record<'husbandPermanent' | 'wives' | 'wivesGuardians', Pick<Needs, 'wardAfterBody' | 'oneWardField'>>;
}

const nothing: Block = { fields: [], rules: [] };

export const registration: Variant = {
  names: {},
  fields: {},
  messages: {},
  maleWife: 'Wife Gender cannot be male',
  formats: [],
  consents: {
    wife: 'wifeAadhaarConsentNotRegisterMarriage',
    husband: 'husbandAadhaarConsentNotRegisterMarriage',
    wives: 'polyandryWifeAadhaarConsentNotRegisterMarriage',
  },
  earlier: { act: nothing, details: nothing },
  earlierPerWife: { act: [], details: nothing },
  statements,
  clearsResidency: true,
  unguarded: [],
  wards: { husbandPermanent: { wardAfterBody: true }, wives: {}, wivesGuardians: { wardAfterBody: true } },
};
