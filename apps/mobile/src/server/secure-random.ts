import { getRandomValues } from 'expo-crypto';

// The encryption library takes its randomness from here while it loads. Without it, it would use Math.random.
globalThis.crypto ??= { getRandomValues } as Crypto;
