/*
 * Works out which answers of a sent form may be stored, or throws. Both exported functions find a
 * service by its slug and hand over to `confirm`, which fills in the form again through a `Replay`
 * and returns that session's answers, not the ones sent. A correction differs in its catalogue and
 * in what counts as accepted.
 */
import { serviceConfigs, updationServiceConfigs } from '../catalogue.ts';
import type { FormValues, ServiceConfig } from '../form-model/types.ts';
import { fieldsIn, isAnswered } from '../form-session/shown-form.ts';
import { Asked } from './asked.ts';
import type { Known } from './known.ts';
import { Refusal, refusalOf, tooMuch } from './refusal.ts';
import { Replay } from './replay.ts';
import { readAnswers } from './sent-answers.ts';

async function confirm(service: ServiceConfig, sent: FormValues, known: Known): Promise<FormValues> {
  const open = fieldsIn(service.formConfig).filter(({ hidden }) => hidden !== true);
  const { answers, refused } = readAnswers(open, sent);
  const server = new Asked(known.api);
  const session = new Replay(service, { ...known, api: server.api }, answers);
  const wrong = await session.fillIn();
  if (server.isTooMuch) throw tooMuch();
  // An unreadable answer is a problem only if its field is still there, enabled and empty after
  // the replay.
  for (const path of refused) {
    const field = session.field(path);
    if (field && !field.disabled && !isAnswered(field.value)) wrong.push({ path, message: 'Please check this answer' });
  }
  const problems = wrong.length > 0 ? wrong : session.problems();
  // An outage matters only beside problems: without them the answers are returned, with them
  // people get 503 instead of blame for their answers.
  if (problems.length > 0 && server.isDown)
    throw new Refusal(503, "Something can't be looked up just now. Please try again later.");
  if (problems.length > 0) throw refusalOf(problems, session);
  return session.answers;
}

/** The answers to store of an application. Rejects with a `Refusal`, whose text people can read. */
export async function check(slug: string, formData: FormValues, known: Known): Promise<FormValues> {
  const service = serviceConfigs[slug];
  if (!service) throw new Error(`There is no service "${slug}"`);
  return confirm(service, formData, known);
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
  // Spread first, so that `registered` replaces any `accepted` in `known`.
  return confirm(service, sent, { ...known, accepted: registered });
}
