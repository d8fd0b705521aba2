import { serviceConfigs, updationServiceConfigs } from '../catalogue.ts';
import type { FormValues, ServiceConfig } from '../form-model/types.ts';
import { FormSession } from '../form-session/form-session.ts';
import type { Issue } from '../form-session/issues.ts';
import { fieldsIn, isAnswered } from '../form-session/shown-form.ts';
import { askingOnce } from './asking-once.ts';
import { hear } from './hear.ts';
import type { Known } from './known.ts';
import { putRight } from './put-right.ts';
import { Refusal, refusalOf } from './refusal.ts';
import { readAnswers } from './sent-answers.ts';
import { Told } from './told.ts';
import { verifyGiven } from './verify.ts';

/** What is put right can show more. Nobody's own answers take more than three rounds. */
const MOST_ROUNDS = 5;

/** The answers to store of what was sent, which the session holds. */
async function confirm(session: FormSession, service: ServiceConfig, known: Known, refused: string[]) {
  const lost: Issue[] = [];
  let unknown: Issue[] = [];
  for (let round = 0, before: FormValues | undefined; before !== session.values; round++) {
    if (round === MOST_ROUNDS) throw new Refusal(400, 'Please open this application and look through it again');
    before = session.values;
    const told = new Told(session.values, known.accepted);
    await hear(session, known, told);
    lost.push(...putRight(session, service, told));
    // Locked answers can be copies of these.
    unknown = await verifyGiven(session, known, told);
  }
  const wrong = [...lost, ...unknown];
  for (const path of refused) {
    const field = session.field(path);
    if (field && !field.disabled && !isAnswered(field.value)) wrong.push({ path, message: 'Please check this answer' });
  }
  const problems = wrong.length > 0 ? wrong : session.problems();
  if (problems.length > 0) throw refusalOf(problems, session);
  return session.answers;
}

/** The answers to store of an application. Rejects with a `Refusal`, whose text people can read. */
export async function check(slug: string, formData: FormValues, known: Known): Promise<FormValues> {
  const service = serviceConfigs[slug];
  if (!service) throw new Error(`There is no service "${slug}"`);
  const { answers, refused } = readAnswers(fieldsIn(service.formConfig), formData);
  const api = askingOnce(known.api);
  return confirm(new FormSession(service, api, answers), service, { ...known, api }, refused);
}

/** The same of a correction: what was registered, with the answers that the service lets people correct. */
export async function correct(
  slug: string,
  registered: FormValues,
  sent: FormValues,
  known: Known,
): Promise<FormValues> {
  const service = updationServiceConfigs[slug];
  if (!service) throw new Error(`Nothing of "${slug}" can be corrected`);
  const open = fieldsIn(service.formConfig).filter(({ hidden }) => hidden !== true);
  const { answers, refused } = readAnswers(open, sent);
  const api = askingOnce(known.api);
  const session = new FormSession(service, api, registered);
  const closed = Object.entries(registered).filter(([id]) => !open.some((field) => field.id === id));
  session.values = { ...Object.fromEntries(closed), ...answers };
  return confirm(session, service, { ...known, api, accepted: registered }, refused);
}
