/*
 * Builds the questions put to a party about themselves, grouped under six names. Every group is
 * built first, then the groups named in the order are strung together, fields without an id are
 * dropped, and the caller's differences are laid over the rest. Callers therefore steer the result
 * in three ways: by the ids they give, by the order, and by the differences, which are keyed by
 * the same names as the ids.
 */
import { isIndian, RELIGIONS } from '../../../form-kit/blocks/nationality.ts';
import { usualRelations } from '../../../form-kit/blocks/relations.ts';
import { all, has, is, not } from '../../../form-kit/conditions.ts';
import { type Field, file, select, serverSelect, text } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { nationalities } from '../../../form-kit/loaders.ts';
import { amend, type Difference } from '../../../form-kit/revise.ts';

/**
 * These names key both the ids and the differences, so a new question needs its name here before a
 * caller can give it an id or reword it.
 */
export type PersonIds = Record<
  | ('religion' | 'otherReligion' | 'nationality' | 'originCountry' | 'passport' | 'category')
  | ('guardianType' | 'mother' | 'father' | 'guardian')
  | ('mobileNumber' | 'alternateNumber' | 'email' | 'relation' | 'otherRelation'),
  string
>;

/**
 * The default order, and through its type also the list of names a caller's own order may use.
 * Each name must have a group of the same name in the fields below, because the order is looked up
 * there.
 */
const ORDER = ['religion', 'nationality', 'category', 'guardians', 'contacts', 'relation'] as const;

/** What a party is asked about themselves, as far as there are ids for it. */
export function person(
  ids: Partial<PersonIds>,
  who: string,
  differences: Partial<Record<keyof PersonIds, Difference>>,
  order: readonly (typeof ORDER)[number][] = ORDER,
): Field[] {
  // The cast lets all groups be built even where ids are missing; a field without an id is
  // filtered out at the end. The conditions are not filtered, so an id whose field depends on
  // another belongs together with that other: a category without a nationality would get a
  // condition on undefined.
  const own = ids as PersonIds;
  /** Nobody's nationality counts as foreign where it is demanded. */
  const foreigners = {
    when: all(has(own.nationality), not(isIndian(own.nationality))),
    neededWhen: not(isIndian(own.nationality)),
  };
  // Read by the fields of both mother and father, which so share one condition.
  const hasParents = is(own.guardianType, 'parents');
  const fields = {
    religion: [
      select(own.religion, 'Religion', RELIGIONS, { colSpan: 6, onChange: clears(own.otherReligion) }),
      text(own.otherReligion, 'Specify Religion', { when: is(own.religion, 'others', 'other'), colSpan: 6 }),
    ],
    nationality: [
      serverSelect(own.nationality, 'Nationality', nationalities('Failed to fetch nationalities.'), {
        options: { labelKey: 'nameEnglish', valueKey: 'code' },
        colSpan: 6,
        onChange: clears(own.originCountry, own.passport, own.category),
      }),
      text(own.originCountry, 'Full Address of your Country of Origin', {
        placeholder: 'Full Address of Country of Origin',
        ...foreigners,
      }),
      file(own.passport, 'Upload Extracts of Passport', foreigners),
    ],
    category: [
      select(
        own.category,
        'Category',
        { general: 'General', sc: 'SC', obc: 'OBC', others: 'Others' },
        { when: isIndian(own.nationality), colSpan: 6 },
      ),
    ],
    guardians: [
      select(
        own.guardianType,
        'Select Guardian type',
        { parents: 'Parents', 'legal-guardian': 'Legal Guardian' },
        { colSpan: 6, onChange: clears(own.mother, own.father, own.guardian) },
      ),
      text(own.mother, "Mother's Name", { when: hasParents, colSpan: 6 }),
      text(own.father, "Father's Name", { when: hasParents, colSpan: 6 }),
      text(own.guardian, "Legal Guardian's Name", {
        when: is(own.guardianType, 'legal-guardian', 'legal-guardians'),
        colSpan: 6,
        multiple: true,
      }),
    ],
    contacts: [
      text(own.mobileNumber, `Mobile Number of ${who} (Linked with Aadhaar)`, { colSpan: 6, maxLength: 10 }),
      text(own.alternateNumber, `Alternate Mobile Number of ${who}`, { colSpan: 6, maxLength: 10, optional: true }),
      text(own.email, `E-mail ID of ${who}`, { colSpan: 6, optional: true }),
    ],
    relation: [
      select(own.relation, 'Specify the relationship with the Testator', usualRelations, {
        colSpan: 6,
        onChange: clears(own.otherRelation),
      }),
      text(own.otherRelation, 'Specify Relationship', { when: is(own.relation, 'other'), colSpan: 6 }),
    ],
  };
  // Groups left out of the order vanish whole, and single fields vanish for want of an id. With
  // the order ['contacts'] and an id for the mobile number alone, three fields are built and one
  // remains.
  const asked = order.flatMap((group) => fields[group]).filter(({ id }) => id);
  return amend(asked, own, differences);
}
