/*
 * Takes the will's subform for the deceased testator and renames one field, the spouse's name,
 * together with its placeholder.
 */
import type { Subform } from '../../form-kit/fields.ts';
import { deceasedTestator as deceasedTestatorOfWill } from '../will/deceased-testator.ts';
import { revised } from './revised.ts';

export const deceasedTestator = (): Subform =>
  revised(deceasedTestatorOfWill(), {
    designatedPartyOtherSpouseName: { name: 'Spouse Name (if any)', placeholder: 'Spouse Name' },
  });
