/*
 * Defines three steps of the will form: the will as a video or document, the supporting papers,
 * and further instructions. Which papers are asked for depends on who registers the will and, for
 * a legatee, on the legatee's type. Each function returns a new subform.
 */
import { all, any, is } from '../../form-kit/conditions.ts';
import { file, image, type Subform, text } from '../../form-kit/fields.ts';
import {
  hasExecutor,
  isFilledIn,
  isRecorded,
  isRegisteredBy,
  isRegisteredByTestator,
  isUploaded,
} from './conditions.ts';

/**
 * Both parts must hold: a legatee registers the will, and their type is one of those given.
 * Without the first part, a type would be enough to ask for the paper.
 */
const registersLegatee = (...types: string[]) => all(isRegisteredBy('legatee'), is('legateeAsAPartyType', ...types));

/** The will itself, where it isn't written in the form. */
export const recordedWill = (): Subform => ({
  id: 'recordWillVideo',
  name: 'Upload/Record Will',
  fields: [
    {
      id: 'recordVideo',
      name: 'Record Video',
      type: 'video-input',
      when: isRecorded,
      durationSeconds: 300,
      needed: 'Please record video',
    },
    file('uploadWrittenWillDocument', 'Upload the Written Document of Will', {
      when: isUploaded,
      needed: 'Please upload the written document',
    }),
  ],
});

/**
 * Being shown and being required are separate here. The registration certificate is shown for an
 * ngo and a non-profit-making-company, but neededWhen names the ngo alone. The testator's photo
 * likewise has a wider when than neededWhen.
 */
export const documents = (): Subform => ({
  id: 'documents',
  name: 'Upload Document',
  fields: [
    image('photoOfTestator', "Testator's Passport Size Photo", {
      when: any(isRegisteredBy('testator'), isFilledIn, isRecorded),
      neededWhen: isRegisteredByTestator,
      needed: 'Photo of Testator is required',
    }),
    image('executorPhoto', "Executor's Passport Size Photo", {
      when: hasExecutor,
      needed: 'Photograph of Executor is required',
    }),
    image('individualLegateePhoto', "Individual Legatee's Passport Size Photo", {
      when: registersLegatee('individual'),
      needed: 'Photograph of Individual Legatee is required',
    }),
    file('trustDeedCopy', 'Copy of Trust Deed', {
      when: registersLegatee('trust'),
      needed: 'Copy of Trust Deed is required',
    }),
    file('registerationCertificateCopy', 'Copy of Registration Certificate', {
      when: registersLegatee('ngo', 'non-profit-making-company'),
      needed: 'Copy of Registration Certificate is required',
      neededWhen: registersLegatee('ngo'),
    }),
    image('authorisedPersonPhoto', "Authorised Person's Passport Size Photo", {
      when: registersLegatee('other-institution-body'),
      needed: 'Photograph of Authorised Person is required',
    }),
  ],
});

/**
 * The placeholder is passed as undefined on purpose of being present: spread over defaults, such a
 * key replaces a value that leaving it out would keep.
 */
export const instructions = (): Subform => ({
  id: 'other-details',
  name: 'Other Details',
  fields: [
    text('anyOtherInstruction', 'Any other instructions regarding the Execution of Will for Executor', {
      placeholder: undefined,
      optional: true,
    }),
  ],
});
