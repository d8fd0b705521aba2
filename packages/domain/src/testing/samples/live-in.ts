/*
 * Puts together two sets of sample answers for one couple, the first with a shared household and a
 * child, the second with neither. Both spread the same base, which calls the partner helper once
 * for each of the two and then adds what differs between them. Everything is built once, on
 * import, and a spread copies only the top level, so a nested option of the base is the same
 * object in both sets. The man's birth year is counted from the current one: in 2026 he is born on
 * Jan 01 2006 and stays 20 all year, as his fixed age says.
 */
import { atHome } from './marriage.ts';
import { registers } from './registers.ts';
import { AADHAAR_ADDRESS, no, option, paper, photo, place } from './values.ts';

/**
 * Three answers share this one object: the type of police station for the woman, for the man and
 * for the shared house. It has to stand above the base answers, because they call the partner
 * helper while the module loads, and a constant read before its line throws. The partner keys
 * spell Vd where the address helper spells VD: womanVdPermanentPoliceStationType stands beside
 * womanPermanentVDDistrict. Both spellings are keys of their own, so evening them out would rename
 * an answer instead of tidying it.
 */
const policeStation = option('police-station', 'Police Station');

/** What is answered alike about both partners. */
const partner = (person: 'woman' | 'man') => ({
  [`${person}AadhaarConsent`]: true,
  [`${person}Address`]: AADHAAR_ADDRESS,
  [`${person}AgeProofDocumentSelection`]: option('passport', 'Passport'),
  [`${person}AgeProofDocument`]: paper('passport'),
  [`${person}Nationality`]: option('97', 'Indian'),
  [`${person}Religion`]: option('hinduism', 'Hinduism'),
  [`${person}Category`]: option('general', 'General'),
  [`${person}MobileNumber`]: '9876505555',
  ...atHome(`${person}Permanent`),
  [`${person}VdPermanentPoliceStationType`]: policeStation,
  [`${person}VdPermanentPoliceStation`]: place('policeStation', 'Simalkot'),
  [`${person}Photo`]: photo(person),
});

/** The couple; the man is below 21, so that both families are told. */
const leelaAndKabir = {
  registrationType: option('within-vd', 'Persons staying within the territory of Veldoria'),
  partnerResidentOfWithinVeldoria: option('both', 'Both'),
  liveInResidentWoman: option(
    'category-1',
    'Permanent resident under the notification issued by the State Government in this regard.',
  ),
  liveInSelectPermanentResidencyWomanProof: option('domicile', 'Domicile Certificate'),
  womanUploadDomicileCertificate: paper('domicile'),
  liveInResidentMan: option('category-4', 'Residing in the State for not less than one year.'),
  liveInSelectPermanentResidencyManProofNotLessOneYear: option(
    'electricity',
    'Atleast one year old Electricity / Water Bill',
  ),
  manResidencyOldElectricityBill: paper('bill'),

  ...partner('woman'),
  womanAadhaarNumber: { maskedAadhaar: 'XXXXXXXX1232', advRef: 'adv-0003' },
  womanName: 'Leela Pant',
  womanBirthDate: 'Feb 23 1990',
  womanAge: 36,
  womanGender: 'Female',
  womanGuardianTypeAbove21: option('parents', 'Parents(s)'),
  womanMotherName: 'Lata Pant',
  womanFatherName: 'Mohan Pant',
  womanPreviousRelationshipStatus: option('divorcee', 'Divorcee'),
  womanDateOfDivorce: '2018-05-04T06:30:00.000Z',
  womanMarriageDissolvedThrough: option('decree-of-divorce', 'Decree of Divorce'),
  womanDivorceSelection: option('judgment-number', 'Judgement Number of Decree of Divorce'),
  womanSpecifyCourtWhereDecreePassed: option('district-court', 'District Court'),
  womanDivorceeModeSelection: option('providing-cnr-number', 'By providing CNR Number'),
  womanCnrApiNumberDivorcee: 'VDDT010012342018',
  womanCnrDivorceCourtAddress: 'Family Court, Devantal',
  womanCnrDivorceFilingDate: '2018-03-12',
  womanCnrDivorceCaseStatus: 'Disposed',

  ...partner('man'),
  manAadhaarNumber: { maskedAadhaar: 'XXXXXXXX1239', advRef: 'adv-0006' },
  manName: 'Kabir Bisht',
  manBirthDate: `Jan 01 ${new Date().getFullYear() - 20}`,
  manAge: 20,
  manGender: 'Male',
  manGuardianTypeBelow21: option('parents', 'Parents'),
  manMotherAadhaarName: 'Sita Bisht',
  manFatherAadhaarName: 'Hari Bisht',
  manPreviousRelationshipStatus: option('never-married', 'Never Married'),

  womanParentAadhaarName: 'Lata Pant',
  womanParentAadhaarMobile: '9876507777',
  womanParentAadhaarAddress: '7 Upper Bazaar, Simalkot',
  manParentAadhaarName: 'Sita Bisht',
  manParentAadhaarMobile: '9876508888',
  manParentAadhaarAddress: '14 Riverside, Ratanpani',
  ...Object.fromEntries([1, 2, 3, 4, 13].map((number) => [`declaration${number}`, true])),
};

