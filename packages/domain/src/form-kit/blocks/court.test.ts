/*
 * Builds a one-section form around `court` and checks, for each kind of court, which fields show
 * and which register answers its button. The registers are stubs that differ only in the address
 * they return, so the address found tells which one was queried.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { ApiClient } from '../../contract/index.ts';
import { fieldsOf } from '../../form-session/shown-form.ts';
import { applicationFor, placesApi } from '../../testing/fill-in.ts';
import { serviceOf } from '../../testing/service-of.ts';
import { always } from '../conditions.ts';
import { select } from '../fields.ts';
import { ids } from '../ids.ts';
import { COURTS, court, courtIn } from './court.ts';

/**
 * The same list maps each id to itself in the form and ends the expected paths below, so its order
 * must follow the look-up results in `court`.
 */
const found = ids`courtAddress filingDate caseType caseStatus objection finalOrder`;

/**
 * Slots without an id, such as the lists and the case year, are dropped by `court`, which is why
 * the Supreme Court leaves just `caseNumber` and `upload`.
 */
const service = serviceOf([
  {
    id: 'appeal',
    name: 'Appeal',
    fields: [
      select('court', 'Court', COURTS),
      ...court({
        ids: {
          cnrNumber: 'cnrNumber',
          highCourtButton: 'findInHighCourt',
          districtCourtButton: 'findInDistrictCourt',
          ...Object.fromEntries(found.map((id) => [id, id])),
          upload: 'upload',
          caseNumber: 'caseNumber',
        },
        ...courtIn('court'),
        byNumber: always,
      }),
    ],
  },
]);

const of = (address: string) => async () => ({ status: 200, body: { cnrDivorceCourtAddress: address } });
const eCourt = { getDistrictCourtCNRDetails: of('District Road'), getHighCourtCNRDetails: of('High Road') };
const api = { ...placesApi, eCourt } as unknown as ApiClient;

test('a form asks for what it has ids for; each register can have its own button', async () => {
  const cases: [court: string, asked: string[], address?: string][] = [
    ['supreme-court', ['caseNumber', 'upload']],
    ['high-court', ['cnrNumber', 'findInHighCourt', ...found], 'High Road'],
    ['district-court', ['cnrNumber', 'findInDistrictCourt', ...found], 'District Road'],
  ];
  for (const [kind, asked, address] of cases) {
    const session = await applicationFor(service, { court: kind }, api);
    const shown = fieldsOf(session.steps).map(({ path }) => path);
    assert.deepEqual(shown, ['court', ...asked]);
    if (!address) continue;
    session.change('cnrNumber', 'VD01');
    // The second expected path is the button's id, so each case with an address must keep it
    // there.
    await session.press(asked[1]!);
    assert.equal(session.values.courtAddress, address);
  }
});
