import { type Address, address } from '../../../form-kit/address.ts';
import { needsInHomeState, needsOfAddress } from '../../../form-kit/address-needs.ts';
import { ageProof } from '../../../form-kit/blocks/age-proof.ts';
import type { Block } from '../../../form-kit/blocks/block.ts';
import { identity } from '../../../form-kit/blocks/identity.ts';
import { isIndian, nationality } from '../../../form-kit/blocks/nationality.ts';
import { guardians, parents } from '../../../form-kit/blocks/parents-guardians.ts';
import { permanentAddress } from '../../../form-kit/blocks/permanent-address.ts';
import type { Subform } from '../../../form-kit/compile.ts';
import { type Condition, is, not } from '../../../form-kit/conditions.ts';
import { amend, answersIn, type Field, type More, onlyWhen, select, text } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { given, type Rule, reworded } from '../../../form-kit/rules.ts';
import { applies, appliesWithout } from '../applicant.ts';
import type { Variant } from '../variant.ts';
import type { SpouseIds } from './ids.ts';

interface Spouse {
  variant: Variant;
  ids: SpouseIds;
  /** As texts name the spouse. */
  person: 'Wife' | 'Husband';
  gender: Record<string, string>;
  nationalities: { failure: string; zoroastrian?: string };
  certificateName?: Block;
  previousStatus: Block & { question: Rule };
  photo?: Field;

  /** What differs from the usual address. */
  levels: Record<'parents' | 'present' | 'permanent', Address['levels']>;
  /** While these hold, the choice of the sub-registrar decides the State. */
  isStateFixed: Record<'present' | 'permanent', Condition>;
  wardAfterBody?: boolean;

  /** What is demanded of this spouse alone, before anything else. */
  demands: Rule[];
  /** What differs in fields and messages, by id. */
  fields: Record<string, More>;
  messages: Record<string, string>;
}

const AGE_PROOFS = {
  birthCertificate: 'birthCertificate',
  marksheet: '10thMarksheet',
  panCard: 'panCard',
  byNumber: '1',
  byUpload: '2',
};

const GUARDIANS_ADDRESS: Omit<Address, 'ids'> = {
  levels: {
    state: { list: 'States' },
    gramPanchayat: { list: 'Gram Panchayats' },
    cantonmentBoard: { by: { stateUid: 'state' }, needs: ['state'] },
  },
};

/** The five subforms of a spouse and their rule. */
export function spouse({ variant, ids, person, levels, isStateFixed, previousStatus, ...own }: Spouse) {
  const party = person === 'Wife' ? 'wife' : 'husband';
  const isApplicant = applies(party);
  const mayApply = not(appliesWithout(party));
  const hasParents = is(ids.guardianType, 'parents');
  const hasGuardians = is(ids.guardianType, 'legalGuardian');
  const indian = isIndian(ids.nationality.nationality);

  const aadhaar = identity({
    ids: { ...ids.identity, consent: variant.consents[party] },
    person,
    purpose: 'the registration of marriage',
    gender: own.gender,
    applies: isApplicant,
  });
  const origin = nationality({
    ids: ids.nationality,
    ...own.nationalities,
    asksForeigner: mayApply,
    demandsForeigner: isApplicant,
  });
  const age = ageProof({ ids: ids.ageProof, person, values: AGE_PROOFS });
  const [ageDocument, ...ageProofs] = age.fields;
  const { unguarded } = variant;
  const family = parents(ids.parents, person, { unguarded, levels: levels.parents });
  const legalGuardians = guardians(ids.guardians, person, GUARDIANS_ADDRESS);

  const guardianType = select(
    ids.guardianType,
    'Select Guardian Type',
    { parents: 'Parents', legalGuardian: 'Legal Guardian' },
    {
      colSpan: 6,
      onChange: clears(...answersIn(family.fields).filter((id) => id !== ids.parents.certificate), ids.guardians.list),
    },
  );

  const details = [
    ...aadhaar.fields,
    ...(own.certificateName?.fields ?? []),
    ...origin.fields,
    ...onlyWhen(isApplicant, [ageDocument!]),
    ...onlyWhen(mayApply, ageProofs),
    guardianType,
    ...previousStatus.fields,
    text(ids.mobileNumber, `Mobile Number of ${person} (Linked with Aadhaar)`, { colSpan: 6, maxLength: 10 }),
    text(ids.otherNumber, `Alternate Mobile Number of ${person}`, { colSpan: 6, maxLength: 10, optional: true }),
    text(ids.email, `E-mail ID of ${person}`, { colSpan: 6, optional: true }),
    ...(own.photo ? [own.photo] : []),
  ];
  const present = address({
    ids: ids.present,
    unguarded,
    levels: { ...levels.present, state: { disabled: isStateFixed.present } },
  });
  const permanent = permanentAddress({
    ids: ids.permanent,
    unguarded,
    levels: levels.permanent,
    present: ids.present,
    sameAsPresent: ids.sameAsPresent,
    isStateFixed: isStateFixed.permanent,
  });
  const subform = (names: { id: string; name: string }, fields: Field[], when?: Condition): Subform => ({
    ...names,
    when,
    fields: amend(fields, own.fields),
  });

  return {
    subforms: [
      subform(ids.subforms.details, details),
      subform(ids.subforms.parents, family.fields, hasParents),
      subform(ids.subforms.guardians, legalGuardians.fields, hasGuardians),
      subform(ids.subforms.present, present),
      subform(ids.subforms.permanent, permanent, indian),
    ],
    rule: reworded(
      own.messages,
      ...own.demands,
      given(
        isApplicant,
        ...aadhaar.rules,
        ...(own.certificateName?.rules ?? []),
        ...age.rules,
        ...previousStatus.rules,
      ),
      ...origin.rules,
      previousStatus.question,
      given(hasParents, ...family.rules),
      given(hasGuardians, ...legalGuardians.rules),
      needsInHomeState(ids.present),
      given(indian, ...needsOfAddress(ids.permanent, { wardAfterBody: own.wardAfterBody })),
    ),
  };
}
