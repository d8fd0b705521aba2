import type { Condition } from '../../../form-kit/conditions.ts';
import { type Field, image } from '../../../form-kit/fields.ts';

interface Photos {
  ids: Record<'couple' | 'wedding' | 'weddingUnderCode', string>;
  isBeforeCode: Condition;
  isUnderCode: Condition;
}

/** A marriage under the Code needs a photo of the wedding, an earlier one any photo of the couple. */
export const couplePhotos = ({ ids, isBeforeCode, isUnderCode }: Photos): Field[] => [
  image(ids.couple, 'Couple Photo', { when: isBeforeCode, needed: 'Couple Photograph is required' }),
  image(ids.weddingUnderCode, 'Wedding Photo of the couple', {
    when: isUnderCode,
    needed: 'Wedding Photo of the Couple is required',
  }),
  image(ids.wedding, 'Couple Wedding Photo', { when: isBeforeCode, optional: true }),
];
