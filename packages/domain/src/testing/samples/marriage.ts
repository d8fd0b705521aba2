/*
 * Builds the answers of one marriage twice, once as registered here and once as acknowledged after
 * a registration elsewhere. Small helpers turn a party's name into the prefix of its keys, the
 * shared couple object joins their results with what is told of each person, and both exports
 * spread that object and add their own consents and declarations. Where a key comes twice the
 * later one wins, so what is particular stands after the spreads. The samples for live-in couples
 * borrow the address helper from here.
 */
import { AADHAAR_ADDRESS, file, no, option, paper, photo, place } from './values.ts';

/**
 * Nine answers that make up one address, from the state down to the village. The party is only a
 * prefix: 'wife' gives wifeState and wifeVDDistrict, 'wifePermanent' gives wifePermanentState and
 * wifePermanentVDDistrict. Each spouse gets both, with equal values, which agrees with the ticked
 * box that says the two addresses are the same. A rural area goes with block, gram panchayat and
 * village here, so another area needs other keys too. A change also moves the permanent homes of
 * the live-in partners.
 */
export const atHome = (party: string) => ({
  [`${party}State`]: place('state', 'Veldoria'),
  [`${party}VDDistrict`]: place('district', 'Devantal'),
  [`${party}Tehsil`]: place('tehsil', 'Simalkot'),
  [`${party}Area`]: place('area', 'Rural'),
  [`${party}Block`]: place('block', 'Bhainsora'),
  [`${party}GramPanchayat`]: place('gramPanchayat', 'Pipaltola'),
  [`${party}Village`]: place('village', 'Pipaltola Malla'),
  [`${party}VDPinCode`]: '263001',
  [`${party}VDFullAddress`]: 'House 12',
});

/** What is answered alike about wife and husband. */
const spouse = (party: 'wife' | 'husband') => ({
  [`${party}AadhaarAddress`]: AADHAAR_ADDRESS,
  [`${party}Nationality`]: option('97', 'Indian'),
  [`${party}Religion`]: option('hindu', 'Hinduism'),
  [`${party}Category`]: option('general', 'General'),
  [`${party}AgeProofDocumentSelection`]: option('passport', 'Passport'),
  [`${party}AgeProofOtherDocument`]: paper('passport'),
  [`${party}GuardianType`]: option('parents', 'Parents'),
  [`${party}MaritalStatusAtMarriage`]: option('unmarried', 'Never Married'),
  [`${party}ParentsState`]: place('state', 'Kaldesh'),
  [`${party}ParentsVDDistrict`]: place('district', 'Surajgarh'),
  [`${party}ParentsTehsil`]: place('tehsil', 'Surajgarh'),
  [`${party}ParentsVDFullAddress`]: '4 Fort Road',
  [`${party}ParentsMobileNumber`]: '9876507777',
  [`${party}PermanentAddressSameAsPresent`]: true,
  [`${party}Photo`]: photo(party),
  ...atHome(party),
  ...atHome(`${party}Permanent`),
});

/**
 * The number stands in the middle of the keys: 'One' gives
 * beforeCodeWitnessOneAadhaarConsentJointly and witnessOneAddress. Such keys are put together at
 * run time, so the compiler doesn't notice one that matches no field. Name, birth date, age,
 * gender and numbers differ between the witnesses and are written out in the couple object after
 * each call.
 */
const witness = (number: 'One' | 'Two') => ({
  [`beforeCodeWitness${number}AadhaarConsentJointly`]: true,
  [`witness${number}Address`]: AADHAAR_ADDRESS,
  [`witness${number}KycDeclarationBeforeJointly`]: file('declaration.webm', 'video/webm'),
});

/**
 * Gives each id the value true: 'declarationFour' and 'declarationFive' become two ticked boxes.
 * An id that isn't passed is absent from the answers, not false, and one passed twice counts once.
 * The two exports overlap in declarations twelve to fifteen and seventeen but differ in the
 * others, so their lists are kept apart and not moved into the couple object.
 */
const ticked = (...ids: string[]) => Object.fromEntries(ids.map((id) => [id, true]));

