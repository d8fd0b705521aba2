import { createFormUpdationConfig } from '../../form-model/create.ts';
import { marriageForm } from '../marriage/form.ts';
import { editableIds } from '../marriage/index.ts';
import { acknowledgement } from './variant.ts';

export const marriageAcknowledgementFormConfig = marriageForm(acknowledgement);
export const marriageAcknowledgementSchema = marriageAcknowledgementFormConfig.validationSchema;
export const marriageAcknowledgementUpdationFormConfig = createFormUpdationConfig(
  marriageAcknowledgementFormConfig,
  editableIds,
);
