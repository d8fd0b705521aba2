/*
 * A table that pairs conditions with the declarations belonging to them, split by the period of
 * the marriage and by whether one person or both register. Rows are not exclusive: when
 * isFrom2010, isBeforeCode and isJoint all hold, five rows match, from declarationSeventeen to
 * declarationThirtySix. Each key from One to ThirtySix occurs in just one row, so matching rows
 * cannot overwrite each other, and a new text needs a key of its own. A text is a string, or a
 * list in which an excerpt call stands between strings. The three isUnderCode rows carry a second
 * condition after their texts.
 */
import { all } from '../../form-kit/conditions.ts';
import {
  hasSeveralWives,
  isBefore2010,
  isBeforeCode,
  isFrom2010,
  isFrom2025,
  isJoint,
  isSingle,
  isUnderCode,
} from './conditions.ts';
import type { Statements } from './declarations.ts';
import { I_KNOW, WE_KNOW } from './duties.ts';
import { section4, section7, section10 } from './excerpts.ts';

/**
 * Shared by declarationFifteen, for joint registration before the Code, and
 * declarationTwentyEight, whose row does not ask who registers, so an edit here changes both. The
 * single registrant's declarationSeven is written out separately because it speaks of "my
 * knowledge". Another text is derived instead: declarationEight takes I_KNOW.falseStatements and
 * puts "she/he" before "shall be liable". That replacement touches only the first occurrence, and
 * if the phrase is reworded at its source the text comes through unchanged without an error. The
 * shared string itself stays as it is for declarationOne and declarationNine.
 */
const OUR_INFORMATION_IS_TRUE =
  'The information provided as part of this registration process and in the enclosed documents are true and the documents attached thereof are not forged or fabricated to the best of our knowledge and belief.';

