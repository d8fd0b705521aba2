import { getRandomValues } from 'expo-crypto';

// The encryption library takes its randomness from here while it loads; without it, it would use Math.random.
Object.assign(globalThis, { crypto: { ...globalThis.crypto, getRandomValues } });
