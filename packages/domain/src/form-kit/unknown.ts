import { valueAt } from '../form-model/paths.ts';
import type { FormValues } from '../form-model/types.ts';
import { type Subform, withInner } from './fields.ts';
import { scopeAt } from './scope.ts';

/**
 * Tells of a path whether a verified e-KYC or a fetched record has left it empty: an e-KYC knows no gender or birth date
 * of some people, and nobody could type it.
 */
export function unknownIn(subforms: Subform[]) {
  const fields = withInner(subforms.flatMap(({ fields }) => fields));
  const conditions = new Map(fields.flatMap(({ id, told }) => (told ? [[id, told]] : [])));
  return (values: FormValues, path: string) => {
    const [, entry, id = ''] = /^(?:(.*)\.)?(.*)$/.exec(path)!;
    const answer = valueAt(values, path);
    return (answer === '' || answer === null) && conditions.get(id)?.(scopeAt(values, entry)) === true;
  };
}
