import { load, send } from '@/core/api/requests';
import { RemoteConfig } from '@/core/services/remoteConfig';
import type { RemoteKey } from '@/core/services/remoteKeys';
import { postProductReminderStatus } from '../marketplace/api';
import * as slice from '@/state/smartPopup';
import type { MarketplacePopupContent, OfferBanner, RemoteContent } from '@/state/smartPopup';

/** Asks whether renters may be invited to marketing e-mails. */
export const requestMarketOptPopStatus = (key: RemoteKey) => load(slice.marketingOptIn, RemoteConfig.getBoolean, key);

const readBanner = (key: RemoteKey) => RemoteConfig.getParsedJSON<RemoteContent<OfferBanner>>(key, '');
const readPopup = (key: RemoteKey) => RemoteConfig.getParsedJSON<RemoteContent<MarketplacePopupContent>>(key, '');

/** Reads the banner of the home screen. */
export const requestGetOfferBanner = (key: RemoteKey) => load(slice.offerBanner, readBanner, key);
/** Reads the offer over the details of a tracked rent. */
export const requestMPSmartPopupBanner = (key: RemoteKey) => load(slice.marketplacePopup, readPopup, key);

const readReminders = async (switchKey: RemoteKey, offersKey: RemoteKey) => ({
  reminderPopupStatus: await RemoteConfig.getBoolean(switchKey),
  reminderPopupKeys: await RemoteConfig.getParsedJSON<RemoteContent<object>>(offersKey, ''),
});

/** Asks whether renters may be offered a reminder of a product. */
export const requestProductReminderPopupStatus = (switchKey: RemoteKey, offersKey: RemoteKey) =>
  load(slice.productReminder, readReminders, switchKey, offersKey);

/** Reminds the renter of a product later. */
export const updateProductReminderPopupStatus = ({ product, opted }: { product: string; opted: boolean }) =>
  send(slice.productReminderChoice, postProductReminderStatus, { product, opted });
