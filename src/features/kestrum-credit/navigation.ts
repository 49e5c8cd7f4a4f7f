/*
 * Gathers the paths and dispatchable moves shared by the setup screens: stepping back to the
 * confirmation, leaving for the Grow tab and starting an activation.
 */
import { goBack, replace } from '@/core/navigation/actions';
import { leaveTo } from '@/core/navigation/leaveTo';
import { path } from '@/core/navigation/match';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import type { Thunk } from '@/core/store';
import { confirmKestrumDetails, updateKCDataResetLocal } from '@/state/kestrumCredit';
import { KESTRUM_CREDIT_FAQ_URL } from '@/state/shared/kestrum/constants';
import { openArticle } from '@/ui/web/openArticle';

export const STATUS = '/kestrum-credit';
export const CONFIRM = '/kestrum-credit/confirm-detail';
export const SEARCH = '/kestrum-credit/search-address';

export const openFaq = () => openArticle(KESTRUM_CREDIT_FAQ_URL, '/kestrum-credit/faq-page');

export const backToConfirm = () => goBack(1, CONFIRM);

export const closeSetup = (): Thunk => (dispatch) => {
  // The reset waits until leaving has succeeded, because the edit and move-in screens redirect to
  // CONFIRM once their stored address is missing. If leaving rejects, nothing is reset.
  void dispatch(leaveTo(GROW_TAB)).then(() => dispatch(updateKCDataResetLocal()));
};

/** Records the renter's tap, and opens the page that sends the activation. */
export const startActivation =
  (addId: string): Thunk =>
  (dispatch) => {
    // Has to come before the navigation: LoadingPage reads the stored id on its first render and
    // redirects to CONFIRM unless it equals the route's `addId`.
    dispatch(confirmKestrumDetails(addId));
    dispatch(replace(path('/kestrum-credit/loading/:addId', { addId })));
  };
