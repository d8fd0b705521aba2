/*
 * Offers the boxes to be ticked when a marriage is registered, with their legal texts, and demands
 * those that apply. STATEMENTS is the single source: each entry pairs a condition with its texts,
 * and `boxes` flattens them into one field per id. Both exports come from these boxes: the
 * subform, sorted by ORDER for display, and the refinement, which keeps the order of STATEMENTS.
 * Since both use the same `when`, a box is demanded under the condition that shows it. Conditions
 * overlap: with isFrom2010 and isSingle, declarationNine to declarationEleven apply by one entry
 * and declarationThree by another.
 */
import type { Subform } from '../../form-kit/compile.ts';
import { all, type Condition } from '../../form-kit/conditions.ts';
import { declaration, heading } from '../../form-kit/fields.ts';
import { ids } from '../../form-kit/ids.ts';
import { given, inOrder, needs } from '../../form-kit/rules.ts';
import type { CheckboxLabel } from '../../form-model/types.ts';
import { hasSeveralWives, isJoint, isSingle } from './applicant.ts';
import { section4, section7, section10 } from './excerpts.ts';
import { isBefore2010, isBeforeCode, isFrom2010, isUnderCode } from './marriage-date.ts';

/**
 * Field ids with the text beside their box. A text is a plain string, or a list that mixes strings
 * with links such as section7('Section 7') in the order of the sentence. To the compiler the key
 * is just a string, so an id that is misspelt here or absent from ORDER raises no type error.
 */
type Statements = Record<string, CheckboxLabel['en']>;

/**
 * The order on the page, which differs from that of STATEMENTS. The sort goes by the position in
 * this list: STATEMENTS begins with declarationOne, declarationSixteen and declarationNine, at
 * positions 0, 15 and 8, so on the page declarationNine comes before declarationSixteen. An id
 * that is not listed gets -1 from indexOf and would land ahead of declarationOne without an error.
 * A new statement therefore needs its id here too; the 36 ids listed now each occur once in
 * STATEMENTS.
 */
const ORDER = ids`
  declarationOne declarationTwo declarationThree declarationFour declarationFive declarationSix declarationSeven
  declarationEight declarationNine declarationTen declarationEleven declarationTwelve declarationThirteen
  declarationFourteen declarationFifteen declarationSixteen declarationSeventeen declarationEighteen
  declarationNineteen declarationTwenty declarationTwentyOne declarationTwentyTwo declarationTwentyThree
  declarationTwentyFour declarationTwentyFive declarationTwentySix declarationTwentySeven declarationTwentyEight
  declarationTwentyNine declarationThirty declarationThirtyOne declarationThirtyTwo declarationThirtyThree
  declarationThirtyFour declarationThirtyFive declarationThirtySix`;

/**
 * Used as it stands by declarationOne and declarationNine. Two other wordings are made from it by
 * replace: the joint one below, through 'I am', and declarationEight, where 'shall be liable'
 * becomes 'she/he shall be liable'. A replace that finds nothing returns the text unchanged and
 * raises no error, so whoever rewords this must keep both phrases or adapt the replacements.
 */
const I_KNOW_FALSE_STATEMENTS =
  'I am well aware of the fact that if any person who makes any statement in the memorandum which is false and which she/he knows or has a reason to believe to be false or delivers a forged or a fabricated document, shall be liable under Section 17(2) of Halvern, Veldoria, 2024.';
/**
 * Given a string to look for, replace changes only the first match, here the opening: 'I am well
 * aware' becomes 'We are well aware'. The rest speaks of any person in the third person and fits a
 * couple as it is. declarationSixteen, declarationSeventeen and declarationThirtyThree share the
 * result, so one edit reaches the joint forms before 2010, from 2010 and under the Code.
 */
const WE_KNOW_FALSE_STATEMENTS = I_KNOW_FALSE_STATEMENTS.replace('I am', 'We are');
/**
 * Shared by declarationFifteen, for joint applicants before the Code, and declarationTwentyEight,
 * whose condition asks only for isUnderCode. declarationSeven has its own text that says 'my'
 * instead of 'our', so a change of wording here does not reach it and has to be made there
 * separately.
 */
const OUR_INFORMATION_IS_TRUE =
  'The information provided as part of this registration process and in the enclosed documents are true and the documents attached thereof are not forged or fabricated to the best of our knowledge and belief.';

