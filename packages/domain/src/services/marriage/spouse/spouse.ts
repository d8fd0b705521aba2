import { type Address, address } from '../../../form-kit/address.ts';
import { type Needs, needsInHomeState, needsOfAddress } from '../../../form-kit/address-needs.ts';
import { type AgeProof, ageProof } from '../../../form-kit/blocks/age-proof.ts';
import type { Block } from '../../../form-kit/blocks/block.ts';
import { type Identity, identity } from '../../../form-kit/blocks/identity.ts';
import { isIndian, type Nationality, nationality } from '../../../form-kit/blocks/nationality.ts';
import { guardians, parents } from '../../../form-kit/blocks/parents-guardians.ts';
import { type PermanentAddress, permanentAddress } from '../../../form-kit/blocks/permanent-address.ts';
import { type Condition, is } from '../../../form-kit/conditions.ts';
import { amend, answersIn, type Field, type More, onlyWhen, select, text } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { given, inOrder, type Rule, reworded } from '../../../form-kit/rules.ts';
import type { SpouseIds } from './ids.ts';

export interface Spouse {
  ids: Omit<SpouseIds, 'subforms'>;
  /** The id of the consent to using Aadhaar details. */
  consent: string;
  /** As texts name the spouse. */
  person: 'Wife' | 'Husband';
  gender: Identity['gender'];
  /** Who applies must prove who they are. */
  applies: Condition;
  /** No other spouse applies alone; this holds while nothing is answered yet, too. */
  mayApply: Condition;
  nationalities: Omit<Nationality, 'ids' | 'asksForeigner'>;
  ageProofs: Omit<AgeProof, 'ids' | 'person'>;
  /** The value that stands for a legal guardian. */
  guardian: string;
  /** Answers about the parents that a new guardian type leaves as they are. */
  keeps?: string[];
  certificateName?: Block;
  /** Its `question` is asked of who doesn't apply, too. */
  previousStatus: Block & { question?: Rule };
  photo?: Field;

  addresses: {
    parents: Omit<Address, 'ids'> & Needs;
    guardians: Omit<Address, 'ids'> & Needs;
    present: Omit<Address, 'ids'> & Needs;
    permanent: Omit<PermanentAddress, 'ids' | 'sameAsPresent' | 'present'> & Needs;
  };

  /** What is demanded of this spouse alone, before anything else. */
  demands: Rule[];
  /** What differs in fields and messages, by id. */
  fields: Record<string, More>;
  messages: Record<string, string>;
}

/** All about a spouse: the fields by subject, and one rule. */
export function spouse({ ids, consent, person, applies, mayApply, previousStatus, addresses, ...own }: Spouse) {
  const hasParents = is(ids.guardianType, 'parents');
  const hasGuardians = is(ids.guardianType, own.guardian);
  const indian = isIndian(ids.nationality.nationality);

  const aadhaar = identity({
    ids: { ...ids.identity, consent },
    person,
    purpose: 'the registration of marriage',
    gender: own.gender,
    applies,
  });
  const origin = nationality({ ids: ids.nationality, asksForeigner: mayApply, ...own.nationalities });
  const age = ageProof({ ids: ids.ageProof, person, ...own.ageProofs });
  const family = parents(ids.parents, person, addresses.parents);
  const legalGuardians = guardians(ids.guardians, person, addresses.guardians);

  const ofParents = answersIn(family.fields).filter((id) => !own.keeps?.includes(id));

  const [ageDocument, ...ageProofs] = age.fields;
  const details = [
    ...aadhaar.fields,
    ...(own.certificateName?.fields ?? []),
    ...origin.fields,
    ...onlyWhen(applies, [ageDocument!]),
    ...onlyWhen(mayApply, ageProofs),
    select(
      ids.guardianType,
      'Select Guardian Type',
      { parents: 'Parents', [own.guardian]: 'Legal Guardian' },
      { colSpan: 6, onChange: clears(...ofParents, ids.guardians.list) },
    ),
    ...previousStatus.fields,
    text(ids.mobileNumber, `Mobile Number of ${person} (Linked with Aadhaar)`, { colSpan: 6, maxLength: 10 }),
    text(ids.otherNumber, `Alternate Mobile Number of ${person}`, { colSpan: 6, maxLength: 10, optional: true }),
    text(ids.email, `E-mail ID of ${person}`, { colSpan: 6, optional: true }),
    ...(own.photo ? [own.photo] : []),
  ];
  const present = address({ ids: ids.present, ...addresses.present });
  const permanent = permanentAddress({
    ids: ids.permanent,
    present: ids.present,
    sameAsPresent: ids.sameAsPresent,
    ...addresses.permanent,
  });

  const amended = (fields: Field[]) => amend(fields, own.fields);
  return {
    details: amended(details),
    parents: amended(family.fields),
    guardians: amended(legalGuardians.fields),
    present: amended(present),
    permanent: amended(permanent),
    hasParents,
    hasGuardians,
    indian,
    rule: reworded(
      own.messages,
      ...own.demands,
      given(applies, ...aadhaar.rules, ...(own.certificateName?.rules ?? []), ...age.rules, ...previousStatus.rules),
      ...origin.rules,
      previousStatus.question ?? inOrder(),
      given(hasParents, ...family.rules),
      given(hasGuardians, ...legalGuardians.rules),
      needsInHomeState(ids.present, addresses.present),
      given(indian, ...needsOfAddress(ids.permanent, addresses.permanent)),
    ),
  };
}
