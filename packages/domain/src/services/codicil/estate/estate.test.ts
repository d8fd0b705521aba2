/*
 * Tries out the codicil's immovable and movable estates in a small form of their own. The first
 * test presses a company look-up and checks which shares get names and where errors are told; the
 * second checks which ward field is asked for a given place.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { serviceForm } from '../../../form-kit/service-form.ts';
import type { FormValues } from '../../../form-model/types.ts';
import { applicationFor, placesApi } from '../../../testing/fill-in.ts';
import { immovableEstate, movableEstate } from './index.ts';

/**
 * serviceForm returns a function, which is called at once. Each subform gets a step of its own
 * that borrows its id and name.
 */
const estate = serviceForm(() => {
  const subforms = [immovableEstate(), movableEstate()];
  return { subforms, steps: subforms.map(({ id, name }) => ({ id, name, subforms: [id] })) };
})();

/**
 * One entry of the movable estate, with a share for each name. The name serves as the CIN, so the
 * stubbed look-up can answer with it and a result can be traced to its share.
 */
const sharesIn = (...companies: string[]): FormValues => ({
  movablePropertyCategory: 'share-in-company',
  shareInCompany: companies.map((name) => ({ companySharesDINNumber: '1', companySharesCINNumber: name })),
});

test('one press looks up the companies of all shares, and tells there which one is not found', async () => {
  const mca = {
    // Answers 500 for 'unknown' alone; any other number comes back as the company's name.
    getDINDetailInfo: async ({ query: { cin } }: { query: { cin: string } }) => ({
      status: cin === 'unknown' ? 500 : 200,
      body: { companyName: cin },
    }),
  };
  const lookUp = async (...lists: string[][]) => {
    // Each list becomes one entry. At least two lists are needed, because the button pressed below
    // stands in entry 1.
    const movableEstate = lists.map((companies) => sharesIn(...companies));
    const answers = { doesTheTestatorHasAnyMovableEstate: 'yes', movableEstate };
    const session = await applicationFor(estate, answers, { ...placesApi, mca } as never);
    await session.press('movableEstate.1.shareInCompany.0.companyShareDinActionButton');
    const entries = session.values.movableEstate as { shareInCompany: FormValues[] }[];
    const names = entries.map(({ shareInCompany }) => shareInCompany.map((share) => share.companySharesNameOfCompany));
    return { names, errors: Object.fromEntries(session.errors) };
  };

  // The press in the second entry also fills the name in the first.
  assert.deepEqual(await lookUp(['Mill'], ['Dairy', 'Inn']), { names: [['Mill'], ['Dairy', 'Inn']], errors: {} });
  // The index is that of 'unknown', the second share of the first entry, although the errors stand
  // at the share whose button was pressed. The two spaces belong to the expected text.
  const message = 'Failed to fetch Company details  at index 1';
  // A single failure leaves all names unset, even those of 'Mill' and 'Dairy', which were found.
  assert.deepEqual(await lookUp(['Mill', 'unknown'], ['Dairy']), {
    names: [[undefined, undefined], [undefined]],
    errors: {
      'movableEstate.1.shareInCompany.0.companySharesDINNumber': message,
      'movableEstate.1.shareInCompany.0.companySharesCINNumber': message,
    },
  });
});

test('wards are typed, by the kind of body', async () => {
  const session = await applicationFor(estate, {
    doesTheTestatorHasAnyImmovableEstate: 'yes',
    categoryOfImmovableEstateDetails: [
      {
        categoryOfImmovableEstate: 'other',
        otherEstates: [
          {
            immovableOtherEstateState: 'ST34',
            immovableOtherEstateDistrictVd: '1',
            immovableOtherEstateTAreaVd: 'AR02',
            immovableOtherEstateMunicipalVd: 'UID03',
          },
        ],
      },
    ],
  });
  // A field that is not asked is undefined in the session, so this tells presence and not whether
  // it is filled in.
  const isAsked = (id: string) =>
    session.field(`categoryOfImmovableEstateDetails.0.otherEstates.0.immovableOtherEstate${id}`) !== undefined;
  assert.deepEqual(['WardNumber', 'MunicipalWardNumber', 'Ward'].map(isAsked), [false, true, false]);
});
