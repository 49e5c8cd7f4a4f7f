import { push } from '@/core/navigation/actions';
import type { AsyncAction } from '@/core/store';
import { requestAddressById } from '@/state/shared/addresses/actions';
import { requestCreditCheckSubmit } from '@/state/shared/credit/actions';
import { hasUnseenCheck } from '@/state/shared/credit/sentCheck';
import { checkUKMonthValidity } from './shared/rules';

/** Loads the address to edit, unless the search has just handed it back. */
export const openAddress =
  (id: string): AsyncAction =>
  async (dispatch, getState) => {
    if (id && getState().addressHistory.address.id !== id) await dispatch(requestAddressById(id));
  };

/**
 * Sends the credit check if the renter has an attempt left and has lived in the UK long enough. A check that is running
 * or hasn't been seen is shown instead.
 */
export const startCreditCheck =
  (requiredMonths: number): AsyncAction =>
  async (dispatch, getState) => {
    const { addressHistory, creditCheck } = getState();
    if (creditCheck.isSubmitting || (await dispatch(hasUnseenCheck()))) {
      dispatch(push('/credit-check/submit'));
    } else if (creditCheck.isLimitReached) {
      dispatch(push('/credit-check/failed/LIMITS'));
    } else if (checkUKMonthValidity(requiredMonths, addressHistory.addresses)) {
      void dispatch(requestCreditCheckSubmit());
      dispatch(push('/credit-check/submit'));
    } else {
      dispatch(push('/credit-check/non-uk'));
    }
  };
