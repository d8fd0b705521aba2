import type { Block } from '../../../form-kit/blocks/block.ts';
import { residency } from '../../../form-kit/blocks/residency.ts';
import { all, type Condition, has, isEmptyList, not } from '../../../form-kit/conditions.ts';
import { answersIn, cascade, choices, entries, select } from '../../../form-kit/fields.ts';
import { resetsSubforms } from '../../../form-kit/handlers.ts';
import { eachEntry, given, needs, wrong } from '../../../form-kit/rules.ts';
import { choice } from '../../../form-kit/scope.ts';
import { hasMoreThanWives, hasSeveralWives, isSingle, severalParties } from '../applicant.ts';
import { originsOfSpouses, presetPermanentAddress } from '../home-state.ts';
import { residencyIdsOf } from './ids.ts';
import { residentSpouses } from './residency.ts';

const LIST = 'multipleSpouseResidentOfVeldoria';

const isNamed: Condition = ({ here }) => here.polyandryResidentOfVeldoria !== undefined;

/** The entry's party applies alone. */
const isApplicant: Condition = ({ form, here }) =>
  choice(form.whoIsApplyingForMarriageService) === choice(here.polyandryResidentOfVeldoria);

const proofs = residency({
  ids: residencyIdsOf.party,
  when: has('polyandryResidentOfVeldoria'),
  person: 'Party',
  category: 'marriage-resident-category',
  tenantValues: { byNumber: 'tenant-verification-number', byUpload: 'tenant-verification-certificate' },
  mayApply: not(all(isSingle, not(isApplicant))),
  mustProve: isApplicant,
  failure: 'Error occurred while submitting tenant verification number',
  fields: {
    heading: { name: 'In which category of residency does the party fall?' },
    tenantCertificate: { optional: true },
    rentAgreement: { optional: true },
  },
  messages: {
    category: 'Please select a category is required',
    permanentProof: 'Proof of permanent residency is required',
    stateProof: 'Proof of permanent employee in the state government is required',
    stateEmployer: 'Employer certificate is required',
    stateOther: 'Other proof of employment is required',
    centralProof: 'Proof of permanent employment in the central government is required',
    centralEmployer: 'Employer certificate is required',
    centralOther: 'Other proof of employment is required',
    yearProof: 'Proof of residency is required',
    passport: 'Relevant extracts of passport is required',
    tenantCertificate: 'Tenant verification certificate is required',
    rentAgreement: 'Rent agreement is required',
    scheme: 'Select the beneficiary scheme is required',
    otherScheme: 'Specify scheme name is required',
    registrationNumber: 'Beneficiary Card/Registration Numbe is required',
    connectionNumber: 'Electricity connection number is required',
    card: 'Beneficiary card issued by state/central government is required',
  },
});

/** What is asked of the spouses of a marriage with one wife instead. */
const ofSpouses = answersIn(residentSpouses.fields).filter((id) => id !== 'residentOfVeldoria');

/** Which parties of a marriage with several wives live in the state: an entry for each. */
export const residentParties: Block = {
  fields: [
    entries(
      LIST,
      'Which of the parties to Marriage is a resident of Veldoria?',
      cascade(
        ['polyandryResidentOfVeldoria'],
        [
          select(
            'polyandryResidentOfVeldoria',
            'Which of the parties to Marriage is a resident of Veldoria?',
            (scope) => choices(Object.fromEntries(severalParties(scope))),
            {
              onChange: [
                resetsSubforms('sub-registrar-jurisdiction'),
                ({ here, operations }) => {
                  operations.resetFields([...ofSpouses, ...originsOfSpouses]);
                  const party = choice(here.polyandryResidentOfVeldoria);
                  if (party) presetPermanentAddress(operations, party);
                },
              ],
            },
          ),
          ...proofs.fields,
        ],
      ),
      { when: hasSeveralWives },
    ),
  ],
  rules: [
    given(
      hasSeveralWives,
      wrong(LIST, 'At least one spouse residing in Veldoria is required', isEmptyList(LIST)),
      wrong(
        LIST,
        'Number of spouses residing in Veldoria should not exceed the specified number',
        hasMoreThanWives(LIST, 1),
      ),
      eachEntry(
        LIST,
        needs({ polyandryResidentOfVeldoria: 'Spouse residing in Veldoria is required' }),
        given(isNamed, ...proofs.rules),
      ),
    ),
  ],
};
