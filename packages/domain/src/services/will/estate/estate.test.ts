import assert from 'node:assert/strict';
import { test } from 'node:test';
import { ids } from '../../../kit/ids.ts';
import type { FormValues } from '../../../form-model/types.ts';
import { companyShares, estateForm } from '../../../testing/estate-form.ts';
import { applicationFor, placesApi } from '../../../testing/fill-in.ts';
import { estateFormats, immovableEstate, movableEstate, othersEstate, testatorsEstate } from './index.ts';

const estate = estateForm([testatorsEstate(), immovableEstate(), movableEstate(), othersEstate()], estateFormats());

const trust = (trustName: string, trustRegistrationNumber?: string) => ({
  typeOfLegatee: 'trust',
  trustName,
  trustRegistrationNumber,
});
const otherProperty = {
  doesTheTestatorHasAnyOthersEstate: 'yes',
  othersEstate: [{ otherEstateSpecifyDetails: 'Bees' }],
};
const selection = 'othersEstate.0.otherEstateLegateeSelection';

test('whoever stays among the legatees stays chosen, with their share; only the place of one who left is asked for', async () => {
  const session = await applicationFor(estate, {
    detailsOfLegatees: [trust('A'), trust('B'), trust('C')],
    ...otherProperty,
  });
  const sharesNow = () => {
    const [property] = session.values.othersEstate as FormValues[];
    const rows = property!.otherEstateDistributionForLegatee as FormValues[];
    const shares = rows.map((row) => `${row.otherEstateLegateeName} ${row.otherEstateDistribution}`);
    const issue = session.issues().find(({ path }) => path === selection);
    return [...shares, issue?.message ?? 'fine'].join(', ');
  };
  const name = (at: number, name: string) => session.change(`detailsOfLegatees.${at}.trustName`, name);
  const steps: [what: string, step: () => unknown, shares: string][] = [
    ['two are chosen', () => session.choose(selection, 'C', 'A'), 'C 0, A 0, fine'],
    [
      'one gets a share',
      () => session.change('othersEstate.0.otherEstateDistributionForLegatee.0.otherEstateDistribution', '60'),
      'C 60, A 0, fine',
    ],
    ['a third joins', () => session.choose(selection, 'A', 'B', 'C'), 'A 0, B 0, C 60, fine'],
    ['one is taken out', () => session.choose(selection, 'A', 'C'), 'A 0, C 60, fine'],
    ['one gets another name', () => name(0, 'Aa'), 'A 0, C 60, No legatee any more: A'],
    ['and the old one back', () => name(0, 'A'), 'A 0, C 60, fine'],
    ['one leaves', () => session.removeEntry('detailsOfLegatees', 0), 'A 0, C 60, No legatee any more: A'],
    ['another takes the place', () => session.choose(selection, 'B', 'C'), 'B 0, C 60, fine'],
    ['all get the same', () => session.press('othersEstate.0.otherEstatedistributionEqually'), 'B 50, C 50, fine'],
    ['the other one leaves', () => session.removeEntry('detailsOfLegatees', 1), 'B 50, C 50, No legatee any more: C'],
    ['and is taken out', () => session.choose(selection, 'B'), 'B 50, fine'],
    ['nobody is chosen', () => session.choose(selection), 'Please select Legatee.'],
  ];
  for (const [what, step, shares] of steps) {
    await step();
    assert.equal(sharesNow(), shares, what);
  }
});

test('nobody inherits who has left the legatees, not even where these need not be told', async () => {
  const session = await applicationFor(estate, {
    detailsOfLegatees: [trust('A'), trust('B')],
    doesTheTestatorHasAnyMovableEstate: 'yes',
    movableEstate: [
      {
        movablePropertyCategory: 'valuable-items',
        valuableItems: [{ valuableItemTypeSelection: 'watches', valuableItemLegateeSelection: ['A'] }],
      },
    ],
  });
  const asksForLegatees = () => session.issues().some(({ path }) => path.endsWith('valuableItemLegateeSelection'));
  assert(!asksForLegatees());
  session.removeEntry('detailsOfLegatees', 0);
  assert(asksForLegatees());
  await session.choose('movableEstate.0.valuableItems.0.valuableItemLegateeSelection', 'B');
  await session.choose('movableEstate.0.valuableItems.0.valuableItemLegateeSelection');
  assert(!asksForLegatees());
});

