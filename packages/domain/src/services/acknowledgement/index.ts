import { once } from '../../form-kit/once.ts';
import { serviceForm } from '../../form-kit/service-form.ts';
import { createFormUpdationConfig } from '../../form-model/create.ts';
import { marriageForm } from '../marriage/form.ts';
import { editableIds } from '../marriage/index.ts';
import { acknowledgement } from './variant.ts';

export const marriageAcknowledgementFormConfig = serviceForm(() => marriageForm(acknowledgement()));

export const marriageAcknowledgementUpdationFormConfig = once(() =>
  createFormUpdationConfig(marriageAcknowledgementFormConfig(), editableIds),
);