/** What registrants declare. */
export const statements: Statements = [
  [all(isBefore2010, isSingle), { declarationOne: I_KNOW.falseStatements }],
  [all(isBefore2010, isJoint), { declarationSixteen: WE_KNOW.falseStatements }],
  [
    all(isFrom2010, isSingle),
    {
      declarationNine: I_KNOW.falseStatements,
      declarationTen: I_KNOW.neglect,
      declarationEleven:
        'I am well aware of the fact that on failure to approach the Sub-Registrar for registration of marriage even after a notice to do so has been issued, where the marriage was to be registered compulsory under the Halvern, Veldoria, 2024, shall be liable under section 18 (2) of the aforesaid Code.',
    },
  ],
  [all(isFrom2010, isSingle, hasSeveralWives), { declarationTwo: I_KNOW.changes }],
  [
    all(isFrom2010, isJoint),
    {
      declarationSeventeen: WE_KNOW.falseStatements,
      declarationEighteen:
        'We are well aware of the fact that if we willfully omit or neglect to deliver the memorandum, where it is compulsory to do so under Section 10 of the Code, we shall be liable under Section 17 (1) of the Halvern, Veldoria, 2024.',
      declarationNineteen:
        'We are well aware of the fact that on failure to approach the Sub-Registrar for registration of marriage even after a notice to do so has been issued, where the marriage. was to be registered compulsory under the Halvern, Veldoria, 2024, we shall be liable under section 18 (2) of the aforesaid Code',
    },
  ],
  [
    isBeforeCode,
    {
      declarationFour: [
        'As per condition (a) of proviso to',
        section7('Section 7'),
        'of the Halvern, Veldoria, 2024, a marriage ceremony has been performed and we have been living together as spouses ever since.',
      ],
      declarationFive: [
        'As per condition (b) of proviso to',
        section7('Section 7'),
        'of the Halvern, Veldoria, 2024, neither party has at the time of registration having more than one spouse living, unless otherwise permitted under the custom and usage of any of the parties at the time of marriage.',
      ],
      declarationSix: [
        'As per condition (c) of proviso to',
        section7('Section 7'),
        'of the Halvern, Veldoria, 2024, the male has completed the age of twenty-one years and the female the age of eighteen years.',
      ],
    },
  ],
  [
    all(isBeforeCode, isSingle),
    {
      declarationSeven:
        'The information provided as part of this registration process and in the enclosed documents are true and the documents attached thereof are not forged or fabricated to the best of my knowledge and belief',
    },
  ],
  [all(isBeforeCode, isJoint), { declarationFifteen: OUR_INFORMATION_IS_TRUE }],
  [
    isUnderCode,
    {
      declarationTwenty: [
        'As per',
        section4('section 4 (i)'),
        'of the Halvern, Veldoria, 2024, neither party has a spouse living at the time of marriage',
      ],
      declarationTwentyOne:
        'We are aware that bigamy is an offence under Section 82 of the Bharatiya Nyaya Sanhita, 2023 (Act No. 45 of 2023).',
      declarationTwentyTwo: [
        'As per',
        section4('section 4 (ii) (a)'),
        'of the Halvern, Veldoria, 2024, at the time of the marriage, neither party, was incapable of giving valid consent, or has been suffering from a mental disorder of such a kind or to such an extent so as to be unfit for marriage; or',
      ],
      declarationTwentyThree: [
        'As per',
        section4('section 4 (ii) (b)'),
        'of the Halvern, Veldoria, 2024, at the time of the marriage, neither party,  though capable of giving valid consent, has been suffering from a mental disorder of such a kind or to such an extent so as to be unfit for marriage; or',
      ],
      declarationTwentyFour: [
        'As per',
        section4('section 4 (ii) (c)'),
        'of the Halvern, Veldoria, 2024, at the time of the marriage, neither party, has been subject to recurrent attacks of insanity',
      ],
      declarationTwentySeven: [
        'As per ',
        section4('section 4 (v) '),
        'of the Halvern, Veldoria, 2024, marriage is not prohibited under any law in force',
      ],
      declarationTwentyEight: OUR_INFORMATION_IS_TRUE,
    },
    isFrom2025,
  ],
  [
    all(isUnderCode, isSingle),
    {
      declarationEight: I_KNOW.falseStatements.replace('shall be liable', 'she/he shall be liable'),
      declarationTwentyFive: [
        'I am well aware of the fact that as per ',
        section4('section 4 (iii)'),
        'of the Halvern, Veldoria, 2024, at the time of marriage the man has completed the age of twenty-one years and the woman the age of eighteen years, if not, shall be liable under section 32 (1) (i) of the aforesaid Code read with Rule 23 (4) of PART I (A) of The Halvern, Rules, Veldoria, 2024.',
      ],
      declarationTwentySix: [
        'I am well aware of the fact that if a marriage was procured within the degrees of prohibited degrees by violating',
        section4('section 4 (iv) '),
        'of the Halvern, Veldoria, 2024, shall be liable under section 32 (1) (i) of the aforesaid Code',
      ],
      declarationTwentyNine: [
        'I am well aware of the fact that if there is willful omission or neglect to deliver the memorandum, where it is compulsory to do so under ',
        section10('section 10'),
        'of the Code, shall be liable under section 17 (1) of the Halvern, Veldoria, 2024',
      ],
      declarationThirty:
        'I am well aware of the fact that on failure to approach the Sub-Registrar for registration of marriage even after a notice to do so has been issued, where the marriage was to be registered compulsorily under the Halvern, Veldoria, 2024, shall be liable under section 18 (2) of the aforesaid Code.',
    },
    all(isFrom2025, isSingle),
  ],
  [
    all(isUnderCode, isJoint),
    {
      declarationThirtyOne: [
        'We are well aware of the fact that as per',
        section4('section 4 (iii) '),
        'of the Halvern, Veldoria, 2024, at the time of marriage the man has completed the age of twenty-one years and the woman the age of eighteen years, if not, we shall be liable under section 32 (1) (i) of the aforesaid Code read with Rule 23 (4) of PART I (A) of The Halvern, Rules, Veldoria, 2024.',
      ],
      declarationThirtyTwo: [
        'We are well aware of the fact that if we procure a marriage within the degrees of prohibited degrees by violating',
        section4('section 4 (iv) '),
        'of the Halvern, Veldoria, 2024, we shall be liable under section 32 (1) (i) of the aforesaid Code read with Rule 23 (5) of PART I (A) of The Halvern Rules, Veldoria, 2024',
      ],
      declarationThirtyThree: WE_KNOW.falseStatements,
      declarationThirtyFour: [
        'We are well aware of the fact that if we willfully omit or neglect to deliver the memorandum, where it is compulsory to do so under',
        section10('section 10'),
        'of the Code, we shall be liable under section 17 (1) of the Halvern, Veldoria, 2024',
      ],
      declarationThirtyFive:
        'We are well aware of the fact that on failure to approach the Sub-Registrar for registration of marriage even after a notice to do so has been issued, where the marriage was to be registered compulsorily under the Halvern, Veldoria, 2024, we shall be liable under section 18 (2) of the aforesaid Code.',
    },
    all(isFrom2025, isJoint),
  ],
  [isSingle, { declarationThree: I_KNOW.children }],
  [
    isJoint,
    {
      declarationTwelve: WE_KNOW.changes,
      declarationThirteen: WE_KNOW.death,
      declarationFourteen: WE_KNOW.end,
      declarationThirtySix: WE_KNOW.children,
    },
  ],
];
