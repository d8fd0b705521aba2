/** A list of ids, written as words: ids`wifeName wifeAge`. */
export const ids = ({ raw: [text = ''] }: TemplateStringsArray) => text.trim().split(/\s+/);

/** Field ids by what they are for, written as words in the order of these names. */
export const idsFor =
  <Name extends string>(names: Name[]) =>
  (text: TemplateStringsArray) =>
    Object.fromEntries(ids(text).map((id, at) => [names[at], id])) as Record<Name, string>;

/** What is given by what the fields are for, by their ids. */
export const byId = <Name extends string, Value>(
  ids: Record<Name, string>,
  values: Partial<Record<Name, Value>>,
): Record<string, Value> =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [ids[name as Name], value as Value]));
