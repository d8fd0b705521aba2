import assert from 'node:assert/strict';
import { serviceConfigs, updationServiceConfigs } from '../catalogue.ts';
import type { FormValues, ServiceConfig } from '../form-model/types.ts';
import { FormSession } from '../form-session/form-session.ts';
import { fieldsInForm } from './fields-in-form.ts';
import { Person } from './person.ts';
import { PORTALS } from './portals.ts';
import { pick, type Random, repeatableRandom } from './random.ts';
import { registersApi } from './registers.ts';
import { waysTo } from './ways-to-fields.ts';

/** How many people fill in each form; more find rarer ways to get stuck. */
const PEOPLE = Number(process.env.PEOPLE ?? 160);

/** Registered applications of each service, made by the first ones who finished them. */
const registered = new Map<string, Promise<FormValues[]>>();

/** Somebody's registered application. */
export async function register(slug: string, random: Random): Promise<FormValues> {
  if (!registered.has(slug)) {
    const applications = Array.from({ length: 5 }, async (_, index) => {
      const person = personAt(serviceConfigs[slug]!, repeatableRandom(index + 1));
      await person.finish();
      return JSON.parse(JSON.stringify(person.session.answers));
    });
    registered.set(slug, Promise.all(applications));
  }
  return pick(random, await registered.get(slug)!);
}

const personAt = (service: ServiceConfig, random: Random, stored?: FormValues, Portal = FormSession) =>
  new Person(new Portal(service, registersApi(register), stored), service, random);

const mustGoOn = (left: string[], { way }: Person, name: string) =>
  assert.deepEqual(left, [], `${name} can't go on after\n${way.join('\n')}\n`);

/** The server checks what it gets, and knows nothing of what a renderer shows. */
function mustBeAccepted({ session, way }: Person, { validationSchema }: ServiceConfig) {
  const { error } = validationSchema.safeParse(JSON.parse(JSON.stringify(session.answers)));
  assert.deepEqual(error?.issues ?? [], [], `Refused after\n${way.join('\n')}\n`);
}

/** People answer what is asked, change their mind now and then, and must be able to send the form from any portal. */
export async function checkPeople(service: ServiceConfig) {
  const portals = Object.entries(PORTALS);
  const ways = [...waysTo(fieldsInForm(service)).values()];
  for (let seed = 1; seed <= PEOPLE; seed++) {
    const random = repeatableRandom(seed * 7919);
    const [portal, Portal] = portals[seed % portals.length]!;
    const person = personAt(service, random, undefined, Portal);
    // Few would come to a rare question by chance.
    person.aim = pick(random, ways);
    const name = `Person ${seed} in a portal that ${portal}`;
    mustGoOn(await person.goThrough(), person, name);
    for (let changes = Math.floor(random() * 10); changes > 0; changes--) {
      await person.change();
      if (random() < 0.5) await person.answerAll(() => random() < 0.3);
    }
    mustGoOn(await person.finish(), person, name);
    mustBeAccepted(person, service);
  }
}

/** People correct what they may in registered applications, and must be able to send them again. */
export async function* correctionsOf(slug: string) {
  for (let seed = 1; seed <= PEOPLE / 4; seed++) {
    const random = repeatableRandom(seed * 7919);
    const registered = await register(slug, random);
    const person = personAt(updationServiceConfigs[slug]!, random, registered);
    for (let changes = 3; changes > 0; changes--) await person.change();
    mustGoOn(await person.finish(), person, `Person ${seed}`);
    yield { registered, corrected: person.session.answers, way: person.way };
  }
}
