import { replace } from '@/core/navigation/actions';
import type { AsyncAction, Thunk } from '@/core/store';
import { getCC, getCCLimits } from '@/state/shared/credit/actions';
import { loadPassportStatuses } from '@/state/shared/statuses/actions';
import { getRedirectPathAndModalTranslations } from '@/state/shared/statuses/nextStep';

/** The statuses, which carry the outcome, and whether a retry is allowed. */
export const loadOutcome =
  (withLimits: boolean): AsyncAction =>
  async (dispatch) => {
    await Promise.all([dispatch(loadPassportStatuses(true)), withLimits && dispatch(getCCLimits())]);
  };

export const loadOverview = (): AsyncAction => async (dispatch) => {
  await Promise.all([dispatch(getCC()), dispatch(getCCLimits())]);
};

const modal = {};

/** Leaves for the Leasecard's next open section. */
export const goToNextStep =
  (query = ''): Thunk =>
  (dispatch, getState) => {
    const { statuses, router } = getState();
    const { path } = getRedirectPathAndModalTranslations({ statuses, modal, currentPath: router.location.pathname });
    dispatch(replace(path + query));
  };

export const continueLeasecard = () => goToNextStep('?goHome=true');
