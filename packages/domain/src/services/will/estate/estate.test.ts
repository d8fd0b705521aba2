/*
 * Runs the whole will form through simulated applications and checks the estate part of it. Each
 * test starts from the ready answers of a filled in will, replaces some of them, and then reads
 * the session's values, options or issues. Together they cover how shares follow the chosen
 * legatees, who can be chosen, how a company lookup fills in its fields, and which answers are
 * still missing for several kinds of property.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { ids } from '../../../form-kit/ids.ts';
import type { FormValues } from '../../../form-model/types.ts';
import { applicationFor, placesApi } from '../../../testing/fill-in.ts';
import { wills } from '../../../testing/wills.ts';
import { willRegistrationFormConfig } from '../index.ts';

/**
 * The spread is shallow: an answer given here replaces the ready one as a whole, so a list such as
 * detailsOfLegatees is not merged with the one in the sample will.
 */
const filledIn = (answers: FormValues, api = placesApi) =>
  applicationFor(willRegistrationFormConfig(), { ...wills['filled in'], ...answers }, api);

const trust = (trustName?: string) => ({ typeOfLegatee: 'trust', trustName });
const selection = 'othersEstate.0.otherEstateLegateeSelection';

// Shares belong to a legatee's name and not to a row's position, and the share of someone taken
// out comes back when they are chosen again.
test('each chosen legatee has a share, and keeps it as long as they stay chosen', async () => {
  const session = await filledIn({
    detailsOfLegatees: [trust('A'), trust('B'), trust('C')],
    doesTheTestatorHasAnyOthersEstate: 'yes',
    othersEstate: [{}],
  });
  // The index in this path is a position in the current choice: row 0 is C when 60 is entered, but
  // A when 40 is.
  const rows = 'othersEstate.0.otherEstateDistributionForLegatee';
  // The steps build on each other in one session, so their order matters. They are functions so
  // that none runs before its turn. The last one divides 100 by the two who are left, which gives
  // 50 each.
  const steps: [what: string, step: () => unknown, shares: string][] = [
    ['two are chosen', () => session.choose(selection, 'C', 'A'), 'C 0, A 0'],
    ['one gets a share', () => session.change(`${rows}.0.otherEstateDistribution`, '60'), 'C 60, A 0'],
    ['a third joins', () => session.choose(selection, 'A', 'B', 'C'), 'A 0, B 0, C 60'],
    ['one is taken out', () => session.choose(selection, 'A', 'C'), 'A 0, C 60'],
    ['the other one gets the rest', () => session.change(`${rows}.0.otherEstateDistribution`, '40'), 'A 40, C 60'],
    ['one is taken out by mistake', () => session.choose(selection, 'C'), 'C 60'],
    ['and chosen again', () => session.choose(selection, 'A', 'C'), 'A 40, C 60'],
    ['all get the same', () => session.press('othersEstate.0.otherEstatedistributionEqually'), 'A 50, C 50'],
  ];
  for (const [what, step, expected] of steps) {
    await step();
    // Read anew after each step, so that the check sees the state the step left behind and not an
    // earlier copy.
    const [property] = session.values.othersEstate as FormValues[];
    const shares = property!.otherEstateDistributionForLegatee as FormValues[];
    // Joining into text compares names, shares and row order at once, and makes a typed '60' and a
    // numeric 0 print alike.
    assert.equal(
      shares.map((share) => `${share.otherEstateLegateeName} ${share.otherEstateDistribution}`).join(', '),
      expected,
      what,
    );
  }
});

// The first legatee has no name and so is not offered. The comma and the apostrophe in the last
// name check that it stays one unbroken value.
test('whoever the will names as a legatee can inherit', async () => {
  const session = await filledIn({
    detailsOfLegatees: [
      {},
      trust('Hill School'),
      { typeOfLegatee: 'others', specifyDetailOfotherTypeOfLegatee: "Brian O'Neil, Jr." },
    ],
    doesTheTestatorHasAnyOthersEstate: 'yes',
    othersEstate: [{}],
  });
  const offered = await session.options(selection);
  assert.deepEqual(
    offered.map(({ value }) => value),
    ['Hill School', "Brian O'Neil, Jr."],
  );
});

test('a company is looked up by both of its numbers; a telephone number becomes one that can be sent', async () => {
  const company = {
    companyName: 'Deodar',
    companyCurrentAddress: '3 Riverside',
    companyEmail: 'office@deodar.example',
  };
  // The lookup runs while the application is being filled in, so its results can be read as soon
  // as the session is there.
  const lookUp = async (companyContactNumber: string | null) => {
    // Only this one call is replaced; the places API still answers the rest. The partial stub is
    // why the cast to never is needed below.
    const mca = { getDINDetailInfo: async () => ({ status: 200, body: { ...company, companyContactNumber } }) };
    // Holds both numbers and the button's value, since the lookup takes all of them as given.
    const numbers = { companySharesDINNumber: '1', companySharesCINNumber: 'U1', companyShareDinActionButton: true };
    const session = await filledIn(
      {
        doesTheTestatorHasAnyMovableEstate: 'yes',
        movableEstate: [{ movablePropertyCategory: 'share-in-company', shareInCompany: [numbers] }],
      },
      { ...placesApi, mca } as never,
    );
    const [item] = (session.values.movableEstate as FormValues[])[0]!.shareInCompany as FormValues[];
    return [item!.companySharesNameOfCompany, item!.companySharesContactNumber];
  };
  // The hyphen goes and the text becomes a number: '98765-07777' turns into 9876507777.
  assert.deepEqual(await lookUp('98765-07777'), ['Deodar', 9876507777]);
  // A missing telephone number leaves its field undefined, and the name is still filled in.
  assert.deepEqual(await lookUp(null), ['Deodar', undefined]);
});

/**
 * The category and the list have to belong together, as the list's name becomes the key under
 * which the property is stored.
 */
const immovable = (category: string, list: string, property: FormValues) => ({
  doesTheTestatorHasAnyImmovableEstate: 'yes',
  categoryOfImmovableEstateDetails: [{ categoryOfImmovableEstate: category, [list]: [property] }],
});
/**
 * Leaves out the city, the area and everything from the proofs on, so that the issues show which
 * of these the given state calls for.
 */
const house = (state: string) =>
  immovable('residential-estates', 'residentialEstates', {
    typeOfResidentialEstate: 'independent-house',
    residentialIndependentHouseCoveredArea: '90',
    residentialOwnershipStatusOfEstate: 'joint-ownership',
    residentialPropertyStateSelection: state,
    residentialPropertyDistrictVd: '1',
    residentialPropertyTehsilVd: '1',
  });
/**
 * Lies in ST05, like the first house, so the two cases differ by the kind of property and not by
 * the state.
 */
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

test('outside the home state only a farm needs proofs, legatees and liabilities; of valuable items only solid metals do', async () => {
  // ST34 is the home state here. There a house lacks its area and full address but not its city;
  // in ST05 it lacks the city alone.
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
    const session = await filledIn(answers);
    // The dot keeps issues inside an estate entry, such as a path through movableEstate.0, and
    // drops one about the list itself as well as those from other steps.
    const inside = session.issues().filter(({ path }) => /^(movable|categoryOfImmovable)Estate.*\./.test(path));
    // The last part of each path is the field's id. The order counts too, so moving a field in the
    // form can break this check.
    assert.deepEqual(
      inside.map(({ path }) => path.split('.').at(-1)),
      missing,
    );
  }
});
