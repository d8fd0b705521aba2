import { all, any, is } from '../../form-kit/conditions.ts';

/** How a will is registered. */
export const isFilledIn = is('registrationType', 'filling-out-a-detailed-form');
export const isUploaded = is('registrationType', 'uploading-a-signed-copy-of-handwritten');
export const isRecorded = is('registrationType', 'recording-a-self-video-stating');

/** Only an uploaded will can be registered by somebody else than the testator, who has died then. */
export const isRegisteredBy = (...parties: string[]) => is('whoIsRegisteringTheWill', ...parties);
export const isUploadedBy = (...parties: string[]) => all(isUploaded, isRegisteredBy(...parties));
export const isRegisteredByTestator = any(isFilledIn, isRecorded, isUploadedBy('testator'));
export const isRegisteredByAnother = isRegisteredBy('executor', 'legatee', 'other');

/** An executor who registers the will need not be asked whether there is one. */
export const hasExecutor = any(all(isFilledIn, is('anyExecutorForWill', 'yes')), isUploadedBy('executor'));

export const isResident = is('whetherTestatorResidentOfVeldoria', 'yes');
