import { Linking } from 'react-native';
import { reportUnexpected } from '../api/failures';
import { isWeb } from '@/platform/os';
import { currentWebAppUrl } from '../links';

/** Opens a URL externally: in a new browser window, or with the phone's default handler. */
export const openURL = (address: string) => {
  if (isWeb) window.open(address, '_blank', 'noopener');
  else Linking.openURL(address).catch(reportUnexpected);
};

/** The in-app path of a web app URL; undefined for any other URL. */
export const inAppPartOf = (address: string) => {
  const rest = address.startsWith(currentWebAppUrl) ? address.slice(currentWebAppUrl.length) : undefined;
  return rest === undefined || !/^($|[/?#])/.test(rest) ? undefined : rest || '/';
};

/**
 * Opens a URL from remote content: in-app if it is ours and `navigate` is given, otherwise externally. Ignores
 * non-strings and URLs that can't be opened.
 */
export const openGenericURL = async (address: unknown, navigate?: (path: string) => void) => {
  if (typeof address !== 'string') return;
  const inside = inAppPartOf(address) ?? (/www\.|http/i.test(address) ? undefined : address);
  if (navigate && inside !== undefined) {
    navigate(inside);
    return;
  }
  // Browsers block a window opened after an `await`.
  if (isWeb || (await Linking.canOpenURL(address).catch(() => false))) openURL(address);
};

export const base64ToBlob = (text?: string | null, type = 'image/png') =>
  new Blob([Uint8Array.from(atob(text ?? ''), (letter) => letter.charCodeAt(0))], { type });
