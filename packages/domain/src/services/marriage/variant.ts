import type { Level } from '../../form-kit/address-levels.ts';
import type { More } from '../../form-kit/fields.ts';

/**
 * What differs between the two forms that this folder makes: the registration of a marriage and the acknowledgement of
 * one that was registered under another Act. Blocks take what they need from here and never ask which form they are in.
 */
export interface Variant {
  /** Fields whose texts or options differ, by id: laid over the finished fields. */
  fields: Record<string, More>;
  /** Address levels whose choices are fetched without waiting for the levels above them. */
  unguarded: Level[];
  /** The ids of the consents to using a spouse's Aadhaar details. */
  consents: { wife: string; husband: string; wives: string };
}

export const registration: Variant = {
  fields: {},
  unguarded: [],
  consents: {
    wife: 'wifeAadhaarConsentNotRegisterMarriage',
    husband: 'husbandAadhaarConsentNotRegisterMarriage',
    wives: 'polyandryWifeAadhaarConsentNotRegisterMarriage',
  },
};
