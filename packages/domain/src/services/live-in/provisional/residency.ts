/*
 * Builds the fields by which each partner shows on what grounds they count as a resident, the
 * woman's before the man's. The category chosen first opens one question about the proof, and the
 * answer to that question opens the uploads that go with it. A rent agreement in category 4 also
 * opens a lookup of the tenant verification. Ids, names and differences come from the partner, the
 * ids of a benefit's proof from the two records here, and the whole group depends on `isResident`.
 */
import { all, is } from '../../../form-kit/conditions.ts';
import { type Field, file, radio, select, text } from '../../../form-kit/fields.ts';
import { lookup } from '../../../form-kit/lookup.ts';
import { tenants } from '../../../form-kit/registries.ts';
import { amend, onlyWhen } from '../../../form-kit/revise.ts';
import { man } from '../partner/man.ts';
import { isResident, type Partner } from '../partner/partner.ts';
import { woman } from '../partner/woman.ts';

/**
 * The keys are put together again in `residency` from a bare number, `category-${category}`, so a
 * key renamed here would leave its proof question without a category that opens it.
 */
const CATEGORIES = {
  'category-1':
    'Is eligible to be a permanent resident under the notification issued by the State Government in this regard',
  'category-2': 'Is a permanent employee of the State Government or its undertakings/entities',
  'category-3':
    'Is a permanent employee of the Central Government or its undertakings/entities, employed within the territory of the State',
  'category-4': 'Has been residing in the State for not less than one year',
  'category-5':
    'Is a beneficiary of any scheme of the State Government or the Central Government, applicable in the State.',
};

/**
 * Categories 2 and 3 share these answers. Their uploads name the keys 'certificate' and 'other' as
 * plain strings, so the type checker wouldn't notice a key that was renamed only here.
 */
const EMPLOYMENT = { certificate: 'Certificate from Employer', other: 'Other Documentary Proof of Employment' };

/** The proof of a benefit has ids of its own here. */
type BenefitIds = Record<'card' | 'number' | 'cardOfNumber', string>;
const WOMANS_BENEFIT: BenefitIds = {
  card: 'womanResidencyBeneficiaryCard',
  number: 'womanResidencyBeneficiaryNumber',
  cardOfNumber: 'womanUploadResidencyBeneficiaryCard',
};
/**
 * The number's id has no 'Residency' in it, unlike the woman's, so these ids can't be derived from
 * one pattern with another prefix.
 */
const MANS_BENEFIT: BenefitIds = {
  card: 'manResidencyBeneficiaryCard',
  number: 'manBeneficiaryNumber',
  cardOfNumber: 'manUploadResidencyBeneficiaryCard',
};

