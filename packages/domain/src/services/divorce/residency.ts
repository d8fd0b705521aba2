/*
 * Asks which of the couple is a resident of Veldoria and collects the proof. The shared residency
 * block supplies the fields for a party, `residencyOf` fits them to that party, and `typed` limits
 * them to a resident who has to prove it. `typedResidency` puts both sets behind one question. Its
 * answer also reaches other steps: it resets the jurisdiction and presets or clears nationality
 * and permanent state of both spouses.
 */
import { residency } from '../../form-kit/blocks/residency.ts';
import { categories, type ResidencyIds } from '../../form-kit/blocks/residency-terms.ts';
import { all, always, any, is, not } from '../../form-kit/conditions.ts';
import { type Field, type Subform, select } from '../../form-kit/fields.ts';
import { clears, inTurn } from '../../form-kit/handlers.ts';
import { ids } from '../../form-kit/ids.ts';
import { amend, answersIn, neededWhen, onlyWhen, shownWhen } from '../../form-kit/revise.ts';
import { WITHOUT_ANSWER } from '../../form-model/types.ts';
import { applies, appliesAlone, isSingle, isUnregistered } from './conditions.ts';
import { PARTIES, type Party, presetOrigin, spouseIds } from './parties.ts';

/**
 * The keys are the stored answers: 'wife' and 'husband' equal the `Party` values, which lets
 * `isResident` compare them directly, and 'both' counts for either.
 */
export const CHOICES = { wife: 'Wife', husband: 'Husband', both: 'Both' };
/**
 * Serves as the name of the subform and as the label of its first question.
 */
export const QUESTION = 'Which of the parties to Marriage is a resident of Veldoria?';

/**
 * Maps the block's neutral names to the ids under which the answers of each party are kept. The
 * two sets share no id, since the fields of both parties stand in one subform when the answer is
 * 'both'.
 */
