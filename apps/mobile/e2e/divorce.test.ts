/*
 * Registers a divorce for a marriage that the service already holds. The test takes that marriage
 * from the service's state and has the portal look it up by its number. From then on it often
 * waits for details that were fetched instead of typing them. A second look-up does the same for
 * the court's decree. Each look-up has to be done before the form goes on, since what follows
 * builds on it.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { signIn } from './phone.ts';
import { answer, applyStandard, goOn, send } from './portal-form.ts';

const SERVICE = 'Registration of Divorce or Nullity';

test('a wife registers the divorce of a marriage that is registered here', async (t) => {
  const { page, service } = await signIn(t);
  // Only a completed registration will do, as its registration number is needed below.
  const marriage = service.state.applications.find(
    (each) => each.service.slug === 'application-for-registration-of-marriage' && each.status === 'COMPLETED',
  );
  assert(marriage);
  const form = await applyStandard(page, SERVICE);
  // The exact name keeps this apart from longer ones such as "Submit application". Both look-ups,
  // of the marriage and of the decree, use it.
  const lookUp = () => form.getByRole('button', { name: 'Submit', exact: true }).click();

  const registration = 'Marriage Registration Details';
  const number = 'Marriage Registration/Acknowledgement Number (issued under HVN,2024)';
  await answer(form, registration, {
    'Date of Dissolution or Annulment of Marriage/Date of passing of Decree': '2026-03-02',
    'Whether the application has been submitted jointly or singly?': 'Singly',
    'Who is applying for the service': 'Wife',
    'Nature of registration': 'Divorce',
    [number]: 'REG-1',
  });
  // REG-1 belongs to no marriage. After the failure the same question is answered again, now with
  // the real number.
  await lookUp();
  await form.getByText('Failed to fetch registration').waitFor();
  await answer(form, registration, { [number]: marriage.registrationNumber! });
  await lookUp();
  await form.getByText('Domicile Certificate', { exact: true }).waitFor();
  await goOn(form);

  await answer(form, 'Details of Wife', {
    'Consent of Wife for using Aadhaar': 'I, hereby',
    'Aadhaar Number of Wife': '123412341234',
  });
  await goOn(form);
  // Nothing is typed on this step or the next. The name and the address can be seen because they
  // came with the marriage.
  await form.getByText('Rohan Rawat').waitFor();
  await goOn(form);
  await form.getByText('1 Temple Road').waitFor();
  await goOn(form);

  const decree = 'Information related to the Decree';
  await answer(form, decree, {
    'Specify the court where the Decree has been passed': 'District',
    'Select the mode to provide Decree details': 'By providing CNR',
    'CNR Number': 'VDDT010012342018',
  });
  await lookUp();
  await form.getByText('Family Court, Devantal').waitFor();
  // The rest of the section is answered after the court has arrived, so the look-up can't replace
  // these answers unnoticed.
  await answer(form, decree, {
    'Upload the Decree': 'paper',
    'Whether an appeal against the decree was filed?': 'No',
    'Date on which the Decree became final': '2026-06-02',
  });
  await goOn(form);
  await answer(form, 'Details of Children (if not registered on this portal yet)', {
    'Is there any child born of this marriage (if not registered on this portal yet)?': 'No',
  });
  await goOn(form);
  const office = 'Sub-Registrar having jurisdiction over the place of Present';
  await answer(form, 'Jurisdiction Details', {
    'Select Sub-Registrar': office,
    'Specify the Jurisdiction within Veldoria': `${office} address of Wife`,
  });
  await goOn(form);
  await answer(form, 'Notice Details (if any)', { 'Whether a Notice has been issued for Registration?': 'No' });
  await goOn(form);
  // This photo wasn't uploaded here either. It was taken over from the marriage.
  await form.getByText('wife.png').waitFor();
  await goOn(form);
  await send(page, form, SERVICE);
});
