/*
 * Runs a real service and talks to it over HTTP as its citizens would, reaching into its state
 * only where a request can't show or cause what is needed. One service and one signed-in visitor
 * serve nearly all tests, so changes made by one test are still there for the next. A second
 * person, or a visitor who has not signed in, shows what others get to see. The last test starts a
 * service of its own, because it needs a folder with a web build.
 */
import assert from 'node:assert/strict';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { get, type IncomingMessage } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, test } from 'node:test';
import { type ApiClient, contract } from '@hvn/domain/contract';
import { registers } from '../../packages/domain/src/testing/samples/registers.ts';
import { whileLocked } from './applications.ts';
import { complaint } from './data/applications.ts';
import { KIRAN } from './data/people.ts';
import { publicKey } from './keys.ts';
import { findRoute } from './routes.ts';
import { startService } from './service.ts';
import { encrypt, visit } from './visitor.ts';

/**
 * Without a port the system picks a free one, so a service that is already running is not in the
 * way.
 */
const service = await startService();
after(service.close);
const asha = visit(service);
const api = await asha.signIn();

type Found = Record<string, unknown>[];
/**
 * The status is checked before the body is taken for a list; otherwise a refusal would show up
 * later as a puzzling type error.
 */
const listOf = async (answer: Promise<{ status: number; body: unknown }>): Promise<Found> => {
  const { status, body } = await answer;
  assert.equal(status, 200);
  return body as Found;
};

test('every route of the contract is reached by its own path', () => {
  for (const [router, routes] of Object.entries(contract)) {
    for (const [name, { method, path }] of Object.entries(routes as Record<string, { method: string; path: string }>)) {
      // Each parameter becomes "x", so "/a/:id" is asked for as "/a/x". Should an earlier route
      // with a parameter in that place catch the path first, the names below would differ.
      const found = findRoute(method, path.replace(/:\w+/g, 'x'));
      assert.deepEqual([found?.router, found?.name], [router, name]);
    }
  }
});

test('a request that breaks its schema is refused, and so is one for a route that nobody needs here', async () => {
  const refused = await api.form.getForms({ query: { limit: 'abc' } });
  assert.equal(refused.status, 400);
  // The message begins with the name of the field that broke the schema.
  assert.match((refused.body as { error: string }).error, /^limit: /);
  assert.equal((await api.crs.getBirthDetails({ params: { registrationNumber: 'short' } })).status, 400);
  // 501 tells a route that the contract has but the service does not handle from an address that
  // is unknown, which gets 404.
  assert.equal((await api.admin.getOfficers()).status, 501);
});

test('an application goes from draft to the list of its own citizen', async () => {
  const slug = 'application-for-complaints';
  const created = await api.form.createOnlineForm({ body: { serviceSlug: slug, isApplyingForTatkal: false } });
  assert(created.status === 201);
  const params = { formId: created.body.id };
  assert(params.formId.length <= 20);
  const drafts = await listOf(api.form.getForms({ query: { status: 'DRAFT' } }));
  assert.deepEqual((await api.form.getDraftsCount()).body, { count: drafts.length });
  // The newest draft has to come first in the list.
  assert.equal(drafts[0]?.id, params.formId);

  const refused = await api.form.submitForm({ params });
  assert.equal(refused.status, 400);
  // The semicolon shows that the message goes on to further answers; it does not stop at the first
  // one missing.
  assert.match((refused.body as { error: string }).error, /^Select the type of complaint: This is required; /);
  const typeOfComplaint = { ...complaint.typeOfComplaint, label: { en: 'Praise' } };
  // Two things that must not survive: a changed label on a known choice, and an answer to a
  // question that this type of complaint does not ask. Saving the draft accepts both, and the
  // submitted data further down must equal the plain complaint.
  const formData = { ...complaint, typeOfComplaint, inactionAnswer: 'typed for another type of complaint' };
  assert.equal((await api.form.updateForm({ params, body: { formData } })).status, 200);

  const application = service.state.applications.find(({ id }) => id === params.formId)!;
  const check = Promise.withResolvers<void>();
  // The lock lasts as long as the promise, which stays open until check.resolve(). That holds the
  // application locked for exactly the one update below, without any timing.
  const checked = whileLocked(application, () => check.promise);
  assert.equal((await api.form.updateForm({ params, body: { formData: {} } })).status, 409);
  check.resolve();
  // Submitting before the lock is gone could meet the same 409.
  await checked;
  const submitted = await api.form.submitForm({ params });
  assert(submitted.status === 200);
  assert.deepEqual([submitted.body.status, submitted.body.formData], ['PENDING', complaint]);
  // For example "CP-", four digits, a hyphen and six digits; the draft's own id is a different
  // one.
  assert.match(submitted.body.applicationId ?? '', /^CP-\d{4}-\d{6}$/);
  // 409 meant "not now"; 403 is lasting, since a submitted application no longer takes changes
  // from its citizen.
  assert.equal((await api.form.updateForm({ params, body: { formData: {} } })).status, 403);

  const kiran = await visit(service).signIn(KIRAN);
  // Somebody else's application gets 404, not 403, so the answer does not reveal that it exists.
  assert.equal((await kiran.form.getForm({ params })).status, 404);
  assert.deepEqual(await listOf(kiran.form.getForms()), []);
});

