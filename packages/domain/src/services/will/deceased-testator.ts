import type { Subform } from '../../form-kit/compile.ts';
import { is } from '../../form-kit/conditions.ts';
import { date, file, select, text } from '../../form-kit/fields.ts';
import { lookup } from '../../form-kit/lookup.ts';
import { deaths } from '../../form-kit/registries.ts';
import { amend, cascade } from '../../form-kit/revise.ts';

const PROOF = 'designatedPartyOtherDeathProofSelection';
const isByNumber = is(PROOF, 'registration-number');
const isByCertificate = is(PROOF, 'certificate');

const registry: typeof deaths = {
  ...deaths,
  derive: ({ singlyWidowWidowerDateOfDeath }) => ({ dateOfDeath: singlyWidowWidowerDateOfDeath }),
};

/** The death, found in the register by its number or proven by the certificate; the date of death is known either way. */
function death() {
  const found = { when: isByNumber, colSpan: 6 } as const;
  const record = lookup({
    numbers: [
      text('designatedPartyOtherDeathRegNumber', 'Death Registration Number', {
        when: isByNumber,
        needed: 'Death Registration Certificate Number is required',
      }),
    ],
    buttons: [{ id: 'designatedPartyOtherActionButton', registry }],
    results: {
      singlyWidowWidoweDeceasedName: text('designatedPartyOtherDeceasedName', 'Deceased Name', {
        ...found,
        needed: 'Deceased Name is required',
      }),
      singlyWidowWidoweSpouseName: text('designatedPartyOtherSpouseName', 'Spouse Name', {
        ...found,
        needed: 'Spouse Name is required',
      }),
      singlyWidowWidowerDateOfDeath: text('designatedPartyOtherDateOfDeath', 'Deceased DOD', {
        ...found,
        needed: 'Deceased Date of Death is required',
      }),
      singlyWidowWidowerDeceasedAge: text('designatedPartyOtherDeceasedAge', 'Deceased Age', {
        ...found,
        needed: 'Deceased Age is required',
      }),
      singlyWidowWidowerDeeasedGender: text('designatedPartyOtherDeeasedGender', 'Gender', {
        ...found,
        needed: 'Deceased Gender is required',
      }),
      dateOfDeath: date('designatedPartyOtherTestatorDateOfDeath', 'Date of Death of the Testator', {
        placeholder: 'Date of the Death of the Testator',
        when: isByCertificate,
        needed: 'Date of Death of the Testator is required',
      }),
    },
  });
  return amend(record, { designatedPartyOtherTestatorDateOfDeath: { disabled: undefined } });
}

/** The testator whose will somebody else registers. */
export const deceasedTestator = (): Subform => ({
  id: 'designatedPartyOtherTestatorDetails',
  name: 'Testator Details',
  fields: cascade(
    [PROOF],
    [
      text('designatedPartyOtherTestatorName', 'Name of the Testator', { needed: 'Name of the Testator is required' }),
      select(
        'designatedPartyOtherTestatorGender',
        'Gender',
        { female: 'Female', male: 'Male', other: 'Other' },
        { colSpan: 6, needed: 'Please select the gender' },
      ),
      select(
        'designatedPartyOtherTestatorCategory',
        'Category',
        { general: 'General', sc: 'SC', obc: 'OBC', other: 'Other' },
        { colSpan: 6, needed: 'Please select the category' },
      ),
      select(
        PROOF,
        'Select the mode to provide Death Details',
        {
          'registration-number': 'By providing Death Registration Number',
          certificate: 'By providing Death Certificate',
        },
        { needed: 'Please select the proof of death details' },
      ),
      ...death(),
      file('designatedPartyOtherTestatorUploadDeathCertificate', 'Upload Death Certificate of Testator', {
        when: isByCertificate,
        needed: 'Please upload the Death Certificate of the Testator',
      }),
    ],
  ),
});
