/*
 * Holds the whole contract to fixed facts. The routes of all routers are flattened into one list,
 * counted and turned into JSON Schema; after that, sample inputs are parsed with the schemas of
 * single routes. Because a route builds its schemas on first read, walking the list also exposes a
 * definition that throws. In the tables of issues, a case that lists none must pass.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { z } from 'zod';
import { issuesIn } from '../testing/issues.ts';
import type { Route } from './builder.ts';
import { contract } from './index.ts';

/**
 * `router` has already put the prefix on each path, so method and path together tell routes apart
 * across the whole list.
 */
const routes = Object.values(contract).flatMap((router) => Object.values<Route>(router));

test('the contract is complete', () => {
  // `holds` may return a schema or undefined as well as a boolean: `filter` counts what is truthy.
  const count = (holds: (route: Route) => unknown) => routes.filter(holds).length;
  // Adding a POST with a path parameter raises routes, POST, pathParams and succeeding by one
  // each, if it declares a 200 or 201. `routes` counts distinct pairs of method and path, so a
  // duplicate would leave it below the sum of the methods, 92 + 112 + 2 = 206. A GET with a body,
  // or a POST without one, drops out of its count.
  assert.deepEqual(
    {
      routers: Object.keys(contract).length,
      routes: new Set(routes.map(({ method, path }) => `${method} ${path}`)).size,
      GET: count(({ method, body }) => method === 'GET' && !body),
      POST: count(({ method, body }) => method === 'POST' && body),
      DELETE: count(({ method, body }) => method === 'DELETE' && body),
      pathParams: count(({ pathParams }) => pathParams),
      query: count(({ query }) => query),
      created: count(({ responses }) => responses[201] && !responses[200]),
      succeeding: count(({ responses }) => responses[201] || responses[200]),
    },
    {
      routers: 29,
      routes: 206,
      GET: 92,
      POST: 112,
      DELETE: 2,
      pathParams: 52,
      query: 36,
      created: 16,
      succeeding: 206,
    },
  );
  // The list follows the order of the contract, so moving a router can change it even when no
  // route does.
  assert.deepEqual(
    routes.flatMap(({ path, contentType }) => (contentType ? [`${path} ${contentType}`] : [])),
    ['/file/file multipart/form-data', '/file/image multipart/form-data', '/csrf/token application/json'],
  );
});

test('the whole contract can be written down as JSON Schema', () => {
  for (const route of routes) {
    for (const schema of [route.pathParams, route.query, route.body, ...Object.values(route.responses)]) {
      // 'input' describes what a caller sends, before defaults and conversions. 'any' lets a type
      // that JSON Schema can't express, such as a date or a form, become an open schema where it
      // would otherwise throw.
      if (schema) assert.ok(z.toJSONSchema(schema, { io: 'input', unrepresentable: 'any' }), route.path);
    }
  }
});

/**
 * Complete except for the place, so the issues below come from what each case adds, replaces or
 * leaves out.
 */
const officer = { officerDesignation: 'SUB_REGISTRAR', email: 'officer@example.org', password: 'secret' };

test('an officer names the place to sign in for', () => {
  // An empty text counts as missing, and a tehsilId doesn't replace the blockId that RURAL needs.
  // UID01 asks for a Nagar Panchayat, UID02 for a Nagar Palika and UID03 for a Nagar Nigam.
  // 'constructor' is a name that plain objects inherit: a lookup by ulbType must not mistake it
  // for a known type, and no issue is expected.
  const cases: [object, ...string[]][] = [
    [{}, 'districtId: District is required', 'officerLocationType: Officer Location Type is required'],
    [{ districtId: '1', officerLocationType: 'RURAL', blockId: '2' }],
    [{ districtId: '1', officerLocationType: 'RURAL', tehsilId: '2' }, 'blockId: Block is required'],
    [{ districtId: '1', officerLocationType: 'SRO', tehsilId: '' }, 'tehsilId: Tehsil is required'],
    [{ districtId: '1', officerLocationType: 'CANTONMENT_BOARD' }, 'cantonmentBoardId: Cantonment Board is required'],
    [{ districtId: '1', officerLocationType: 'URBAN', ulbType: '' }, 'ulbType: ULB Type is required'],
    [
      { districtId: '1', officerLocationType: 'URBAN', ulbType: 'UID01', nagarNigamId: '2' },
      'nagarPanchayatId: Nagar Panchayat is required',
    ],
    [
      { officerLocationType: 'URBAN', ulbType: 'UID02' },
      'districtId: District is required',
      'nagarPalikaId: Nagar Palika is required',
    ],
    [{ districtId: '1', officerLocationType: 'URBAN', ulbType: 'UID03' }, 'nagarNigamId: Nagar Nigam is required'],
    [{ districtId: '1', officerLocationType: 'URBAN', ulbType: 'constructor' }],
  ];
  for (const [place, ...expected] of cases) {
    assert.deepEqual(issuesIn(contract.auth.initiateOfficerLogin.body, { ...officer, ...place }), expected);
  }
});

