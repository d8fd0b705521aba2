/*
 * Spells out, as one ordered list of rules, which answers a complaint must hold and what is said
 * when one is missing. Blocks for identity, individuals, addresses and subject are written
 * separately and joined at the end under the condition for complaints against individuals.
 * Conditions nest, so an inner demand counts only when the outer ones hold too. The order of the
 * entries is meant to be the order of the messages, so moving a block changes what people read
 * first.
 */
import { needsInHomeState, needsOfArea } from '../../form-kit/address-needs.ts';
import { is, isEmptyList, not } from '../../form-kit/conditions.ts';
import { eachEntry, given, needs, type Rule, wrong } from '../../form-kit/rules.ts';
import { isIndian, isNotResident, isResident, permanentAddressIds, presentAddressIds } from './complainant.ts';
import { individualAddressIds } from './individuals.ts';
import { isAgainstAction, isAgainstInaction, isAgainstIndividuals } from './kinds.ts';
import * as about from './subject.ts';

/**
 * Shared by the individual's, the present and the permanent address, so a changed text shows in
 * all three. Both sorts of ward use the same message. `wardAfterBody` goes with the order in which
 * a missing nagar palika is told before its missing ward number.
 */
const ofArea = {
  messages: {
    gramPanchayat: 'Gram Panchayat is required',
    municipalArea: 'Municipal is required',
    nagarPanchayat: 'Please select nagar panchayat',
    nagarPalika: 'Please select nagar palika',
    nagarNigam: 'Please select nagar nigam',
    ward: 'Ward Number is required',
    municipalWard: 'Ward Number is required',
    cantonmentBoard: 'Cantonment is required',
  },
  wardAfterBody: true,
};

/**
 * `isIndian` and its negation split the nationality question, so exactly one of the two blocks
 * applies: either a category, or an address of origin with a passport. The unconditional `needs`
 * are broken up around the conditional ones to keep each follow-up next to the answer that
 * triggers it, as with `complainantSpecifyReligion` after religion 'other'.
 */
const identity = [
  needs({
    complainantAadhaarConsent: 'Consent of Complainant for Using Aadhaar is required',
    complainantAadhaarNumber: 'Aadhaar Number of Complainant is required',
    complainantName: 'Name of Complainant is required',
    complainantGender: 'Gender is required',
    complainantBirthDate: 'Birth Date is required',
    complainantAge: 'Age is required',
    complainantFullAddress: 'Full Address is required',
    complainantNationality: 'Nationality is required',
  }),
  given(isIndian, needs({ complainantCategory: 'Category is required' })),
  given(
    not(isIndian),
    needs({
      complainantFullAddressOfCountryOrigin: 'Full Address of Country Origin is required',
      complainantUploadPassport: 'Upload Passport is required',
    }),
  ),
  needs({ complainantReligion: 'Religion is required' }),
  given(is('complainantReligion', 'other'), needs({ complainantSpecifyReligion: 'Specify Religion is required' })),
  needs({
    complainentMobileNumber: 'Mobile Number is required',
    complainentRelationshipWithParties: 'Relationship with Parties is required',
  }),
  given(
    is('complainentRelationshipWithParties', 'other'),
    needs({ complainentOtherRelationshipWithParties: 'Other Relationship with Parties is required' }),
  ),
];

/**
 * The first rule concerns the list as a whole, the second looks inside each entry. Only the parts
 * that depend on the area are demanded per entry here; name, gender, mobile number and the upper
 * address levels are covered by `required` in the formats.
 */
const individuals = [
  wrong('individualDetails', 'Details of individual are required', isEmptyList('individualDetails')),
  eachEntry('individualDetails', ...needsOfArea(individualAddressIds, ofArea)),
];

/**
 * Residents are asked for a present and then a permanent address, non-residents for a single one.
 * The full present address is needed in any state, but the full permanent address only when its
 * state is 'ST34': with 'ST05' there, no message about it appears. The area rules sit between the
 * `needs` calls so that their messages fall after the tehsil and before the full address.
 */
