import { all, has, is, not } from '../../../form-kit/conditions.ts';
import type { Field } from '../../../form-kit/field.ts';
import { file, lookedUpSelect, select, text } from '../../../form-kit/fields.ts';
import { clears } from '../../../form-kit/handlers.ts';
import { nationalities } from '../../../form-kit/loaders.ts';

const someReligions = {
  hinduism: 'Hinduism',
  christianity: 'Christianity',
  islam: 'Islam',
  sikhism: 'Sikhism',
  jainism: 'Jainism',
  buddhism: 'Buddhism',
};
export const fewReligions = { ...someReligions, others: 'Others' };
const religions = {
  ...someReligions,
  zoroastrianism: 'Zoroastrianism',
  judaism: 'Judaism',
  atheism: 'Atheism',
  others: 'Others',
};

export const religion = (religion: string, otherReligion: string): Field[] => [
  select(religion, 'Religion', religions, { colSpan: 6, onChange: clears(otherReligion) }),
  text(otherReligion, 'Specify Religion', { when: is(religion, 'others', 'other'), colSpan: 6 }),
];

/** The nationality, and what proves another origin; the category of an Indian goes with it. */
export const nationality = (nationality: string, country: string, passport: string, category: string): Field[] => {
  const isForeign = all(has(nationality), not(is(nationality, '97')));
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
    { when: is(nationality, '97'), colSpan: 6 },
  );
