import { reportUnexpected } from '@/core/api/failures';
import { load, remoteActions, send } from '@/core/api/requests';
import { replace } from '@/core/navigation/actions';
import { inAppPartOf, openGenericURL } from '@/core/navigation/openUrl';
import { openURLLater } from '@/core/navigation/openUrlLater';
import { LocalStorage } from '@/core/storage';
import type { AsyncAction, Thunk } from '@/core/store';
import { successMessages } from '@/core/texts/messages';
import { ToastController } from '@/core/toasts';
import { withSlashes } from '@/state/helpers/requestCases';
import {
  categoryAdverts,
  marketCategories,
  marketingPartners,
  marketingPartnersByCategory,
  searchPartners,
} from '@/state/marketing';
import { formatAdData } from '@/state/shared/marketplace/adverts';
import {
  getAdProducts,
  getMarketingCategories,
  offerAction,
  requestMarketingPartners,
  requestMarketingPartnersByCategories,
  updateLogSearchText,
} from '@/state/shared/marketplace/api';
import { getWhyChooseDovrel } from '@/state/shared/moving/api';
import { postSuggestion } from './api';
import type { Suggestion } from './api';
import { isSearch } from './rules';

export const loadCategories = () => load({ ...marketCategories, isQuiet: true }, getMarketingCategories);

const readAdverts = async (id: string) => formatAdData(await getAdProducts({ place: 'marketplace', id }));

/** Loads the carousel of a category. */
export const loadCategoryAdverts = (id: string) => load({ ...categoryAdverts, isQuiet: true }, readAdverts, id);

const readPartners = async (isSelfCertified: boolean) => {
  // Untargeted offers are better than none.
  const why = await getWhyChooseDovrel().catch(reportUnexpected);
  return requestMarketingPartners({
    section: 'MARKETPLACE',
    userTargetingType: why?.answer || undefined,
    selfCertifiedState: isSelfCertified ? 'SELF_CERT' : 'NONE_SELF_CERT',
  });
};

/** Loads all offers that the back end targets at this renter. */
export const requestPartners = (): AsyncAction => async (dispatch, getState) => {
  const isSelfCertified = Boolean(getState().auth.user.selfCertified);
  const market = await dispatch(load({ ...marketingPartners, isQuiet: true }, readPartners, isSelfCertified));
  LocalStorage.setItem('REQUEST_PARTNER_LIST_DATA', JSON.stringify(market)).catch(reportUnexpected);
};

/** Loads the offers of a category, if one is selected. */
export const requestPartnersByCategory =
  (id?: string): AsyncAction =>
  async (dispatch) => {
    if (!id) return;
    const query = `?category[]=${encodeURIComponent(id)}`;
    await dispatch(
      load({ ...marketingPartnersByCategory, isQuiet: true }, requestMarketingPartnersByCategories, query),
    );
  };

const SEARCH_LOG_DELAY_MS = 1000;
let searchLog: ReturnType<typeof setTimeout> | undefined;

/** Stores the search text, and reports it once the typing pauses, even if the tab has been left by then. */
export const typeSearch =
  (text: string): Thunk =>
  (dispatch, getState) => {
    dispatch(searchPartners(text));
    if (!isSearch(text)) return;
    const renterId = getState().auth.user.id;
    clearTimeout(searchLog);
    searchLog = setTimeout(() => {
      if (getState().auth.user.id !== renterId) return;
      updateLogSearchText({ search: text.toLowerCase() }).catch(reportUnexpected);
    }, SEARCH_LOG_DELAY_MS);
  };

const marketSuggestion = remoteActions(withSlashes('MARKET_SUGGESTION'));

export const postSuggestionCall =
  (suggestion: Suggestion): AsyncAction =>
  async (dispatch) => {
    await dispatch(send(marketSuggestion, postSuggestion, suggestion));
    ToastController.showSuccess({ subTitle: successMessages.suggestionPosted });
  };

/** Opens an offer's link, after reporting `offerKey` if there is one. A failed report doesn't cost the renter the offer. */
export const takeUpOffer =
  (link: string, offerKey?: string | null): AsyncAction =>
  async (dispatch) => {
    if (offerKey) {
      const report = offerAction({ offerKey, actionType: 'OFFER_ACTIONED' }).catch(reportUnexpected);
      const isOtherSite = /^https?:\/\//i.test(link) && inAppPartOf(link) === undefined;
      if (isOtherSite) return openURLLater(report.then(() => link));
      await report;
    }
    return openGenericURL(link, (path) => dispatch(replace(path)));
  };
