import { all, any, is } from '../../form-kit/conditions.ts';
import type { Subform } from '../../form-kit/fields.ts';
import { clears } from '../../form-kit/handlers.ts';
import { ids } from '../../form-kit/ids.ts';
import { isFilledIn, isRecorded } from '../former-will/conditions.ts';
import { executor as executorOfWill, hasExecutor } from '../former-will/executor.ts';
import { revised } from './typed.ts';

export const executor = (): Subform =>
  revised(executorOfWill(), {
    anyExecutorForWill: { when: any(isFilledIn, isRecorded) },
    executorAadhaarConsent: { when: hasExecutor },
    executorAadhaarNumber: { placeholder: 'Aadhaar Name of Executor', optional: true },
    executorBirthDate: { placeholder: 'Date of Birth' },
    executorNationality: {
      onChange: clears(
        ...ids`
          executorAddressOfOriginCountry executorUploadPassport executorCategory executorReligion executorOtherReligion`,
      ),
    },
    executorOtherReligion: { when: all(is('anyExecutorForWill', 'yes'), is('executorReligion', 'others')) },
  });
