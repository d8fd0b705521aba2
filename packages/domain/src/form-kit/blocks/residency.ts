import { all, always, type Condition, is, not } from '../conditions.ts';
import { amend, cascade, type Difference, file, heading, onlyWhen, radio, select, text } from '../fields.ts';
import { byId } from '../ids.ts';
import { lookup } from '../lookup.ts';
import { tenants } from '../registries.ts';
import { given, needsBy } from '../rules.ts';
import type { Block } from './block.ts';
import { openersOf } from './residency-openers.ts';
import {
  type BySlot,
  beneficiaryProofs,
  CATEGORIES,
  EMPLOYMENT,
  MESSAGES,
  type ResidencyIds,
  SCHEMES,
  YEAR_PROOFS,
} from './residency-terms.ts';

export interface Residency {
  ids: ResidencyIds;
  /** The party is a resident: shows the fields. */
  when: Condition;
  /** As texts name the party: "Wife". */
  person: string;
  /** What the values of the five categories begin with. */
  category: string;
  tenantValues: Record<'byNumber' | 'byUpload', string>;
  /** Proofs are asked for while nobody else applies alone, */
  mayApply: Condition;
  /** and demanded of who applies. */
  mustProve: Condition;

  /** Shown when the tenancy can't be fetched, if it is not the register's usual message. */
  failure?: string;
  /** More fields whose change clears the answers after them in their category. */
  questions?: (keyof ResidencyIds)[];
  /** What differs from the usual fields and messages. */
  fields?: BySlot<Difference>;
  messages?: BySlot<string>;
}

const QUESTIONS = [
  ...(['permanentProof', 'stateProof', 'centralProof', 'yearProof', 'tenantMode'] as const),
  ...(['scheme', 'beneficiaryProof'] as const),
];

