/**
 * Keeps items in localStorage; being async, a storage error becomes a rejection.
 */
export const readItem = async (key: string) => localStorage.getItem(key);
export const writeItem = async (key: string, value: string) => localStorage.setItem(key, value);
export const removeItem = async (key: string) => localStorage.removeItem(key);
