import * as SecureStore from 'expo-secure-store';

/** The phone's secure storage, limited to 2 KB per value. */
export const secrets = {
  isAvailable: true,
  get: (name: string) => SecureStore.getItemAsync(name),
  set: (name: string, value: string) => SecureStore.setItemAsync(name, value),
  remove: (name: string) => SecureStore.deleteItemAsync(name),
};
