/*
 * Adapts the will's subforms for instructions, the recorded will and the documents by handing
 * revised the changes for each field id. The text of the codicil has no counterpart there, so
 * codicilText builds its two subforms, for an upload and for typed text, from scratch.
 */
import { all, any, is, not } from '../../form-kit/conditions.ts';
import { file, type Subform, text } from '../../form-kit/fields.ts';
import { isRecorded, isRegisteredBy } from '../will/conditions.ts';
import * as will from '../will/documents.ts';
import { isCodicilBy } from './conditions.ts';
import { revised } from './revised.ts';

export const instructions = (): Subform =>
  revised(will.instructions(), {
    anyOtherInstruction: {
      name: 'Any other Instructions regarding the Execution of Will for Executor',
      placeholder: 'Any other Instructions',
    },
  });

export const recordedWill = (): Subform =>
  revised(will.recordedWill(), {
    recordVideo: { durationSeconds: 180 },
    uploadWrittenWillDocument: { name: 'Upload the Written Document of your Will' },
  });

/**
 * Makes an upload of a photo field. The const assertion keeps the type as the literal 'file',
 * where a plain object would widen it to string.
 */
const photo = (name: string) => ({ name, type: 'file', fileDescription: undefined }) as const;

/**
 * For the executor's photo, being shown and being required are separate matters. With a recorded
 * will it is shown, but it is optional when a legatee registers the codicil and required when the
 * executor does.
 */
export const documents = (): Subform =>
  revised(will.documents(), {
    photoOfTestator: photo('Photo of Testator'),
    executorPhoto: {
      ...photo('Photograph of Executor'),
      when: any(isRegisteredBy('executor'), isRecorded),
      // A recorded will may name none.
      optional: not(any(isRegisteredBy('executor'), isCodicilBy('executor'))),
    },
    individualLegateePhoto: photo('Photograph of Individual Legatee'),
    registerationCertificateCopy: { when: all(isRegisteredBy('legatee'), is('legateeAsAPartyType', 'ngo')) },
    authorisedPersonPhoto: photo('Photograph of Authorised Person'),
  });

/** The codicil itself, in the chosen format. */
export const codicilText = (): Subform[] => [
  {
    id: 'uploadCodocil',
    name: 'Upload the Codocil',
    fields: [file('uploadWrittenCodocilDocument', 'Upload the Written Document of your Codocil')],
  },
  {
    id: 'detailedCodocil',
    name: 'Provide the details of Codocil',
    fields: [text('provideDetailedCodocil', 'Provide Detailed Codocil')],
  },
];
