import { serviceConfigs, updationServiceConfigs } from '../catalogue.ts';
import { withValue } from '../form-model/paths.ts';
import type { FormValues, ServiceConfig } from '../form-model/types.ts';
import { FormSession } from '../form-session/form-session.ts';
import type { Issue } from '../form-session/issues.ts';
import { fieldsIn, fieldsOf, isAnswered, type ShownField } from '../form-session/shown-form.ts';
import { askingOnce } from './asking-once.ts';
import { hear } from './hear.ts';
import type { Known } from './known.ts';
import { putRight } from './put-right.ts';
import { refusalOf } from './refusal.ts';
import { readAnswers } from './sent-answers.ts';
import { Told } from './told.ts';
import { verify } from './verify.ts';

/** What is put right can show more. */
const MOST_ROUNDS = 5;

/** The answers to store of what was sent, which the session holds. */
async function confirm(session: FormSession, service: ServiceConfig, known: Known, refused: string[], registered = {}) {
  const wrong: Issue[] = [];
  let told = new Told(registered);
  for (let round = 0, before: FormValues | undefined; before !== session.values && round < MOST_ROUNDS; round++) {
    before = session.values;
    told = new Told(registered);
    await hear(session, known, told);
    wrong.push(...putRight(session, service, told));
  }

  const { answers } = session;
  const isGiven = ({ config, value, disabled }: ShownField) =>
    !disabled &&
    config.type !== 'object' &&
    isAnswered(value) &&
    // Of whom a record tells is not yet who applies.
    (config.type === 'aadhaar-ekyc' || !told.hasBrought(config, value));
  const given = fieldsOf(session.steps).filter(isGiven);
  const outcomes = await Promise.all(
    given.map((field) =>
      verify(field, answers, known).then(
        (answer) => ({ answer }),
        ({ message }: Error) => ({ message }),
      ),
    ),
  );
  for (const [index, { path, value }] of given.entries()) {
    const outcome = outcomes[index]!;
    if ('message' in outcome) wrong.push({ path, message: outcome.message });
    else if (JSON.stringify(outcome.answer) !== JSON.stringify(value))
      session.values = withValue(session.values, path, outcome.answer);
  }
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
  return confirm(session, service, { ...known, api }, refused, registered);
}
