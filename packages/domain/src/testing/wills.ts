/*
 * Puts together whole applications for a will as bare answers: an option is only its value, and a
 * recording only a word. Shared parts are spread into each application, which then adds what its
 * way of registering asks for. A will can be filled in, recorded or uploaded, and `uploadedBy`
 * makes those uploaded by someone other than the testator. The parts are shared by reference, so a
 * test that changes a nested answer should copy it first.
 */
import type { FormValues } from '../form-model/types.ts';

/**
 * Stands for every uploaded document; only the type is given.
 */
const paper = { mimeType: 'application/pdf' };
const picture = { mimeType: 'image/png' };

/**
 * The area decides which answers follow. AR03 goes with a cantonment, while the testator's
 * permanent address has AR02 and so names the type of body, the nagar nigam and the ward.
 */
const jurisdiction = {
  jurisdictionDistrict: '1',
  jurisdictionTehsil: '1',
  jurisdictionArea: 'AR03',
  jurisdictionCantonment: '1',
  jurisdictionAddress: '1 Court Road',
};

/** A resident, whose permanent address lies in the home state. */
const testator = {
  testatorAadhaarConsent: true,
  testatorAadhaarNumber: {},
  testatorSelectAgeProof: 'passport',
  testatorUploadAgeProof: paper,
  testatorNationality: '97',
  testatorReligion: 'hinduism',
  testatorCategory: 'general',
  testatorOccupation: 'business',
  testatorMobileNumber: '9876543210',
  testatorPanNumber: 'ABCDE1234F',
  testatorUploadPan: paper,
  whetherTestatorResidentOfVeldoria: 'yes',
  willResidentTestatorCategory: 'category1',
  willSelectPermanentResidencyTestatorProof: 'domicile',
  testatorUploadDomicileCertificate: paper,
  testatorPresentAddressState: 'ST05',
  testatorPresentAddressVdDistrict: '1',
  testatorPresentAddressVdTehsil: '1',
  testatorPresentAddressVdFullAddress: '5, Mall Road',
  testatorPermanentAddressVdDistrict: '1',
  testatorPermanentAddressVdTehsil: '1',
  testatorPermanentAddressVdArea: 'AR02',
  testatorPermanentAddressVdMunicipalArea: 'UID03',
  testatorPermanentAddressVdNagarNigam: '1',
  testatorPermanentAddressVdWard: '1',
  testatorPermanentAddressVdFullAddress: '7 Mall Road',
  photoOfTestator: picture,
};

/**
 * Several answers bring others with them: `parents` the names of both, and `others` the religion
 * in words. As the addresses are the same, no permanent one is given. The consent is left out
 * here, and the application uploaded by the executor adds it.
 */
const executor = {
  executorAadhaarNumber: { name: 'Ravi' },
  executorSelectGuardianType: 'parents',
  executorMotherName: 'Lata',
  executorFatherName: 'Mohan',
  executorNationality: '97',
  executorReligion: 'others',
  executorOtherReligion: 'Bahai',
  executorCategory: 'general',
  executorDefineRelation: 'Brother-in-law',
  executorMobileNumber: '9876543211',
  executorPresentAddressState: 'ST05',
  executorPresentAddressVdDistrict: '1',
  executorPresentAddressVdTehsil: '1',
  executorPresentAddressVdFullAddress: '3, Lake Road',
  executorSameAsPresentAddress: true,
  executorPhoto: picture,
};

/**
 * One legatee of each of two types, and the type decides which set of keys follows. The estate in
 * the filled-in will picks its legatees by name, so Tara and Hill School must be spelled the same
 * there.
 */
const legatees = [
  {
    typeOfLegatee: 'individual',
    individualAadharNumber: { name: 'Tara' },
    individualReligion: 'hindu',
    individualNationality: '97',
    individualCategory: 'general',
    individualSelectGuardianType: 'legal-guardian',
    individualGuardianNameTable: [{ individualLegalGuardianName: 'Leela' }],
    individualMobileNumber: '9876543212',
    individualRelationshipWithTestator: 'daughter',
  },
  {
    typeOfLegatee: 'trust',
    trustName: 'Hill School',
    trustRegistrationNumber: '12',
    trustChairpersonName: 'Leela',
    trustContactNumber: '9876543213',
    trustCurrentAddress: '9 Mall Road',
  },
];

/**
 * Describes a testator who has died, for the wills that others upload. The written will is
 * included, whereas the application uploaded by the testator has to add it itself.
 */
const deceased = {
  designatedPartyOtherTestatorName: 'Mohan',
  designatedPartyOtherTestatorGender: 'male',
  designatedPartyOtherTestatorCategory: 'general',
  designatedPartyOtherDeathProofSelection: 'certificate',
  designatedPartyOtherTestatorDateOfDeath: '2025-05-01',
  designatedPartyOtherTestatorUploadDeathCertificate: paper,
  uploadWrittenWillDocument: paper,
};

/**
 * The same trust as among the legatees, with the same name, contact number and address under other
 * keys. The mobile number is a separate one, next to the Aadhaar answer for Leela.
 */
