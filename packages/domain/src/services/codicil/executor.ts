/*
 * Revises the will's executor subform for a codicil, mainly in when its fields are shown and in
 * what a change of nationality clears.
 */
import { isIndian } from '../../form-kit/blocks/nationality.ts';
import { all, any, has, is, not } from '../../form-kit/conditions.ts';
import type { Subform } from '../../form-kit/fields.ts';
import { clears } from '../../form-kit/handlers.ts';
import { ids } from '../../form-kit/ids.ts';
import { isFilledIn, isRecorded } from '../will/conditions.ts';
import { executor as executorOfWill, mayHaveExecutor } from '../will/executor.ts';
import { revised } from './revised.ts';

/**
 * Asks for an answer first, since not being Indian would by itself also hold while the nationality
 * is still empty.
 */
const isForeigner = all(has('executorNationality'), not(isIndian('executorNationality')));

/**
 * A change of nationality clears the country and passport, which depend on isForeigner, and the
 * category and religion as well, so that none of them outlives the nationality it was given for.
 */
export const executor = (): Subform =>
  revised(executorOfWill(), {
    anyExecutorForWill: { when: any(isFilledIn, isRecorded) },
    executorAadhaarConsent: { when: mayHaveExecutor },
    executorAadhaarNumber: { placeholder: 'Aadhaar Name of Executor', optional: true },
    executorBirthDate: { placeholder: 'Date of Birth' },
    executorNationality: {
      onChange: clears(
        ...ids`
          executorAddressOfOriginCountry executorUploadPassport executorCategory executorReligion executorOtherReligion`,
      ),
    },
    executorAddressOfOriginCountry: { when: isForeigner },
    executorUploadPassport: { when: isForeigner },
    executorOtherReligion: { when: all(is('anyExecutorForWill', 'yes'), is('executorReligion', 'others')) },
  });
