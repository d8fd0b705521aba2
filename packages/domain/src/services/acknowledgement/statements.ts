/*
 * Pairs conditions with the declarations that apply when they hold, split by who applies (one
 * spouse or both) and by period. Rows overlap: a joint application meets the plain `isJoint` row,
 * the row of `declarationSeven` and those of its period, so reading only the first match would
 * lose declarations. Each declaration id stands in one row only, and its number doesn't follow the
 * order of the rows. `declarationThree` is cut from a shared text with `replace`, which changes
 * the first match and returns the text as it is when the phrase is gone, so rewording the shared
 * text can silently undo it.
 */
import { all, any } from '../../form-kit/conditions.ts';
import { isBefore2010, isBeforeCode, isFrom2010, isFrom2025, isJoint, isSingle } from '../marriage/conditions.ts';
import type { Statements } from '../marriage/declarations.ts';
import { I_KNOW, WE_KNOW } from '../marriage/duties.ts';

/**
 * Joint applications use this text under two ids: `declarationNine` when `isBeforeCode` holds and
 * `declarationTwentyTwo` when `isFrom2025` does, so an edit here changes both. The single
 * applicant's counterpart, `declarationOne`, is written out separately with "my" in place of "our"
 * and has no period condition; a change of wording has to be made there as well.
 */
const OUR_INFORMATION_IS_TRUE =
  'The information provided as part of this acknowledgement process and in the enclosed documents are true and the documents attached thereof are not forged or fabricated to the best of our knowledge and belief.';
/**
 * Shared by `declarationEight` and `declarationFourteen`, the joint rows for before 2010 and from
 * 2010. The two ids stay apart although the words are equal, because each row brings its own set
 * of ids. No row for a single applicant carries this statement, since it speaks for both spouses.
 */
const WE_LIVE_TOGETHER =
  'As per Rule 9(3)(m)(vi)(d) of The Halvern Rules Veldoria, 2025, a marriage ceremony has been performed and we have been living together as spouses ever since.';

/** What those declare who have a registered marriage acknowledged. */
export const statements: Statements = [
  [
    isSingle,
    {
      declarationOne:
        'The information provided as part of this acknowledgement process and in the enclosed documents are true and the documents attached thereof are not forged or fabricated to the best of my knowledge and belief',
      declarationTwentyFour: I_KNOW.changes,
      declarationTwentyFive: I_KNOW.children,
    },
  ],
  [all(isSingle, isBefore2010), { declarationTwo: I_KNOW.falseStatements }],
  [
    all(isSingle, isFrom2010),
    {
      declarationThree: I_KNOW.falseStatements.replace('shall be liable', 'she/he shall be liable'),
      declarationFour:
        'I am well aware of the fact that if there is willful omission or neglect in delivering the memorandum, where it is compulsory to do so under Section 10 of the Code, and liable under Section 17(1) of the Halvern, Veldoria, 2024.',
      declarationFive:
        'I am well aware of the fact that on failure to approach the Sub-Registrar for acknowledgment of registered marriage even after a notice to do so has been issued where the marriage registration was required to be acknowledged compulsorily the Halvern, Veldoria, 2024, shall be liable under Section 18(2) of the Halvern, Veldoria, 2024.',
      declarationSix:
        'As per Rule 8(1)(c)(i) of The Halvern Rules Veldoria, 2025, we are well aware of the fact that if there is a change in my address, phone number, email, religion), I shall update the same through the portal within 30 days of such change.',
    },
  ],
  [any(isJoint, all(isSingle, isFrom2010)), { declarationSeven: WE_KNOW.children }],
  [
    all(isSingle, isFrom2025),
    {
      declarationEighteen:
        'I am well aware of the fact that if any person who makes any statement in the memorandum which is false and which she/he knows or has a reason to believe to be false or delivers a forged or a fabricated document, she/he shall be liable under Section 17 (2) of the Halvern, Veldoria, 2024.',
      declarationNineteen: I_KNOW.neglect,
      declarationTwenty:
        'I am well aware of the fact that on failure to approach the Sub-Registrar for acknowledgment of marriage registration even after a notice to do so has been issued where the marriage registration was required to be acknowledged compulsorily under the Section 18(2) of the Halvern, Veldoria, 2024.',
    },
  ],
  [
    isJoint,
    {
      declarationEleven: WE_KNOW.changes,
      declarationTwelve: WE_KNOW.death,
      declarationThirteen: WE_KNOW.end,
    },
  ],
  [
    all(isJoint, isBefore2010),
    {
      declarationEight: WE_LIVE_TOGETHER,
      declarationTen:
        'We are well aware of the fact that if any person who makes any statement in the memorandum which is false and which she/he knows or has a reason to believe to be false or delivers a forged or a fabricated document, shall be liable under Section 17(2) of the Halvern, Veldoria, 2024.',
    },
  ],
  [all(isJoint, isBeforeCode), { declarationNine: OUR_INFORMATION_IS_TRUE }],
  [
    all(isJoint, isFrom2010),
    {
      declarationFourteen: WE_LIVE_TOGETHER,
      declarationFifteen: WE_KNOW.falseStatements,
      declarationSeventeen:
        'We are well aware of the fact that on failure to approach the Sub-Registrar for acknowledgment of registered marriage even after a notice to do so has been issued where the marriage registration was required to be acknowledged compulsorily under the Halvern, Veldoria, 2024, we shall be liable under Section 18(2) of the Halvern, Veldoria, 2024.',
    },
  ],
  [
    all(isJoint, any(isFrom2010, isFrom2025)),
    {
      declarationSixteen:
        'We are well aware of the fact that if we willfully omit or neglect to deliver the memorandum, where it is compulsory to do so under Section 10 of the Code, and liable under Section 17(1) of the Halvern, Veldoria, 2024.',
    },
  ],
  [
    all(isJoint, isFrom2025),
    {
      declarationTwentyOne: WE_KNOW.falseStatements,
      declarationTwentyTwo: OUR_INFORMATION_IS_TRUE,
      declarationTwentyThree:
        'We are well aware of the fact that on failure to approach the Sub-Registrar for acknowledgment of marriage registration even after a notice to do so has been issued where the marriage registration was required to be acknowledged compulsorily under the Halvern, Veldoria, 2024, we shall be liable under Section 18(2) of the Halvern, Veldoria, 2024.',
    },
  ],
];
