/*
 * Checks the request schemas of the contract against tables of examples, without a server. The
 * schemas are taken from the routes themselves, so the tests also cover which schema a route uses.
 * Two tests compare the exact messages that `issuesIn` gives, one checks only whether a value
 * passes, and the last compares parsed values.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { z } from 'zod';
import { issuesIn } from '../testing/issues.ts';
import { captchaSolutionSchema } from './captcha.ts';
import { contract } from './index.ts';

const { aadhar, admin, captcha, clarification, crs, eCourt, hearing, otp, reports, transferApplication } = contract;

/**
 * Builds a choice in the shape that the place fields and `serviceType` accept, with a label that
 * does not matter to the rules.
 */
const chosen = (value: string) => ({ value, label: { en: 'Chosen' } });

test('a request that breaks a rule is told what is wrong', () => {
  // Expected both when `contest` is absent and when it is false.
  const consent = 'contest: Please accept the consent.';
  // Complete apart from the comment, so the comment's length alone decides those two cases.
  const officer = { toOfficerId: 'o1', toOfficerDesignation: 'REGISTRAR' };
  const comment = 'comment: Comment should be at least 50 characters';
  const to = 'to: To date must be after from date';

  // Each case holds a schema, a request and the full list of messages, where an empty list means
  // that the request passes. Several cases sit at a limit: a comment of 49 characters fails and
  // one of 50 passes. The pair '27 Jan 2025' and 'Jan 26, 2025' shows that dates are compared as
  // dates: as text, 'J' sorts after '2', and the wrong order would go unnoticed.
  const cases: [z.ZodType, unknown, string[]][] = [
    [otp.send.body, { mobileNumber: '5123456789', reason: 'LOGIN' }, ['mobileNumber: Invalid mobile number!']],
    [otp.verify.body, { otp: '12345', otpId: 'x', reason: 'LOGIN' }, ['otp: Invalid otp!']],
    [otp.verify.body, { otp: '1234567', otpId: 'x', reason: 'LOGIN' }, ['otp: Invalid otp!']],
    [
      captchaSolutionSchema,
      { problem: '', solution: '' },
      ['problem: Problem is required', 'solution: Solution is required'],
    ],
    [
      clarification.createClarification.body,
      { formId: 'f1', clarificationFields: [] },
      ['clarificationFields: Atleast add a single comment or document requirement'],
    ],
    [clarification.createClarification.body, { formId: 'f1', clarificationFields: [{ fieldId: 'name' }] }, []],
    [aadhar.requestVerification.body, { type: 'AADHAR', aadharNumber: '123456789012' }, [consent]],
    [aadhar.requestVerification.body, { type: 'VID', virtualIdNumber: '123456789012', contest: false }, [consent]],
    [
      aadhar.requestVerification.body,
      { type: 'AADHAR', aadharNumber: '12345678901', contest: true },
      ['aadharNumber: Invalid aadhar number'],
    ],
    [
      aadhar.requestVerification.body,
      { type: 'VID', virtualIdNumber: '1234567890123', contest: true },
      ['virtualIdNumber: Invalid vid number'],
    ],
    [transferApplication.transferApplication.body, { ...officer, comment: 'x'.repeat(49) }, [comment]],
    [transferApplication.transferApplication.body, { ...officer, comment: 'x'.repeat(50) }, []],
    [admin.updateOfficer.body, { officerId: 'o1' }, []],
    [admin.updateOfficer.body, { officerId: 'o1', name: 'R2' }, ['name: Name can only contain letters and spaces']],
    [reports.generateApplicationStatusReport.body, { downloadType: 'PDF', to: '2025-01-27' }, []],
    [
      reports.generateApplicationStatusReport.body,
      { downloadType: 'PDF', from: '2025-01-27', to: new Date('2025-01-27') },
      [],
    ],
    [reports.generateApplicationStatusReport.body, { downloadType: 'PDF', from: '2025-01-27', to: '2025-01-26' }, [to]],
    [
      reports.generateApplicationStatusReport.body,
      { downloadType: 'PDF', from: '27 Jan 2025', to: 'Jan 26, 2025' },
      [to],
    ],
    [
      reports.generateApplicationStatusReport.body,
      { downloadType: 'PDF', from: '' },
      ['from: Please check this answer'],
    ],
  ];
  for (const [schema, request, expected] of cases) {
    // The comparison covers the whole list, so an extra message or a changed order fails too. The
    // request is the failure message because the cases share one test.
    assert.deepEqual(issuesIn(schema, request), expected, JSON.stringify(request));
  }
});

