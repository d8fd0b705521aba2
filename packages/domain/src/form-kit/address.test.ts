/*
 * Checks two addresses in one form by filling in a session and reading back its values and issues.
 * The first test leaves answers out and looks at which levels are then demanded, and in what
 * order. The second follows one session through ticking the box, changing the present address and
 * unticking, so its steps depend on each other.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { FormSession } from '../form-session/form-session.ts';
import { applicationFor, fillIn, placesApi } from '../testing/fill-in.ts';
import { issuesIn } from '../testing/issues.ts';
import { serviceOf } from '../testing/service-of.ts';
import { type AddressIds, address, demandsOfAddress } from './address.ts';
import { permanentAddress } from './blocks/permanent-address.ts';
import { is } from './conditions.ts';
import { select, YES_NO } from './fields.ts';
import { choice } from './scope.ts';

const levels = [
  ...(['state', 'district', 'tehsil', 'area', 'block', 'gramPanchayat', 'village', 'municipalArea'] as const),
  ...(['nagarPalika', 'nagarPanchayat', 'nagarNigam', 'ward', 'cantonmentBoard'] as const),
  ...(['pinCode', 'fullAddress', 'landmark'] as const),
];
/**
 * Gives ids such as "present ward", so an issue's text tells which address it belongs to.
 */
const idsOf = (of: string) => Object.fromEntries(levels.map((level) => [level, `${of} ${level}`])) as AddressIds;
const [present, permanent] = [idsOf('present'), idsOf('permanent')];

/**
 * The present district clears only the tehsil here, in place of its usual range down to the
 * landmark.
 */
const fields = [
  select('resident', 'Resident?', YES_NO),
  ...address({ ids: present, clears: { district: ['tehsil'] } }),
  ...permanentAddress({
    ids: permanent,
    sameAsPresent: 'same',
    present,
    isStateFixed: is('resident', 'yes'),
    open: ['landmark'],
  }),
];
const service = serviceOf(fields, { asks: [demandsOfAddress(fields, present)] });

/**
 * The area AR02 leads to the municipal area, and UID02 there leads to the Nagar Palika and the
 * ward.
 */
const inTown = {
  [present.state]: 'ST34',
  [present.district]: '1',
  [present.tehsil]: '1',
  [present.area]: 'AR02',
  [present.municipalArea]: 'UID02',
  [present.nagarPalika]: '1',
  [present.ward]: '1',
  [present.fullAddress]: '5 Mall Road',
};

test('a level is asked for once the levels above it lead there, the ward ahead of the body that has it', async () => {
  const missing = async (...left: string[]) => {
    const answers = Object.fromEntries(Object.entries(inTown).filter(([id]) => !left.includes(id)));
    const { answers: sent } = await applicationFor(service, answers);
    // Issues of other fields don't match and are dropped, so only the present address is compared.
    return issuesIn(service.validationSchema, sent).flatMap((issue) => issue.match(/^present.*/) ?? []);
  };
  assert.deepEqual(await missing(), []);
  assert.deepEqual(await missing(present.nagarPalika, present.ward), [
    'present ward: Ward is required',
    'present nagarPalika: Nagar Palika is required',
  ]);
  // Without a state, the area and all that hangs on it stay hidden and are not demanded; the PIN
  // code and landmark are optional.
  assert.deepEqual(await missing(...Object.keys(inTown)), [
    'present state: State is required',
    'present district: District is required',
    'present tehsil: Tehsil is required',
    'present fullAddress: Full Address is required',
  ]);
});

test('a changed level clears what the form says of it, and a ticked box copies the present address as it is then', async () => {
  let session = await applicationFor(service, { ...inTown, resident: 'yes' });
  session.change('same', true);
  // Reads the session anew at each call, so it also serves after the session is replaced.
  const copied = () => levels.filter((level) => session.values[permanent[level]] !== undefined);
  assert.deepEqual(
    copied(),
    levels.filter((level) => present[level] in inTown),
  );
  assert(session.field(permanent.fullAddress)!.disabled);
  assert(!session.field(permanent.landmark)!.disabled);

  // A new state clears the present levels below it, and the ticked box carries that over: only the
  // state is left in the copy.
  await fillIn(session, { [present.state]: 'ST05' });
  assert.equal(session.values[present.fullAddress], undefined);
  assert.deepEqual(copied(), ['state']);
  session.change(present.fullAddress, '7 Mall Road');
  assert.equal(session.values[permanent.fullAddress], '7 Mall Road');

  // Another answer decides the State: whoever unticks the box could not choose it again.
  session = new FormSession(service, placesApi, session.values);
  // The resident's "yes" fixes the permanent state, so the copied ST05 gives way to ST34.
  session.change('same', false);
  assert.deepEqual(copied(), ['state']);
  assert.equal(choice(session.values[permanent.state]), 'ST34');
});
