import type { Block } from '../../../form-kit/blocks/block.ts';
import type { Condition } from '../../../form-kit/conditions.ts';
import { image } from '../../../form-kit/fields.ts';
import { given, needs } from '../../../form-kit/rules.ts';

interface Photos {
  ids: Record<'couple' | 'wedding' | 'weddingUnderCode', string>;
  isBeforeCode: Condition;
  isUnderCode: Condition;
}

/** A marriage under the Code needs a photo of the wedding, an earlier one any photo of the couple. */
export const couplePhotos = ({ ids, isBeforeCode, isUnderCode }: Photos): Block => ({
  fields: [
    image(ids.couple, 'Couple Photo', { when: isBeforeCode }),
    image(ids.weddingUnderCode, 'Wedding Photo of the couple', { when: isUnderCode }),
    image(ids.wedding, 'Couple Wedding Photo', { when: isBeforeCode, optional: true }),
  ],
  rules: [
    given(isBeforeCode, needs({ [ids.couple]: 'Couple Photograph is required' })),
    given(isUnderCode, needs({ [ids.weddingUnderCode]: 'Wedding Photo of the Couple is required' })),
  ],
});
