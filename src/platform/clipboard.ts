import { setStringAsync } from 'expo-clipboard';

export const Clipboard = {
  /** Rejects if the browser denies clipboard access. */
  copyToClipboard: async (text: string) => {
    if (!(await setStringAsync(text))) throw new Error('The clipboard took nothing');
  },
};
