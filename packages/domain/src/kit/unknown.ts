import { valueAt } from '../form-model/paths.ts';
import type { FormValues } from '../form-model/types.ts';
import { type Subform, withInner } from './fields.ts';
import { isMissing } from './scope.ts';

/**
 * Tells of a path whether a verified e-KYC or a fetched record has left it empty: an e-KYC knows no gender or birth date
 * of some people, and nobody could type it.
 */
export function unknownIn(subforms: Subform[]) {
  const numbers = new Map(
    withInner(subforms.flatMap(({ fields }) => fields)).flatMap(({ id, toldBy }) => (toldBy ? [[id, toldBy]] : [])),
  );
  return (values: FormValues, path: string) => {
    const [, around = '', id = ''] = /^(.*\.)?(.*)$/.exec(path)!;
    const number = numbers.get(id);
    return number !== undefined && valueAt(values, path) === '' && !isMissing(valueAt(values, around + number));
  };
}
