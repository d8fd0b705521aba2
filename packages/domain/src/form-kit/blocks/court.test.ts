import assert from 'node:assert/strict';
import { test } from 'node:test';
import { fieldsOf } from '../../../../../local/portal/shown-form.ts';
import type { ApiClient } from '../../contract/index.ts';
import type { FormValues } from '../../form-model/types.ts';
import { applicationFor, placesApi } from '../../testing/fill-in.ts';
import { serviceOf } from '../../testing/service-of.ts';
import { is } from '../conditions.ts';
import { select } from '../fields.ts';
import { COURTS, court, courtIds, courtIn } from './court.ts';

const found = 'courtAddress filingDate caseType caseStatus objection finalOrder';
const { cnrNumber, button, ...ids } = courtIds`
  cnrNumber button courtAddress filingDate caseType caseStatus objection finalOrder
  state district complex establishment districtCourt highCourt supremeCourt
  caseNumber caseYear diaryNumber cnrOnDecree upload`;

const caseWith = (buttons: object) =>
  serviceOf([
    {
      id: 'decree',
      name: 'Decree',
      fields: [
        select('court', 'Court', COURTS),
        select('mode', 'Mode', { number: 'By number', details: 'By hand' }),
        ...court({
          ids: { cnrNumber, ...buttons, ...ids },
          ...courtIn('court'),
          byNumber: is('mode', 'number'),
          byHand: is('mode', 'details'),
        }),
      ],
    },
  ]);
const withOneButton = caseWith({ button });
const withTwoButtons = caseWith({ highCourtButton: 'ofHighCourt', districtCourtButton: 'ofDistrictCourt' });

test('each court asks for its own case', async () => {
  const cases: [answers: FormValues, asked: string][] = [
    [{ mode: 'details' }, ''],
    [{ court: 'supreme-court' }, 'supremeCourt caseNumber caseYear diaryNumber upload'],
    [{ court: 'high-court', mode: 'details' }, 'state highCourt caseNumber caseYear cnrOnDecree upload'],
    [
      { court: 'district-court', mode: 'details' },
      'state district complex establishment districtCourt caseNumber caseYear cnrOnDecree upload',
    ],
    [{ court: 'district-court', mode: 'number' }, `cnrNumber ofDistrictCourt ${found}`],
    [{ court: 'high-court', mode: 'number' }, `cnrNumber ofHighCourt ${found}`],
  ];
  for (const [answers, asked] of cases) {
    const session = await applicationFor(withTwoButtons, answers);
    const shown = fieldsOf(session.steps).map(({ path }) => path);
    assert.equal(shown.slice(2).join(' '), asked);
  }
});

test('a case is found in the register of its court', async () => {
  const of = (address: string) => async () => ({ status: 200, body: { cnrDivorceCourtAddress: address } });
  const eCourt = { getDistrictCourtCNRDetails: of('District'), getHighCourtCNRDetails: of('High') };
  const api = { ...placesApi, eCourt } as unknown as ApiClient;
  for (const [kind, address] of Object.entries({ 'high-court': 'High', 'district-court': 'District' })) {
    const answers = { court: kind, mode: 'number', cnrNumber: 'VD01' };
    for (const [service, pressed] of [
      [withOneButton, 'button'],
      [withTwoButtons, `of${address}Court`],
    ] as const) {
      const session = await applicationFor(service, { ...answers, [pressed]: 'press' }, api);
      assert.equal(session.values.courtAddress, address);
    }
  }
});