test('every legatee with a name can be chosen, and of two namesakes each alone', async () => {
  const session = await applicationFor(estate, {
    detailsOfLegatees: [
      {},
      { typeOfLegatee: 'individual' },
      { typeOfLegatee: 'others', specifyDetailOfotherTypeOfLegatee: "Brian O'Neil, Jr." },
      trust('Asha Devi', 'T-2024-1234'),
      trust('Asha Devi', 'T-2023-5678'),
      trust('Asha Devi'),
      trust('Hill Trust', '12/2020'),
      trust('Hill Trust', '7/2020'),
    ],
    ...otherProperty,
  });
  assert.deepEqual(
    (await session.options(selection)).map(({ value }) => value),
    [
      "Brian O'Neil, Jr.",
      ...['Asha Devi (1234)', 'Asha Devi (5678)', 'Asha Devi (without a number)'],
      ...['Hill Trust (12/2020)', 'Hill Trust (7/2020)'],
    ],
  );
});

test('a company is looked up by its numbers; what the register does not know is asked for only where it can be typed', async () => {
  const company = {
    companyName: 'Deodar',
    companyCurrentAddress: '3 Riverside',
    companyEmail: 'office@deodar.example',
  };
  const lookUp = async (companyContactNumber: string | null) => {
    const mca = { getDINDetailInfo: async () => ({ status: 200, body: { ...company, companyContactNumber } }) };
    const numbers = { companySharesDINNumber: '1', companySharesCINNumber: 'U1' };
    const session = await applicationFor(estate, companyShares({ ...numbers, companyShareDinActionButton: true }), {
      ...placesApi,
      mca,
    } as never);
    const [item] = (session.values.movableEstate as FormValues[])[0]!.shareInCompany as FormValues[];
    const issues = session.issues().filter(({ path }) => path.endsWith('companySharesContactNumber'));
    return [item!.companySharesContactNumber, ...issues.map(({ message }) => message)];
  };
  assert.deepEqual(await lookUp('98765-07777'), [9876507777]);
  assert.deepEqual(await lookUp('0135'), [135, 'Mobile Number must be exactly 10 digits']);
  assert.deepEqual(await lookUp(null), [undefined, 'Please provide the company shares contact number']);

  const typed = await applicationFor(estate, companyShares({ companySharesContactNumber: '9876507777' }));
  assert(typed.issues().some(({ message }) => message === 'Please provide the company shares name'));
});

test('outside the home state only a farm needs proofs, legatees and liabilities; of valuable items only solid metals do', async () => {
  const immovable = (category: string, list: string, property: FormValues) => ({
    doesTheTestatorHasAnyImmovableEstate: 'yes',
    categoryOfImmovableEstateDetails: [{ categoryOfImmovableEstate: category, [list]: [property] }],
  });
  const house = (state: string) =>
    immovable('residential-estates', 'residentialEstates', {
      typeOfResidentialEstate: 'independent-house',
      residentialIndependentHouseCoveredArea: '90',
      residentialOwnershipStatusOfEstate: 'joint-ownership',
      residentialPropertyStateSelection: state,
      residentialPropertyDistrictVd: '1',
      residentialPropertyTehsilVd: '1',
    });
  const farm = immovable('agricultural-estates', 'agriculturalEstates', {
    agricultureEstateTypeSpecify: 'agriculture-farm',
    agricultureEstateOwnershipStatus: 'individual-ownership',
    agricultureEstateCoveredArea: '90',
    agricultureEstateKhasraNo: '12',
    agricultureEstateState: 'ST05',
    agricultureEstateDistrictVd: '1',
    agricultureEstateTehsilVd: '1',
  });
  const valuable = (item: FormValues) => ({
    doesTheTestatorHasAnyMovableEstate: 'yes',
    movableEstate: [{ movablePropertyCategory: 'valuable-items', valuableItems: [item] }],
  });
  const cases: [answers: FormValues, missing: string[]][] = [
    [house('ST05'), ids`residentialPropertyCityOtherVillage`],
    [
      house('ST34'),
      ids`
        residentialPropertyAreaVd residentialPropertyFullAddressVd residentialProofTypeForOwnership
        residentialPropertyLegateeSelection residentialPropertyAnyLiability`,
    ],
    [
      farm,
      ids`
        agricultureEstateCityOtherVillage agricultureEstateAnimalHusbandrySelectProofOfOwnership
        agriculturePropertyLegateeSelection livestockAnimalHusbAnyLiability`,
    ],
    [valuable({ valuableItemTypeSelection: 'watches' }), ids`watchBrandName watchMaterialType watchUploadPhoto`],
    [
      valuable({ valuableItemTypeSelection: 'solid-metals', solidMetalType: 'Gold', solidMetalCarate: '22' }),
      ids`
        solidMetalWeight solidMetalUploadSolidMetal valuableItemLegateeSelection partnershipfirmAccountAnyLiability`,
    ],
  ];
  for (const [answers, missing] of cases) {
    const session = await applicationFor(estate, answers);
    const inside = session.issues().filter(({ path }) => path.includes('.'));
    assert.deepEqual(
      inside.map(({ path }) => path.split('.').at(-1)),
      missing,
    );
  }
});
