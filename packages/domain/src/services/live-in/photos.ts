/*
 * Builds the subform for the two partners' photos, leaving the choice of field builder to the
 * caller.
 */
import { image, type Subform } from '../../form-kit/fields.ts';

export const photos = (upload = image): Subform => ({
  id: 'documents',
  name: 'Documents',
  fields: [upload('womanPhoto', "Woman's Passport Size Photo"), upload('manPhoto', "Man's Passport Size Photo")],
});
