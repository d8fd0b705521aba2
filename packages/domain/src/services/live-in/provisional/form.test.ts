/*
 * Hands the id of the provisional registration form to the shared form check.
 */
import { checkForm } from '../../../testing/check-form.ts';

checkForm('provisional-live-in-registration');