/** On what grounds a partner was registered as a resident of the home state, with the proof. */
function residency(partner: Partner, benefit: BenefitIds): Field[] {
  const { residency: ids, name } = partner;
  // Ties a question and its uploads to one category, so that the condition is written once. With
  // category 1, `isOf` compares the answer with 'category-1'.
  const proof = (category: number, question: string, label: string, answers: Record<string, string>) => {
    const isOf = is(ids.category, `category-${category}`);
    return {
      question: select(question, label, answers, { when: isOf }),
      // An upload needs both the category and one of the `proofs`: if an old proof answer outlives
      // a change of category, `isOf` still hides the upload. The `name` here is the upload's label
      // and hides the partner's `name` outside.
      upload: (id: string, name: string, ...proofs: string[]) =>
        file(id, name, { when: all(isOf, is(question, ...proofs)) }),
    };
  };
  const permanent = proof(1, ids.permanentProof, 'Select Proof of Permanent Residency', {
    domicile: 'Domicile Certificate',
    resident: 'Permanent Resident Certificate',
  });
  const ofState = proof(2, ids.stateProof, 'Select Proof of permanent employment State Government', EMPLOYMENT);
  const ofCentre = proof(
    3,
    ids.centralProof,
    'Select Proof of Permanent Employee in the Central Government',
    EMPLOYMENT,
  );
  const ofYear = proof(4, ids.yearProof, 'Select Proof of  Residency', {
    electricity: 'Atleast one year old Electricity /Water Bill',
    passport: 'Relevant extracts of Passport',
    rent: 'Rent Agreement along with at least one year old Tenant verification Certificate',
  });
  // The answer 'number' opens more than the others: the upload of `benefit.card`, which also
  // serves 'card', the text for the number and the upload of `benefit.cardOfNumber`.
  const ofBenefit = proof(5, ids.beneficiaryProof, 'Select Proof of Beneficiary Status', {
    card: 'Beneficiary Card issued by State/Central Government',
    number: 'Beneficiary Number',
    other: 'Any Other Valid Document (supporting the Claim)',
  });
  // The same condition as an upload of `ofYear` for 'rent' has, written out because the fields of
  // the lookup are texts and `proof` makes only selects and files.
  const rents = { when: all(is(ids.category, 'category-4'), is(ids.yearProof, 'rent')) };
  const half = { ...rents, colSpan: 6 } as const;
  // Each proof question stands before the uploads that depend on it. The lookup is spread into the
  // list, so its number, button and results are amended and shown under the same rules as the
  // rest.
  const fields = [
    radio(ids.category, `Select the category of Residency for ${name}`, CATEGORIES),
    permanent.question,
    permanent.upload(ids.domicile, 'Upload Domicile Certificate', 'domicile'),
    permanent.upload(ids.permanentCertificate, 'Upload Permanent Resident Certificate', 'resident'),
    ofState.question,
    ofState.upload(ids.stateEmployer, 'Upload Certificate from Employer', 'certificate'),
    ofState.upload(ids.stateOther, 'Upload other Dcoumentary Proof of Employement', 'other'),
    ofCentre.question,
    ofCentre.upload(ids.centralEmployer, 'Upload Certificate from Employer', 'certificate'),
    ofCentre.upload(ids.centralOther, 'Upload other Dcoumentary Proof of Employement', 'other'),
    ofYear.question,
    ofYear.upload(ids.bill, 'Upload atleast one year old electricity/water bill', 'electricity'),
    ofYear.upload(ids.passport, 'Upload Relevant extracts of Passport', 'passport'),
    ...lookup({
      numbers: [text(ids.tenantNumber, 'Tenant Verification Number', rents)],
      buttons: [{ id: ids.button, registry: tenants }],
      results: {
        houseOwnerName: text(ids.owner, 'Name of the Owner', half),
        mobileNoOfOwner: text(ids.ownerNumber, 'Owner Mobile No', { ...half, maxLength: 10 }),
        houseAddress: text(ids.address, 'Rent House Full Address', rents),
        tenantName: text(ids.tenant, 'Name of the Tenant', { ...rents, optional: true }),
      },
    }),
    ofYear.upload(ids.rentAgreement, 'Upload Rent Agreement', 'rent'),
    ofYear.upload(ids.tenantCertificate, 'Upload One Year Old Tenant Verification Certificate', 'rent'),
    ofBenefit.question,
    ofBenefit.upload(benefit.card, 'Upload Beneficiary Card Issued by State/Central Government', 'card', 'number'),
    text(benefit.number, 'Beneficiary Number', {
      when: all(is(ids.category, 'category-5'), is(ids.beneficiaryProof, 'number')),
    }),
    ofBenefit.upload(benefit.cardOfNumber, 'Upload Beneficiary Card', 'number'),
    ofBenefit.upload(ids.otherDocument, 'Upload other Valid document', 'other'),
  ];
  // The partner's differences are worked into the plain list first; the condition of the whole
  // group is then laid over the result.
  return onlyWhen(isResident(partner), amend(fields, partner.differences));
}

/**
 * Both records have the same type, so a partner paired with the other one's ids would still
 * compile.
 */
export const residencies = (): Field[] => [...residency(woman, WOMANS_BENEFIT), ...residency(man, MANS_BENEFIT)];
