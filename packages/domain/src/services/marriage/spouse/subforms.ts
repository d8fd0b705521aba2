import type { Address } from '../../../form-kit/address.ts';
import type { Needs } from '../../../form-kit/address-needs.ts';
import type { Subform } from '../../../form-kit/compile.ts';
import { all, any, type Condition, is, not } from '../../../form-kit/conditions.ts';
import { answersIn, type Field } from '../../../form-kit/fields.ts';
import { applies, appliesWithout } from '../applicant.ts';
import type { Variant } from '../variant.ts';
import type { SpouseIds } from './ids.ts';
import { type Spouse, spouse } from './spouse.ts';

type Own = 'person' | 'gender' | 'certificateName' | 'previousStatus' | 'photo' | 'demands' | 'fields' | 'messages';

interface OnlySpouse extends Pick<Spouse, Own> {
  variant: Variant;
  ids: SpouseIds;
  nationalities: Pick<Spouse['nationalities'], 'failure' | 'zoroastrian'>;
  /** What differs from the usual address. */
  levels: Record<'parents' | 'present' | 'permanent', Address['levels']>;
  /** How the ward of the permanent address is demanded, if it isn't as usual. */
  ward?: Needs;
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
function decidesState(address: keyof typeof jurisdictions, party: string) {
  const { ofOneWife, ofSeveralWives } = jurisdictions[address];
  return any(
    all(
      is('marriageSubRegistrarSelection', `place-of-${address}-address-with-in-veldoria`),
      is(ofOneWife, `place-of-${address}-address-of-${party}`),
    ),
    is(ofSeveralWives, party),
  );
}

/** The wife of one husband, or the husband: five subforms and their rule. */
export function spouseSubforms({ variant, ids, nationalities, levels, ward, ...own }: OnlySpouse) {
  const party = own.person === 'Wife' ? 'wife' : 'husband';
  const { unguarded } = variant;
  const isApplicant = applies(party);
  const about = spouse({
    ...own,
    ids,
    consent: variant.consents[party],
    applies: isApplicant,
    mayApply: not(appliesWithout(party)),
    nationalities: { ...nationalities, demandsForeigner: isApplicant },
    ageProofs: {
      values: {
        birthCertificate: 'birthCertificate',
        marksheet: '10thMarksheet',
        panCard: 'panCard',
        byNumber: '1',
        byUpload: '2',
      },
    },
    guardian: 'legalGuardian',
    keeps: [ids.parents.certificate],
    addresses: {
      parents: { unguarded, levels: levels.parents },
      guardians: {
        levels: {
          state: { list: 'States' },
          gramPanchayat: { list: 'Gram Panchayats' },
          cantonmentBoard: { by: { stateUid: 'state' }, needs: ['state'] },
        },
      },
      present: { unguarded, levels: { ...levels.present, state: { disabled: decidesState('present', party) } } },
      permanent: { unguarded, levels: levels.permanent, isStateFixed: decidesState('permanent', party), ...ward },
    },
  });
  const subform = (names: { id: string; name: string }, fields: Field[], when?: Condition): Subform => ({
    ...names,
    when,
    fields,
  });
  return {
    subforms: [
      subform(ids.subforms.details, about.details),
      subform(ids.subforms.parents, about.parents, about.hasParents),
      subform(ids.subforms.guardians, about.guardians, about.hasGuardians),
      subform(ids.subforms.present, about.present),
      subform(ids.subforms.permanent, about.permanent, about.indian),
    ],
    /** The ids of the answers about the status before this marriage. */
    previousStatus: answersIn(own.previousStatus.fields),
    rule: about.rule,
  };
}
