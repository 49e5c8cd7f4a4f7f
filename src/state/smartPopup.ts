import { createReducer } from '@reduxjs/toolkit';
import { load, remoteActions, send } from '@/core/requests';
import { RemoteConfig } from '@/core/services/remoteConfig';
import type { RemoteKey } from '@/core/services/remoteKeys';
import { addCourse, afresh, withSlashes } from './course';
import { postProductReminderStatus } from './marketplace/api';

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

/** Content that can't be read arrives as an empty text. */
type Remote<Content> = Content | '' | null;

export const marketplacePopup = remoteActions<Remote<MarketplacePopupContent>>(
  withSlashes('MARKET_SMART_POPUP_STAUS/GET'),
);
export const offerBanner = remoteActions<Remote<OfferBanner>>(withSlashes('SMART_OFFER_BANNER/GET'));
export const productReminder = remoteActions<{ reminderPopupStatus: boolean; reminderPopupKeys: Remote<object> }>(
  withSlashes('PRODUCT_BANNER_STATUS/GET'),
);
export const productReminderChoice = remoteActions(withSlashes('PRODUCT_BANNER_STATUS/POST'));
export const marketingOptIn = remoteActions<boolean>(withSlashes('MARKET_OPT_POPUP_STAUS/GET'));

type State = {
  isLoading: boolean;
  offerBannerData: Remote<OfferBanner>;
  smartPopupMP: Remote<MarketplacePopupContent>;
  error: string;
  /** Whether the card that offers a reminder shows. */
  reminderPopupStatus: boolean;
  reminderPopupKeys: Remote<object>;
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
  const request = afresh;
  addCourse(on, marketplacePopup, {
    request,
    success: (smartPopupMP) => ({ smartPopupMP, error: '' }),
    failure: () => ({ smartPopupMP: null }),
  });
  addCourse(on, offerBanner, {
    request,
    success: (offerBannerData) => ({ offerBannerData, error: '' }),
    failure: () => ({ offerBannerData: null }),
  });
  addCourse(on, productReminder, {
    request,
    success: ({ reminderPopupStatus, reminderPopupKeys }) => ({ reminderPopupStatus, reminderPopupKeys, error: '' }),
    failure: () => ({ reminderPopupStatus: false, reminderPopupKeys: null }),
  });
  addCourse(on, productReminderChoice, { request, success: () => afresh });
  addCourse(on, marketingOptIn, {
    request,
    success: (marketOptUpStatus) => ({ marketOptUpStatus, error: '' }),
  });
});

/** Asks whether renters may be invited to marketing e-mails. */
export const requestMarketOptPopStatus = (key: RemoteKey) => load(marketingOptIn, RemoteConfig.getBoolean, key);

const readBanner = (key: RemoteKey) => RemoteConfig.getParsedJSON<Remote<OfferBanner>>(key, '');
const readPopup = (key: RemoteKey) => RemoteConfig.getParsedJSON<Remote<MarketplacePopupContent>>(key, '');

/** Reads the banner of the home screen. */
export const requestGetOfferBanner = (key: RemoteKey) => load(offerBanner, readBanner, key);
/** Reads the offer over the details of a tracked rent. */
export const requestMPSmartPopupBanner = (key: RemoteKey) => load(marketplacePopup, readPopup, key);

const readReminders = async (switchKey: RemoteKey, offersKey: RemoteKey) => ({
  reminderPopupStatus: await RemoteConfig.getBoolean(switchKey),
  reminderPopupKeys: await RemoteConfig.getParsedJSON<Remote<object>>(offersKey, ''),
});

/** Asks whether renters may be offered a reminder of a product. */
export const requestProductReminderPopupStatus = (switchKey: RemoteKey, offersKey: RemoteKey) =>
  load(productReminder, readReminders, switchKey, offersKey);

/** Reminds the renter of a product later. */
export const updateProductReminderPopupStatus = ({ product, opted }: { product: string; opted: boolean }) =>
  send(productReminderChoice, postProductReminderStatus, { product, opted });
