const ENTITIES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };

/** Markup that goes into a page as it is; every other text is escaped. */
export class Markup {
  readonly text: string;

  constructor(text: string) {
    this.text = text;
  }
}

type Part = Markup | string | number | false | undefined | Part[];

function written(part: Part): string {
  if (part instanceof Markup) return part.text;
  if (Array.isArray(part)) return part.map(written).join('');
  return part === false || part === undefined ? '' : String(part).replace(/[&<>"']/g, (sign) => ENTITIES[sign]!);
}

export const html = (texts: TemplateStringsArray, ...parts: Part[]) =>
  new Markup(texts.reduce((page, text, index) => page + written(parts[index - 1]) + text));

const POINT = /^[*-] /;

/** Paragraphs, lists and bold words: the Markdown that the forms' longer texts use. */
export function markdown(text: string): Markup {
  const blocks = text.split(/\n\s*\n|\n(?=\s*[*-] )/).map((block) => block.trim());
  const page = blocks.filter(Boolean).map((block) => {
    const inner = written(block.replace(POINT, '')).replace(/(\*\*|__)(?=[^\s_*])(.+?)\1/g, '<strong>$2</strong>');
    return POINT.test(block) ? `<li>${inner}</li>` : `<p>${inner}</p>`;
  });
  return new Markup(page.join('').replace(/(<li>.*?<\/li>)+/gs, '<ul>$&</ul>'));
}

/** The names of the attributes that hold, such as "checked". */
export const flags = (attributes: Record<string, unknown>) =>
  new Markup(
    Object.keys(attributes)
      .filter((name) => attributes[name])
      .join(' '),
  );
