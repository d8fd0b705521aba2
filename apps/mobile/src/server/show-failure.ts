import { getErrorMessage, showToast } from '../kit/toast.ts';
import { SessionOver } from './current-session.ts';

/** Tells of a failed action: first what failed, then why. Whose session is over isn't there any more to be told. */
export function showFailure(action: string, failure: unknown) {
  if (failure instanceof SessionOver) return;
  showToast({ title: action, description: getErrorMessage(failure), isFailure: true });
}
