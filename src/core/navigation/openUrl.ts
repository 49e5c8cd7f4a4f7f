import { Linking } from 'react-native';
import { isWeb } from '@/platform/os';
import { currentWebAppUrl } from '../links';

/** Opens an address outside the app: a new browser window, or whatever the phone opens it with. */
export const openURL = (address: string) => {
  if (isWeb) window.open(address, '_blank', 'noopener');
  else void Linking.openURL(address).catch(() => {});
};

/** The address inside the app that a link of the web app stands for, or nothing for any other link. */
export const inAppPartOf = (address: string) => {
  const rest = address.startsWith(currentWebAppUrl) ? address.slice(currentWebAppUrl.length) : undefined;
  return rest === undefined || !/^($|[/?#])/.test(rest) ? undefined : rest || '/';
};

/**
 * Opens an address from content that we don't write: inside the app where it belongs there and `navigate` is given,
 * else outside. What isn't an address, or can't be opened, is left alone.
 */
export const openGenericURL = async (address: unknown, navigate?: (path: string) => void) => {
  if (typeof address !== 'string') return;
  const inside = inAppPartOf(address) ?? (/www\.|http/i.test(address) ? undefined : address);
  if (navigate && inside !== undefined) {
    navigate(inside);
    return;
  }
  // Browsers open a window only at the tap itself, not after a wait.
  if (isWeb || (await Linking.canOpenURL(address).catch(() => false))) openURL(address);
};

/** The bytes that a Base64 text stands for. */
export const base64ToBlob = (text = '', type = 'image/png') =>
  new Blob([Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0))], { type });
