/*
 * Runs a form made of nothing but a divorce decree and checks it from two sides. The first test
 * gives sets of answers and compares the fields that then show, in order. The second follows a
 * look-up through stubbed registers and checks what is cleared when the number or the court
 * changes.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { ApiClient } from '../../contract/index.ts';
import type { FormValues } from '../../form-model/types.ts';
import { fieldsOf } from '../../form-session/shown-form.ts';
import { applicationFor, fillIn, placesApi } from '../../testing/fill-in.ts';
import { serviceOf } from '../../testing/service-of.ts';
import { ids } from '../ids.ts';
import { type DecreeIds, decree } from './decree.ts';
import { DIVORCE } from './decree-terms.ts';

/** Each field is called by what it is for. */
const names = ids`
  date way proof court mode cnrNumber button courtAddress filingDate caseType caseStatus objection finalOrder state
  district complex establishment districtCourt highCourt supremeCourt caseNumber caseYear diaryNumber cnrOnDecree upload
  certificateNumber organization organizationAddress organizationProof`;
/**
 * The cast hides missing keys: a slot left out of the list above would go unnoticed by the type
 * checker.
 */
const decreeIds = Object.fromEntries(names.map((name) => [name, name])) as DecreeIds;
const service = serviceOf([{ id: 'decree', name: 'Decree', fields: decree({ ids: decreeIds, ...DIVORCE }) }]);

/**
 * This date lies before the Code applies, so the way is asked. With 2025-01-27 the form goes from
 * the date straight to the proof, as the third case below shows.
 */
const byDecree = { date: '2020-05-01', way: 'decree-of-divorce' };
const judgement = { ...byDecree, proof: 'judgement-number-divorce' };

test('a divorce asks for what its answers leave open', async () => {
  const cases: [answers: FormValues, asked: string][] = [
    [{}, 'date'],
    [{ date: '2020-05-01' }, 'date way'],
    [{ date: '2025-01-27' }, 'date proof'],
    [
      { date: '2020-05-01', way: 'customary-laws-divorce' },
      'date way organization organizationAddress organizationProof',
    ],
    [{ ...byDecree, proof: 'certificate-number-divorce' }, 'date way proof certificateNumber'],
    [judgement, 'date way proof court'],
    [
      { ...judgement, court: 'supreme-court' },
      'date way proof court supremeCourt caseNumber caseYear diaryNumber upload',
    ],
    [
      { ...judgement, court: 'high-court', mode: 'all-details' },
      'date way proof court mode state highCourt caseNumber caseYear cnrOnDecree upload',
    ],
    [
      { ...judgement, court: 'district-court', mode: 'all-details' },
      'date way proof court mode state district complex establishment districtCourt caseNumber caseYear cnrOnDecree upload',
    ],
    [
      { ...judgement, court: 'district-court', mode: 'cnr-number' },
      'date way proof court mode cnrNumber button courtAddress filingDate caseType caseStatus objection finalOrder',
    ],
  ];
  for (const [answers, asked] of cases) {
    const session = await applicationFor(service, answers);
    // Comparing the joined paths checks the order and the absence of further fields, not just the
    // presence of the expected ones.
    assert.deepEqual(
      fieldsOf(session.steps)
        .map(({ path }) => path)
        .join(' '),
      asked,
    );
  }
});

test('a case is found in the register of the court that judged it, and goes with the court', async () => {
  const court = (address: string) => async () => ({ status: 200, body: { cnrDivorceCourtAddress: address } });
  const eCourt = { getDistrictCourtCNRDetails: court('District'), getHighCourtCNRDetails: court('High') };
  const api = { ...placesApi, eCourt } as unknown as ApiClient;
  // The number comes before the button, since pressing it looks up what has been entered by then.
  const look = { mode: 'cnr-number', cnrNumber: 'VDHC010012342020', button: 'press' };
  const session = await applicationFor(service, { ...judgement, court: 'high-court', ...look }, api);
  assert.equal(session.values.courtAddress, 'High');
  // An address found for the old number must not stay beside a new one.
  session.change('cnrNumber', 'VDHC010099992020');
  assert.equal(session.values.courtAddress, undefined);

  // Changing the court clears the mode and the number, so the whole look-up is given again.
  await fillIn(session, { court: 'district-court', ...look });
  assert.equal(session.values.courtAddress, 'District');
  await fillIn(session, { court: 'high-court' });
  // Cleared answers must be gone as keys, not merely undefined, for `Object.keys` would still list
  // them.
  assert.deepEqual(Object.keys(session.values), ['date', 'way', 'proof', 'court']);
});
