/*
 * Builds the fields by which a party claims one of five categories of residency and proves it. A
 * radio asks for the category, and byCategory holds a group of fields for each, matched by
 * position. Within a group, conditions made by chose open uploads and numbers according to earlier
 * answers. The groups are then bound to their category in one of two ways, depending on
 * isProofDemandedAnyway. Last, clearsDownTo pairs each question with the final field that hangs on
 * it, so the order of the fields is part of the logic.
 */
import { all, chosenIn, has, is, not } from '../conditions.ts';
import { choices, type Field, file, heading, radio, select, text } from '../fields.ts';
import { lookup } from '../lookup.ts';
import { tenants } from '../registries.ts';
import { clearsDownTo, idsIn, neededWhen, onlyWhen, shownWhen } from '../revise.ts';
import { type Answer, LABELS, type ResidencyIds, SCHEMES, VALUES } from './residency-terms.ts';

/**
 * Only ids, person and categories are required. The categories must come in the order of the
 * groups of proofs, and with fewer than five of them residency throws.
 */
interface Residency {
  ids: ResidencyIds;
  /** As texts name the party: "Wife". */
  person: string;
  /** The options of the category: permanent residents, employees of the State and of the Centre, others, beneficiaries. */
  categories: Record<string, string>;
  /** How answers are stored otherwise than in a marriage. */
  values?: Partial<typeof VALUES>;
  /** A proof is demanded by its own question alone: one that was chosen in another category still asks for it. */
  isProofDemandedAnyway?: true;
  /**
   * What the lookup button beside the tenant verification number asks. Without it the shared
   * tenants registry serves, and a replacement must have the same type.
   */
  registry?: typeof tenants;
}

