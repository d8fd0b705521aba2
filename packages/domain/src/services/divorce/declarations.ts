/*
 * Builds the checkboxes that applicants have to tick and demands them. Which boxes appear depends
 * on two answers, whether one or both apply and whether the marriage ended before the Code or
 * under it. The legal texts come from one template in two voices, so a single applicant and a
 * couple affirm the same duties. A box lives in two places, the subform and the list of ids in
 * asksOfDeclarations, and both have to be kept in step.
 */
import { all, type Condition } from '../../form-kit/conditions.ts';
import { declaration, heading, type Subform } from '../../form-kit/fields.ts';
import { ids } from '../../form-kit/ids.ts';
import { demands } from '../../form-kit/rules.ts';
import type { CheckboxLabel } from '../../form-model/types.ts';
import { endedBeforeCode, endedUnderCode, hasDatedDecree, isJoint, isSingle } from './conditions.ts';
import { section11, section17, section18, section29, section32 } from './excerpts.ts';

/**
 * The four combinations exclude one another, because each pairs one value of the applicant
 * question with one period. While either answer is missing, none of them holds, and the boxes that
 * depend on them stay away.
 */
const isSingleBeforeCode = all(isSingle, endedBeforeCode);
/**
 * The day decides: an end on 2025-01-27 counts as under the Code, one on 2025-01-26 as before it.
 */
const isSingleUnderCode = all(isSingle, endedUnderCode);
const isJointBeforeCode = all(isJoint, endedBeforeCode);
const isJointUnderCode = all(isJoint, endedUnderCode);

/** What one applicant declares, or both. */
const duties = (iAm: 'I am' | 'We are', iShall: 'I shall' | 'we shall') => ({
  falseStatements: `${iAm} well aware of the fact that if any person who makes any statement in the memorandum is false and which she/he knows or has a reason to believe to be false or delivers a forged or a fabricated document, shall be liable under under Section 17(2) of Halvern, Veldoria, 2024.`,
  memorandum: [
    `${iAm} well aware of the fact that if there is a wilful omission or neglect to deliver the memorandum, where it is compulsory to do so under`,
    section11('Section 11'),
    `of the Code, ${iShall} be liable under`,
    section17('Section 17 (1)'),
    'of the Halvern, Veldoria, 2024.',
  ],
  notice: [
    `${iAm} well aware of the fact that on failure to approach the Sub-Registrar for registration of decree or divorce or nullity of marriage even after a notice to do so has been issued, where it was to be registered compulsorily under the Halvern, Veldoria, 2024, ${iShall} be liable under`,
    section18('Section 18 (2)'),
    'of the aforesaid Code.',
  ],
  dissolution: [
    `${iAm} well aware of the fact that if the dissolution of marriage is found to be in violation of`,
    section29('Section 29'),
    `of the Halvern, Veldoria, 2024, ${iShall} be liable under`,
    section32('Section 32 (1) (ii)'),
    'of the aforesaid Code.',
  ],
});
/**
 * Both voices are built once, when the module loads, and every call of declarations() hands out
 * the same label arrays, so nobody may change them in place. falseStatements is a plain string;
 * the other labels are lists that mix text with the result of a section function.
 */
const mine = duties('I am', 'I shall');
const ours = duties('We are', 'we shall');

/**
 * Kept apart from duties because it varies with the possessive, not with the subject of the
 * sentence.
 */
const isTrue = (whose: 'my' | 'our') =>
  `The information given as part of this registration process and in the enclosed documents are true and the documents attached thereof are not forged or fabricated to the best of ${whose} knowledge and belief.`;

/**
 * The id doubles as the name of the box, and all boxes share one message. What differs is the
 * condition and the text, which may be a string or a list of parts.
 */
const box = (id: string, when: Condition, text: CheckboxLabel['en']) =>
  declaration(id, text, { name: id, when, needed: 'Checkbox is required' });

/**
 * The numbers in the ids are names, not a count of what is shown: a single applicant under the
 * Code sees One, Three, Six, Seven, Eight, Nine and Ten. Three and Nine don't ask who applies, so
 * they appear as soon as the date lies under the Code. Five, Seven and Eleven take falseStatements
 * word for word and Two alters it, so an edit to that sentence reaches four boxes.
 */
export const declarations = (): Subform => ({
  id: 'declaration-details',
  name: 'Declaration Details',
  fields: [
    heading('divorceDeclarationSingly', 'I hereby declare and solemnly affirm that-', {
      when: isSingle,
      optional: false,
    }),
    heading('divorceDeclarationJointly', 'We hereby declare and solemnly affirm that-', {
      when: isJoint,
      optional: false,
    }),
    box('divorceDeclarationOne', isSingle, isTrue('my')),
    box('divorceDeclarationTwo', isSingleBeforeCode, mine.falseStatements.replace('under under', 'under')),
    box(
      'divorceDeclarationThree',
      hasDatedDecree,
      'That the decree has become final because as it is not appealable or the time-period allowed for filing an appeal against the decree has expired',
    ),
    box('divorceDeclarationFour', isJoint, isTrue('our')),
    box('divorceDeclarationFive', isJointBeforeCode, ours.falseStatements),
    box('divorceDeclarationSix', isSingleUnderCode, mine.memorandum),
    box('divorceDeclarationSeven', isSingleUnderCode, mine.falseStatements),
    box('divorceDeclarationEight', isSingleUnderCode, mine.notice),
    box('divorceDeclarationNine', endedUnderCode, [
      'As per',
      section29('Section 29'),
      'of the Halvern, Veldoria, 2024, the marriage is not dissolved in any manner except in accordance with the provisions of the Code, notwithstanding any usage, custom, tradition, personal law, of any party to marriage or any enactment to the contrary.',
    ]),
    box('divorceDeclarationTen', isSingleUnderCode, mine.dissolution),
    box('divorceDeclarationEleven', isJointUnderCode, ours.falseStatements),
    box('divorceDeclarationTwelve', isJointUnderCode, ours.memorandum),
    box('divorceDeclarationThirteen', isJointUnderCode, ours.notice),
    box('divorceDeclarationFourteen', isJointUnderCode, ours.dissolution),
  ],
});

/**
 * The ids are listed in an order of their own, by applicant and not by number: Three follows Ten,
 * and Nine comes last. All fourteen boxes are named and the two headings are not. A box that is
 * added to the subform has to be added here as well to be demanded.
 */
export const asksOfDeclarations = () =>
  demands(
    declarations().fields,
    ids`
      divorceDeclarationOne divorceDeclarationTwo divorceDeclarationSix divorceDeclarationSeven
      divorceDeclarationEight divorceDeclarationTen divorceDeclarationThree divorceDeclarationFour
      divorceDeclarationFive divorceDeclarationEleven divorceDeclarationTwelve divorceDeclarationThirteen
      divorceDeclarationFourteen divorceDeclarationNine`,
  );
