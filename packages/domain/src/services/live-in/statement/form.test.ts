/*
 * Puts the live-in statement, by its slug, through the shared form check.
 */
import { checkForm } from '../../../testing/check-form.ts';

checkForm('application-for-live-in-relationship');
