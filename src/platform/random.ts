import * as Crypto from 'expo-crypto';

// Phones' engines have no source of strong random bytes of their own; whoever asks finds the browsers' one.
const scope = globalThis as { crypto?: Partial<Crypto> };
scope.crypto ??= {};
scope.crypto.getRandomValues ??= Crypto.getRandomValues as Crypto['getRandomValues'];
