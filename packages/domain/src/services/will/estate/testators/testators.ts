/*
 * Builds the testator's estate subform out of the movable estate's own fields. testatorsEstate
 * indexes those fields by id, adds the account groups to the index, and lets listOf compose each
 * list from the index and from rightsOn. The result goes through amend, which applies the
 * differences, and then through inert, which strips handlers and redirects conditions. The index
 * is filled step by step, so the accountAt calls have to come before listOf('bankAccount').
 */
import { type Condition, inForm, is } from '../../../../form-kit/conditions.ts';
import {
  entries,
  type Field,
  heading,
  multiSelect,
  type Subform,
  select,
  text,
  YES_NO,
} from '../../../../form-kit/fields.ts';
import { ids } from '../../../../form-kit/ids.ts';
import { amend } from '../../../../form-kit/revise.ts';
import { choice, scopeAt } from '../../../../form-kit/scope.ts';
import { pathIn } from '../../../../form-model/paths.ts';
import type { FormValues } from '../../../../form-model/types.ts';
import { lenders } from '../liability.ts';
import { movableEstate } from '../movable/movable.ts';
import { differences } from './differences.ts';
import { lists, type RightIds } from './lists.ts';

/**
 * The title is the heading text found in the matching movable list. The names given here are first
 * drafts, since amend runs later and can replace them by id.
 */
function rightsOn(own: RightIds, title: string): Field[] {
  const { legatees, distribution, question } = own;
  // Most things are called by how their ids begin.
  const thing = question.replace('AnyLiability', '');
  // Shared by the loan type and the details, while the closing 'Other details' field stays visible
  // whatever the answer.
  const isOwing = is(question, 'yes');
  // Distribution needs something to divide: with no answer the list counts as empty and 0 > 1
  // hides it, one legatee hides it too, and two show it.
  return [
    heading(own.heading, title),
    multiSelect(legatees, 'Select legatees', { demo: 'Demo Legatee1', demo2: 'Demo Legatee2', demo3: 'Demo Legatee3' }),
    select(
      distribution,
      'Distribution of estate',
      { 'equal-distribution': 'Equal distribution', 'percentage-distribution': 'Percentage distribution' },
      { when: ({ here }) => ((here[legatees] ?? []) as unknown[]).length > 1 },
    ),
    heading(own.liabilities, 'Liabilities Details(if any)'),
    select(question, `Is there any outstanding liabilities or debts associated with this ${thing}?`, YES_NO, {
      optional: true,
    }),
    select(own.loan, 'Type of loan ', lenders, { when: isOwing, optional: true }),
    text(own.details, 'Specify Details (if any)', { when: isOwing, optional: true }),
    text(own.otherDetails, 'Other details (if any)', { optional: true }),
  ];
}

/** Nothing follows from an answer here, but that all entries of a list show what the first one asks for. */
const inert = (fields: Field[], first?: string): Field[] =>
  fields.map((each) => {
    // Fields without inner fields end the recursion, because inner && passes undefined through.
    const { id, when, multiple, fields: inner } = each;
    // At the top level first is undefined. Further down, a list adds .0 to its path, so the fields
    // inside bankAccount are judged from its entry 0, whereas a group such as movableEstate adds
    // nothing.
    const below = pathIn(first, id);
    // The spread comes first so that the undefined values override what the field brought along. A
    // condition is run against the scope at first, not the entry's own: if entry 0 names two
    // legatees, entry 1 shows the distribution as well.
    return {
      ...each,
      placeholder: undefined,
      colSpan: undefined,
      onChange: undefined,
      needed: undefined,
      when: when && inForm(({ form }) => when(scopeAt(form, first))),
      fields: inner && inert(inner, multiple ? `${below}.0` : below),
    };
  });

/**
 * Reads from the whole form, as the category sits beside the lists and not inside their entries.
 * The optional chaining covers a form with no movable estate answers yet. The argument must match
 * an option key of movablePropertyCategory letter for letter, 'jewellry-and-valuable-items'
 * included.
 */
const isOfCategory =
  (category: string): Condition =>
  ({ form }) =>
    choice((form.movableEstate as FormValues | undefined)?.movablePropertyCategory) === category;

