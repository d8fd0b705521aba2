import { is } from '../../../form-kit/conditions.ts';
import type { Field } from '../../../form-kit/fields.ts';
import { amend } from '../../../form-kit/revise.ts';
import type { PlaceIds } from '../address.ts';

/** The same address with a typed ward instead of a chosen one; none is in a cantonment. */
export function withTypedWard(ids: PlaceIds, fields: Field[]): Field[] {
  const isInTown = is(ids.area, 'AR02');
  return amend(fields, ids, {
    ward: undefined,
    cantonmentBoard: undefined,
    area: ({ load }) => ({ load: { ...load!, keep: ({ uid }) => uid !== 'AR03' } }),
    wardNumber: { when: is(ids.municipalArea, 'UID01', 'UID02'), neededWhen: isInTown },
    municipalWardNumber: { when: is(ids.municipalArea, 'UID03'), neededWhen: isInTown },
    patwariChowki: ({ load }) => ({
      load: { ...load!, by: { ...load!.by, tehsilUid: ids.tehsil }, needs: [ids.district, ids.tehsil] },
    }),
  });
}
