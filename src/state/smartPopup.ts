/*
 * Holds the promotional content and prompts that the app fetches: two banners, a product reminder
 * and a marketing opt-in status. Each set of remote actions declares the payload it carries, and
 * the reducer pairs it with handlers that return just the fields to change. All sets share one
 * state, so a new request on any of them also applies `clearError` to the `error` they have in
 * common.
 */
import { createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { addRequestCases, clearError, withSlashes } from './helpers/requestCases';

type Banner = { isActive?: boolean; bannerImageMobile?: string; bannerImageWeb?: string };

/** The banner of the home screen. */
export type OfferBanner = Banner & { offerIdentifier?: string; productId?: string; promoId?: string };

/** The offer over the details of a tracked rent. */
export type MarketplacePopupContent = Banner & {
  heading?: string;
  offAmount?: string;
  content?: string;
  buttonText?: string;
  path?: string;
};

/** Unparsable content arrives as an empty string. */
export type RemoteContent<Content> = Content | '' | null;

export const marketplacePopup = remoteActions<RemoteContent<MarketplacePopupContent>>(
  withSlashes('MARKET_SMART_POPUP_STAUS/GET'),
);
export const offerBanner = remoteActions<RemoteContent<OfferBanner>>(withSlashes('SMART_OFFER_BANNER/GET'));
export const productReminder = remoteActions<{
  reminderPopupStatus: boolean;
  reminderPopupKeys: RemoteContent<object>;
}>(withSlashes('PRODUCT_BANNER_STATUS/GET'));
export const productReminderChoice = remoteActions(withSlashes('PRODUCT_BANNER_STATUS/POST'));
export const marketingOptIn = remoteActions<boolean>(withSlashes('MARKET_OPT_POPUP_STAUS/GET'));

type State = {
  isLoading: boolean;
  /**
   * `null` before the first load and after a failed one, `''` when the content couldn't be parsed.
   * Both are falsy, so one truthiness test covers them.
   */
  offerBannerData: RemoteContent<OfferBanner>;
  smartPopupMP: RemoteContent<MarketplacePopupContent>;
  error: string;
  /** Whether the card that offers a reminder shows. */
  reminderPopupStatus: boolean;
  reminderPopupKeys: RemoteContent<object>;
  marketOptUpStatus: boolean;
};

const initialState: State = {
  isLoading: false,
  offerBannerData: null,
  smartPopupMP: null,
  error: '',
  reminderPopupStatus: false,
  reminderPopupKeys: null,
  marketOptUpStatus: false,
};

export const smartPopup = createReducer(initialState, (on) => {
  // One object serves as the request handler of all five sets. It leaves the content alone, so a
  // banner stays in the state while it is fetched again.
  const request = clearError;
  addRequestCases(on, marketplacePopup, {
    request,
    success: (smartPopupMP) => ({ smartPopupMP, error: '' }),
    // Drops what an earlier load brought, so that an outdated offer doesn't outlive a failed
    // refresh.
    failure: () => ({ smartPopupMP: null }),
  });
  addRequestCases(on, offerBanner, {
    request,
    success: (offerBannerData) => ({ offerBannerData, error: '' }),
    failure: () => ({ offerBannerData: null }),
  });
  addRequestCases(on, productReminder, {
    request,
    success: ({ reminderPopupStatus, reminderPopupKeys }) => ({ reminderPopupStatus, reminderPopupKeys, error: '' }),
    failure: () => ({ reminderPopupStatus: false, reminderPopupKeys: null }),
  });
  // The answer's payload is ignored: `reminderPopupStatus` and `reminderPopupKeys` keep their
  // values until `productReminder` loads again.
  addRequestCases(on, productReminderChoice, { request, success: () => clearError });
  // Has no failure handler, unlike the loads above, so nothing given here resets
  // `marketOptUpStatus` when the request fails.
  addRequestCases(on, marketingOptIn, {
    request,
    success: (marketOptUpStatus) => ({ marketOptUpStatus, error: '' }),
  });
});
