/*
 * Exposes the marriage registration form's config and a second config for corrections, which is
 * derived by calling the first one and passing on its result.
 */
import { once } from '../../form-kit/once.ts';
import { serviceForm } from '../../form-kit/service-form.ts';
import { correctionOf } from './correction.ts';
import { marriageForm } from './form.ts';
import { registration } from './variant.ts';

export const marriageRegistrationFormConfig = serviceForm(() => marriageForm(registration()));

export const marriageRegistrationUpdationFormConfig = once(() => correctionOf(marriageRegistrationFormConfig()));