test('a clarification and an updation end with the new answers', async () => {
  for (const clarification of await listOf(api.clarification.getAllClarifications())) {
    const form = clarification.form as { service: { slug: string }; formData: object };
    const params = { formId: String(clarification.formId) };
    const answer = (more: object) =>
      api.clarification.updateClarification({ params, body: { updatedFormData: { ...form.formData, ...more } } });
    // The refused answer must leave the clarification open, because the same one is answered again
    // on the next line.
    assert.equal((await answer({ inactionApplicationId: '' })).status, 400);
    assert.equal((await answer({})).status, 200, 'the citizen can answer without mending anything else');
  }
  // Answered clarifications leave the list, so after the loop it has to be empty.
  assert.deepEqual(await listOf(api.clarification.getAllClarifications()), []);

  const [open] = await listOf(api.form.getUpdationForms());
  const params = { formId: String(open?.id) };
  const registered = open?.formData as Record<string, unknown>;
  // Sends one field that may be changed and one that may not. The request as a whole succeeds, but
  // only the mobile number is taken over; the name stays as registered.
  const formData = { ...registered, wifeMobileNumber: '9876500000', wifeName: 'Somebody Else' };
  assert.equal((await api.form.updateUpdationForm({ params, body: { formData } })).status, 200);
  const updated = await api.form.getForm({ params });
  assert(updated.status === 200);
  const { wifeMobileNumber, wifeName } = updated.body.formData;
  assert.deepEqual([updated.body.status, wifeMobileNumber, wifeName], ['UPDATED', '9876500000', registered.wifeName]);
  // The history keeps the data as it was before the change, so an updation does not lose the
  // registered answers.
  assert.deepEqual(updated.body.formUpdationHistory[0]?.previousFormData, registered);
});

test('notifications of all types, read one by one or all at once', async () => {
  const all = await listOf(api.notifications.findAll());
  // The set drops repeated types: the samples must cover 19 different ones, however many
  // notifications there are.
  assert.equal(new Set(all.map(({ type }) => type)).size, 19);
  const unread = all.filter(({ readAt }) => readAt === null);
  // Takes one that is surely unread; marking a read one would leave the count as it was and the
  // next check would fail.
  await api.notifications.markAsRead({ body: { id: String(unread[0]?.id) } });
  assert.deepEqual((await api.notifications.getUnreadNotificationCount()).body, { count: unread.length - 1 });
  await api.notifications.markAllAsRead();
  assert.deepEqual((await api.notifications.getUnreadNotificationCount()).body, { count: 0 });
});

test('look-ups find a number that is known and no other', async () => {
  // The known numbers come from the registers themselves, so changing the samples does not break
  // this test as long as no register is empty.
  const first = (register: object) => Object.keys(register)[0]!;
  const { births, deaths, cases, tenants, companies, directors, organisations } = registers;
  const lookUps: [string, (number: string) => Promise<{ status: number }>][] = [
    [first(births), (registrationNumber) => api.crs.getBirthDetails({ params: { registrationNumber } })],
    [first(deaths), (registrationNumber) => api.crs.getDeathDetails({ params: { registrationNumber } })],
    [first(cases), (cnrNumber) => api.eCourt.getHighCourtCNRDetails({ params: { cnrNumber } })],
    [first(cases), (cnrNumber) => api.eCourt.getDistrictCourtCNRDetails({ params: { cnrNumber } })],
    [first(tenants), (tenantId) => api.cctns.getTenantDetails({ params: { tenantId } })],
    [first(companies), (cin) => api.mca.getCINInfo({ params: { cin } })],
    [first(directors), (din) => api.mca.getDINDetailInfo({ query: { din, cin: first(companies) } })],
    [first(organisations), (ngoId) => api.darpan.getNgoDarpanDetails({ params: { ngoId, panNumber: 'ABCDE1234F' } })],
  ];
  for (const [known, lookUp] of lookUps) {
    assert.equal((await lookUp(known)).status, 200, known);
    // Changes only the last character, "AB12" to "AB1x", so the number keeps its length and nearly
    // matches. It must still be refused.
    assert.equal((await lookUp(known.replace(/.$/, 'x'))).status, 400, known);
  }

  const marriage = 'application-for-registration-of-marriage';
  // A marriage may have been registered through either service, yet it is looked up under the slug
  // of the first in both rounds.
  for (const slug of [marriage, 'acknowledgement-of-registered-marriage']) {
    const { registrationNumber, formData } = service.state.applications.find(
      (each) => each.completed && each.service.slug === slug,
    )!;
    const params = { slug: marriage, registrationNumber: registrationNumber! };
    const found = await api.form.getFormDataByRegistrationNumber({ params });
    assert.deepEqual([found.status, found.body], [200, formData], slug);
    // The same number under a service it does not belong to must not be found.
    const other = { ...params, slug: 'application-for-will' };
    assert.equal((await api.form.getFormDataByRegistrationNumber({ params: other })).status, 404);
  }
});

