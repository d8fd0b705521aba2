import { type Address, address } from '../../../form-kit/address.ts';
import { ageProof } from '../../../form-kit/blocks/age-proof.ts';
import { isIndian, nationality } from '../../../form-kit/blocks/nationality.ts';
import { permanentAddress } from '../../../form-kit/blocks/permanent-address.ts';
import { all, always, type Condition, is, not } from '../../../form-kit/conditions.ts';
import { type Field, select, text } from '../../../form-kit/fields.ts';
import { clears, type Handler, inTurn } from '../../../form-kit/handlers.ts';
import {
  amend,
  answersIn,
  type Difference,
  type Differences,
  idsIn,
  neededWhen,
  onlyWhen,
} from '../../../form-kit/revise.ts';
import { isMissing } from '../../../form-kit/scope.ts';
import { HOME_STATE_OPTION } from '../../../records/values.ts';
import { family, guardians } from './family.ts';
import { identity } from './identity.ts';
import type { SpouseIds } from './ids.ts';

type Place = Omit<Address, 'ids'>;

export interface Spouse {
  ids: Omit<SpouseIds, 'subforms'>;
  /** The id of the consent to using Aadhaar details. */
  consent: string;
  /** As texts name the spouse. */
  person: 'Wife' | 'Husband';
  gender: Record<string, string>;
  /** What else was given in this spouse's name. */
  given: string[];
  /** Who applies must prove who they are. */
  applies: Condition;
  /** No other spouse applies alone; this holds while nothing is answered yet, too. */
  mayApply: Condition;
  /** What is below the choice of an age proof shows only while this holds as well. */
  mayProveAge?: Condition;
  /** A foreigner's documents are demanded only while this holds. */
  provesOrigin: Condition;
  religions: Record<string, string>;
  ageProofs: Omit<Parameters<typeof ageProof>[0], 'ids' | 'person'>;
  /** The value that stands for a legal guardian. */
  guardian: string;
  /** Answers about the parents that a new guardian type leaves as they are. */
  keeps?: string[];
  certificateName?: Field[];
  previousStatus: Field[];
  photo?: Field;
  addresses: {
    parents: Place;
    guardians: Place;
    present: Place;
    permanent: Place & { isStateFixed?: Condition };
  };
  /** What differs in the finished fields, by id. */
  fields: Differences;
}

/** What is said of the missing levels of an address. */
const messages: Address['messages'] = {
  gramPanchayat: 'Gram panchayat is required',
  municipalArea: 'Municipal area is required',
  nagarPalika: 'Nagar palika is required',
  nagarPanchayat: 'Nagar panchayat is required',
  nagarNigam: 'Nagar nigam is required',
  ward: 'Ward number is required',
  cantonmentBoard: 'Cantonment board is required',
  fullAddress: 'Full address is required',
};

/** All about a spouse: the fields by subject. */
export function spouse({ ids, person, applies, mayApply, addresses, ...own }: Spouse) {
  const hasParents = is(ids.guardianType, 'parents');
  const hasGuardians = is(ids.guardianType, own.guardian);
  const indian = isIndian(ids.nationality.nationality);
  const ofForeigner = ({ when = always }: Field): Difference => ({
    when: all(when, mayApply),
    neededWhen: all(when, own.provesOrigin),
  });
  /** What was sent lacks the State of an address that was hidden, and nobody could choose it. */
  const restoresState: Handler = (editor) => {
    const { state } = ids.permanent;
    if (addresses.permanent.isStateFixed?.(editor) && isMissing(editor.here[state]))
      editor.set(state, HOME_STATE_OPTION);
  };
  const worded = <Worded extends Place>(place: Worded): Worded => ({
    ...place,
    messages: { ...messages, ...place.messages },
  });

  const parents = family(ids.parents, person, worded(addresses.parents));
  const ofParents = answersIn(parents).filter((id) => !own.keeps?.includes(id));
  const [document, ...ageProofs] = ageProof({ ids: ids.ageProof, person, ...own.ageProofs });
  const certificateName = own.certificateName ?? [];
  const given = [own.consent, ...Object.values(ids.ageProof), ...idsIn(certificateName), ...own.given];
  const details = [
    ...identity({ ...own, ids: { ...ids.identity, consent: own.consent }, person, given, applies }),
    ...certificateName,
    ...amend(nationality({ ids: ids.nationality, religions: own.religions }), ids.nationality, {
      countryOfOrigin: ofForeigner,
      passport: ofForeigner,
      nationality: ({ onChange }) => ({ onChange: inTurn(onChange, restoresState) }),
    }),
    ...neededWhen(applies, [
      { ...document!, when: applies },
      ...(own.mayProveAge ? onlyWhen(own.mayProveAge, ageProofs) : ageProofs),
    ]),
    select(
      ids.guardianType,
      'Select Guardian Type',
      { parents: 'Parents', [own.guardian]: 'Legal Guardian' },
      { colSpan: 6, needed: 'Guardian type is required', onChange: clears(...ofParents, ids.guardians.list) },
    ),
    ...own.previousStatus,
    // A widow has none of her late husband's.
    text(ids.mobileNumber, `Mobile Number of ${person} (Linked with Aadhaar)`, {
      colSpan: 6,
      maxLength: 10,
      optional: not(applies),
    }),
    text(ids.otherNumber, `Alternate Mobile Number of ${person}`, { colSpan: 6, maxLength: 10, optional: true }),
    text(ids.email, `E-mail ID of ${person}`, { colSpan: 6, optional: true }),
    ...(own.photo ? [own.photo] : []),
  ];

  const amended = (fields: Field[]) => amend(fields, own.fields);
  return {
    details: amended(details),
    parents: amended(neededWhen(hasParents, parents)),
    guardians: amended(neededWhen(hasGuardians, [guardians(ids.guardians, person, worded(addresses.guardians))])),
    present: amended(address({ ids: ids.present, ...worded(addresses.present) })),
    permanent: amended(
      neededWhen(
        indian,
        permanentAddress({
          ids: ids.permanent,
          present: ids.present,
          sameAsPresent: ids.sameAsPresent,
          ...worded(addresses.permanent),
        }),
      ),
    ),
    hasParents,
    hasGuardians,
    indian,
    certificateName: idsIn(certificateName),
    previousStatus: idsIn(own.previousStatus),
  };
}