const trustAsLegatee = {
  legateeAsAPartyType: 'trust',
  legateeAsAPartyTrustAadhaarConsent: true,
  legateeAsAPartyTrustAadharNumber: { name: 'Leela' },
  legateeAsAPartyTrustMobileNo: '9876543214',
  legateeAsAPartyTrustRelation: '12',
  legateeAsAPartyTrustName: 'Hill School',
  legateeAsAPartyTrustContactNumber: '9876543213',
  legateeAsAPartyTrustAddress: '9 Mall Road',
  trustDeedCopy: paper,
};

/**
 * Takes the branches that the other people here do not: a nationality other than 97, with a
 * passport and an address of origin, and a relationship of `other`, with its description. The
 * guardian's name is a plain string in a list, while the legatee's table holds records.
 */
const authorisedPerson = {
  authorisedPersonAadhaarConsent: true,
  authorisedPersonAadhaarNumber: { name: 'Imran' },
  authorisedPersonSelectAgeProof: 'pan-card',
  authorisedPersonUploadAgeProof: paper,
  authorisedPersonReligion: 'islam',
  authorisedPersonNationality: '5',
  authorisedPersonFullAddressOrigin: '1 Sea Street, Elsewhere',
  authorisedPersonUploadPassport: paper,
  authorisedPersonSelectGuardianType: 'legal-guardian',
  authorisedPersonGuardianName: ['Salma'],
  authorisedPersonAadhaarMobileNumber: '9876543215',
  authorisedPersonRelationshipWithTestator: 'other',
  specifyAuthorisedPersonRelationshipWithTestator: 'Lawyer',
  authorisedPersonPresentState: 'ST05',
  authorisedPersonPresentVdDistrict: '1',
  authorisedPersonPresentVdTehsil: '1',
  authorisedPersonPresentVdAddress: '3 Mall Road',
};

/**
 * Each kind of application keeps the witnesses' recording under a key of its own:
 * `witnessDeclaration1` when filled in, 2 when uploaded by the testator, 3 when uploaded by others
 * and 4 when recorded.
 */
const witnessedBy = (video: string) => ({
  detailsof1stWitness1: ['Asif', 'Sunita'].map((name) => ({
    aadhaarConsentOfWitnessOne: true,
    aadhaarNumberOfWitnessOne: { name },
    mobileNumberOfWitnessOne: '9876543216',
    [video]: 'recorded',
  })),
});

/**
 * The order of the spreads decides who wins: `answers` may replace the jurisdiction or the details
 * of the deceased, but not the witnesses or the declaration, which come later. The party and the
 * key of its declaration have to fit each other, as `legatee` does with
 * `designatedPartyLegateeWillDeclarationKyc`.
 */
const uploadedBy = (party: string, declaration: string, answers: FormValues): FormValues => ({
  registrationType: 'uploading-a-signed-copy-of-handwritten',
  whoIsRegisteringTheWill: party,
  ...jurisdiction,
  ...deceased,
  ...answers,
  ...witnessedBy('witnessDeclaration3'),
  [declaration]: 'recorded',
});

/** Whole applications for the registration of a will. */
export const wills: Record<string, FormValues> = {
  'filled in': {
    registrationType: 'filling-out-a-detailed-form',
    ...jurisdiction,
    ...testator,
    anyExecutorForWill: 'yes',
    ...executor,
    detailsOfLegatees: legatees,
    doesTheTestatorHasAnyImmovableEstate: 'no',
    doesTheTestatorHasAnyMovableEstate: 'no',
    doesTheTestatorHasAnyOthersEstate: 'yes',
    othersEstate: [
      {
        otherEstateSpecifyDetails: 'Bees',
        otherEstateLegateeSelection: ['Tara', 'Hill School'],
        otherEstateAnyLiability: 'no',
      },
    ],
    ...witnessedBy('witnessDeclaration1'),
    firstTestatorDeclarationKyc: 'recorded',
  },
  recorded: {
    registrationType: 'recording-a-self-video-stating',
    ...jurisdiction,
    ...testator,
    recordVideo: 'recorded',
    ...witnessedBy('witnessDeclaration4'),
    thirdTestatorDeclarationKyc: 'recorded',
  },
  'uploaded by the testator': {
    registrationType: 'uploading-a-signed-copy-of-handwritten',
    whoIsRegisteringTheWill: 'testator',
    ...jurisdiction,
    ...testator,
    uploadWrittenWillDocument: paper,
    ...witnessedBy('witnessDeclaration2'),
    secondTestatorDeclarationKyc: 'recorded',
  },
  'uploaded by the executor': uploadedBy('executor', 'designatedPartyExecutorWillDeclarationKyc', {
    executorAadhaarConsent: true,
    ...executor,
  }),
  'uploaded by a legatee': uploadedBy('legatee', 'designatedPartyLegateeWillDeclarationKyc', trustAsLegatee),
  'uploaded by an authorised person': uploadedBy('other', 'designatedPartyOtherWillDeclarationKyc', authorisedPerson),
};