/** What a registration and an acknowledgement ask alike about the same marriage. */
const couple = {
  marriageHasMultipleSpouse: no,
  marriageApplicationSubmitted: option('jointly', 'Jointly'),
  dateOfMarriage: '2019-02-14T06:30:00.000Z',
  residentOfVeldoria: option('wife', 'Wife'),
  marriageResidentWifeCategory: option(
    'marriage-resident-wife-category-one',
    'Permanent resident under the notification issued by the State Government in this regard.',
  ),
  marriageSelectPermanentResidencyWifeProof: option('domicile', 'Domicile Certificate'),
  wifeResidencyDomicileCertificate: paper('domicile'),
  marriageSubRegistrarSelection: option(
    'place-of-present-address-with-in-veldoria',
    'Sub-Registrar having jurisdiction over the place of Present Address within Veldoria.',
  ),
  marriageSpecifyWhichPartyHasPresentAddress: option(
    'place-of-present-address-of-wife',
    'Sub-Registrar having jurisdiction over the place of present address of Wife.',
  ),

  ...spouse('wife'),
  wifeAadhaarNumber: { maskedAadhaar: 'XXXXXXXX1230', advRef: 'adv-0001' },
  wifeName: 'Asha Rawat',
  wifeBirthDate: '1994-05-17T06:30:00.000Z',
  wifeAge: 32,
  wifeGender: option('female', 'Female'),
  wifeNameOnMarriageCertificateSelection: no,
  wifeMobileNumber: '9876501234',
  wifeMotherName: 'Lata Negi',
  wifeFatherName: 'Mohan Negi',

  ...spouse('husband'),
  husbandAadhaarNumber: { maskedAadhaar: 'XXXXXXXX1231', advRef: 'adv-0002' },
  husbandName: 'Rohan Rawat',
  husbandBirthDate: '1992-11-02T06:30:00.000Z',
  husbandAge: 34,
  husbandGender: option('male', 'Male'),
  husbandMobileNumber: '9876504321',
  husbandMotherName: 'Sita Rawat',
  husbandFatherName: 'Hari Rawat',

  typeOfMarriageCeremony: option('saptapadi', 'Saptapadi'),
  beforeCodeMarriageProofSelection: option('self-declare', 'Self Declaration for Marriage Ceremony'),
  placeOfMarriage: option('other', 'Outside the territory of the Veldoria within the Bharat'),
  marriagePlaceVD: place('state', 'Kaldesh'),
  marriagePlaceVDDistrict: place('district', 'Surajgarh'),
  marriagePlaceVDTehsil: place('tehsil', 'Surajgarh'),
  marriagePlaceVDAddress: '1 Temple Road',
  anyPriorRelationBeforeMarriage: no,
  couplePhoto: photo('couple'),

  coupleHaveAnyChild: no,

  ...witness('One'),
  witnessOneAadhaarNumber: { maskedAadhaar: 'XXXXXXXX1232', advRef: 'adv-0003' },
  witnessOneName: 'Leela Pant',
  witnessOneBirthDate: '1990-02-23',
  witnessOneAge: 36,
  witnessOneGender: 'Female',
  witnessOneMobileNumber: '9876505555',
  ...witness('Two'),
  witnessTwoAadhaarNumber: { maskedAadhaar: 'XXXXXXXX1233', advRef: 'adv-0004' },
  witnessTwoName: 'Imran Khan',
  witnessTwoBirthDate: '1987-09-30',
  witnessTwoAge: 39,
  witnessTwoGender: 'Male',
  witnessTwoMobileNumber: '9876506666',

  beforeCodeSelfDeclarationSaptapadi: true,
};

/** A registered marriage, with every answer that its form demands. */
export const marriage = {
  ...couple,
  ...ticked('wifeAadhaarConsentNotRegisterMarriage', 'husbandAadhaarConsentNotRegisterMarriage'),
  ...ticked('declarationFour', 'declarationFive', 'declarationSix', 'declarationTwelve', 'declarationThirteen'),
  ...ticked('declarationFourteen', 'declarationFifteen', 'declarationSeventeen', 'declarationEighteen'),
  ...ticked('declarationNineteen', 'declarationThirtySix'),
};

/** The same marriage, if it was registered under another Act and only acknowledged here. */
export const acknowledgement = {
  ...couple,
  registeredInWhichAct2: option('special-marriage-act', 'Special Marriage Act, 1954'),
  marriageRegistrationNumber: 'SMA/2019/0214',
  marriageRegistrationDate: '2019-03-05T06:30:00.000Z',
  uploadMarriageRegistrationCertificate: paper('marriage-certificate'),
  ...ticked('wifeAadhaarConsentRegisterMarriage', 'husbandAadhaarConsentRegisterMarriage'),
  ...ticked('declarationSeven', 'declarationNine', 'declarationEleven', 'declarationTwelve', 'declarationThirteen'),
  ...ticked('declarationFourteen', 'declarationFifteen', 'declarationSixteen', 'declarationSeventeen'),
};
