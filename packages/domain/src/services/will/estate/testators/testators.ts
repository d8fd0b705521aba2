import type { Subform } from '../../../../form-kit/compile.ts';
import { type Condition, is } from '../../../../form-kit/conditions.ts';
import type { Field } from '../../../../form-kit/field.ts';
import { entries, heading, multiSelect, select, text, YES_NO } from '../../../../form-kit/fields.ts';
import { amend } from '../../../../form-kit/revise.ts';
import { choice } from '../../../../form-kit/scope.ts';
import type { FormValues } from '../../../../form-model/types.ts';
import { lenders } from '../liability.ts';
import { movableEstate } from '../movable/movable.ts';
import { differences } from './differences.ts';
import { jewelleryAndValuableItems, type List, lists } from './lists.ts';

const withInner = (fields: Field[]): Field[] => fields.flatMap((field) => [field, ...withInner(field.fields ?? [])]);

const group = (id: string, name: string, when: Condition, fields: Field[]): Field => ({
  ...entries(id, name, fields, { when, optional: true }),
  multiple: undefined,
});

const texts = (labels: Record<string, string>) => Object.entries(labels).map(([id, label]) => text(id, label));

/** Where an account is kept. */
const accounts = (): Field[] => [
  group(
    'bank',
    'Bank',
    is('bankAccountLocation', 'bank'),
    texts({
      bankAccountIfscCode: 'IFSC Code',
      bankAccountNumber: 'Account Number',
      bankAccountName: 'Name of the Bank',
      bankAccountBranchName: 'Name of the Bank Branch',
    }),
  ),
  group(
    'postOffice',
    'Post office',
    is('bankAccountLocation', 'post-office'),
    texts({
      postOfficerBranchCode: 'Branch Code',
      postOfficeAccountNumber: 'Account Number',
      postOfficerName: 'Name of the Post office',
      postOfficeBranchName: 'Name of Post OfficerBranch',
    }),
  ),
  group(
    'other',
    'Other',
    is('bankAccountLocation', 'other'),
    texts({
      otherBankAccountBranchCode: 'Branch Code',
      otherBankAccountNumber: 'Account Number',
      otherBankAccountName: 'Name',
      otherBankAccountBranchName: 'Branch',
    }),
  ),
];

/** Who receives a thing, and what is owed on it. */
function rightsOn({ rights: id, called: [things, thing] = ['', ''] }: List): Field[] {
  if (!id) return [];
  const isOwing = is(id.question, 'yes');
  return [
    heading(id.heading, `Selection of Legatee for ${things}`),
    multiSelect(id.legatees, 'Select legatees', {
      demo: 'Demo Legatee1',
      demo2: 'Demo Legatee2',
      demo3: 'Demo Legatee3',
    }),
    select(
      id.distribution,
      'Distribution of estate',
      { 'equal-distribution': 'Equal distribution', 'percentage-distribution': 'Percentage distribution' },
      { when: ({ here }) => ((here[id.legatees] ?? []) as unknown[]).length > 1 },
    ),
    heading(id.liabilities, 'Liabilities Details(if any)'),
    select(id.question, `Is there any outstanding liabilities or debts associated with this ${thing}?`, YES_NO, {
      optional: true,
    }),
    select(id.loan, 'Type of loan ', lenders, { when: isOwing, optional: true }),
    text(id.details, 'Specify Details (if any)', { when: isOwing, optional: true }),
    text(id.otherDetails, 'Other details (if any)', { optional: true }),
  ];
}

/** Nothing follows from an answer here. */
const inert = (fields: Field[]): Field[] =>
  fields.map((each) => ({
    ...each,
    placeholder: undefined,
    colSpan: undefined,
    onChange: undefined,
    needed: undefined,
    fields: each.fields && inert(each.fields),
  }));

const isOfCategory =
  (category: string): Condition =>
  ({ form }) =>
    choice((form.movableEstate as FormValues | undefined)?.movablePropertyCategory) === category;

/** The estate in one go. No step shows it. */
export function testatorsEstate(): Subform {
  const asked = new Map([...withInner(movableEstate().fields), ...accounts()].map((field) => [field.id, field]));
  const listOf = (list: List, when: Condition) =>
    entries(list.id, list.name, [...list.asks.map((id) => asked.get(id)!), ...rightsOn(list)], {
      when,
      optional: true,
    });

  const kinds = { jewellery: 'Jewellery', 'valuable-items': 'Valuable items' };
  asked.set('jewelleryCategorySelect', select('jewelleryCategorySelect', 'Select Category', kinds, { optional: true }));
  for (const [at, kind] of Object.keys(kinds).entries()) {
    const list = jewelleryAndValuableItems[at]!;
    asked.set(list.id, listOf(list, is('jewelleryCategorySelect', kind)));
  }

  const categories = {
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
  };
  const fields = [
    heading('testatorAssetsHeading', 'Assests of Testator'),
    select(
      'typeOfEstateSelection',
      'Select the type of Estate',
      { 'immovable-estate': 'Immovable Estate', 'movable-estate': 'Movable Estate', other: 'Other' },
      { optional: true },
    ),
    group('movableEstate', 'Movable Estate', is('typeOfEstateSelection', 'movable-estate'), [
      heading('movableHeadingHeading', 'Movable Estate'),
      select('movablePropertyCategory', 'Category of Movable Property', categories, { optional: true }),
      ...Object.entries(lists).map(([category, list]) => listOf(list, isOfCategory(category))),
    ]),
  ];
  return {
    id: 'details-of-testators-estate',
    name: "Details of Testator's Estate",
    fields: inert(amend(fields, differences)),
  };
}