test('a rule over several fields runs after a wrong format, but not after a wrong kind or choice', () => {
  // districtId is left out on purpose: its issue shows whether the rule over several fields ran.
  const place = { officerLocationType: 'RURAL', blockId: '2' };
  const cases: [object, ...string[]][] = [
    [{ email: 'officer' }, 'email: Please enter an e-mail address', 'districtId: District is required'],
    [{ password: '' }, 'password: Password is required', 'districtId: District is required'],
    [{ blockId: 2 }, 'blockId: Please check this answer'],
    [{ officerDesignation: 'SSP' }, 'officerDesignation: Please check this answer'],
  ];
  // `fault` is spread last so that it replaces a good value, as blockId 2 does '2'.
  for (const [fault, ...expected] of cases) {
    assert.deepEqual(issuesIn(contract.auth.initiateOfficerLogin.body, { ...officer, ...place, ...fault }), expected);
  }
});

test('a forgotten password needs what the person signs in with', () => {
  // One role's identifier doesn't serve for the other. An empty email gives an officer two issues,
  // since the format fails and the rule over both fields still runs and finds it missing.
  const cases: [object, ...string[]][] = [
    [{ role: 'USER', hvnId: '1' }],
    [{ role: 'USER', email: 'a@example.org' }, 'hvnId: HVN ID is required for citizen'],
    [{ role: 'OFFICER', hvnId: '1' }, 'email: Email is required for officer'],
    [{ role: 'OFFICER', email: '' }, 'email: Please enter an e-mail address', 'email: Email is required for officer'],
  ];
  for (const [body, ...expected] of cases) {
    assert.deepEqual(issuesIn(contract.auth.initiateForgotPassword.body, body), expected);
  }
});

test('bodies and queries are read as their routes declare', () => {
  const { auth, form, user } = contract;
  const registration = { name: 'A', mobileNumber: '9876543210', email: '', password: 'p', dob: '1990-01-31T00:00:00Z' };
  // Each case holds a schema, an input and the data expected; `safeParse` has no data on failure,
  // so undefined means refused. The limit '5' becomes the number 5, while '0' is refused.
  // Rejecting a form drops the unknown `other`, and signing up fills in the role. An offline
  // registration takes a time in UTC, but neither a bare date nor an offset of +05:30.
  const cases: [z.ZodType, unknown, unknown][] = [
    [form.getForms.query, { limit: '5' }, { limit: 5 }],
    [form.getForms.query, { limit: '0' }, undefined],
    [form.getForms.query, { limit: 'abc' }, undefined],
    [form.getForms.query, { status: 'UPDATION' }, undefined],
    [form.rejectForm.body, { rejectReason: null, other: 1 }, { rejectReason: null }],
    [
      auth.signup.body,
      { email: 'a@b.in', name: '', password: '12345678' },
      { email: 'a@b.in', name: '', password: '12345678', role: 'USER' },
    ],
    [auth.registerOffline.body, registration, registration],
    [auth.registerOffline.body, { ...registration, dob: '1990-01-31' }, undefined],
    [auth.registerOffline.body, { ...registration, dob: '1990-01-31T00:00:00+05:30' }, undefined],
    [user.updateUser.body, { mobileNumber: null }, { mobileNumber: null }],
  ];
  for (const [schema, given, taken] of cases) assert.deepEqual(schema.safeParse(given).data, taken);
});

test('a record accepts its own JSON', () => {
  const answer = contract.auth.login.responses[200];
  const user = { id: '1', name: 'Asha', role: 'USER', designation: null, mobileNumber: null, verified: new Date(0) };
  const parsed = answer.parse({ user });
  assert.deepEqual(parsed, { user });
  // JSON turns `verified` into the text "1970-01-01T00:00:00.000Z", and the second parse must make
  // it an equal Date again. The first parse was given a Date, so the schema has to accept both.
  assert.deepEqual(answer.parse(JSON.parse(JSON.stringify(parsed))), parsed);
});
