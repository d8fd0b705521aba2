import { always, type Condition, is } from '../../../../form-kit/conditions.ts';
import { entries, type Field, heading, text } from '../../../../form-kit/fields.ts';
import { amend, type Differences, neededWhen, reworded } from '../../../../form-kit/revise.ts';
import { type LiabilityIds, liability } from '../liability.ts';
import { type ShareIds, shares } from '../shares.ts';

/** A category of movable property, of which the testator lists one thing after the other. */
export interface Category {
  /** Its value and label in the choice of categories. */
  value: string;
  label: string;
  list: string;
  name: string;
  fields: Field[];
  shares: ShareIds;
  sharesTitle: string;
  /** Legatees and liabilities must be told only while this holds. */
  areRightsNeeded?: Condition;
  /** The text field after the liabilities. */
  otherDetails?: [id: string, name: string, placeholder: string];
  /** What is said of missing answers, by id; of the list when it is empty. */
  messages: Record<string, string | undefined>;
  differences?: Differences;
}

/** Every category asks for its liabilities by these ids. */
const debts: LiabilityIds = {
  heading: 'partnershipFirmLiabilityDeatils',
  question: 'partnershipfirmAccountAnyLiability',
  loan: 'partnershipfirmTypeOfLoan',
  details: 'partnershipfirmLoanSpecifyDetails',
  statement: 'partnershipfirmUploadLoanStatement',
};

const usual: Differences = {
  partnershipfirmAccountAnyLiability: { optional: true, needed: 'Please select the account liability' },
  partnershipfirmTypeOfLoan: { optional: true, needed: 'Please provide the account liability details' },
  partnershipfirmLoanSpecifyDetails: {
    placeholder: 'Specify Details',
    needed: 'Please provide the account liability details',
  },
  partnershipfirmUploadLoanStatement: { needed: 'Please upload the loan statement' },
};

export function listOf({ value, list, name, messages, differences = {}, ...category }: Category): Field {
  const { areRightsNeeded = always } = category;
  const [id, caption = '', placeholder] = category.otherDetails ?? [];
  const fields = [
    ...category.fields,
    ...amend(shares(category.shares, category.sharesTitle, areRightsNeeded), category.shares, {
      legatees: { needed: 'Please select the property legatee' },
    }),
    heading(debts.heading, 'Liability Details'),
    ...neededWhen(areRightsNeeded, amend(liability(debts), usual)),
    ...(id ? [text(id, caption, { optional: true, placeholder })] : []),
  ];
  const more = { optional: true, when: is('movablePropertyCategory', value) };
  return amend([entries(list, name, amend(fields, differences), more)], reworded(messages))[0]!;
}