test('a distribution report asks for one missing place at a time', () => {
  const { body } = reports.generateApplicationDistributionReport;
  // `places` is spread last so that it can override the defaults, which the check with `district:
  // undefined` below relies on.
  const report = (reportType: string, places: Record<string, unknown> = {}) => ({
    serviceType: chosen('will'),
    downloadType: { value: 'PDF', label: 'PDF' },
    status: { value: 'ALL' },
    reportType: { value: reportType },
    district: chosen('d1'),
    ...places,
  });

  // The three `GRAM_PANCHAYAT` cases walk through the order: without places the block is asked
  // for, with a block the gram panchayat, and with both nothing. For `UID01` a nagar palika does
  // not stand in for the nagar panchayat. In the last case the level is `BLOCK`, so the urban type
  // given with it asks for nothing.
  const cases: [string, Record<string, unknown>, string[]][] = [
    ['DISTRICT', {}, []],
    ['BLOCK', {}, ['block: Block is required']],
    ['GRAM_PANCHAYAT', {}, ['block: Block is required']],
    ['GRAM_PANCHAYAT', { block: chosen('b1') }, ['gramPanchayat: Gram Panchayat is required']],
    ['GRAM_PANCHAYAT', { block: chosen('b1'), gramPanchayat: chosen('g1') }, []],
    ['TEHSIL', {}, ['tehsil: Tehsil is required']],
    ['CANTONMENT_BOARD', {}, ['cantonmentBoard: Cantonment Board is required']],
    ['URBAN_LOCAL_BODY', {}, ['urbanLocalBodyType: Urban Local Body Type is required']],
    [
      'URBAN_LOCAL_BODY',
      { urbanLocalBodyType: chosen('UID01'), nagarPalika: chosen('n1') },
      ['nagarPanchayat: Nagar Panchayat is required'],
    ],
    ['URBAN_LOCAL_BODY', { urbanLocalBodyType: chosen('UID02') }, ['nagarPalika: Nagar Palika is required']],
    ['URBAN_LOCAL_BODY', { urbanLocalBodyType: chosen('UID03') }, ['nagarNigam: Nagar Nigam is required']],
    ['BLOCK', { urbanLocalBodyType: chosen('UID03'), block: chosen('b1') }, []],
  ];
  for (const [level, places, expected] of cases) {
    assert.deepEqual(issuesIn(body, report(level, places)), expected, `${level} ${JSON.stringify(places)}`);
  }

  // The district is required by the schema itself, whatever the level, and so gets the general
  // message.
  assert.deepEqual(issuesIn(body, report('BLOCK', { district: undefined })), ['district: This is required']);
  // The same request lacks its block, yet passes here because this route does not apply the place
  // rule.
  assert.deepEqual(issuesIn(reports.generatePendingSinceDaysApplicationReport.body, report('BLOCK')), []);
});

test('keys, colours and times have a fixed form', () => {
  // Leaves out `time` so that each case supplies its own. The `HYBRID` case has a valid time, so
  // only its mode can be the reason for refusal.
  const appointment = { durationInMinutes: 30, mode: 'ONLINE', appealId: 'a1' };
  const registration = (length: number) => ({ registrationNumber: '1'.repeat(length) });
  // Each entry pairs a schema with values on both sides of a limit: registration numbers of 19 and
  // 22 characters pass, while 18 and 23 fail.
  const cases: [z.ZodType, accepted: unknown[], refused: unknown[]][] = [
    [crs.getDeathDetails.pathParams, [registration(19), registration(22)], [registration(18), registration(23)]],
    [eCourt.getHighCourtCNRDetails.pathParams, [{ cnrNumber: '1'.repeat(16) }], [{ cnrNumber: '1'.repeat(15) }]],
    [
      captcha.getProblem.query,
      [{}, { textColor: '#fff' }, { backgroundColor: '#ffffff' }],
      [{ textColor: 'fff' }, { backgroundColor: '#ffffff0' }],
    ],
    [
      hearing.createHearing.body,
      [{ ...appointment, time: '2025-01-27T10:00:00.000Z' }],
      [
        { ...appointment, time: '27 Jan 2025' },
        { ...appointment, time: '2025-01-27T10:00:00.000Z', mode: 'HYBRID' },
      ],
    ],
  ];
  for (const [schema, accepted, refused] of cases) {
    // Only the outcome is checked here, not the message, so a reworded error does not break this
    // test.
    for (const value of accepted) assert.ok(schema.safeParse(value).success, JSON.stringify(value));
    for (const value of refused) assert.ok(!schema.safeParse(value).success, JSON.stringify(value));
  }
});

test('a null district of an officer counts as none, another null place stays', () => {
  // Both places start as null, so the different results come from the fields' own rules.
  const mapping = { officerId: 'o1', districtId: null, tehsilId: null };
  const update = admin.updateOfficerLocationMapping;
  // Strict `deepEqual` tells an undefined property from a missing one, so `districtId` has to
  // remain as a key.
  assert.deepEqual(update.body.parse(mapping), { officerId: 'o1', districtId: undefined, tehsilId: null });
  // The answer's schema has no such conversion: the null district comes back unchanged.
  assert.deepEqual(update.responses[200].parse(mapping), mapping);
});