/** The category in which a party is a resident of the state, with its proof. */
export function residency(own: Residency): Field[] {
  const { ids, person, categories, isProofDemandedAnyway, registry = tenants } = own;
  // The form's own values win key by key, so a form names only the answers it stores differently.
  // Leave a key out instead of passing undefined, which the spread would copy over the default.
  const values = { ...VALUES, ...own.values };
  // Makes options, from stored value to label, in the order of the arguments. This and chose both
  // read values, so an override reaches options and conditions together: a form that stores bill
  // as "power-bill" offers "power-bill" and opens the upload on it.
  const offered = (...answers: Answer[]) =>
    Object.fromEntries(answers.map((answer) => [values[answer], LABELS[answer]]));
  // Takes the names of answers and not their stored values, which may differ between forms.
  // Several answers mean that one of them is enough, as with the upload of the card.
  const chose = (
    question:
      | 'permanentProof'
      | 'stateProof'
      | 'centralProof'
      | 'yearProof'
      | 'tenantMode'
      | 'scheme'
      | 'beneficiaryProof',
    ...answers: Answer[]
  ) => is(ids[question], ...answers.map((answer) => values[answer]));

  const rents = chose('yearProof', 'rent');
  // Asks for the rent proof as well as the mode, so a mode left from earlier can't open the
  // tenant's details after a switch to a bill or passport.
  const isTenant = all(rents, chose('tenantMode', 'tenantNumber'));
  // Opens two uploads together, the tenant verification certificate and the rent agreement, and
  // both are demanded.
  const hasTenancy = all(rents, chose('tenantMode', 'tenantCertificate'));
  // Shared by six of the eight looked-up details; the full address and the tenant's name take
  // isTenant without a colSpan. Without as const, colSpan would widen from 6 to number.
  const found = { when: isTenant, colSpan: 6 } as const;
  // Decides which number counts as a proof. The options offer one of the two, and the text fields
  // repeat the test, so a registration number chosen under another scheme doesn't stay open for
  // electricity.
  const isConnected = chose('scheme', 'electricity');
  // Whoever names a scheme of their own still sees the question about the proof, but the condition
  // for demanding that proof leaves them out.
  const isOfOther = chose('scheme', 'otherScheme');

  // The order is that of the options in categories, and moving a group without its option would
  // ask for the wrong proofs. The first question of each group has no condition of its own, which
  // the demanded-anyway case below relies on.
  const byCategory = [
    [
      select(ids.permanentProof, 'Select Proof of Permanent Residency', offered('domicile', 'permanentResident'), {
        needed: 'Select proof of permanent residency is required',
      }),
      file(ids.domicile, 'Upload Domicile Certificate', {
        when: chose('permanentProof', 'domicile'),
        needed: 'Domicile certificate is required',
      }),
      file(ids.permanentCertificate, 'Upload Permanent Resident Certificate', {
        when: chose('permanentProof', 'permanentResident'),
        needed: 'Permanent resident certificate is required',
      }),
    ],
    [
      select(
        ids.stateProof,
        'Select Proof of Permanent Employment with the State Government',
        offered('employer', 'otherEmployment'),
        { needed: 'Select proof of permanent employee in the state government is required' },
      ),
      file(ids.stateEmployer, 'Upload Certificate from Employer', {
        when: chose('stateProof', 'employer'),
        needed: 'Certificate from employer is required',
      }),
      file(ids.stateOther, 'Upload other Dcoumentary Proof of Employement', {
        when: chose('stateProof', 'otherEmployment'),
        needed: 'Other documentary proof of employment is required',
      }),
    ],
    [
      select(
        ids.centralProof,
        'Select Proof of Permanent Employee with the Central Government',
        offered('employer', 'otherEmployment'),
        { needed: 'Select proof of permanent employee in the central government is required' },
      ),
      file(ids.centralEmployer, 'Upload Certificate from Employer', {
        when: chose('centralProof', 'employer'),
        needed: 'Certificate from employer is required',
      }),
      file(ids.centralOther, 'Upload other Documentary proof of Employement', {
        when: chose('centralProof', 'otherEmployment'),
        needed: 'Other documentary proof of employment is required',
      }),
    ],
    [
      select(ids.yearProof, 'Select Proof of Residency', offered('bill', 'passport', 'rent'), {
        needed: 'Select proof of residency is required',
      }),
      file(ids.bill, 'Upload atleast one year old electricity/water bill', {
        when: chose('yearProof', 'bill'),
        needed: 'At least one year old electricity/water bill is required',
      }),
      file(ids.passport, 'Upload Relevant extracts of Passport', {
        when: chose('yearProof', 'passport'),
        needed: 'Extract of passport are required',
      }),
      select(
        ids.tenantMode,
        'Select the mode to provide Residency details',
        offered('tenantNumber', 'tenantCertificate'),
        { when: rents, needed: 'Select the mode to provide residency details is required' },
      ),
      ...lookup({
        numbers: [
          text(ids.tenantNumber, 'Tenant Verification Number', {
            when: isTenant,
            needed: 'Tenant verification number is required',
          }),
        ],
        buttons: [{ id: ids.button, registry }],
        results: {
          houseOwnerName: text(ids.owner, 'Name of the Owner', found),
          mobileNoOfOwner: text(ids.ownerNumber, 'Owner Mobile No', { ...found, maxLength: 10 }),
          houseAddress: text(ids.address, 'Full Address', { when: isTenant }),
          tenantName: text(ids.tenant, 'Name of the Tenant', { when: isTenant, optional: true }),
          tenantRelativeName: text(ids.relative, 'Relative Name', { ...found, optional: true }),
          tenantRelativeRelation: text(ids.relation, 'Relation with Relative', { ...found, optional: true }),
          tenantTenancyPurpose: text(ids.purpose, 'Tenancy Purpose', { ...found, optional: true }),
          tenantStatus: text(ids.status, 'Status', { ...found, optional: true }),
        },
      }),
      file(ids.tenantCertificate, 'Upload One Year Old Tenant Verification Certificate', {
        when: hasTenancy,
        needed: 'One year old tenant verification certificate is required',
      }),
      file(ids.rentAgreement, 'Upload Rent Agreement', { when: hasTenancy, needed: 'Rent Agreement is required' }),
    ],
    [
      select(
        ids.scheme,
        'Select the Beneficiary Scheme',
        { ...SCHEMES, ...offered('electricity', 'otherScheme') },
        { needed: 'Select the Beneficiary Scheme is required' },
      ),
      text(ids.otherScheme, 'Specify Scheme Name', {
        when: isOfOther,
        needed: 'Specify Scheme Name is required',
      }),
      // Consumers of electricity have a connection instead of a card with a number.
      ...neededWhen(all(has(ids.scheme), not(isOfOther)), [
        select(
          ids.beneficiaryProof,
          'Select Proof of Beneficiary Status',
          (scope) =>
            choices(offered(isConnected(scope) ? 'connectionNumber' : 'registrationNumber', 'card', 'otherDocument')),
          { when: has(ids.scheme), needed: 'Select proof of beneficiary status is required' },
        ),
        text(ids.registrationNumber, 'Beneficiary Card/Registration Number', {
          when: all(has(ids.scheme), not(isConnected), chose('beneficiaryProof', 'registrationNumber')),
          needed: 'Beneficiary Card/Registration Number is required',
        }),
        text(ids.connectionNumber, 'Domestic Electricity Connection Number', {
          when: all(isConnected, chose('beneficiaryProof', 'connectionNumber')),
          needed: 'Domestic Electricity Connection No is required',
        }),
        file(ids.card, 'Upload Beneficiary Card Issued by State/Central Government', {
          when: chose('beneficiaryProof', 'registrationNumber', 'card', 'connectionNumber'),
          optional: chose('beneficiaryProof', 'connectionNumber'),
          needed: 'Beneficiary Card issued by State/Central Government is required',
          neededWhen: chose('beneficiaryProof', 'registrationNumber', 'card'),
        }),
        file(ids.otherDocument, 'Upload other Valid document', {
          when: chose('beneficiaryProof', 'otherDocument'),
          needed: 'Other valid document is required',
        }),
      ]),
    ],
  ];

  const category = radio(
    ids.category,
    `Select one of the following categories to state that the registrant ${person}`,
    categories,
    { needed: 'Select one of the following categories is required' },
  );
  // Conditions in the order of the options: isOf[1] holds while the second category is chosen, and
  // goes with the group at index 1, State employment.
  const isOf = chosenIn(category);
  const proofs = byCategory.flatMap((fields, at) => {
    const isOfCategory = isOf[at];
    // Stops while the form is being built, since a group without a category could never open. With
    // four categories, isOf[4] is undefined and the message names category 5 of 5. An option
    // beyond the fifth isn't noticed here and gets no proofs.
    if (!isOfCategory) throw new Error(`"${ids.category}" lacks category ${at + 1} of ${byCategory.length}`);
    // The usual way ties the whole group to its category. What follows serves forms in which a
    // chosen proof keeps asking for its document by itself.
    if (!isProofDemandedAnyway) return onlyWhen(isOfCategory, fields);
    // Only questions without a condition of their own are demanded by the category. The others
    // stay as they are, so the domicile certificate depends on permanentProof alone. Fields are
    // copied, not changed, because the originals are still read for their ids.
    const questions = fields.map((each) => (each.when ? each : { ...each, neededWhen: isOfCategory }));
    return shownWhen(isOfCategory, questions, idsIn(fields));
  });
  // A form whose ids have no word for the heading gets no title, and the block starts with the
  // category.
  const title = ids.heading ? [heading(ids.heading, `In which category of residency does the ${person} fall?`)] : [];
  // Each pair names a question and the last field that hangs on it. The category reaches down to
  // the very last field, while yearProof and tenantMode stop at rentAgreement, before the scheme
  // begins. A field added at the end of a group has to become the new bound here, or it falls
  // outside the stretch.
  return clearsDownTo([...title, category, ...proofs], {
    [ids.category]: ids.otherDocument,
    [ids.permanentProof]: ids.permanentCertificate,
    [ids.stateProof]: ids.stateOther,
    [ids.centralProof]: ids.centralOther,
    [ids.yearProof]: ids.rentAgreement,
    [ids.tenantMode]: ids.rentAgreement,
    [ids.scheme]: ids.otherDocument,
    [ids.beneficiaryProof]: ids.otherDocument,
  });
}
