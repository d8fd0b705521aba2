/**
 * Holds fixed records as plain data, to be looked up by whoever imports them. `registers` leads
 * from a kind of register to a number and then to the record, whose keys differ from kind to kind;
 * the numbers are strings, so a leading zero as in 01234567 survives. `residents` has no such
 * keys: the position in the list is what finds a person. The office details are shared by the
 * company and its director, so one change reaches both.
 */
const office = {
  companyName: 'Deodar Timber Private Limited',
  companyCurrentAddress: '3 Riverside, Ratanpani',
  companyContactNumber: '9876507777',
  companyEmail: 'office@deodar-timber.example',
};

/** What the registers of other bodies know, by the number that finds it. */
export const registers = {
  births: {
    'B-2016-ST34-00004711': {
      coupleChildBeforeChildName: 'Tara Rawat',
      coupleChildBeforeMotherName: 'Asha Rawat',
      coupleChildBeforeFatherName: 'Rohan Rawat',
      coupleChildBeforeChildGender: 'Female',
      coupleChildBeforeChildBirthDate: '2016-08-09',
      coupleChildBeforeChildBirthPlace: 'District Hospital, Devantal',
    },
    'B-1994-ST34-00001207': {
      coupleChildBeforeChildName: 'Asha Negi',
      coupleChildBeforeMotherName: 'Lata Negi',
      coupleChildBeforeFatherName: 'Mohan Negi',
      coupleChildBeforeChildGender: 'Female',
      coupleChildBeforeChildBirthDate: '1994-05-17',
      coupleChildBeforeChildBirthPlace: 'District Hospital, Devantal',
    },
  },

  deaths: {
    'D-2021-ST34-00000815': {
      singlyWidowWidoweDeceasedName: 'Vikram Negi',
      singlyWidowWidoweSpouseName: 'Asha Rawat',
      singlyWidowWidowerDateOfDeath: '2021-04-30',
      singlyWidowWidowerDeceasedAge: '41',
      singlyWidowWidowerDeeasedGender: 'Male',
      singlyWidowWidowerDeathRegistrationDate: '2021-05-06',
    },
  },

  cases: {
    VDDT010012342018: {
      cnrDivorceCourtAddress: 'Family Court, Devantal',
      cnrDivorceFilingDate: '2018-03-12',
      cnrDivorceCaseType: 13,
      cnrDivorceCaseStatus: 'Disposed',
      cnrDivorceObjection: 'None',
      cnrDivorceFinalOrderFile: {
        id: 'final-order',
        mimeType: 'application/pdf',
        bucket: 'shared-files',
        filename: 'final-order.pdf',
      },
    },
  },

  tenants: {
    'T-2024-0099': {
      houseOwnerName: 'Prakash Bisht',
      mobileNoOfOwner: '9876509999',
      houseAddress: '14 Station Road, Devantal',
      tenantName: 'Asha Rawat',
      tenantRelativeName: 'Rohan Rawat',
      tenantRelativeRelation: 'Husband',
      tenantTenancyPurpose: 'Residential',
      tenantStatus: 'Verified',
    },
  },

  companies: { U20101VD2009PTC004242: { ...office, companyDirectorName: ['Sunita Bora', 'Imran Khan'] } },

  directors: { '01234567': office },

  organisations: {
    'VD/2015/0087654': {
      id: 'VD/2015/0087654',
      nameOfNGO: 'Hill Women Collective',
      presidentNameOfNGO: 'Leela Pant',
      currentAddressOfNGO: '7 Upper Bazaar, Simalkot',
      currentContactNumberOfNGO: 9876508888,
    },
  },
};

/**
 * Every resident shares this one object. `AADHAAR_ADDRESS` in values.ts writes out the same
 * address as one line, so the two have to change together.
 */
const address = {
  house: '12',
  street: 'Station Road',
  vtc: 'Devantal',
  lm: 'Devantal',
  dist: 'Devantal',
  state: 'Veldoria',
  pc: '263001',
};

/**
 * The order is a rule, not a taste: women and men take turns, and there are exactly four, so that
 * two rounds fill the positions 0 to 7. Position 5 is the second of the second round, Rohan Rawat.
 * A fifth adult would move the young people away from 8 and 9. The sample wills also count on
 * these positions and references.
 */
const adults = [
  { name: 'Asha Rawat', dob: '1994-05-17', gender: 'F', address, advRef: 'adv-0001' },
  { name: 'Rohan Rawat', dob: '1992-11-02', gender: 'M', address, advRef: 'adv-0002' },
  { name: 'Leela Pant', dob: '1990-02-23', gender: 'F', address, advRef: 'adv-0003' },
  { name: 'Imran Khan', dob: '1987-09-30', gender: 'M', address, advRef: 'adv-0004' },
] as const;

/** Twenty this year, whatever the year: parents or guardians answer for them as well. */
const dob = `${new Date().getFullYear() - 20}-01-01`;

/** Found by the last digit of an Aadhaar number; the even ones are women's, and 8 and 9 those of young people. */
export const residents = [
  ...adults,
  ...adults,
  { name: 'Nisha Bora', dob, gender: 'F', address, advRef: 'adv-0005' },
  { name: 'Kabir Bisht', dob, gender: 'M', address, advRef: 'adv-0006' },
] as const;
