/*
 * Runs the shared form check on the acknowledgement form.
 */
import { checkForm } from '../../testing/check-form.ts';

checkForm('acknowledgement-of-registered-marriage');
