import { showFailure } from '@/core/api/failures';
import { Analytics } from '@/core/services/analytics';
import { SMART_OFFER_BANNER } from '@/core/services/remoteKeys';
import type { AsyncAction } from '@/core/store';
import { ToastController } from '@/core/toasts';
import type { HomeCardType } from '@/core/domain/whyJoined';
import { getConnections } from '@/state/shared/banks/connections';
import { getFirebaseHomeDGData, getHomeCardDGApi } from '@/state/shared/grow/home';
import { cardReady } from '@/state/home';
import { loadAdverts, loadDizLink, loadOffersBan } from '@/state/shared/home/actions';
import {
  getMarketingOffers,
  getMovingInBannerData,
  getMovingInData,
  getSelectedOffers,
} from '@/state/shared/moving/checklist';
import { getSubscriptionDetail } from '@/state/shared/plans/actions';
import { requestGetOfferBanner } from '@/state/shared/smartPopup/actions';
import { getDataFromLocalStorage, requestGetPassportStatuses } from '@/state/shared/statuses/actions';

let linkCheck: Promise<string> | undefined;

/**
 * Asks whether the renter is linked with the DIZ agencies; until an answer comes they count as not linked. Gives the
 * message of a failure, or an empty text.
 */
const checkDizLink = (): AsyncAction<string> => (dispatch) => {
  const check = async () => {
    try {
      await dispatch(loadDizLink());
      return '';
    } catch (failure) {
      return showFailure(failure);
    } finally {
      linkCheck = undefined;
    }
  };
  linkCheck ??= check();
  return linkCheck;
};

/** The first answer decides about the adverts; later ones come with the tabs. */
const waitForDizLink = (): AsyncAction<unknown> => async (dispatch, getState) =>
  getState().home.isDizLinked === null ? dispatch(checkDizLink()) : undefined;

/** Loads what all tabs need. What the device remembers shows until the back end answers. */
export const openTabs = (): AsyncAction => async (dispatch, getState) => {
  const link = dispatch(checkDizLink());
  await dispatch(getDataFromLocalStorage());
  await dispatch(requestGetPassportStatuses(undefined, getState().statuses.passport.leasecardCompleted !== ''));
  const subTitle = await link;
  // Where nothing could be loaded at all, the screen says so itself.
  if (subTitle && !getState().statuses.error) ToastController.showError({ subTitle });
};

let offersCheck: Promise<unknown> | undefined;

/** Asks whether the renter may see offers, once each time that the home screen opens. Until the back end says so they see none. */
export const checkOffers = (): AsyncAction<unknown> => (dispatch, getState) => {
  const { pathname } = getState().router.location;
  const check = async () => {
    const { forbidProductOffers } = await dispatch(loadOffersBan());
    void Analytics.logEvent('forbidProductOffers', {
      forbidProductOffers,
      pathname: pathname === '/home' ? pathname : '/home/product-reminder/:productSlugs',
    });
  };
  offersCheck = check();
  return offersCheck;
};

/** What a card needs before those below it can take their places. One that isn't here has all it needs. */
const loads: { readonly [Type in HomeCardType]?: readonly (() => AsyncAction<unknown>)[] } = {
  AD_CAROUSEL: [loadAdverts, waitForDizLink],
  SUBS_EXPIRE: [() => getSubscriptionDetail(true, true)],
  GROW_CARD: [getConnections, getHomeCardDGApi, getFirebaseHomeDGData],
  HEARTHWELL: [getFirebaseHomeDGData],
  SMART_OFFER: [() => requestGetOfferBanner(SMART_OFFER_BANNER), () => async () => offersCheck],
  MOVE_IN_CHECKLIST: [getMovingInData, getMovingInBannerData, getMarketingOffers, getSelectedOffers],
};

/** Loads what a card shows. It is ready then, also when that failed: most cards then draw nothing. */
export const loadCard =
  (type: HomeCardType): AsyncAction =>
  async (dispatch) => {
    await Promise.allSettled((loads[type] ?? []).map((load) => dispatch(load())));
    dispatch(cardReady(type));
  };
