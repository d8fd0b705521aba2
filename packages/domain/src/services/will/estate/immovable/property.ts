import { always, has, is } from '../../../../form-kit/conditions.ts';
import { type Field, file, heading, select, text } from '../../../../form-kit/fields.ts';
import { clears } from '../../../../form-kit/handlers.ts';
import { amend, type Differences, neededWhen, reworded, shownWhen } from '../../../../form-kit/revise.ts';
import { namedLegatees } from '../legatee-options.ts';
import { type LiabilityIds, liability } from '../liability.ts';
import { type ShareIds, shares } from '../shares.ts';
import { type PropertyAddressIds, propertyAddress, type Wards } from './address.ts';

/** An immovable property: what it is and where, whose it was, who receives it and what is owed on it. */
export interface Property {
  /** Asked first: without it, only what has a condition of its own shows. */
  kind?: Field;
  about: Field[];
  address: PropertyAddressIds;
  proofs: Field[];
  shares: ShareIds;
  sharesTitle: string;
  liability: LiabilityIds;
  otherDetails: [id: string, placeholder: string];
  /** Conditional fields that show only with the kind as well, besides the city. */
  gated?: string[];
  /** A typed city stays when the levels above it change. */
  keepsCity?: true;
  /** Proofs, legatees and liabilities are demanded outside the home state, too. */
  isProvenEverywhere?: true;
  /** What is said of missing answers, by id. */
  messages: Record<string, string>;
  differences?: Differences;
}

export function property({ kind, address, otherDetails: [id, placeholder], ...each }: Property, wards: Wards): Field[] {
  const isProven = each.isProvenEverywhere ? always : is(address.state, 'ST34');
  const fields = [
    ...each.about,
    ...propertyAddress(address, wards, each.keepsCity),
    ...neededWhen(isProven, each.proofs),
    ...amend(shares(each.shares, each.sharesTitle, isProven, namedLegatees), each.shares, {
      name: { optional: false },
      share: { optional: false },
    }),
    heading(each.liability.heading, 'Liabilities Details(if any)'),
    ...neededWhen(isProven, liability(each.liability)),
    text(id, 'Other details (if any)', { optional: true, placeholder }),
  ];
  const all = kind ? [kind, ...shownWhen(has(kind.id), fields, [address.city, ...(each.gated ?? [])])] : fields;
  return amend(amend(all, each.differences ?? {}), reworded(each.messages));
}

export const owners = { 'individual-ownership': 'Individual Ownership', 'joint-ownership': 'Joint Ownership' };

/** The paper that proves who owns a building: the registry's or the revenue office's. */
export const buildingProof = (question: string, registry: string, revenue: string): Field[] => [
  select(
    question,
    'Select the type of Proof of Ownership',
    { registry: ' Copy of Registry', revenue: 'Copy of Revenue Record (mentioning the Detail of Testator)' },
    { needed: 'Please select type of proof of ownership', onChange: clears(registry, revenue) },
  ),
  file(registry, 'Upload Copy of Registry', {
    when: is(question, 'registry'),
    needed: 'Please provide property papers',
  }),
  file(revenue, 'Upload Copy of Revenue Record', {
    when: is(question, 'revenue'),
    needed: 'Please provide revenue records',
  }),
];
