/** Browsers have no secure storage, so this uses local storage. */
export const secrets = {
  isAvailable: false,
  get: async (_name: string): Promise<string | null> => null,
  set: async (_name: string, _value: string) => {},
  remove: async (_name: string) => {},
};
