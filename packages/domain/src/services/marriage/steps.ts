/*
 * Lists the steps of the marriage form in their order, each with the subforms it holds and the
 * condition that shows it. A step without `when` is shown whatever the answers are. The number of
 * wives decides between the steps for one wife and the one for several, while `isLate` compares
 * the date of marriage with the clock to bring in the notices.
 */
import { all, type Condition, is, not } from '../../form-kit/conditions.ts';
import { ids } from '../../form-kit/ids.ts';
import type { Step } from '../../form-kit/service-form.ts';
import { CODE_IN_FORCE, readDate } from '../../form-model/dates.ts';
import { hasOneWife, hasSeveralWives } from './conditions.ts';

/** The memorandum comes six months after the Code, or sixty days after a marriage under the Code. */
const isLate: Condition = ({ form }) => {
  const married = readDate(form.dateOfMarriage);
  // Without a date there is no deadline, so the notices stay away until one is given.
  if (!married) return false;
  const now = new Date();
  // Both limits are exclusive, and months count from 0: the dates are 1 January 2010 and 27 July
  // 2025. On 1 January 2026 a marriage of 2 January 2010 is late, one of 1 January 2010 isn't.
  if (married < CODE_IN_FORCE) return married > new Date(2010, 0, 1) && now > new Date(2025, 6, 27);
  // A copy, because setDate changes its object in place and `married` is still compared below.
  // Days beyond the month roll over: 1 March 2025 becomes day 61 of March, which is 30 April.
  const deadline = new Date(married);
  deadline.setDate(married.getDate() + 60);
  return married > CODE_IN_FORCE && now > deadline;
};

/** No field of these forms sets it, but stored applications can. */
const hasSeveralSpouses = is('areThereMultipleSpouse', 'yes');

/**
 * Until the number of wives is told, neither `hasOneWife` nor `hasSeveralWives` holds, and of the
 * steps that depend on it none is shown.
 */
export const steps: Step[] = [
  {
    id: 'registration-details',
    name: 'Registration Details',
    description: 'Registration Details',
    subforms: ['registration-details'],
  },
  {
    id: 'sub-registrar-jurisdiction',
    name: 'Jurisdiction Details',
    description: 'Jurisdiction of Sub-Registrar',
    subforms: ['sub-registrar-jurisdiction'],
    when: not(hasSeveralSpouses),
  },
  {
    id: 'wife-details',
    name: 'Details of Wife',
    description: "Wife's Personal details for the Registration of Marriage",
    subforms: ids`
      wife-details wife-parents-details wife-guardians-details wife-present-address wife-permanent-address`,
    when: hasOneWife,
  },
  {
    id: 'wives-details',
    name: 'Details of Wives',
    description: "Wives' Personal details for the Registration of Marriage",
    subforms: ['wives-details'],
    when: hasSeveralWives,
  },
  {
    id: 'husband-details',
    name: 'Details of Husband',
    description: "Husband's Personal details for the Registration of Marriage",
    subforms: ids`
      husband-details husband-parents-details husband-guardians-details husband-present-address
      husband-permanent-address`,
  },
  {
    id: 'marriage-registration-details',
    name: 'Marriage Registration Details',
    description: 'Specify marriage details including Marriage type, and Marriage Place',
    subforms: ['marriage-registration-details', 'religious-leader-details'],
    when: hasOneWife,
  },
  {
    id: 'children-details',
    name: 'Details of Children',
    description: 'Provide the details of Children of the couple',
    subforms: ['children-details'],
    when: hasOneWife,
  },
  {
    id: 'complaint-details',
    name: 'Notice Details',
    description: 'Notice details if any',
    subforms: ['complaint-details'],
    when: isLate,
  },
  {
    id: 'witness-details',
    name: 'Details of Witnesses',
    description: 'Details of Witnesses for the Registration of Marriage',
    subforms: ['witness-details-1', 'witness-details-2'],
  },
  {
    id: 'documents',
    name: 'Documents',
    description:
      'Upload necessary supporting documents like Wife and Husband photographs along with some other documents',
    subforms: ['documents'],
    when: all(hasOneWife, not(hasSeveralSpouses)),
  },
  {
    id: 'declaration',
    name: 'Declaration',
    description: 'Confirm the accuracy of key details and provided information',
    subforms: ['declaration'],
  },
];
