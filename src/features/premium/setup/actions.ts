import { reportUnexpected, silentError, statusOf } from '@/core/api/failures';
import { inBackground, load, send } from '@/core/api/requests';
import { replace } from '@/core/navigation/actions';
import { leaveTo } from '@/core/navigation/leaveTo';
import { navigationCount } from '@/core/navigation/router';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import type { AsyncAction, Thunk } from '@/core/store';
import { addressMatches, clearCCData, premiumCreditCheck, premiumStatus } from '@/state/dovrelPremium';
import { getSubscriptionDetail } from '@/state/shared/plans/actions';
import { isPremium } from '@/state/shared/plans/selectors';
import { getDovrelPremStatusApi } from '@/state/shared/premium/actions';
import { getPremiumStatus } from '@/state/shared/premium/api';
import type { PremiumStatus } from '@/state/types/premiumRecords';
import { postAddresses, postCreditCheck } from '../api';
import type { AddressesBody } from '../api';
import { REJECT_PATH, toAddressesBody, toDay } from './rules';

export const loadSetup = (): AsyncAction => async (dispatch, getState) => {
  await dispatch(getSubscriptionDetail());
  if (isPremium(getState())) await dispatch(getDovrelPremStatusApi());
};

export const closeSetup = (): Thunk => (dispatch) => {
  void dispatch(leaveTo(GROW_TAB)).then(() => dispatch(clearCCData()));
};

/** Rejects silently if the renter has left meanwhile, so that no check follows behind their back. */
const whileOnPage = async <Result>(work: Promise<Result>) => {
  const page = navigationCount();
  const result = await work;
  if (page !== navigationCount()) throw silentError('The page was left');
  return result;
};

const readStatus = () => load(inBackground(premiumStatus), getPremiumStatus);

/** The status, to learn whether a check whose response was lost has gone through. */
export const recoverStatus = (): AsyncAction<PremiumStatus> => (dispatch) => whileOnPage(dispatch(readStatus()));

/** The address history as the agency knows it: one candidate for each match of the current address. */
export const findMatches = (): AsyncAction<AddressesBody[]> => async (dispatch, getState) => {
  const history = toAddressesBody(getState().addressHistory.addresses);
  const found = await whileOnPage(dispatch(send({ ...addressMatches, isQuiet: true }, postAddresses, history)));
  const { startDate } = history.currentAddress;
  return (found.currentAddress ?? []).map((match) => ({
    currentAddress: { ...match, startDate },
    previousAddresses: found.previousAddresses ?? [],
  }));
};

/** Resolves with the score. A refusal opens its page and resolves with nothing; any other failure rejects. */
export const runCreditCheck =
  (addresses: AddressesBody): AsyncAction<{ creditScore: number } | undefined> =>
  async (dispatch, getState) => {
    const { firstName, middleName, lastName, dateOfBirth, phone, nationality } = getState().auth.user;
    const person = { firstName, middleName, lastName, dateOfBirth: toDay(dateOfBirth), phone, nationality };
    try {
      const remote = { ...premiumCreditCheck, isQuiet: true };
      const result = await dispatch(send(remote, postCreditCheck, { ...person, ...addresses }));
      // The check has passed whether or not this works.
      await dispatch(readStatus()).catch(reportUnexpected);
      return result;
    } catch (failure) {
      if (statusOf(failure) !== 400 && statusOf(failure) !== 500) throw failure;
      dispatch(replace(REJECT_PATH));
      return undefined;
    }
  };
