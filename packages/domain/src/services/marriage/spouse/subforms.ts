import type { Address } from '../../../form-kit/address.ts';
import type { Needs } from '../../../form-kit/address-needs.ts';
import type { Subform } from '../../../form-kit/compile.ts';
import { type Condition, not } from '../../../form-kit/conditions.ts';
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
  /** While these hold, the choice of the sub-registrar decides the State. */
  isStateFixed: Record<'present' | 'permanent', Condition>;
  /** How the ward of the permanent address is demanded, if it isn't as usual. */
  ward?: Needs;
}

/** The wife of one husband, or the husband: five subforms and their rule. */
export function spouseSubforms({ variant, ids, nationalities, levels, isStateFixed, ward, ...own }: OnlySpouse) {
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
      present: { unguarded, levels: { ...levels.present, state: { disabled: isStateFixed.present } } },
      permanent: { unguarded, levels: levels.permanent, isStateFixed: isStateFixed.permanent, ...ward },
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
