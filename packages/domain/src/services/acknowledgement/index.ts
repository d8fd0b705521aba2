/*
 * Hands the acknowledgement variant to the marriage form to get the form itself, and derives the
 * correction form from that finished configuration.
 */
import { once } from '../../form-kit/once.ts';
import { serviceForm } from '../../form-kit/service-form.ts';
import { correctionOf } from '../marriage/correction.ts';
import { marriageForm } from '../marriage/form.ts';
import { acknowledgement } from './variant.ts';

export const marriageAcknowledgementFormConfig = serviceForm(() => marriageForm(acknowledgement()));

export const marriageAcknowledgementUpdationFormConfig = once(() => correctionOf(marriageAcknowledgementFormConfig()));
