/*
 * Builds the form fields for a person's nationality, a foreigner's documents, religion and
 * category from the ids that a form passes in. The nationality decides what follows: code '97'
 * shows the category, another code shows the documents, and no answer shows neither. Handlers on
 * nationality and religion clear answers that depend on them.
 */
import { all, has, is, not } from '../conditions.ts';
import { type Field, file, select, serverSelect, text } from '../fields.ts';
import { clears } from '../handlers.ts';
import { nationalities } from '../loaders.ts';
import { answersIn } from '../revise.ts';

/**
 * The order of the keys in religions matters, because the last one opens the free text: 'others'
 * with RELIGIONS, 'other' with religions().
 */
interface Nationality {
  /** A foreigner's documents are asked for where there are ids for them. */
  ids: Record<'nationality' | 'religion' | 'otherReligion' | 'category', string> & {
    countryOfOrigin?: string;
    passport?: string;
  };
  /** The last one stands for any other. */
  religions: Record<string, string>;
}

/**
 * Takes the id of the field, not its answer. The select below stores an option's code, so the
 * comparison is with the text '97'.
 */
export const isIndian = (nationality: string) => is(nationality, '97');

/** As marriages and complaints store them. */
export const religions = (zoroastrian = 'zoroas') => ({
  hindu: 'Hinduism',
  christian: 'Christianity',
  islam: 'Islam',
  sikh: 'Sikhism',
  jain: 'Jainism',
  buddh: 'Buddhism',
  [zoroastrian]: 'Zoroastrianism',
  judaism: 'Judaism',
  atheism: 'Atheism',
  other: 'Others',
});

/** As the other forms store them. */
export const RELIGIONS = {
  hinduism: 'Hinduism',
  christianity: 'Christianity',
  islam: 'Islam',
  sikhism: 'Sikhism',
  jainism: 'Jainism',
  buddhism: 'Buddhism',
  zoroastrianism: 'Zoroastrianism',
  judaism: 'Judaism',
  atheism: 'Atheism',
  others: 'Others',
};

/** Nationality, with a foreigner's documents, religion and category. */
export function nationality({ ids, religions }: Nationality): Field[] {
  const indian = isIndian(ids.nationality);
  // An unanswered nationality is not '97' either, so has() keeps the documents hidden until
  // something is chosen.
  const foreign = all(has(ids.nationality), not(indian));
  // Without these ids the two fields come out with no id, and the filter drops them before they
  // are listed or cleared.
  const documents = [
    text(ids.countryOfOrigin!, 'Full Address of your Country of Origin', {
      when: foreign,
      needed: 'Full address of country of origin is required',
    }),
    file(ids.passport!, 'Upload Extracts of Passport', { when: foreign, needed: 'Extract of passport is required' }),
  ].filter(({ id }) => id);
  return [
    serverSelect(ids.nationality, 'Nationality', nationalities('Failed to fetch Nationalities'), {
      options: { labelKey: 'nameEnglish', valueKey: 'code' },
      colSpan: 6,
      needed: 'Nationality is required',
      onChange: clears(ids.otherReligion, ids.category, ...answersIn(documents)),
    }),
    ...documents,
    select(ids.religion, 'Religion', religions, {
      colSpan: 6,
      needed: 'Religion is required',
      onChange: clears(ids.otherReligion),
    }),
    text(ids.otherReligion, 'Specify Religion', {
      when: is(ids.religion, Object.keys(religions).at(-1)!),
      colSpan: 6,
      needed: 'Specify religion is required',
    }),
    select(
      ids.category,
      'Category',
      { general: 'General', sc: 'SC', obc: 'OBC', other: 'Other' },
      { when: indian, colSpan: 6, needed: 'Category is required' },
    ),
  ];
}
