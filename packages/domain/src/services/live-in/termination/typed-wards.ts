import { is } from '../../../form-kit/conditions.ts';
import type { Field } from '../../../form-kit/fields.ts';
import { alike, amend } from '../../../form-kit/revise.ts';
import type { PlaceIds } from '../address.ts';

/** The same address with a typed ward instead of a chosen one; none is in a cantonment. */
export const withTypedWard = (ids: PlaceIds, fields: Field[]): Field[] =>
  amend(fields, {
    ...alike([ids.ward, ids.cantonmentBoard], undefined),
    [ids.area]: ({ load }) => ({ load: { ...load!, keep: ({ uid }) => uid !== 'AR03' } }),
    [ids.wardNumber]: { when: is(ids.municipalArea, 'UID01', 'UID02') },
    [ids.municipalWardNumber]: { when: is(ids.municipalArea, 'UID03') },
    [ids.patwariChowki]: ({ load }) => ({
      load: { ...load!, by: { ...load!.by, tehsilUid: ids.tehsil }, needs: [ids.district, ids.tehsil] },
    }),
  });
