import { useSyncExternalStore } from 'react';
import { getErrorMessage } from '../server/succeeded.ts';

const SHOWN_FOR = 5000;

export interface Toast {
  title: string;
  description: string;
  isFailure?: boolean;
}

let toasts: Toast[] = [];
const listeners = new Set<() => void>();

function update(next: Toast[]) {
  toasts = next;
  for (const listener of listeners) listener();
}

export const dismiss = (toast: Toast) => update(toasts.filter((each) => each !== toast));
export const dismissAll = () => update([]);

export function showToast(toast: Toast) {
  update([...toasts, toast]);
  setTimeout(() => dismiss(toast), SHOWN_FOR);
}

/** Tells of a failed action: first what failed, then why. */
export const showFailure = (action: string, failure: unknown) =>
  showToast({ title: action, description: getErrorMessage(failure), isFailure: true });

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export const useToasts = () => useSyncExternalStore(subscribe, () => toasts);