/** The category in which a party is a resident of the state, with its proof; the rules are those of a resident. */
export function residency(own: Residency): Block {
  const { ids, when, person, tenantValues, mayApply } = own;
  const inCategory = (number: string) => is(ids.category, `${own.category}-${number}`);
  const opened = openersOf(ids, tenantValues);
  const cards = ['beneficiary-card-registration-number', 'beneficiary-card-issued-by-goverment'];
  const found = { when: opened.tenantNumber, colSpan: 6, optional: true } as const;
  const foundOwner = { ...found, optional: false };

  const one = [
    select(
      ids.permanentProof,
      'Select Proof of Permanent Residency',
      { domicile: 'Domicile Certificate', 'permanent-resident': 'Permanent Resident Certificate' },
      { when: mayApply },
    ),
    file(ids.domicile, 'Upload Domicile Certificate', { when: opened.domicile }),
    file(ids.permanentCertificate, 'Upload Permanent Resident Certificate', { when: opened.permanentCertificate }),
  ];
  const two = [
    select(ids.stateProof, 'Select Proof of Permanent Employment with the State Government', EMPLOYMENT, {
      when: mayApply,
    }),
    file(ids.stateEmployer, 'Upload Certificate from Employer', { when: opened.stateEmployer, optional: true }),
    file(ids.stateOther, 'Upload other Dcoumentary Proof of Employement', { when: opened.stateOther }),
  ];
  const three = [
    select(ids.centralProof, 'Select Proof of Permanent Employee with the Central Government', EMPLOYMENT, {
      when: mayApply,
    }),
    file(ids.centralEmployer, 'Upload Certificate from Employer', { when: opened.centralEmployer }),
    file(ids.centralOther, 'Upload other Documentary proof of Employement', { when: opened.centralOther }),
  ];
  const four = [
    select(ids.yearProof, 'Select Proof of  Residency', YEAR_PROOFS, { when: mayApply }),
    file(ids.bill, 'Upload atleast one year old electricity/water bill', { when: opened.bill, optional: true }),
    file(ids.passport, 'Upload Relevant extracts of Passport ', { when: opened.passport, optional: true }),
    select(
      ids.tenantMode,
      'Select the mode to provide Residency details',
      {
        [tenantValues.byNumber]: 'By providing Tenant Verification Number',
        [tenantValues.byUpload]: 'By uploading One Year Old Tenant Verification Certificate',
      },
      { when: opened.tenantMode },
    ),
    ...lookup({
      number: text(ids.tenantNumber, 'Tenant Verification Number', { when: opened.tenantNumber }),
      button: ids.button,
      registry: { ...tenants, failure: own.failure ?? tenants.failure },
      results: {
        houseOwnerName: text(ids.owner, 'Name of the Owner', foundOwner),
        mobileNoOfOwner: text(ids.ownerNumber, 'Owner Mobile No', { ...foundOwner, maxLength: 10 }),
        houseAddress: text(ids.address, 'Full Address', { ...foundOwner, colSpan: undefined }),
        tenantName: text(ids.tenant, 'Name of the Tenant', { ...found, colSpan: undefined }),
        tenantRelativeName: text(ids.relative, 'Relative Name', found),
        tenantRelativeRelation: text(ids.relation, 'Relation with Relative', found),
        tenantTenancyPurpose: text(ids.purpose, 'Tenancy Purpose', found),
        tenantStatus: text(ids.status, 'Status', found),
      },
    }),
    file(ids.tenantCertificate, 'Upload One Year Old Tenant Verification Certificate', {
      when: opened.tenantCertificate,
    }),
    file(ids.rentAgreement, 'Upload Rent Agreement', { when: opened.rentAgreement }),
  ];
  const five = [
    select(ids.scheme, 'Select the Beneficiary Scheme', SCHEMES, { when: mayApply }),
    text(ids.otherScheme, 'Specify Scheme Name', { when: opened.otherScheme }),
    select(ids.beneficiaryProof, 'Select Proof of Beneficiary Status', beneficiaryProofs(ids.scheme), {
      when: opened.beneficiaryProof,
    }),
    text(ids.registrationNumber, 'Beneficiary Card/Registration Number', { when: opened.registrationNumber }),
    text(ids.connectionNumber, 'Domestic Electricity Connection Number', { when: opened.connectionNumber }),
    file(ids.card, 'Upload Beneficiary Card Issued by State/Central Government', {
      when: is(ids.beneficiaryProof, ...cards, 'domestic-electricity-connection-number'),
    }),
    file(ids.otherDocument, 'Upload other Valid document', { when: opened.otherDocument }),
  ];

  const categories = { one, two, three, four, five };
  const questions = [...QUESTIONS, ...(own.questions ?? [])].map((slot) => ids[slot]);
  const proofs = Object.entries(categories).flatMap(([number, fields]) =>
    onlyWhen(inCategory(number), cascade(questions, fields)),
  );
  const fields = [
    heading(ids.heading, `In which category of residency does the ${person} fall?`),
    radio(
      ids.category,
      `Select one of the following categories to state that the registrant ${person}`,
      Object.fromEntries(Object.entries(CATEGORIES).map(([number, label]) => [`${own.category}-${number}`, label])),
    ),
    ...proofs,
  ];

  const need = needsBy(ids, { ...MESSAGES, ...own.messages });
  const demand = (...slots: (keyof ResidencyIds)[]) =>
    slots.map((slot) => given((opened as BySlot<Condition>)[slot] ?? always, need(slot)));
  return {
    fields: onlyWhen(when, amend(cascade([ids.category], fields), byId(ids, own.fields ?? {}))),
    rules: [
      need('category'),
      given(
        own.mustProve,
        given(inCategory('one'), ...demand('permanentProof', 'domicile', 'permanentCertificate')),
        given(inCategory('two'), ...demand('stateProof', 'stateEmployer', 'stateOther')),
        given(inCategory('three'), ...demand('centralProof', 'centralEmployer', 'centralOther')),
        given(
          inCategory('four'),
          ...demand('yearProof', 'bill', 'passport'),
          ...demand('tenantMode', 'tenantNumber', 'tenantCertificate', 'rentAgreement'),
        ),
        given(
          inCategory('five'),
          ...demand('scheme', 'otherScheme'),
          given(
            all(opened.beneficiaryProof, not(opened.otherScheme)),
            ...demand('beneficiaryProof', 'connectionNumber', 'registrationNumber'),
            given(is(ids.beneficiaryProof, ...cards), need('card')),
            ...demand('otherDocument'),
          ),
        ),
      ),
    ],
  };
}
