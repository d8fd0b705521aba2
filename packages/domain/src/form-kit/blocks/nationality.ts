/*
 * Builds the questions on nationality, religion and category, together with the rules that demand
 * their answers. Conditions derived once from the answers serve both the fields and the rules, so
 * that what shows and what is demanded stay in step. A foreigner's documents are the exception:
 * the caller sets separately when they are asked for and when they are demanded.
 */
import { all, type Condition, has, is, not } from '../conditions.ts';
import { file, lookedUpSelect, select, text } from '../fields.ts';
import { clears } from '../handlers.ts';
import { nationalities } from '../loaders.ts';
import { given, needs } from '../rules.ts';
import type { Block } from './block.ts';

export interface Nationality {
  ids: Record<'nationality' | 'countryOfOrigin' | 'passport' | 'religion' | 'otherReligion' | 'category', string>;
  /** Shown when the nationalities can't be fetched. */
  failure: string;
  /** A foreigner's documents are asked for, and demanded, only while these hold. */
  asksForeigner: Condition;
  /**
   * Isn't combined with `asksForeigner` here, so the caller must let it hold only where the
   * documents are also asked for.
   */
  demandsForeigner: Condition;
  /** The value that stands for Zoroastrianism. */
  zoroastrian?: string;
}

/**
 * Compares with the `code` of the chosen nationality, which is stored as the answer, hence a
 * string.
 */
export const isIndian = (nationality: string) => is(nationality, '97');

/**
 * The default also applies when `undefined` is passed, as `nationality` does for a form that gives
 * no value. A given value must differ from the other keys, or two religions would merge into one
 * option.
 */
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

/** Nationality, with a foreigner's documents, religion and category. */
export function nationality({ ids, failure, zoroastrian, ...foreigner }: Nationality): Block {
  const indian = isIndian(ids.nationality);
  // Without `has`, an unanswered nationality would count as foreign, because `not(indian)` holds
  // for it too.
  const foreign = all(has(ids.nationality), not(indian));
  const asked = all(foreign, foreigner.asksForeigner);
  const isOther = is(ids.religion, 'other');
  return {
    fields: [
      lookedUpSelect(ids.nationality, 'Nationality', nationalities(failure), {
        options: { labelKey: 'nameEnglish', valueKey: 'code' },
        colSpan: 6,
        onChange: clears(ids.otherReligion, ids.category, ids.countryOfOrigin, ids.passport),
      }),
      text(ids.countryOfOrigin, 'Full Address of your Country of Origin', { when: asked }),
      file(
        ids.passport,
        'Upload Extracts of Passport (to certify that the foriegn national was present in Bharat at the time of Marriage)',
        { when: asked },
      ),
      select(ids.religion, 'Religion', religions(zoroastrian), { colSpan: 6, onChange: clears(ids.otherReligion) }),
      text(ids.otherReligion, 'Specify Religion', { when: isOther, colSpan: 6 }),
      select(
        ids.category,
        'Category',
        { general: 'General', sc: 'SC', obc: 'OBC', other: 'Other' },
        { when: indian, colSpan: 6 },
      ),
    ],
    rules: [
      given(indian, needs({ [ids.category]: 'Category is required' })),
      given(
        all(foreign, foreigner.demandsForeigner),
        needs({
          [ids.countryOfOrigin]: 'Full address of country of origin is required',
          [ids.passport]: 'Extract of passport is required',
        }),
      ),
      given(isOther, needs({ [ids.otherReligion]: 'Specify religion is required' })),
    ],
  };
}
