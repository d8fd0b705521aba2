/*
 * Hands the live-in termination form's id to the shared check.
 */
import { checkForm } from '../../../testing/check-form.ts';

checkForm('application-termination-of-live-in-relationship');