const typedIds: Record<Party, ResidencyIds> = {
  wife: {
    heading: 'divorceMarriageResidencyWifeCategory',
    category: 'divorceMarriageResidentWifeCategory',
    permanentProof: 'divorceMarriageSelectPermanentResidencyWifeProof',
    domicile: 'divorceWifeResidencyDomicileCertificate',
    permanentCertificate: 'divorceWifeResidencyStatePermanentCertificate',
    stateProof: 'divorceMarriageSelectPermanentEmployeeStateWifeProof',
    stateEmployer: 'divorceWifeResidencyEmployerCertificate',
    stateOther: 'divorceWifeResidencyOtherEmployementProof',
    centralProof: 'divorceMarriageSelectPermanentEmployeeCentralWifeProof',
    centralEmployer: 'divorceWifeResidencyCentralEmployerCertificate',
    centralOther: 'divorceWifeResidencyCentralOtherEmployementProof',
    yearProof: 'divorceMarriageSelectPermanentResidencyWifeProofNotLessOneYear',
    bill: 'divorceWifeResidencyOldElectricityBill',
    passport: 'divorceWifeResidencyPassportExtracts',
    tenantMode: 'divorceWifeResidencyTenantProofSelection',
    tenantNumber: 'divorceWifeResidencyTenantVerificationNumber',
    button: 'divorceWifeResidencyTenantActionButton',
    owner: 'divorceWifeResidencyTenantOwnerName',
    ownerNumber: 'divorceWifeResidencyTenantOwnerMobileNo',
    address: 'divorceWifeResidencyTenantFullAddress',
    tenant: 'divorceWifeResidencyTenantName',
    relative: 'divorceWifeResidencyTenantRelativeName',
    relation: 'divorceWifeResidencyTenantRelativeRelation',
    purpose: 'divorceWifeResidencyTenantTenancyPurpose',
    status: 'divorceWifeResidencyTenantStatus',
    tenantCertificate: 'divorceWifeResidencyTenantVerificationCertificate',
    rentAgreement: 'divorceWifeResidencyRentAgreement',
    scheme: 'divorceWifeResidencyBeneficiarySchemeSelection',
    otherScheme: 'divorceWifeResidencyBeneficiaryOtherSchemeName',
    beneficiaryProof: 'divorceWifeResidencyBeneficiarySelectionProof',
    registrationNumber: 'divorceWifeResidencyBeneficiaryRegistrationNo',
    connectionNumber: 'divorceWifeResidencyBeneficiaryElectricityConnectionNo',
    card: 'divorceWifeResidencyBeneficiaryStateCentreCard',
    otherDocument: 'divorceWifeResidencyOtherValidDocument',
  },
  husband: {
    heading: 'divorceMarriageResidencyHusbandCategory',
    category: 'divorceMarriageResidentHusbandCategory',
    permanentProof: 'divorceMarriageSelectPermanentResidencyHusbandProof',
    domicile: 'divorceHusbandResidencyDomicileCertificate',
    permanentCertificate: 'divorceHusbandResidencyStatePermanentCertificate',
    stateProof: 'divorceMarriageSelectPermanentEmployeeStateHusbandProof',
    stateEmployer: 'divorceHusbandResidencyEmployerCertificate',
    stateOther: 'divorceHusbandResidencyOtherEmployementProof',
    centralProof: 'divorceMarriageSelectPermanentEmployeeCentralHusbandProof',
    centralEmployer: 'divorceHusbandResidencyCentralEmployerCertificate',
    centralOther: 'divorceHusbandResidencyCentralOtherEmployementProof',
    yearProof: 'divorceMarriageSelectPermanentResidencyHusbandProofNotLessOneYear',
    bill: 'divorceHusbandResidencyOldElectricityBill',
    passport: 'divorceHusbandResidencyPassportExtracts',
    tenantMode: 'divorceHusbandResidencyTenantProofSelection',
    tenantNumber: 'divorceHusbandResidencyTenantVerificationNumber',
    button: 'divorceHusbandResidencyTenantActionButton',
    owner: 'divorceHusbandResidencyTenantOwnerName',
    ownerNumber: 'divorceHusbandResidencyTenantOwnerMobileNo',
    address: 'divorceHusbandResidencyTenantFullAddress',
    tenant: 'divorceHusbandResidencyTenantName',
    relative: 'divorceHusbandResidencyTenantRelativeName',
    relation: 'divorceHusbandResidencyTenantRelativeRelation',
    purpose: 'divorceHusbandResidencyTenantTenancyPurpose',
    status: 'divorceHusbandResidencyTenantStatus',
    tenantCertificate: 'divorceHusbandResidencyTenantVerificationCertificate',
    rentAgreement: 'divorceHusbandResidencyRentAgreement',
    scheme: 'divorceHusbandResidencyBeneficiarySchemeSelection',
    otherScheme: 'divorceHusbandResidencyBeneficiaryOtherSchemeName',
    beneficiaryProof: 'divorceHusbandResidencyBeneficiarySelectionProof',
    registrationNumber: 'divorceHusbandResidencyBeneficiaryRegistrationNo',
    connectionNumber: 'divorceHusbandResidencyBeneficiaryElectricityConnectionNo',
    card: 'divorceHusbandResidencyBeneficiaryStateCentreCard',
    otherDocument: 'divorceHusbandResidencyOtherValidDocument',
  },
};

/** In which category a party is a resident, with the proof. */
export function residencyOf(
  party: Party,
  ids: ResidencyIds,
  labels: Record<string, string> = categories(`marriage-resident-${party}-category`),
) {
  const fields = residency({ ids, person: CHOICES[party], categories: labels });
  // Overwrites whatever `optional` the block has set: true for the types in `WITHOUT_ANSWER`,
  // false for the others. The husband's fields are then finished, while the wife's get two labels
  // of their own.
  const marked = fields.map((each) => ({ ...each, optional: WITHOUT_ANSWER.includes(each.type) }));
  if (party === 'husband') return marked;
  return amend(marked, ids, {
    yearProof: { name: 'Select Proof of  Residency' },
    passport: { name: 'Upload Relevant extracts of Passport ' },
  });
}

/**
 * Gives a condition, not a result, so it has to be called with a scope or an editor. With the
 * answer 'both' it holds for each party; with 'husband' it fails for the wife.
 */
export const isResident = (party: Party) => is('divorceResidentOfVeldoria', party, 'both');

