import * as Crypto from 'expo-crypto';

// Hermes has no `crypto.getRandomValues`, so polyfill it.
const scope = globalThis as { crypto?: Partial<Crypto> };
scope.crypto ??= {};
scope.crypto.getRandomValues ??= Crypto.getRandomValues as Crypto['getRandomValues'];
