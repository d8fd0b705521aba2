import { useSyncExternalStore } from 'react';

const SHOWN_FOR = 5000;

export interface Toast {
  title: string;
  description: string;
  isFailure?: boolean;
}

/** One at a time, or they would cover the screen. */
let shown: Toast | undefined;
const listeners = new Set<() => void>();

function update(toast?: Toast) {
  shown = toast;
  for (const listener of listeners) listener();
}

export const dismissToast = () => update();

export function showToast(toast: Toast) {
  update(toast);
  setTimeout(() => shown === toast && dismissToast(), SHOWN_FOR);
}

/** What a person reads about a failure: the server's own words where it gave some. */
export function getErrorMessage(failure: unknown, fallback = 'Something went wrong. Please try again') {
  const { error } = (failure as { body?: { error?: unknown } } | null)?.body ?? {};
  return typeof error === 'string' ? error : fallback;
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export const useToast = () => useSyncExternalStore(subscribe, () => shown);
