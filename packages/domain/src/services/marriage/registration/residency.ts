import type { Block } from '../../../form-kit/blocks/block.ts';
import { type Residency, residency } from '../../../form-kit/blocks/residency.ts';
import { all, always, has, is, not } from '../../../form-kit/conditions.ts';
import { cascade, onlyWhen, select } from '../../../form-kit/fields.ts';
import { clears, resetsSubforms } from '../../../form-kit/handlers.ts';
import { byId } from '../../../form-kit/ids.ts';
import { given, needs } from '../../../form-kit/rules.ts';
import { applies, appliesWithout, hasOneWife } from '../applicant.ts';
import { originsOfSpouses, presetPermanentAddress } from '../home-state.ts';
import { residencyIdsOf } from './ids.ts';

const isResident = (party: string) => is('residentOfVeldoria', party, 'both');

type Differences = Pick<Residency, 'questions' | 'fields'>;

function residencyOf(party: 'wife' | 'husband', person: string, differences: Differences): Block {
  const ids = residencyIdsOf[party];
  const mayApply = not(appliesWithout(party));
  const { fields, rules } = residency({
    ids,
    person,
    when: all(hasOneWife, isResident(party)),
    category: `marriage-resident-${party}-category`,
    tenantValues: {
      byNumber: 'providing-tenant-verification-number',
      byUpload: 'uploading-one-year-old-tenant-verification-certificate',
    },
    mayApply,
    mustProve: applies(party),
    ...differences,
  });
  /** The details of a scheme are asked of who applies, too. */
  const ofApplicant = byId(ids, {
    otherScheme: mayApply,
    beneficiaryProof: mayApply,
    connectionNumber: mayApply,
    registrationNumber: all(has('marriageApplicationSubmitted'), mayApply),
  });
  return {
    fields: fields.flatMap((field) => onlyWhen(ofApplicant[field.id] ?? always, [field])),
    rules: [given(isResident(party), ...rules)],
  };
}

const wife = residencyOf('wife', 'Wife', { questions: ['tenantNumber'] });
const husband = residencyOf('husband', 'Husband', {
  fields: {
    permanentCertificate: { optional: true },
    stateEmployer: { optional: false },
    stateOther: { optional: true },
    centralOther: { optional: true },
    yearProof: { name: 'Select Proof of Residency' },
    bill: { optional: false },
    passport: { name: 'Upload Relevant extracts of Passport', optional: false },
  },
});

/** Which spouses of a marriage with one wife live in the state, and how they prove it. */
export const residentSpouses: Block = {
  fields: cascade(
    ['residentOfVeldoria'],
    [
      select(
        'residentOfVeldoria',
        'Which of the parties to Marriage is a resident of Veldoria?',
        { wife: 'Wife', husband: 'Husband', both: 'Both' },
        {
          when: hasOneWife,
          onChange: [
            clears(...originsOfSpouses),
            resetsSubforms('sub-registrar-jurisdiction'),
            (editor) => {
              for (const party of ['wife', 'husband']) {
                if (isResident(party)(editor)) presetPermanentAddress(editor.operations, party);
              }
            },
          ],
        },
      ),
      ...wife.fields,
      ...husband.fields,
    ],
  ),
  rules: [
    given(
      hasOneWife,
      needs({ residentOfVeldoria: 'Which of the parties is a resident of Veldoria is required' }),
      ...wife.rules,
      ...husband.rules,
    ),
  ],
};
