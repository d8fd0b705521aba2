/** The empty value that a field of this type starts from in made-up data. */
export function generateDummyData(field: { type?: string }): unknown {
  if (field.type === 'string') return '';
  if (field.type === 'number') return 0;
  if (field.type === 'object') return {};
  return undefined;
}
