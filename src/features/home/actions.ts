import { isSilent, showFailure } from '@/core/api/failures';
import { Analytics } from '@/core/services/analytics';
import { SMART_OFFER_BANNER } from '@/core/services/remoteKeys';
import type { AsyncAction } from '@/core/store';
import { ToastController } from '@/core/toasts';
import { getConnections } from '@/state/shared/banks/connections';
import { getFirebaseHomeDGData, getHomeCardDGApi } from '@/state/shared/grow/home';
import { partSettled } from '@/state/home';
import type { HomePart } from '@/state/home';
import { loadAdverts, loadDizLink, loadOffersBan, loadWhyJoined } from '@/state/shared/home/actions';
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

/** Checks whether the renter is linked with the DIZ agencies. Resolves to the error message, or an empty string. */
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

/** Only the first check is awaited, since it decides on the adverts; later ones run with the tabs. */
const waitForDizLink = (): AsyncAction<unknown> => async (dispatch, getState) =>
  typeof getState().home.isDizLinked === 'boolean' ? undefined : dispatch(checkDizLink());

/** Loads what all tabs need, showing cached data until the back end responds. */
export const openTabs = (): AsyncAction => async (dispatch, getState) => {
  const link = dispatch(checkDizLink());
  await dispatch(getDataFromLocalStorage());
  await dispatch(requestGetPassportStatuses(undefined, getState().statuses.passport.leasecardCompleted !== ''));
  const subTitle = await link;
  // If nothing loaded, the screen shows the error itself.
  if (subTitle && !getState().statuses.error) ToastController.showError({ subTitle });
};

let offersCheck: Promise<unknown> | undefined;

/** Checks, each time the home screen opens, whether the renter may see offers. None show until confirmed. */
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

/** The requests that each part needs before the cards below it can render. Unlisted cards need none. */
const loads: { readonly [Part in HomePart]?: readonly (() => AsyncAction<unknown>)[] } = {
  WHY_JOINED: [loadWhyJoined],
  AD_CAROUSEL: [loadAdverts, waitForDizLink],
  SUBS_EXPIRE: [() => getSubscriptionDetail(true, true)],
  GROW_CARD: [getConnections, getHomeCardDGApi, getFirebaseHomeDGData],
  HEARTHWELL: [getFirebaseHomeDGData],
  SMART_OFFER: [() => requestGetOfferBanner(SMART_OFFER_BANNER), () => async () => offersCheck],
  MOVE_IN_CHECKLIST: [getMovingInData, getMovingInBannerData, getMarketingOffers, getSelectedOffers],
};

/** Loads a part's data. Without earlier data, a failure leaves the part with its error. */
export const loadPart =
  (part: HomePart): AsyncAction =>
  async (dispatch) => {
    const results = await Promise.allSettled((loads[part] ?? []).map((load) => dispatch(load())));
    const failures = results.flatMap((result) => (result.status === 'rejected' ? [result.reason as unknown] : []));
    // The renter is being led away from the page, which loads again when they return.
    if (failures.some(isSilent)) return;
    dispatch(partSettled(part, failures.length > 0 ? showFailure(failures[0]) : ''));
  };
