import type { Subform } from '../../form-kit/fields.ts';
import { clears } from '../../form-kit/handlers.ts';
import { deceasedTestator as deceasedTestatorOfWill } from '../will/deceased-testator.ts';
import { revised } from './revised.ts';

export const deceasedTestator = (): Subform =>
  revised(deceasedTestatorOfWill(), {
    // A record writes the day of its registration there.
    designatedPartyOtherDeathProofSelection: { onChange: clears('designatedPartyOtherTestatorDateOfDeath') },
    designatedPartyOtherSpouseName: { name: 'Spouse Name (if any)', placeholder: 'Spouse Name' },
  });
