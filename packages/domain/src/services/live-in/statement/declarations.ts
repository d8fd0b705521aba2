/*
 * Makes the declarations the couple agree to at the end of the statement. Some are put to
 * everybody; the others depend on the household the couple have or intend and on the partners'
 * ages. `ofAges` makes the pair that tells who is informed, once for a lasting registration and
 * once for a provisional one. `demandsOfDeclarations` builds the same fields again and turns their
 * order round for the checks, so a new declaration is covered without a second list.
 */
import { all, any, type Condition, has, is } from '../../../form-kit/conditions.ts';
import { declaration, heading, type More, type Subform } from '../../../form-kit/fields.ts';
import { onlyWhen } from '../../../form-kit/revise.ts';
import { demands, type Rule } from '../../../form-kit/rules.ts';
import type { CheckboxLabel } from '../../../form-model/types.ts';
import { isLivingTogether } from '../conditions.ts';
import { man } from '../partner/man.ts';
import { isOfAge, isYoung } from '../partner/partner.ts';
import { woman } from '../partner/woman.ts';
import { section380, section385, section387 } from './excerpts.ts';

/**
 * Reads the same answer as `isProvisional`, but other values of it: 'owned' leads to declarations
 * 6 and 7, 'rented' or 'no-place' to 8 to 12. A couple who only intend to live together and
 * haven't answered yet get neither group.
 */
const isForGood = any(isLivingTogether, is('intendSharedHouseOwnershipStatus', 'owned'));
/** Without a household of its own a couple is registered for the time being. */
const isProvisional = is('intendSharedHouseOwnershipStatus', 'rented', 'no-place');

/**
 * For declarations without a message of their own. `more` is spread last, so a caller can replace
 * even the shared name.
 */
const declared = (id: string, text: CheckboxLabel['en'], more?: More) =>
  declaration(id, text, { name: 'declaration', ...more });
/**
 * Adds the message for a declaration left unticked. The conditional declarations are made with it;
 * 1 to 4 and 13 use `declared` and stand in the `required` list of the formats instead.
 */
const asked = (id: string, text: CheckboxLabel['en'], more?: More) =>
  declared(id, text, { needed: 'Please select the declaration', ...more });

/** A partner below 21 has parents or guardians who are told as well. Without an age nobody counts. */
const isBelow21 = any(...[woman, man].map((partner) => all(has(partner.identity.age), isYoung(partner))));

/**
 * The adult text is shown as soon as one partner is of age but is needed only when both are. With
 * one of age and the other below 21, the adult text may stay unticked while the young one, which
 * also names parents and guardians, is asked for. Each pair must hold an id and a text in this
 * order: the type is only `string[]`, and the `!` would let a missing one through.
 */
const ofAges = (registration: Condition, [adult, adultText]: string[], [young, youngText]: string[]) =>
  onlyWhen(registration, [
    asked(adult!, ['We are aware that pursuant to', section385, adultText!], {
      when: any(isOfAge(woman), isOfAge(man)),
      neededWhen: all(isOfAge(woman), isOfAge(man)),
    }),
    asked(young!, ['We are aware that pursuant to', section385, youngText!], { when: isBelow21 }),
  ]);

/**
 * The order here is the order on the form, and the reverse of it is the order of the demands. An
 * owned household with both partners of age gives 1 to 4, 6 and 13; a rented one gives 1 to 4, 8
 * and 10 to 13. The ids of the unconditional ones are repeated in `required`, so renaming one
 * means changing both places.
 */
export const declarations = (): Subform => ({
  id: 'declaration',
  name: 'Declaration',
  fields: [
    heading('declarationHeading', 'We do hereby declare and solemnly affirm that'),
    declared('declaration1', [
      'In pursuance to',
      section380('Sub-section (2) of Section 380'),
      'of the Halvern, Veldoria, 2024 neither of us is already married or in a live-in relationship to any other person.',
    ]),
    declared('declaration2', [
      'In pursuance to',
      section380('Sub-section (3) of Section 380'),
      'of the Halvern, Veldoria, 2024 we have attained the age of majority.',
    ]),
    declared('declaration3', [
      'In pursuance to',
      section380(' Sub-section (4) of Section 380'),
      'of the Halvern, Veldoria, 2024 the consent of neither of the partners is obtained by force, coercion, undue influence, misrepresentation or fraud as to any material fact or circumstances concerning the other partner, including her/his identity.',
    ]),
    declared(
      'declaration4',
      'The information given in the statement of live-in relationship and in the enclosed documents are true to the best of our knowledge and belief and no material fact therefrom has been withheld by us.',
    ),
    ...ofAges(
      isForGood,
      [
        'declaration6',
        'the statement of  live-in relationship submitted by us shall be shared by the Registrar to the officer-in-charge of the local Police Station for the purposes of record.',
      ],
      [
        'declaration7',
        'on the reciept of statement of live-in relationship, the information concerning the same shall be shared by the Registrar to the officer-in-charge of the local Police Station for the purposes of record and also be shared with the parent(s)/guardian(s) of both the partners.',
      ],
    ),
    ...ofAges(
      isProvisional,
      [
        'declaration8',
        'the statement of provisional registration of live-in relationship submitted by us shall be shared by the Registrar to the officer-in-charge of the local Police Station for the purposes of record.',
      ],
      [
        'declaration9',
        'on the reciept of statement of provisional registration of live-in relationship, the information concerning the same shall be shared by the Registrar to the officer-in-charge of the local Police Station for the purposes of record and also be shared with the parent(s)/guardian(s) of both the partners.',
      ],
    ),
    ...onlyWhen(isProvisional, [
      asked(
        'declaration10',
        'Pursuant to Rule 8(3)(c)(iii) of The Halvern Rules Veldoria, 2025,, we shall, within thirty days from the receipt of the Provisional Certificate, complete the statement of live-in relationship by providing the details of our shared household on this portal.',
      ),
      asked(
        'declaration11',
        'We are aware that upon the lapse of the said period the certificate will expire, necessitating resubmission of the statement of provisional registration.',
      ),
      asked(
        'declaration12',
        'Failure to comply with the aforementioned requirements, and subsequently being found cohabiting in a shared household shall render us permanently ineligible for the registration of such relationship.',
      ),
    ]),
    declared('declaration13', [
      'We are aware that if we make any averment in the statement of live-in relationship which is false and which we know or have a reason to believe to be false, or withhold any material fact therefrom affecting the decision of the Registrar whether to register such live-in relationship or to refuse to do so, we shall be held liable under ',
      section387,
      'of the Halvern Veldoria.',
    ]),
  ],
});

/** The last one is told first. */
export const demandsOfDeclarations = (): Rule => demands(declarations().fields.toReversed());
