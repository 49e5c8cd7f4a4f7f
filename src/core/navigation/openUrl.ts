import { Linking } from 'react-native';
import { reportUnexpected } from '../api/failures';
import { isWeb } from '@/platform/os';
import { currentWebAppUrl } from '../links';

// URLs come from remote content and push messages; `javascript:`, `intent:` or `file:` would run or read something.
const ALLOWED_SCHEME = /^(https?:\/\/|mailto:|tel:)/i;
const IN_APP_PATH = /^\/(?![/\\])/;

/** The absolute URL to open, or undefined if its scheme isn't allowed. */
export const toExternalUrl = (link: string) => {
  const url = link.trim();
  if (IN_APP_PATH.test(url)) return currentWebAppUrl + url;
  if (/^www\./i.test(url)) return `https://${url}`;
  return ALLOWED_SCHEME.test(url) ? url : undefined;
};

/** Opens a web, mail or phone URL in a new browser window, or with the phone's default handler. Ignores any other. */
export const openURL = (link: string) => {
  const url = toExternalUrl(link);
  if (!url) return;
  if (isWeb) window.open(url, '_blank', 'noopener');
  else Linking.openURL(url).catch(reportUnexpected);
};

/** The in-app path of a web app URL; undefined for any other URL. */
export const inAppPartOf = (url: string) => {
  const rest = url.startsWith(currentWebAppUrl) ? url.slice(currentWebAppUrl.length) : undefined;
  return rest === undefined || !/^($|[/?#])/.test(rest) ? undefined : rest || '/';
};

/**
 * Opens a URL from remote content: in-app if it is ours and `navigate` is given, otherwise externally. Ignores
 * non-strings and URLs that can't be opened.
 */
export const openGenericURL = async (link: unknown, navigate?: (path: string) => void) => {
  if (typeof link !== 'string') return;
  const isPath = IN_APP_PATH.test(link) || !/^\s*[/\\]|:|www\./i.test(link);
  const inside = inAppPartOf(link) ?? (isPath ? link : undefined);
  if (navigate && inside !== undefined) {
    navigate(inside);
    return;
  }
  const url = toExternalUrl(link);
  // Browsers block a window opened after an `await`.
  if (url && (isWeb || (await Linking.canOpenURL(url).catch(reportUnexpected)))) openURL(url);
};

export const base64ToBlob = (text?: string | null, type = 'image/png') =>
  new Blob([Uint8Array.from(atob(text ?? ''), (letter) => letter.charCodeAt(0))], { type });
