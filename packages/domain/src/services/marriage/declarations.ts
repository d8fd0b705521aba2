/*
 * Turns the statements that a caller passes in into the subform of boxes to tick. A box takes its
 * condition, its demand and its message from one entry, so no separate refinement is exported.
 */
import type { Condition } from '../../form-kit/conditions.ts';
import { declaration, heading, type Subform } from '../../form-kit/fields.ts';
import { ids } from '../../form-kit/ids.ts';
import type { CheckboxLabel } from '../../form-model/types.ts';
import { isJoint, isSingle } from './conditions.ts';

/** What has to be declared under each condition; it can be demanded while another one holds. */
export type Statements = [when: Condition, Record<string, CheckboxLabel['en']>, neededWhen?: Condition][];

/**
 * The order on the page. An id missing here gets -1 from indexOf and would be sorted ahead of
 * declarationOne.
 */
const ORDER = ids`
  declarationOne declarationTwo declarationThree declarationFour declarationFive declarationSix declarationSeven
  declarationEight declarationNine declarationTen declarationEleven declarationTwelve declarationThirteen
  declarationFourteen declarationFifteen declarationSixteen declarationSeventeen declarationEighteen
  declarationNineteen declarationTwenty declarationTwentyOne declarationTwentyTwo declarationTwentyThree
  declarationTwentyFour declarationTwentyFive declarationTwentySix declarationTwentySeven declarationTwentyEight
  declarationTwentyNine declarationThirty declarationThirtyOne declarationThirtyTwo declarationThirtyThree
  declarationThirtyFour declarationThirtyFive declarationThirtySix`;

/** The boxes that the applicants tick at the end. */
export function declarations(statements: Statements): Subform {
  // In an entry of two items neededWhen is undefined; a third item sets a demand that can differ
  // from `when`.
  const boxes = statements.flatMap(([when, texts, neededWhen]) =>
    Object.entries(texts).map(([id, text]) =>
      declaration(id, text, { when, neededWhen, needed: 'Checkbox is required' }),
    ),
  );
  // The sort rearranges `boxes` itself, which is built anew on each call and not read again
  // afterwards.
  return {
    id: 'declaration',
    name: 'Declaration',
    fields: [
      heading('declarationSingly', 'I hereby declare and solemnly affirm that-', { when: isSingle, optional: false }),
      heading('declarationJointly', 'We hereby declare and solemnly affirm that-', { when: isJoint, optional: false }),
      ...boxes.sort((one, other) => ORDER.indexOf(one.id) - ORDER.indexOf(other.id)),
    ],
  };
}
