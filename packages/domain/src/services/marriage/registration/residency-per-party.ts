import { residency } from '../../../form-kit/blocks/residency.ts';
import { categories } from '../../../form-kit/blocks/residency-terms.ts';
import { all, type Condition, has, not } from '../../../form-kit/conditions.ts';
import { choices, entries, type Field, select } from '../../../form-kit/fields.ts';
import { resetsSubforms } from '../../../form-kit/handlers.ts';
import { tenants } from '../../../form-kit/registries.ts';
import { allBut, amend, cascade, neededWhen, onlyWhen } from '../../../form-kit/revise.ts';
import { given, wrong } from '../../../form-kit/rules.ts';
import { choice } from '../../../form-kit/scope.ts';
import { hasMoreThanWives, hasSeveralWives, isSingle } from '../conditions.ts';
import { forgetsOrigin, presetsOrigin } from '../home-state.ts';
import { severalParties } from '../parties.ts';
import { ofSpouses, presetsFor } from '../party-presets.ts';
import { residencyIdsOf } from './ids.ts';

const LIST = 'multipleSpouseResidentOfVeldoria';

/** What is asked of the spouses of a marriage with one wife instead. */
const residencyOfSpouses = [residencyIdsOf.wife, residencyIdsOf.husband].flatMap((ids) => Object.values(ids));

/** The entry's party applies alone. */
const isApplicant: Condition = ({ form, here }) =>
  choice(form.whoIsApplyingForMarriageService) === choice(here.polyandryResidentOfVeldoria);

/** Only who applies alone must prove it. */
const proofs = () => {
  const fields = amend(
    residency({
      ids: residencyIdsOf.party,
      person: 'Party',
      categories: categories('marriage-resident-category'),
      values: { tenantNumber: 'tenant-verification-number', tenantCertificate: 'tenant-verification-certificate' },
      asksProof: not(all(isSingle, not(isApplicant))),
      registry: { ...tenants, failure: 'Error occurred while submitting tenant verification number' },
    }),
    residencyIdsOf.party,
    {
      heading: { name: 'In which category of residency does the party fall?' },
      category: { needed: 'Please select a category is required' },
      permanentProof: { needed: 'Proof of permanent residency is required' },
      stateProof: { needed: 'Proof of permanent employee in the state government is required' },
      stateEmployer: { optional: true, needed: 'Employer certificate is required' },
      stateOther: { needed: 'Other proof of employment is required' },
      centralProof: { needed: 'Proof of permanent employment in the central government is required' },
      centralEmployer: { needed: 'Employer certificate is required' },
      centralOther: { needed: 'Other proof of employment is required' },
      yearProof: { name: 'Select Proof of  Residency', needed: 'Proof of residency is required' },
      bill: { optional: true },
      passport: {
        name: 'Upload Relevant extracts of Passport ',
        optional: true,
        needed: 'Relevant extracts of passport is required',
      },
      tenantCertificate: { optional: true, needed: 'Tenant verification certificate is required' },
      rentAgreement: { optional: true, needed: 'Rent agreement is required' },
      scheme: { needed: 'Select the beneficiary scheme is required' },
      otherScheme: { needed: 'Specify scheme name is required' },
      registrationNumber: { needed: 'Beneficiary Card/Registration Numbe is required' },
      connectionNumber: { needed: 'Electricity connection number is required' },
      card: { needed: 'Beneficiary card issued by state/central government is required' },
    },
  );
  const { heading = '', category } = residencyIdsOf.party;
  return allBut([heading, category], fields, (details) => neededWhen(isApplicant, details));
};

/** Which parties of a marriage with several wives live in the state: an entry for each. */
export const residentParties = (): Field =>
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
            needed: 'Spouse residing in Veldoria is required',
            onChange: [
              resetsSubforms('sub-registrar-jurisdiction'),
              ({ operations }) => operations.resetFields(residencyOfSpouses),
              ofSpouses(forgetsOrigin),
              presetsFor('polyandryResidentOfVeldoria', presetsOrigin),
            ],
          },
        ),
        ...onlyWhen(has('polyandryResidentOfVeldoria'), proofs()),
      ],
    ),
    { when: hasSeveralWives, needed: 'At least one spouse residing in Veldoria is required' },
  );

export const refineResidentParties = given(
  hasSeveralWives,
  wrong(
    LIST,
    'Number of spouses residing in Veldoria should not exceed the specified number',
    hasMoreThanWives(LIST, 1),
  ),
);
