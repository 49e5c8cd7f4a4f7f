import { replace } from '@/core/navigation/actions';
import { forgetOldSteps } from '@/core/storage';
import type { AsyncAction, RootState } from '@/core/store';
import * as setup from '@/state/shared/tracking/shortSetup';
import { loadShortSetupTransactions } from '@/state/shared/tracking/transactions';
import { giveConsent, resetFlowData, updateSelectedAccount } from '@/state/simplifiedRT';

const hasConsent = ({ simplifiedRT }: RootState) => simplifiedRT.hasConsented || simplifiedRT.tAndCStatus;

/** The setup ends by recording consent, so a link must not skip the page that asks for it. */
export const requireConsent = (): AsyncAction => async (dispatch, getState) => {
  if (!hasConsent(getState())) await dispatch(setup.getShortSetupTerms());
  if (!hasConsent(getState())) dispatch(replace('/simplified-rt/terms-condition'));
};

/** The bank steps need the address and the rent, which a restart leaves only on the device. */
export const requireRent = (): AsyncAction => async (dispatch, getState) => {
  // The renter may have moved since. A tab that was left open still has the former home in its store.
  if (await forgetOldSteps()) dispatch(resetFlowData());
  await dispatch(setup.restoreDataInStore());
  const { selectedAddress, rentData } = getState().simplifiedRT;
  // The rent can only have been stored after the consent page.
  if (selectedAddress && rentData) dispatch(giveConsent());
  else dispatch(replace('/simplified-rt'));
};

export const loadCandidates =
  (connectionId: string, page = 1): AsyncAction =>
  (dispatch, getState) => {
    const { rentData } = getState().simplifiedRT;
    dispatch(updateSelectedAccount(connectionId));
    const search = { connectionId, amount: Number(rentData?.amount), paymentDay: Number(rentData?.paymentDay) };
    return dispatch(loadShortSetupTransactions(search, page));
  };

/** Forgets a finished setup's answers, so that going back can't track the same rent again. */
export const forgetSetup = (): AsyncAction => (dispatch) => {
  dispatch(resetFlowData());
  return dispatch(setup.resetRentData());
};
