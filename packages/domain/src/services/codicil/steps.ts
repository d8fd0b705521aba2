/*
 * Lays out the pages of the codicil's form in order: the previous registration, a declaration,
 * pages borrowed from the will, the codicil itself, witnesses and documents. Conditions on the
 * registering party, on how the will was registered and on the chosen format decide which of them
 * show.
 */
import { all, any, is } from '../../form-kit/conditions.ts';
import { ids } from '../../form-kit/ids.ts';
import type { Step } from '../../form-kit/service-form.ts';
import { isFilledIn, isRecorded, isUploaded } from '../will/conditions.ts';
import { steps as stepsOfWill } from '../will/steps.ts';
import { isCodicilBy } from './conditions.ts';

/** They share their id, and at most one of them shows. */
const declaration = (party: string, name: string): Step => ({
  id: 'details-of-decleration-for-codocil',
  name: `Details of ${name} Declaration`,
  description: `Provide the Declaration of ${name} for the Registration of Codocil`,
  subforms: ['details-of-decleration-for-codocil'],
  when: isCodicilBy(party),
});

/**
 * Serves as a filter only: the pages keep the order and the conditions they have in the will's
 * steps, not the order of this list. An id that the will doesn't have is passed over silently.
 */
const FROM_WILL = ids`
  testator-details designated-testator-details executor-details details-of-legatees
  details-of-legatees-for-filling-form authorized-person-details-for-filling-form
  immovable-estate movable-estate others-estate`;

/**
 * The upload and the detailed page hang on one answer, so they can't both show: 'hand-written'
 * opens the first and 'all-details' the second. Changing the registering party clears that answer
 * and so closes both.
 */
export const steps = (): Step[] => [
  {
    id: 'previous-registration-details',
    name: 'Details of Codocil Registration',
    subforms: ['previous-registration-details'],
  },
  declaration('testator', 'Testator'),
  declaration('executor', 'Executor'),
  declaration('legatee', 'Legatee'),
  declaration('other', 'Any Other Authorized Person'),
  ...stepsOfWill().filter(({ id }) => FROM_WILL.includes(id)),
  { id: 'other-details', name: 'Other Details', description: '', subforms: ['other-details'], when: isFilledIn },
  {
    id: 'recordTheVideo',
    name: 'Upload / Record Will',
    description: '',
    subforms: ['recordWillVideo'],
    when: all(any(isUploaded, isRecorded), isCodicilBy('testator')),
  },
  {
    id: 'uploadCodocil',
    name: 'Upload the Codocil',
    description: '',
    subforms: ['uploadCodocil'],
    when: is('formatToRegisterCodocil', 'hand-written'),
  },
  {
    id: 'detailedCodocil',
    name: 'Provide detailed Codocil',
    description: '',
    subforms: ['detailedCodocil'],
    when: is('formatToRegisterCodocil', 'all-details'),
  },
  { id: 'details-of-witness', name: 'Details Of Witness', subforms: ['details-of-witness'] },
  { id: 'documents', name: 'Documents', description: 'Description', subforms: ['documents'] },
];
