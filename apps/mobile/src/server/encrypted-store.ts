import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** What the key store can't decrypt any more, as after a restore, counts as absent. */
export const readItem = (key: string) => getItemAsync(key).catch(() => null);
export const writeItem = (key: string, value: string) => setItemAsync(key, value);
export const removeItem = (key: string) => deleteItemAsync(key);
