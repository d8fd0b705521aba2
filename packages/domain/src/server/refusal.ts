import type { FilledForm } from '../form-session/filled-form.ts';
import type { Issue } from '../form-session/issues.ts';
import { fieldsOf, titleOf } from '../form-session/shown-form.ts';

/** What a handler throws to refuse a request; the text reaches the person. */
export class Refusal extends Error {
  readonly status: number;

  constructor(status: number, message: string) {
    super(message);
    this.status = status;
  }
}

export const tooMuch = () => new Refusal(400, 'This is more than an application can hold');

/** Nobody reads on, and the portal tells the rest. */
const AT_ONCE = 5;

/** Tells what is wrong by the fields' names, and in which section where several have the same. */
export function refusalOf(issues: Issue[], { steps }: FilledForm): Refusal {
  const named = steps.flatMap((step) =>
    step.subforms.flatMap((subform) =>
      fieldsOf([{ ...step, subforms: [subform] }]).map(({ path, entry, config }) => {
        const section = [subform.config.name.en, entry && Number(entry.split('.').at(-1)) + 1]
          .filter(Boolean)
          .join(' ');
        return { path, type: config.type, section, name: titleOf(config) };
      }),
    ),
  );
  function nameOf(path: string) {
    const index = named.findIndex((field) => field.path === path);
    // A button has no name: the number above it says what it is about.
    const field = named.slice(0, index + 1).findLast(({ type }) => type !== 'action');
    const isOnly = named.filter(({ name }) => name === field?.name).length < 2;
    return isOnly ? field?.name : `${field?.section}, ${field?.name}`;
  }
  // What one look-up has told is lost all at once.
  const places = [...new Map(issues.map((issue) => [issue.path, issue])).values()];
  const texts = places.slice(0, AT_ONCE).map(({ path, message }) => [nameOf(path), message].filter(Boolean).join(': '));
  const more = places.length - AT_ONCE;
  return new Refusal(400, [...texts, ...(more > 0 ? [`${more} more`] : [])].join('; '));
}
