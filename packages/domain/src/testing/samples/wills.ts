/*
 * Puts together two whole applications for a will, with options that carry their labels and files
 * that carry their names. Both spread the same jurisdiction, testator and witnesses, and differ in
 * the registration type, in what the will consists of and in the keys of the declarations. The
 * places are looked up on import, so a name that is gone from the tree of places fails there and
 * not in a test.
 */
import { AADHAAR_ADDRESS, file, no, option, paper, photo, place } from './values.ts';

const yes = option('yes', 'Yes');
/**
 * The same object answers for the declarations of the witnesses and of the testator.
 */
const recording = file('declaration.webm', 'video/webm');

/**
 * The digit is a position in `residents`, while the references count from 1: 2 gives a number
 * ending in 1232 and adv-0003, Leela Pant. This fits for 0 to 3 only, as the adults come round
 * again from 4.
 */
const identity = (digit: number) => ({ maskedAadhaar: `XXXXXXXX123${digit}`, advRef: `adv-000${digit + 1}` });
const indian = option('97', 'Indian');
const general = option('general', 'General');
/**
 * The legatee's religion has the value `hindu` under the same label, so this option cannot stand
 * in for it.
 */
const hindu = option('hinduism', 'Hinduism');

/**
 * She lives outside Veldoria, and her permanent address repeats the present one because she has
 * said that they are the same; change both together. Her age is written down, not worked out from
 * the birth date.
 */
const testator = {
  testatorAadhaarConsent: true,
  testatorAadhaarNumber: identity(0),
  testatorName: 'Asha Rawat',
  testatorBirthDate: 'May 17 1994',
  testatorAge: 32,
  testatorGender: 'Female',
  testatorAadharAddress: AADHAAR_ADDRESS,
  testatorSelectAgeProof: option('passport', 'Passport'),
  testatorUploadAgeProof: paper('passport'),
  testatorNationality: indian,
  testatorReligion: hindu,
  testatorCategory: general,
  testatorOccupation: option('self-employed', 'Self Employed'),
  testatorMobileNumber: '9876501234',
  testatorPanNumber: 'ABCDE1234F',
  testatorUploadPan: paper('pan'),
  whetherTestatorResidentOfVeldoria: no,
  testatorPresentAddressState: place('state', 'Kaldesh'),
  testatorPresentAddressVdDistrict: place('district', 'Surajgarh'),
  testatorPresentAddressVdTehsil: place('tehsil', 'Surajgarh'),
  testatorPresentAddressVdFullAddress: '4 Fort Road',
  testatorSameAsPresentAddress: true,
  testatorPermanentAddressState: place('state', 'Kaldesh'),
  testatorPermanentAddressVdDistrict: place('district', 'Surajgarh'),
  testatorPermanentAddressVdTehsil: place('tehsil', 'Surajgarh'),
  testatorPermanentAddressVdFullAddress: '4 Fort Road',
  photoOfTestator: photo('testator'),
};

/**
 * `place` looks at the level and the name but not at the parent, so it is up to this list that
 * Simalkot and the cantonment lie in the district of Devantal. The area decides which body is
 * named: a cantonment here.
 */
const jurisdiction = {
  jurisdictionState: place('state', 'Veldoria'),
  jurisdictionDistrict: place('district', 'Devantal'),
  jurisdictionTehsil: place('tehsil', 'Simalkot'),
  jurisdictionArea: place('area', 'Cantonment'),
  jurisdictionCantonment: place('cantonmentBoard', 'Devantal Cantonment'),
  jurisdictionAddress: '1 Court Road',
};

/**
 * The declaration is the key that the recording goes under, as it differs with the registration
 * type. Birth dates, ages and genders are matched to the names by position, and `at + 2` leads to
 * the same people among the residents: Imran Khan, at 1, gets digit 3 and adv-0004.
 */
const witnesses = (declaration: string) => ({
  detailsof1stWitness1: ['Leela Pant', 'Imran Khan'].map((name, at) => ({
    aadhaarConsentOfWitnessOne: true,
    aadhaarNumberOfWitnessOne: identity(at + 2),
    nameOfWitnessOne: name,
    birthDateOfWitnessOne: ['Feb 23 1990', 'Sep 30 1987'][at],
    ageWitnessOne: [36, 39][at],
    genderOfWitnessOne: ['Female', 'Male'][at],
    fullAddressOfWitnessOne: AADHAAR_ADDRESS,
    mobileNumberOfWitnessOne: '9876505555',
    [declaration]: recording,
  })),
});

/** A will that its testator has filled in: her bees go to her husband and to a school. */
export const filledInWill = {
  registrationType: option('filling-out-a-detailed-form', 'By filling out a detailed form'),
  ...jurisdiction,
  ...testator,
  anyExecutorForWill: no,
  detailsOfLegatees: [
    {
      typeOfLegatee: option('individual', 'Individual'),
      individualAadharNumber: identity(1),
      individualName: 'Rohan Rawat',
      individualBirthDate: 'Nov 02 1992',
      individualAge: 34,
      individualGender: 'Male',
      individualAadharAddress: AADHAAR_ADDRESS,
      individualReligion: option('hindu', 'Hinduism'),
      individualNationality: indian,
      individualCategory: general,
      individualSelectGuardianType: option('parents', 'Parents'),
      individualMothersName: 'Sita Rawat',
      individualFathersName: 'Hari Rawat',
      individualMobileNumber: '9876504321',
      individualRelationshipWithTestator: option('husband', 'Husband'),
    },
    {
      typeOfLegatee: option('trust', 'Trust'),
      trustName: 'Hill School',
      trustRegistrationNumber: 'T-12',
      trustChairpersonName: 'Leela Pant',
      trustContactNumber: '9876508888',
      trustCurrentAddress: '7 Upper Bazaar, Simalkot',
    },
  ],
  doesTheTestatorHasAnyImmovableEstate: no,
  doesTheTestatorHasAnyMovableEstate: no,
  doesTheTestatorHasAnyOthersEstate: yes,
  othersEstate: [
    {
      otherEstateSpecifyDetails: 'Twelve hives of bees',
      otherEstateLegateeSelection: ['Rohan Rawat', 'Hill School'].map((name) => option(name, name)),
      otherEstateDistributionForLegatee: ['Rohan Rawat', 'Hill School'].map((name) => ({
        otherEstateLegateeName: name,
        otherEstateDistribution: 50,
      })),
      otherEstateAnyLiability: no,
    },
  ],
  ...witnesses('witnessDeclaration1'),
  declaration1: true,
  firstTestatorDeclarationKyc: recording,
};

/** A will that its testator has told before a camera. */
export const recordedWill = {
  registrationType: option(
    'recording-a-self-video-stating',
    'By recording a self-video stating the contents of the will',
  ),
  ...jurisdiction,
  ...testator,
  recordVideo: file('will.webm', 'video/webm'),
  ...witnesses('witnessDeclaration4'),
  declaration1: true,
  thirdTestatorDeclarationKyc: recording,
};