test('the e-KYC answers about the number that was given before', async () => {
  // No number has been sent in this session yet, so even a well-formed one-time password has
  // nothing to answer about.
  assert.equal((await api.aadhar.ekyc({ body: { otp: '000000' } })).status, 400);
  const genders = [];
  // The numbers differ only in the last digit and are expected to give different genders. Getting
  // F and then M shows that the second number replaced the first.
  for (const number of ['123412341234', '123412341235']) {
    assert.equal((await api.aadhar.sendVerificationOTP({ body: { encryptedAadhaar: encrypt(number) } })).status, 201);
    const answer = await api.aadhar.ekyc({ body: { otp: '000000' } });
    // A refused answer puts false in the list, so the comparison below fails visibly.
    genders.push(answer.status === 200 && answer.body.gender);
  }
  assert.deepEqual(genders, ['F', 'M']);
});

/** The lists that open below a choice, by the key that names the parent. */
const BELOW: Partial<Record<keyof ApiClient['choices'], Partial<Record<keyof ApiClient['choices'], string>>>> = {
  getStates: { getDistricts: 'stateUid', getHighCourts: 'stateUid', getECourtDistricts: 'stateUid' },
  getDistricts: { getTehsils: 'districtUid' },
  getECourtDistricts: { getECourtComplexes: 'eCourtDistrictUid' },
  getECourtComplexes: { getECourtEstablishments: 'eCourtComplexUid' },
  getECourtEstablishments: { getECourts: 'eCourtEstablishmentUid' },
  getBlocks: { getGramPanchayat: 'blockUid' },
  getGramPanchayat: { getBlockVillage: 'gramPanchayatUid' },
  getNagarPalika: { getWard: 'nagarPalikaUid' },
  getNagarPanchayat: { getWard: 'nagarPanchayatUid' },
  getNagarNigam: { getWard: 'nagarNigamUid' },
};

test('no choice of a place or a court leads to an empty list', async () => {
  const choose = (route: keyof ApiClient['choices'], query: object) => listOf(api.choices[route]({ query }));
  // Goes down depth first, using the uid of each place as the query for the lists below it: a
  // state "ST34" leads to getDistricts with stateUid "ST34", and each of its districts to
  // getTehsils. A route without an entry in BELOW ends the branch.
  async function walk(route: keyof ApiClient['choices'], query: object) {
    const places = await choose(route, query);
    // The message names the route and query, since the failure may lie several levels down.
    assert(places.length > 0, `${route} ${JSON.stringify(query)}`);
    for (const { uid } of places) {
      for (const [next, key] of Object.entries(BELOW[route] ?? {})) {
        await walk(next as keyof ApiClient['choices'], { [key]: uid });
      }
    }
  }
  await walk('getStates', {});
  await walk('getNationalities', {});
  assert.deepEqual(
    (await choose('getArea', {})).map(({ uid }) => uid),
    ['AR01', 'AR02', 'AR03'],
  );

  // These lists hang on a district but are not in BELOW, as some need a second key or, like
  // getBlocks, the district's id in place of its uid. They are walked for the districts of this
  // one state only.
  for (const { uid: districtUid, id: district } of await choose('getDistricts', { stateUid: 'ST34' })) {
    await walk('getBlocks', { district });
    await walk('getPoliceStations', { districtUid });
    await walk('getPatwariCircle', { districtUid });
    await walk('getCantonmentBoards', { stateUid: 'ST34', districtUid });
    await walk('getNagarPanchayat', { districtUid, urbanLocalBodyTypeUid: 'UID01' });
    await walk('getNagarPalika', { districtUid, urbanLocalBodyTypeUid: 'UID02' });
    await walk('getNagarNigam', { districtUid, urbanLocalBodyTypeUid: 'UID03' });
  }
});

