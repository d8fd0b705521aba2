/*
 * Builds the fields on a person's religion, nationality and category, with ids supplied by the
 * caller. Nationality and category are built apart but tied by id: the change handler of the one
 * takes the category's id, and the condition of the other reads the nationality's id, so both
 * calls need the same pair.
 */
import { isIndian, RELIGIONS } from '../../../form-kit/blocks/nationality.ts';
import { all, has, is, not } from '../../../form-kit/conditions.ts';
import type { Field } from '../../../form-kit/field.ts';
import { file, lookedUpSelect, select, text } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { nationalities } from '../../../form-kit/loaders.ts';

/**
 * The text field answers to 'others' and to 'other', so either spelling of the choice opens it.
 */
export const religion = (religion: string, otherReligion: string): Field[] => [
  select(religion, 'Religion', RELIGIONS, { colSpan: 6, onChange: clears(otherReligion) }),
  text(otherReligion, 'Specify Religion', { when: is(religion, 'others', 'other'), colSpan: 6 }),
];

/** The nationality, and what proves another origin; the category of an Indian goes with it. */
export const nationality = (nationality: string, country: string, passport: string, category: string): Field[] => {
  // Without the has() part an unanswered nationality would count as foreign, since it is not
  // Indian either.
  const isForeign = all(has(nationality), not(isIndian(nationality)));
  return [
    lookedUpSelect(nationality, 'Nationality', nationalities('Failed to fetch nationalities.'), {
      options: { labelKey: 'nameEnglish', valueKey: 'code' },
      colSpan: 6,
      onChange: clears(country, passport, category),
    }),
    text(country, 'Full Address of your Country of Origin', {
      placeholder: 'Full Address of Country of Origin',
      when: isForeign,
    }),
    file(passport, 'Upload Extracts of Passport', { when: isForeign }),
  ];
};

export const category = (id: string, nationality: string): Field =>
  select(
    id,
    'Category',
    { general: 'General', sc: 'SC', obc: 'OBC', others: 'Others' },
    { when: isIndian(nationality), colSpan: 6 },
  );