const addresses = [
  needs({ whetherResidentOfVeldoria: 'Whether Resident of Veldoria is required' }),
  given(
    isNotResident,
    needs({
      complainentNonResidentState: 'State is required',
      complainentNonResidentDistrict: 'District is required',
      complainentNonResidentTehsil: 'Tehsil is required',
      complainentNonResidentFullAddress: 'Full Address is required',
    }),
  ),
  given(
    isResident,
    needs({
      complainantPresentAddressState: 'State is required',
      complainantPresentAddressDistrictVD: 'District is required',
      complainantPresentAddressTehsilVD: 'Tehsil is required',
    }),
    needsInHomeState(presentAddressIds, ofArea),
    needs({
      complainantPresentAddressFullAddressVD: 'Full Address is required',
      complainantPermanentAddressState: 'State is required',
      complainantPermanentAddressDistrictVD: 'District is required',
      complainantPermanentAddressTehsilVD: 'Tehsil is required',
    }),
    needsInHomeState(permanentAddressIds, ofArea),
    given(
      is('complainantPermanentAddressState', 'ST34'),
      needs({ complainantPermanentAddressFullAddressVD: 'Full Address is required' }),
    ),
  ),
];

/** A date that is not given yet asks for the ground under the Code, as today's date would. */
const groundByDate = (date: string, underCode: string, before: string) => [
  given(about.isUnderCode(date), needs({ [underCode]: 'Please specify the type of complaint' })),
  given(about.isBeforeCode(date), needs({ [before]: 'Please specify the type of complaint' })),
];

/**
 * What the complaint relates to picks the branch, and marriage splits again into registration and
 * acknowledgement. Registration and decree both go through `groundByDate`, which takes the id of
 * the date and of the two ground fields, so a marriage without a date asks for the date and also
 * for the ground under the Code. The closing `needs` apply to each subject. `declarationOne` is
 * not among them because the formats already list it as required.
 */
const subject = [
  needs({ complainInRelationOf: 'Complain In Relation Of is required' }),
  given(
    about.concernsMarriage,
    needs({ specifyMarriageComplaintType: 'Specify Marriage Complaint Type is required' }),
    given(
      about.isMarriageRegistration,
      needs({ dateOfMarriageRegistration: 'Date of Marriage Registration is required' }),
      ...groundByDate(
        'dateOfMarriageRegistration',
        'marriageAfterCommencementOfCodeSpecifyTypeOfComplaint',
        'marriageBeforeCommencementOfCodeSpecifyTypeOfComplaint',
      ),
    ),
    given(
      about.isMarriageAcknowledgement,
      needs({
        specifyComplaintMarriageAcknowledgement: 'Please specify type of complaint for acknowledgement of marriage',
      }),
    ),
  ),
  given(
    about.concernsDecree,
    needs({ finalDateOfDecree: 'Final Date of Decree is required' }),
    ...groundByDate(
      'finalDateOfDecree',
      'divorceAfterCommencementOfCodeSpecifyTypeOfComplaint',
      'divorceBeforeCommencementOfCodeSpecifyTypeOfComplaint',
    ),
  ),
  given(about.concernsLiveIn, needs({ liveinSpecifyTypeOfComplaint: 'Specify Type of Complaint is required' })),
  given(about.concernsWill, needs({ testamentaryTypeOfComplaint: 'Type of Complaint is required' })),
  given(about.concernsLegalHeirs, needs({ legalHeirTypeOfComplaint: 'Type of Complaint is required' })),
  needs({
    detailedDescription: 'Detailed Description is required',
    uploadSupportingDocument: 'Upload Supporting Document is required',
    declarationTwo: 'Declaration Two is required',
    declarationThree: 'Declaration Three is required',
    declarationFour: 'Declaration Four is required',
  }),
];

/**
 * The spreads fix the order for complaints against individuals: identity, individuals, addresses,
 * subject, the same sequence that `asks` follows in the form config. Complaints against officers
 * need just their application id, since their description and upload are optional.
 */
export const rules: Rule[] = [
  given(isAgainstIndividuals, ...identity, ...individuals, ...addresses, ...subject),
  given(isAgainstInaction, needs({ inactionApplicationId: 'Inaction Application ID is required' })),
  given(isAgainstAction, needs({ actionApplicationId: 'Action Application ID is required' })),
];