/** Who applies proves the residency. */
function typed(party: Party): Field[] {
  const ids = typedIds[party];
  // Relies on the block putting the title and the category first. They are split off because they
  // are shown for a resident who isn't applying, too, and only the proofs depend on the applicant.
  const [title, category, ...proofs] = residencyOf(party, ids);
  // In an application that isn't made singly both parties see their proofs. If the wife applies
  // alone, `appliesAlone` holds for her only, and a resident husband keeps his category without
  // these questions. A new question on proof that should follow this rule has to be added to the
  // list of ids.
  const shownProofs = shownWhen(any(not(isSingle), appliesAlone(party)), proofs, [
    ids.permanentProof,
    ids.stateProof,
    ids.centralProof,
    ids.yearProof,
    ids.scheme,
    ids.otherScheme,
    ids.beneficiaryProof,
    ids.registrationNumber,
    ids.connectionNumber,
  ]);
  // The proofs are needed from a party who applies, while title and category keep the rule that
  // the block gave them.
  const fields = [title!, category!, ...neededWhen(applies(party), shownProofs)];
  // The residency condition goes around everything, title included. Amending comes last, so the
  // function for `card` receives the `neededWhen` built above and narrows it instead of replacing
  // it; `always` stands in where a field has none. The tenant certificate loses its message for a
  // missing answer.
  return amend(onlyWhen(isResident(party), fields), ids, {
    tenantCertificate: { needed: undefined },
    // A number proves the scheme by itself.
    card: ({ neededWhen = always }) => ({
      neededWhen: all(neededWhen, is(ids.beneficiaryProof, 'beneficiary-card-issued-by-goverment')),
    }),
  });
}

/** Answers that stored applications may hold although no field asks for them any more. */
const FORMER = ids`
  divorceMarriageSelectPermanentResidencyHusbandProofOfScheme divorceHusbandResidencyBeneficiaryNumber
  divorceHusbandResidencyBeneficiaryCard`;

/**
 * Makes an amendment that keeps the field's own handler, runs it first and then clears the further
 * ids. Setting `onChange` directly would drop what the block does on a change.
 */
const alsoClears =
  (...more: string[]) =>
  ({ onChange }: Field) => ({ onChange: inTurn(onChange, clears(...more)) });

/** Asked of a couple whose marriage isn't registered. */
export function typedResidency(): Subform {
  // Both parties are in one list here, so the amendments go by full ids and not by the block's
  // neutral names. The former answers are all the husband's, which is why three of his fields
  // clear them and none of the wife's does. A new tenant verification number of the wife drops her
  // certificate and rent agreement.
  const ofParties = amend([...typed('wife'), ...typed('husband')], {
    divorceWifeResidencyTenantVerificationNumber: alsoClears(
      'divorceWifeResidencyTenantVerificationCertificate',
      'divorceWifeResidencyRentAgreement',
    ),
    divorceMarriageResidentHusbandCategory: alsoClears(...FORMER),
    divorceHusbandResidencyBeneficiarySchemeSelection: alsoClears(...FORMER),
    divorceHusbandResidencyBeneficiarySelectionProof: alsoClears(...FORMER),
  });
  return {
    id: 'divorce-resident-of-veldoria',
    name: QUESTION,
    when: isUnregistered,
    fields: [
      select('divorceResidentOfVeldoria', QUESTION, CHOICES, {
        needed: 'Which of the parties is a resident of Veldoria is required',
        onChange(editor) {
          // `answersIn` knows just the ids of present fields, so the former ones have to be named
          // beside it. Both parties are emptied, even one who stays a resident: going from 'wife'
          // to 'both' means giving her proof again.
          editor.clear(...answersIn(ofParties), ...FORMER);
          // The office picked there may rest on the address of a spouse who no longer counts as a
          // resident.
          editor.operations.resetSubform('jurisdiction-details');
          // Goes through both parties on every change. For 'wife' her origin is preset and the
          // husband's is cleared; for 'both' the two are preset.
          for (const party of PARTIES) {
            const { nationality, permanent, sameAsPresent } = spouseIds[party];
            if (isResident(party)(editor)) {
              // A resident can't untick it any more, and it would keep the address closed.
              editor.clear(sameAsPresent);
              // Writes the same two fields that the other branch clears, so no preset stays behind
              // with a spouse who is no longer named. If one list of fields grows, the other has
              // to follow.
              presetOrigin(editor, party);
            } else editor.clear(nationality.nationality, permanent.state);
          }
        },
      }),
      ...ofParties,
    ],
  };
}
