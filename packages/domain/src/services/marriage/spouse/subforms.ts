/*
 * Turns the settings of one spouse into five subforms. What the caller gives is completed here
 * with conditions and address settings that depend on whether the spouse is the wife or the
 * husband, and `spouse` then builds the fields. The conditions it returns alongside the fields
 * decide when the subforms for parents, guardians and permanent address apply. The rule about the
 * home state is exported separately and is used here for both the present and the permanent
 * address.
 */
import type { Address } from '../../../form-kit/address.ts';
import { all, any, type Condition, is, not } from '../../../form-kit/conditions.ts';
import type { Field, Subform } from '../../../form-kit/fields.ts';
import { applies, appliesWithout } from '../conditions.ts';
import type { Variant } from '../variant.ts';
import type { SpouseIds } from './ids.ts';
import { type Spouse, spouse } from './spouse.ts';

/**
 * These settings pass through to `spouse` untouched; the others it needs are worked out below from
 * the variant and the party.
 */
type Own = 'person' | 'gender' | 'given' | 'religions' | 'certificateName' | 'previousStatus' | 'photo' | 'fields';

/**
 * Guardians are absent from the addresses because their levels are the same for both spouses and
 * are set below.
 */
interface OnlySpouse extends Pick<Spouse, Own> {
  /**
   * Supplies the consent id of each party and the `unguarded` setting of the addresses.
   */
  variant: Variant;
  /**
   * Unlike the ids in Spouse, these include `subforms`, which name the five results.
   */
  ids: SpouseIds;
  /** What differs from the usual address. */
  addresses: Record<'parents' | 'present' | 'permanent', Pick<Address, 'levels' | 'messages'>>;
}

/** Where the party is chosen whose address leads to the sub-registrar. */
const jurisdictions = {
  present: {
    ofOneWife: 'marriageSpecifyWhichPartyHasPresentAddress',
    ofSeveralWives: 'multipleSpouseJurisdictionPresentAddress',
  },
  permanent: {
    ofOneWife: 'marriageSpecifyWhichPartyHasPermanentAddress',
    ofSeveralWives: 'multipleSpouseJurisdictionPermanentAddress',
  },
};

/** The party's address leads to the sub-registrar, so that its State is the home state. */
export function decidesState(address: keyof typeof jurisdictions, party: string) {
  // For 'present' and 'wife', this holds when the selection is
  // place-of-present-address-with-in-veldoria and the party is place-of-present-address-of-wife.
  // It also holds when multipleSpouseJurisdictionPresentAddress is just 'wife', whatever the
  // selection says.
  const { ofOneWife, ofSeveralWives } = jurisdictions[address];
  return any(
    all(
      is('marriageSubRegistrarSelection', `place-of-${address}-address-with-in-veldoria`),
      is(ofOneWife, `place-of-${address}-address-of-${party}`),
    ),
    is(ofSeveralWives, party),
  );
}

/** The wife of one husband, or the husband: five subforms. */
export function spouseSubforms({ variant, ids, addresses, ...own }: OnlySpouse): Subform[] {
  // The lower-case word is part of stored answers, such as place-of-permanent-address-of-husband,
  // and is also the key of the consent, so it must not follow the wording of labels.
  const party = own.person === 'Wife' ? 'wife' : 'husband';
  // Goes to the parents', present and permanent addresses, but not to the guardians'.
  const { unguarded } = variant;
  // Makes proofs obligatory, whereas the negated `appliesWithout` below governs whether they may
  // show at all.
  const isApplicant = applies(party);
  // Each of these is spread after `unguarded` and holds only what differs for this spouse.
  const { parents, present, permanent } = addresses;
  // The State condition is written last into the present levels and replaces any `state` entry
  // from the caller as a whole. The wife's district and tehsil lists survive beside it. The
  // permanent address gets its condition as `isStateFixed`, which `spouse` also reads to fill in a
  // missing State when the nationality changes. The parents' certificate is in `keeps`, so a new
  // guardian type does not clear it.
  const about = spouse({
    ...own,
    ids,
    consent: variant.consents[party],
    applies: isApplicant,
    mayApply: not(appliesWithout(party)),
    mayProveAge: not(appliesWithout(party)),
    provesOrigin: isApplicant,
    ageProofs: {
      documents: {
        birthCertificate: 'Birth Certificate',
        '10thMarksheet': '10th Class Marksheet',
        panCard: 'PAN Card',
        passport: 'Passport',
      },
      birthProofs: { 1: 'Birth Certificate Number', 2: 'Other Proof of Age' },
    },
    guardian: 'legalGuardian',
    keeps: [ids.parents.certificate],
    addresses: {
      parents: { unguarded, ...parents },
      guardians: {
        levels: {
          state: { list: 'States' },
          gramPanchayat: { list: 'Gram Panchayats' },
          cantonmentBoard: { by: { stateUid: 'state' }, needs: ['state'] },
        },
      },
      present: {
        unguarded,
        ...present,
        levels: { ...present.levels, state: { disabled: decidesState('present', party) } },
      },
      permanent: { unguarded, ...permanent, isStateFixed: decidesState('permanent', party) },
    },
  });
  // Without a third argument `when` is undefined, as for the details and the present address.
  const subform = (names: { id: string; name: string }, fields: Field[], when?: Condition): Subform => ({
    ...names,
    when,
    fields,
  });
  // Parents and guardians test one answer against two different values, so they never apply
  // together. The same conditions already decide inside `spouse` whether their fields are needed.
  return [
    subform(ids.subforms.details, about.details),
    subform(ids.subforms.parents, about.parents, about.hasParents),
    subform(ids.subforms.guardians, about.guardians, about.hasGuardians),
    subform(ids.subforms.present, about.present),
    subform(ids.subforms.permanent, about.permanent, about.indian),
  ];
}
