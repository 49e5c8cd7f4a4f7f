import { stripeUrl } from '@/core/config';
import { push } from '@/core/navigation/actions';
import { path } from '@/core/navigation/match';
import type { AsyncAction } from '@/core/store';
import { leaveApp } from '@/platform/leaveApp';
import { isWeb } from '@/platform/os';

/** Stands for "#" while a checkout's token is a route segment. */
export const HASH_REPLACEMENT = '|hash|';

/** The last segment of a checkout's URL, in the form that a route can carry. */
export const getStripeToken = (url: string) => url.slice(url.lastIndexOf('/') + 1).replace('#', HASH_REPLACEMENT);

/** The hosted checkout of a session id, or of a route's token. Anyone can link to that route, so it stays one segment. */
export const checkoutUrl = (token: string) =>
  stripeUrl + token.replace(HASH_REPLACEMENT, '#').replace(/[/\\]/g, (slash) => encodeURIComponent(slash));

/**
 * Hands the renter to the hosted checkout, and rejects if it can't. The browser leaves the app and returns by a full
 * load, so store what you need first; await it to keep the pay button busy. Phones open `phoneRoute`, whose screen
 * renders a `HostedPage` of `checkoutUrl(token)`.
 */
export const openCheckout =
  (url: string | null | undefined, phoneRoute?: `${string}/:token`): AsyncAction =>
  async (dispatch) => {
    const token = getStripeToken(url ?? '');
    if (!url || !token) throw new Error('The checkout has no URL');
    if (isWeb) await leaveApp(url);
    else if (phoneRoute) dispatch(push(path(phoneRoute as '/:token', { token })));
    else throw new Error('This checkout opens only in the browser');
  };
