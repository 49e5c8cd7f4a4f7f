import * as SecureStore from 'expo-secure-store';

/** The phone's own safe, for short texts only: it holds 2 KB each. */
export const secrets = {
  isAvailable: true,
  get: (name: string) => SecureStore.getItemAsync(name),
  set: (name: string, value: string) => SecureStore.setItemAsync(name, value),
  remove: (name: string) => SecureStore.deleteItemAsync(name),
};