test('files: certificates for their owner, icons and notes for everybody, uploads as they came', async () => {
  // Puts status, type and the first four characters in one line, such as "200 application/pdf
  // %PDF". Asha asks unless another visitor is given.
  const fetchFile = async (path: string, { request } = asha) => {
    const answer = await request(service.apiUrl + path);
    return `${answer.status} ${answer.headers.get('content-type')} ${(await answer.text()).slice(0, 4)}`;
  };
  const [certificate] = await listOf(api.certificate.getAllCertificates());
  const download = `/certificate/download/${certificate?.id}`;
  assert.equal(await fetchFile(download), '200 application/pdf %PDF');
  const kiran = visit(service);
  await kiran.signIn(KIRAN);
  // A signed-in stranger gets 404, and a visitor without a sign-in gets 403 on the next line.
  assert.match(await fetchFile(download, kiran), /^404/);
  assert.match(await fetchFile(download, visit(service)), /^403/);

  const icons = await listOf(api.service.getAllServices());
  assert.equal(icons.length, 13);
  for (const { slug } of icons) assert.match(await fetchFile(`/file/uploads/services/${slug}.png`), /^200 image\/png/);
  assert.match(await fetchFile('/file/uploads/shared-files/consent-form.pdf', visit(service)), /^200 .*%PDF$/);

  const body = new FormData();
  // The space tests the name's way through the address, where it is written "%20". HTML is a type
  // that a browser would run if it were shown.
  body.set('file', new File(['<b>hi</b>'], 'ration card.html', { type: 'text/html' }));
  const uploaded = await api.file.uploadFile({ body });
  assert(uploaded.status === 201);
  const { bucket, filename } = uploaded.body;
  assert.equal(filename, 'ration card.html');
  const read = await asha.request(`${service.apiUrl}/file/uploads/${bucket}/${encodeURIComponent(filename)}`);
  // "attachment" has the browser save the file and not open it as a page of the service.
  assert.deepEqual([await read.text(), read.headers.get('content-disposition')], ['<b>hi</b>', 'attachment']);
});

test('any address can be made to fail, to talk nonsense or to hang', async () => {
  // The match is on the exact path, so the final slash and "/server" have to be there.
  const path = '/server/service/';
  service.instead.set(path, () => Response.json({ error: 'Out of order' }, { status: 500 }));
  const failed = await api.service.getAllServices();
  assert.deepEqual([failed.status, failed.body], [500, { error: 'Out of order' }]);
  // Never settles, so the visitor's own limit of 50 ms has to end the wait. On the service's side
  // the request stays unanswered.
  service.instead.set(path, () => new Promise(() => {}));
  await assert.rejects(asha.request(service.url + path, { signal: AbortSignal.timeout(50) }), { name: 'TimeoutError' });
  // The replacement lasts until it is removed, and later requests must reach the real handler
  // again.
  service.instead.delete(path);
  assert.equal((await api.service.getAllServices()).status, 200);
});

test('a host name that somebody has made to lead here is not answered', async () => {
  const { port } = new URL(service.url);
  // The connection still goes to the service's own address; only the host header claims another
  // name.
  const ask = async (host: string) => {
    const { statusCode } = await new Promise<IncomingMessage>((resolve) =>
      get(`${service.url}/signup`, { headers: { host } }, resolve),
    );
    return statusCode;
  };
  for (const host of [`localhost:${port}`, `10.0.2.2:${port}`, '127.0.0.1']) assert.equal(await ask(host), 200, host);
  // The last two begin like hosts that are let through, which a pattern without its end anchor
  // would accept.
  for (const host of [`example.org:${port}`, 'localhost.example.org', '127.0.0.1.example.org']) {
    assert.equal(await ask(host), 421, host);
  }
});

test('the web build of the app learns from its page where the service is', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'app-'));
  writeFileSync(join(folder, 'index.html'), '<head></head>');
  writeFileSync(join(folder, 'main.js'), 'run()');
  const withApp = await startService({ app: folder });
  const read = async (path: string) => (await fetch(withApp.url + path)).text();
  // The folder has no file of this name, so index.html is answered and the app can show the
  // address itself.
  const page = await read('/appointments');
  assert(page.includes(JSON.stringify(withApp.apiUrl)) && page.includes(publicKey));
  assert.equal(await read('/'), page);
  // Decoded, this path leads out of the folder; it must give the page and not a file from
  // elsewhere.
  assert.equal(await read('/..%2F..%2Fetc%2Fpasswd'), page);
  assert.equal(await read('/main.js'), 'run()');
  // The app comes last: the portal's own pages and everything below "/server" are answered before
  // it, even when nothing is found there.
  for (const path of ['/signup', '/server/appointments']) assert.notEqual(await read(path), page, path);
  // The hook at the top closes only the shared service; without this the open server would keep
  // the test process alive.
  await withApp.close();
  rmSync(folder, { recursive: true });
});
