/** Without `expo-clipboard`, whose web module also reads HTML and pictures. */
export const Clipboard = { copyToClipboard: async (text: string) => navigator.clipboard.writeText(text) };
