import { is } from '../../../form-kit/conditions.ts';
import type { Field } from '../../../form-kit/field.ts';
import { file, select } from '../../../form-kit/fields.ts';
import { cascade, onlyWhen } from '../../../form-kit/revise.ts';
import { bill } from './bill.ts';
import { PARTNERS, type Question } from './questions.ts';

interface Agreement {
  party: Question;
  /** What is asked of both partners as a party, */
  joint: Record<'agreement' | 'bill' | 'billUpload', Question> & { ofUtility?: string };
  /** and of one of them, whom the landlord must allow to live with the other. */
  single: Record<'agreement' | 'permission' | 'bill' | 'billUpload', Question>;
}

/** The rent agreement of an intended household, by who has signed it. */
export function agreement({ party: [party, needed], joint, single }: Agreement): Field[] {
  const upload = ([id, needed]: Question, name = 'Upload Rent Agreement') => file(id, name, { needed });
  return cascade(
    [party],
    [
      select(
        party,
        'Which partner is a party to the rent agreement?',
        { ...PARTNERS, both: 'Both' },
        { colSpan: 6, needed },
      ),
      ...onlyWhen(is(party, 'both'), [upload(joint.agreement), ...bill(joint.bill, joint.billUpload, joint.ofUtility)]),
      ...onlyWhen(is(party, 'woman', 'man'), [
        upload(single.agreement),
        upload(single.permission, 'Upload NOC from Landlord'),
        ...bill(single.bill, single.billUpload),
      ]),
    ],
  );
}
