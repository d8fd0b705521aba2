/*
 * Fills in whole applications for the sample marriages and expects no issue in them. The samples
 * come from a helper shared with other tests, which is handed the registration of a marriage with
 * one of several wives; for a marriage with one wife, the Act and the registration are added here.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { FormValues } from '../../form-model/types.ts';
import { issuesOfMarriage, marriages } from '../../testing/marriages.ts';
import { marriageAcknowledgementFormConfig } from './index.ts';

const certificate = { mimeType: 'application/pdf' };
const registered = {
  marriageRegistrationNumber: '17/2015',
  marriageRegistrationDate: '2015-06-01',
  uploadMarriageRegistrationCertificate: certificate,
};
/**
 * The chosen value stands for an Act that isn't listed, so the name must be given too. With one
 * wife the same choice is called other-act.
 */
const registeredWithWife = {
  polyandryRegisteredInWhichAct2: 'any-other-act-rules',
  polyandryActName: 'Marriage Rules of 1999',
  polyandryMarriageRegistrationNumber: '17/2012',
  polyandryMarriageRegistrationDate: '2012-06-01',
  polyandryUploadMarriageRegistrationCertificate: certificate,
};

/** The Act under which a marriage with one wife was registered depends on its date. */
const acts: Record<string, FormValues> = {
  'a couple that married in 2015': { registeredInWhichAct2: 'veldoria-compulsory-marriage-registration-act' },
  'a couple that married under the Code': { registeredInWhichAct3: 'foreign-marriage-act' },
  'a widow, of a marriage of 2005': { registeredInWhichAct: 'other-act', actName: 'Marriage Rules of 1999' },
  'a husband who was divorced by a high court': { registeredInWhichAct2: 'anand-marriage-act' },
};

for (const [who, answers] of Object.entries(marriages(registeredWithWife))) {
  test(`a registered marriage is acknowledged for ${who}`, async () => {
    // Found by the name of the sample, which must match a key of acts letter for letter. A sample
    // without an entry gets neither an Act nor the details of a registration.
    const act = acts[who];
    assert.deepEqual(
      await issuesOfMarriage(marriageAcknowledgementFormConfig(), {
        ...answers,
        ...(act && { ...act, ...registered }),
      }),
      [],
    );
  });
}
