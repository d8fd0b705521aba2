import { toast } from 'sonner-native';
import { getErrorMessage } from '../server/succeeded.ts';

/** Tells of a failed action: first what failed, then why. */
export const showFailure = (action: string, failure: unknown) =>
  toast.error(action, { description: getErrorMessage(failure) });
