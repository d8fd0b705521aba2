/*
 * Asks about the testator when somebody else registers the will: name, gender and category, then
 * the proof of death. `death` first builds the question of how the death is proved, and hands it
 * to the shared `deathRecord` block, whose fields it then rewords. The choice between registration
 * number and certificate decides which of these fields apply.
 */
import { type DeathIds, deathRecord } from '../../form-kit/blocks/death-record.ts';
import { chosenIn } from '../../form-kit/conditions.ts';
import { type Field, type Subform, select, text } from '../../form-kit/fields.ts';
import { amend } from '../../form-kit/revise.ts';

/**
 * `registrationDate` does not hold a date of registration here: it is amended below into the date
 * of death that is entered along with a certificate. `deathDate` is a separate answer with its own
 * message.
 */
const ids: DeathIds = {
  number: 'designatedPartyOtherDeathRegNumber',
  button: 'designatedPartyOtherActionButton',
  name: 'designatedPartyOtherDeceasedName',
  spouse: 'designatedPartyOtherSpouseName',
  deathDate: 'designatedPartyOtherDateOfDeath',
  age: 'designatedPartyOtherDeceasedAge',
  gender: 'designatedPartyOtherDeeasedGender',
  registrationDate: 'designatedPartyOtherTestatorDateOfDeath',
  upload: 'designatedPartyOtherTestatorUploadDeathCertificate',
};

function death(): Field[] {
  const mode = select(
    'designatedPartyOtherDeathProofSelection',
    'Select the mode to provide Death Details',
    { 'registration-number': 'By providing Death Registration Number', certificate: 'By providing Death Certificate' },
    { needed: 'Please select the proof of death details' },
  );
  // Conditions are taken by position, one per option of `mode`. The certificate is the second
  // option, so swapping the two would silently turn this into the condition for the registration
  // number.
  const [, isByCertificate] = chosenIn(mode);
  // Keys set to `undefined` are written out on purpose, because a key that is left out keeps the
  // block's own setting. For the date of death this lifts the fixed width and the disabled state,
  // so that it can be typed in. Its `when` and `neededWhen` are the same condition, which means it
  // is never demanded while hidden.
  return amend(deathRecord({ mode, ids, deceased: 'Testator' }), ids, {
    number: {
      name: 'Death Registration Number',
      placeholder: 'Death Registration Number',
      needed: 'Death Registration Certificate Number is required',
    },
    name: { needed: 'Deceased Name is required' },
    spouse: { needed: 'Spouse Name is required' },
    deathDate: { needed: 'Deceased Date of Death is required' },
    age: { needed: 'Deceased Age is required' },
    gender: { needed: 'Deceased Gender is required' },
    registrationDate: {
      name: 'Date of Death of the Testator',
      type: 'date',
      placeholder: 'Date of the Death of the Testator',
      when: isByCertificate,
      neededWhen: isByCertificate,
      colSpan: undefined,
      disabled: undefined,
      needed: 'Date of Death of the Testator is required',
    },
    upload: { needed: 'Please upload the Death Certificate of the Testator' },
  });
}

/** The testator whose will somebody else registers. */
export const deceasedTestator = (): Subform => ({
  id: 'designatedPartyOtherTestatorDetails',
  name: 'Testator Details',
  fields: [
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
    ...death(),
  ],
});
