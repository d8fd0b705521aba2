import assert from 'node:assert/strict';
import { test } from 'node:test';
import { companyShares, estateForm } from '../../../testing/estate-form.ts';
import { applicationFor, placesApi } from '../../../testing/fill-in.ts';
import { estateFormats } from '../../will/estate/index.ts';
import { immovableEstate, movableEstate, othersEstate } from './index.ts';

const estate = estateForm([immovableEstate(), movableEstate(), othersEstate()], estateFormats());

test('a company that is not found is told at its own row, with the number of the row', async () => {
  const mca = { getDINDetailInfo: async () => ({ status: 500, body: { error: 'Not found' } }) };
  const numbers = { companySharesDINNumber: '1', companySharesCINNumber: 'U1' };
  const session = await applicationFor(estate, companyShares({}, { ...numbers, companyShareDinActionButton: true }), {
    ...placesApi,
    mca,
  } as never);
  const message = 'Failed to fetch Company details  at index 1';
  assert.deepEqual(Object.fromEntries(session.errors), {
    'movableEstate.0.shareInCompany.1.companySharesDINNumber': message,
    'movableEstate.0.shareInCompany.1.companySharesCINNumber': message,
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
  const isAsked = (id: string) =>
    session.field(`categoryOfImmovableEstateDetails.0.otherEstates.0.immovableOtherEstate${id}`) !== undefined;
  assert.deepEqual(['WardNumber', 'MunicipalWardNumber', 'Ward'].map(isAsked), [false, true, false]);
});