/**
 * The child's certificate number is both the key of this record and the answer typed further down,
 * so the two have to change together. Name, parents, gender, birth date and birthplace are read
 * from the record and can't drift from it, but the age of 9 years 9 months is written by hand and
 * doesn't follow a new birth date. Without a record under this number the import itself fails, as
 * the first property is read from undefined. The record's keys begin with coupleChildBefore and
 * the form's with partner, hence the copying one by one.
 */
const { 'B-2016-ST34-00004711': tara } = registers.births;

/** A registered statement that has something in every part that can be asked of a couple. */
export const liveIn = {
  ...leelaAndKabir,
  liveInStatus: option('already-in-live-in-relationship', 'Partners already in a live-in relationship'),
  liveInEntryDate: '2026-04-20T06:30:00.000Z',
  sharedHouseVDState: place('state', 'Veldoria'),
  sharedHouseVDDistrict: place('district', 'Devantal'),
  sharedHouseVDTehsil: place('tehsil', 'Simalkot'),
  sharedHouseVDArea: place('area', 'Cantonment'),
  sharedHouseVDCantonmentBoard: place('cantonmentBoard', 'Devantal Cantonment'),
  sharedHouseVDFullAddress: '7 Mall Road',
  sharedHouseVDPoliceStationType: policeStation,
  sharedHouseVDPoliceStation: place('policeStation', 'Simalkot'),
  sharedHouseVDOwnershipStatus: option('owned', 'Owned'),
  sharedHouseVDOwnStatus: option('parents', 'Parents(s)'),
  sharedHouseVDOwnParentSelect: option('woman', 'Woman'),
  sharedHouseVDOwnProofSelect: option('utility-company-bill', 'Last Electricity Bill or Water Bill of Utility Company'),
  sharedHouseVDOwnProof: paper('bill'),
  isAnyChildrenOfPartner: option('yes', 'Yes'),
  childrenDetailsOfPartners: [
    {
      partnerAnyChildC3: option('born-before-live-in-relationship', 'Yes - Before the current live-in relationship'),
      partnerBeforeChildBelong: option('woman', 'Woman'),
      partnerChildBeforeAdoptOrBorn: option('born', 'Born'),
      selectModeBornChildDetails: option('certificate-number', 'By Providing Birth Certificate Number'),
      partnerBeforeChildBornCertificateNo: 'B-2016-ST34-00004711',
      partnerBeforeChildName: tara.coupleChildBeforeChildName,
      partnersChilderMotherName: tara.coupleChildBeforeMotherName,
      partnersChildrenFatherName: tara.coupleChildBeforeFatherName,
      partnerBeforeChildGender: tara.coupleChildBeforeChildGender,
      partnerBeforeChildBirthDate: tara.coupleChildBeforeChildBirthDate,
      partnerBeforeChildAge: '9 years 9 months',
      partnerBirthCertificatePlaceOfBirth: tara.coupleChildBeforeChildBirthPlace,
    },
  ],
  anyPriorRelationOfLiveIn: no,
  declaration6: true,
  declaration7: true,
};

/** The same couple a few months before: without a household it was registered for the time being. */
export const provisionalLiveIn = {
  ...leelaAndKabir,
  liveInStatus: option('intending-live-in-relationship', 'Persons intending to enter into a live-in relationship'),
  intendSharedHouseOwnershipStatus: option('no-place', 'No Place'),
  intendSharedHouseVDOwnershipStatusC3: option('no-place', 'No Place'),
  registrarSelection: option(
    'woman-permanent-address',
    'Registrar having jurisdiction over the Place of Permanent Address of Woman in Veldoria.',
  ),
  isAnyChildrenOfPartner: no,
  prospectivePartnerRelation: no,
  ...Object.fromEntries([8, 9, 10, 11, 12].map((number) => [`declaration${number}`, true])),
};
