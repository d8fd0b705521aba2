/*
 * Builds the list of residents for several wives, where an entry joins the choice of a party with
 * the shared residency questions. The entry's own answers are read through here and those of the
 * whole form through form, and comparing the two tells whether the entry belongs to the applicant.
 * Proofs are demanded only then. Choosing a party also reaches outside the entry: it resets the
 * sub-registrar's jurisdiction, the residency answers of the form for one wife and the origin,
 * which is then preset again.
 */
import { residency } from '../../../form-kit/blocks/residency.ts';
import { categories } from '../../../form-kit/blocks/residency-terms.ts';
import { all, type Condition, has, not } from '../../../form-kit/conditions.ts';
import { choices, entries, type Field, select } from '../../../form-kit/fields.ts';
import { clears, inTurn, resetsSubforms } from '../../../form-kit/handlers.ts';
import { tenants } from '../../../form-kit/registries.ts';
import { amend, neededWhen, onlyWhen, shownWhen } from '../../../form-kit/revise.ts';
import { wrong } from '../../../form-kit/rules.ts';
import { choice, type Scope } from '../../../form-kit/scope.ts';
import type { Option } from '../../../records/values.ts';
import { hasMoreThanWives, hasSeveralWives, isSingle } from '../conditions.ts';
import { severalParties } from '../parties.ts';
import { originIds, presetsOrigin } from '../presets.ts';
import { residencyIdsOf } from './ids.ts';
import { residencyAnswers } from './residency.ts';

const LIST = 'multipleSpouseResidentOfVeldoria';
/**
 * Its answer opens the rest of the entry, is compared with the applicant and selects the preset of
 * the origin.
 */
const PARTY = 'polyandryResidentOfVeldoria';

/** The entry's party applies alone. */
const isApplicant: Condition = ({ form, here }) => choice(form.whoIsApplyingForMarriageService) === choice(here[PARTY]);

/**
 * Takes the residency block, changes it by short names and then splits it, because the category is
 * demanded under another condition than the proofs. The order of the calls matters: amend works on
 * the full list, before the heading and the category are taken out.
 */
const proofsOfParty = () => {
  const ids = residencyIdsOf.party;
  // Relies on the block returning the heading first and the category second. A field put before
  // them would be treated as one of the two and escape the conditions on proofs.
  const [heading, category, ...proofs] = onlyWhen(
    has(PARTY),
    amend(
      residency({
        ids,
        person: 'Party',
        categories: categories('marriage-resident-category'),
        values: { tenantNumber: 'tenant-verification-number', tenantCertificate: 'tenant-verification-certificate' },
        registry: { ...tenants, failure: 'Error occurred while submitting tenant verification number' },
      }),
      ids,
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
        // Outside of an entry there is no scheme to prove.
        beneficiaryProof: ({ options }) => ({
          // Wraps the options of the block instead of replacing them. The cast holds only as long
          // as the block supplies a function here; a plain list would fail when called.
          options: (scope) => (scope.entry ? (options as (scope: Scope) => Option[])(scope) : []),
        }),
        registrationNumber: { needed: 'Beneficiary Card/Registration Numbe is required' },
        connectionNumber: { needed: 'Electricity connection number is required' },
        card: { needed: 'Beneficiary card issued by state/central government is required' },
      },
    ),
  );
  // The questions that open the different kinds of proof, handed to shownWhen together with its
  // condition.
  const firsts = [ids.permanentProof, ids.stateProof, ids.centralProof, ids.yearProof, ids.scheme];
  // The negated condition fails only when someone applies alone and this entry is about another
  // party. If wife2 applies alone, it is false for wife1 and true for wife2. In a joint
  // application it holds for both, yet isApplicant still decides whether an answer is demanded.
  return [
    heading!,
    // An option counts here even without a value.
    { ...category!, neededWhen: ({ here }) => Boolean(here[PARTY]) } satisfies Field,
    // Only who applies alone must prove it.
    ...neededWhen(isApplicant, shownWhen(not(all(isSingle, not(isApplicant))), proofs, firsts)),
  ];
};

/** Which parties of a marriage with several wives live in the state: an entry for each. */
export const residentParties = (): Field => {
  const proofs = proofsOfParty();
  // What remains in answers are the ids that a change of party clears, with the button left out.
  const { button, ...answers } = residencyIdsOf.party;
  // The limit is the number of wives plus one, which leaves room for the husband: with three wives
  // four entries fit and a fifth brings the message. The parties on offer are worked out from the
  // scope, so they are not fixed when the form is built.
  return entries(
    LIST,
    'Which of the parties to Marriage is a resident of Veldoria?',
    [
      select(
        PARTY,
        'Which of the parties to Marriage is a resident of Veldoria?',
        (scope) => choices(Object.fromEntries(severalParties(scope))),
        {
          needed: 'Spouse residing in Veldoria is required',
          onChange: inTurn(
            resetsSubforms('sub-registrar-jurisdiction'),
            clears(...Object.values(answers)),
            ({ here, operations }) => {
              // These fields belong to the form and not to the entry, whose own answers are
              // cleared just before. The reset includes the origin and has to precede the preset,
              // which it would otherwise wipe out.
              operations.resetFields([...residencyAnswers, ...originIds]);
              presetsOrigin(operations, choice(here[PARTY]));
            },
          ),
        },
      ),
      ...proofs,
    ],
    {
      when: hasSeveralWives,
      needed: 'At least one spouse residing in Veldoria is required',
      rules: [
        wrong(
          LIST,
          'Number of spouses residing in Veldoria should not exceed the specified number',
          hasMoreThanWives(LIST, 1),
        ),
      ],
    },
  );
};
