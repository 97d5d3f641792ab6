import { getRandomValues } from 'expo-crypto';

/** The database and the speech client draw their ids from it. */
globalThis.crypto ??= { getRandomValues } as Crypto;