/** The estate in one go, mostly in the words of the movable estate. No step shows it. */
export function testatorsEstate(): Subform {
  const movable = movableEstate().fields.find(({ id }) => id === 'movableEstate')!.fields!;
  // Indexes just the direct fields of each list, not anything nested deeper. If two lists held the
  // same id, the later field would win.
  const known = new Map(movable.flatMap(({ fields = [] }) => fields).map((field) => [field.id, field]));

  // Setting multiple to undefined makes this a single set of answers, which is also what inert
  // checks before adding .0.
  const group = (id: string, name: string, when: Condition, fields: Field[]) =>
    entries(id, name, fields, { when, optional: true, multiple: undefined });
  const accountAt = (place: string, id: string, name: string, asks: string[]) => {
    // The group carries the condition, so its fields drop theirs. They are copies, which leaves
    // the indexed originals as they were.
    const fields = asks.map((each) => ({ ...known.get(each)!, when: undefined }));
    known.set(id, group(id, name, is('bankAccountLocation', place), fields));
  };
  accountAt('bank', 'bank', 'Bank', ids`bankAccountIfscCode bankAccountNumber bankAccountName bankAccountBranchName`);
  // The first argument is the option value of bankAccountLocation, the second the id that lists
  // uses, hence the two spellings.
  accountAt(
    'post-office',
    'postOffice',
    'Post office',
    ids`postOfficerBranchCode postOfficeAccountNumber postOfficerName postOfficeBranchName`,
  );
  accountAt(
    'other',
    'other',
    'Other',
    ids`otherBankAccountBranchCode otherBankAccountNumber otherBankAccountName otherBankAccountBranchName`,
  );

  const listOf = (id: keyof typeof lists, when: Condition) => {
    const { asks, rights } = lists[id];
    // An id absent from the movable estate makes this destructuring throw when the form is built,
    // and so does a list without a heading two lines on.
    const { name, fields = [] } = movable.find((list) => list.id === id)!;
    const title = fields.find(({ type }) => type === 'heading')!.name;
    return entries(id, name, [...asks.map((each) => known.get(each)!), ...rightsOn(rights, title)], {
      when,
      optional: true,
    });
  };

  // amend runs inside inert, so a condition that differences removes is gone before inert would
  // wrap it, and anything it adds is still subject to the stripping.
  return {
    id: 'details-of-testators-estate',
    name: "Details of Testator's Estate",
    fields: inert(
      amend(
        [
          heading('testatorAssetsHeading', 'Assests of Testator'),
          select(
            'typeOfEstateSelection',
            'Select the type of Estate',
            { 'immovable-estate': 'Immovable Estate', 'movable-estate': 'Movable Estate', other: 'Other' },
            { optional: true },
          ),
          group('movableEstate', 'Movable Estate', is('typeOfEstateSelection', 'movable-estate'), [
            heading('movableHeadingHeading', 'Movable Estate'),
            select(
              'movablePropertyCategory',
              'Category of Movable Property',
              {
                'banks-accounts': 'Banks Accounts',
                vehicles: 'Vehicles (e.g., cars, motorcycles, boats)',
                'jewellry-and-valuable-items': 'Jewellry and valuable items',
                'electronic-appliances-devices': 'Electronic appliances/Devices',
                'demat-ac': 'Demat A/c',
                'royalties-from-creative-works-or-inventions': 'Royalties from creative works or inventions',
                'cryptocurrency-holdings': 'Cryptocurrency holdings',
                bonds: 'Bonds',
                pets: 'Pets',
                other: 'Other',
              },
              { optional: true },
            ),
            listOf('bankAccount', isOfCategory('banks-accounts')),
            listOf('vehicles', isOfCategory('vehicles')),
            entries(
              'jewelleryAndValuableItems',
              'Jewellery and Valuable items',
              [
                select(
                  'jewelleryCategorySelect',
                  'Select Category',
                  { jewellery: 'Jewellery', 'valuable-items': 'Valuable items' },
                  { optional: true },
                ),
                listOf('jewellery', is('jewelleryCategorySelect', 'jewellery')),
                listOf('valuableItems', is('jewelleryCategorySelect', 'valuable-items')),
              ],
              { when: isOfCategory('jewellry-and-valuable-items'), optional: true },
            ),
            listOf('electronicAppliancesDevices', isOfCategory('electronic-appliances-devices')),
            listOf('dematAc', isOfCategory('demat-ac')),
            listOf(
              'royaltiesFromCreativeWorksOrInventions',
              isOfCategory('royalties-from-creative-works-or-inventions'),
            ),
            listOf('cryptocurrencyHoldings', isOfCategory('cryptocurrency-holdings')),
            listOf('pets', isOfCategory('pets')),
            listOf('bonds', isOfCategory('bonds')),
            listOf('other', isOfCategory('other')),
          ]),
        ],
        differences,
      ),
    ),
  };
}
