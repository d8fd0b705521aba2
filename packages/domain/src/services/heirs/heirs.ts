/*
 * Builds the legal-heirs section: a yes/no question and, on yes, a list whose entries each hold
 * the fields of one heir. The class of heir decides which relation questions are asked, and these
 * come before the heir's own fields in one ordered list. That order matters, because clearing
 * after a change is stated as a span ending at a named field. The rules of an entry are built
 * apart from the list, though relation() feeds both.
 */
import { demandsOfAddress } from '../../form-kit/address.ts';
import { is } from '../../form-kit/conditions.ts';
import { entries, type Subform, select, text, YES_NO } from '../../form-kit/fields.ts';
import { clears } from '../../form-kit/handlers.ts';
import { ids } from '../../form-kit/ids.ts';
import { askedWhen, clearsDownTo } from '../../form-kit/revise.ts';
import { demands, given } from '../../form-kit/rules.ts';
import { classOne } from './class-one.ts';
import { classTwo } from './class-two.ts';
import { heir, isIndianHeir, originOfHeir } from './heir.ts';
import { permanentAddressOfHeir, permanentOfHeir, presentAddressOfHeir, presentOfHeir } from './heir-address.ts';
import { identityOfHeir } from './heir-identity.ts';
import { proof } from './papers.ts';

/**
 * Nothing else in this branch proves the kinship, so the document is built with proof(), which has
 * a needed message, and not with the optional otherProof().
 */
const otherRelatives = () => [
  text('otherRelativesRelationLegalHeir', 'Relation with Declarant', { needed: 'Please select the other relatives.' }),
  proof('otherRelativeLegalHeirUploadRelationshipProof'),
];

/** The heir's relation to the declarant, with the papers that prove it. */
const relation = () => [
  select('selectClassOfLegalHeirs', 'Select the Class of Legal Heirs', {
    'class-one-heirs': 'Class 1 Heirs',
    'class-two-heirs': 'Class 2 Heirs',
    'other-relatives': 'Other Relatives',
  }),
  ...askedWhen(is('selectClassOfLegalHeirs', 'class-one-heirs'), classOne()),
  ...askedWhen(is('selectClassOfLegalHeirs', 'class-two-heirs'), classTwo()),
  ...askedWhen(is('selectClassOfLegalHeirs', 'other-relatives'), otherRelatives()),
];

/** What another class or relation leaves. */
const KEPT = ids`
  classOneHeirConditionElevenThirdBirthAdoptCertificateNo classOneHeirConditionElevenThirdUploadDoc
  classOneHeirConditionElevenThirdUploadOtherRelationDoc
  classOneHeirConditionFourteenThirdBirthAdoptCertificateNo classOneHeirConditionFourteenThirdUploadDoc
  classOneHeirConditionFourteenThirdUploadDeathCertificate classOneHeirConditionFourteenThirdUploadOtherRelationDoc
  legalHeirNameAadhaar legalHeirBirthDateAadhaar legalHeirAgeAadhaar legalHeirGenderAadhaar legalHeirFullAddressAadhaar
  sameAsPresentAddressOfLegalHeir`;

/**
 * Each pair names a question and the last field its change clears. Another class clears down to
 * the permanent-address landmark, while another relation stops at the last document named for its
 * class; the ids in KEPT are spared. Moving a field across one of these end points changes what is
 * wiped.
 */
const heirFields = () =>
  clearsDownTo(
    [...relation(), ...heir()],
    {
      selectClassOfLegalHeirs: 'legalHeirPermanentAddressLandmarkVD',
      classOneHeirs: 'classOneHeirConditionNinteenThirdUploadOtherRelationDoc',
      classTwoHeirs: 'classTwoEntrySevenHeirUploadProofOfRelationship',
    },
    KEPT,
  );

/**
 * A second argument to demands() narrows a list to the named fields. That lets originOfHeir()
 * serve twice: category and religion for an Indian heir only, the full address outside that
 * condition.
 */
const asksOfHeir = () => [
  demands(relation()),
  demands(identityOfHeir()),
  given(
    isIndianHeir,
    demands(originOfHeir(), ids`legalHeirCateogry legalHeirReligion legalHeirSpecifyReligion`),
    demandsOfAddress(permanentAddressOfHeir(), permanentOfHeir),
  ),
  demands(originOfHeir(), ['legalHeirFullAddress']),
  demandsOfAddress(presentAddressOfHeir(), presentOfHeir),
];

/**
 * Changing the answer clears the list, so heirs entered under yes do not linger after no. Fields
 * and rules are built afresh on each call.
 */
export const heirs = (): Subform => ({
  id: 'details-of-legal-heirs',
  name: 'Details of Legal Heirs',
  fields: [
    select('isDeclarantLegalHeir', 'Does the declarant have any legal heirs?', YES_NO, {
      onChange: clears('detailsOfLegalHeirs'),
    }),
    entries('detailsOfLegalHeirs', 'Details of Legal Heirs', heirFields(), {
      when: is('isDeclarantLegalHeir', 'yes'),
      optional: true,
      needed: 'Please provide details of legal heirs.',
      asks: asksOfHeir(),
    }),
  ],
});