/** What has to be declared under each condition, in the order in which missing ticks are reported. */
const STATEMENTS: [Condition, Statements][] = [
  [all(isBefore2010, isSingle), { declarationOne: I_KNOW_FALSE_STATEMENTS }],
  [all(isBefore2010, isJoint), { declarationSixteen: WE_KNOW_FALSE_STATEMENTS }],
  [
    all(isFrom2010, isSingle),
    {
      declarationNine: I_KNOW_FALSE_STATEMENTS,
      declarationTen:
        'I am well aware of the fact that if there is a willful omission or neglect to deliver the memorandum, where it is compulsory to do so under Section 10 of the Code, and liable under Section 17(1) of the Halvern, Veldoria, 2024.',
      declarationEleven:
        'I am well aware of the fact that on failure to approach the Sub-Registrar for registration of marriage even after a notice to do so has been issued, where the marriage was to be registered compulsory under the Halvern, Veldoria, 2024, shall be liable under section 18 (2) of the aforesaid Code.',
    },
  ],
  [
    all(isFrom2010, isSingle, hasSeveralWives),
    {
      declarationTwo:
        'As per Rule 8(1)(c)(i) of The Halvern Rules Veldoria, 2025, I am well aware of the fact that if there is a change in my address, phone number, email, religion, I shall update the same through the portal within 30 days of such change.',
    },
  ],
  [
    all(isFrom2010, isJoint),
    {
      declarationSeventeen: WE_KNOW_FALSE_STATEMENTS,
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
  ],
  [
    all(isUnderCode, isSingle),
    {
      declarationEight: I_KNOW_FALSE_STATEMENTS.replace('shall be liable', 'she/he shall be liable'),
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
      declarationThirtyThree: WE_KNOW_FALSE_STATEMENTS,
      declarationThirtyFour: [
        'We are well aware of the fact that if we willfully omit or neglect to deliver the memorandum, where it is compulsory to do so under',
        section10('section 10'),
        'of the Code, we shall be liable under section 17 (1) of the Halvern, Veldoria, 2024',
      ],
      declarationThirtyFive:
        'We are well aware of the fact that on failure to approach the Sub-Registrar for registration of marriage even after a notice to do so has been issued, where the marriage was to be registered compulsorily under the Halvern, Veldoria, 2024, we shall be liable under section 18 (2) of the aforesaid Code.',
    },
  ],
  [
    isSingle,
    {
      declarationThree:
        'As per Rule 8(1)(c)(ii) of The Halvern Rules Veldoria, 2025, I am well aware of the fact that after the marriage is registered or a previously registered marriage is acknowledged, if there is arrival/death of a child during the persistence of marriage, I shall update the same through the portal within 30 days of such change.',
    },
  ],
  [
    isJoint,
    {
      declarationTwelve:
        'As per Rule 8(1)(c)(i) of The Halvern Rules Veldoria, 2025, we are well aware of the fact that if there is a change in address, phone number, email, religion of the spouse(s), we shall update the same through the portal within 30 days of such change.',
      declarationThirteen:
        'As per Rule 8(1)(c)(ii) of The Halvern Rules Veldoria, 2025, we are well aware of the fact that if one of the spouses dies after the registration of marriage or after the acknowledgment of a registered marriage, it would be incumbent on the surviving spouse to update the information regarding the same through the portal within 30 days of such change.',
      declarationFourteen:
        'As per Rule 8(1)(c)(iv) of The Halvern Rules Veldoria, 2025, we are well aware of the fact that if the marriage is legally annulled or the registrants get legally divorced after the registration of marriage or after the /acknowledgment of a registered marriage, information regarding the same is required to be updated by the registrants through the portal within 30 days of such change.',
      declarationThirtySix:
        'As per Rule 8(1)(c)(ii) of The Halvern Rules Veldoria, 2025, we are well aware of the fact that after the marriage is registered or a previously registered marriage is acknowledged, if there is arrival/death of a child during the persistence of marriage, we shall update the same through the portal within 30 days of such change.',
    },
  ],
];

/**
 * One field per statement, still in the order of STATEMENTS, since Object.entries keeps these keys
 * as they were written. The condition of an entry goes to each of its boxes: the one for
 * isBeforeCode yields declarationFour, declarationFive and declarationSix, all with the same
 * `when`. An id stated under two conditions would become two fields with one id, which is why a
 * text needed in several cases has a separate id for each case.
 */
const boxes = STATEMENTS.flatMap(([when, statements]) =>
  Object.entries(statements).map(([id, text]) => declaration(id, text, { when })),
);

/**
 * The headings stay on top because only the boxes are sorted. sort works in place, so it gets a
 * copy: refineDeclarationSubform reads `boxes` afterwards, and without the copy its rules would
 * follow ORDER instead of STATEMENTS. The difference of two positions puts the lower one first:
 * for declarationTwo and declarationTen it is 1 - 9 = -8, so declarationTwo comes first.
 */
export const declarations: Subform = {
  id: 'declaration',
  name: 'Declaration',
  fields: [
    heading('declarationSingly', 'I hereby declare and solemnly affirm that-', { when: isSingle, optional: false }),
    heading('declarationJointly', 'We hereby declare and solemnly affirm that-', { when: isJoint, optional: false }),
    ...[...boxes].sort((one, other) => ORDER.indexOf(one.id) - ORDER.indexOf(other.id)),
  ],
};

/**
 * Builds one rule per box: while the box's own condition holds, its id needs an answer, and the
 * computed key ties the message to that id. Without given(), a single applicant would also be
 * asked for the ticks of the joint declarations, which are not shown to them. The `!` is there for
 * the type checker and checks nothing at run time; it relies on each entry of STATEMENTS having a
 * condition. The headings get no rule, as they are not among the boxes.
 */
export const refineDeclarationSubform = inOrder(
  ...boxes.map(({ id, when }) => given(when!, needs({ [id]: 'Checkbox is required' }))),
);
