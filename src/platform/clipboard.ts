import { setStringAsync } from 'expo-clipboard';

export const Clipboard = {
  /** Fails where the browser doesn't let us. */
  copyToClipboard: async (text: string) => {
    if (!(await setStringAsync(text))) throw new Error('The clipboard took nothing');
  },
};
