import { useEffect, useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import type { LoadState } from '@/core/api/useLoad';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useOnMount } from '@/core/useOnMount';
import { getConnections } from '@/state/shared/banks/connections';
import { getSubscriptionDetail, getSubscriptionListApi } from '@/state/shared/plans/actions';
import { isPremium } from '@/state/shared/plans/selectors';
import { getFhiDataAPIRh } from '@/state/shared/premium/actions';
import { getMissedRentPaymentRequest } from '@/state/shared/tracking/dashboard';
import { loadKestrumCredit, loadPremiumStatus, loadRoundup, loadTabConfig, loadTracking, preload } from '../actions';

/** Starts every request of the tab at once, rather than card by card. Each fails and is retried on its own. */
export const useTabLoads = () => {
  const dispatch = useAppDispatch();
  const hasPremium = useAppSelector(isPremium);
  const loads = {
    plan: useLoad(getSubscriptionDetail, true),
    banks: useLoad(getConnections),
    finance: useLoad(getFhiDataAPIRh),
    products: useLoad(getSubscriptionListApi, 'NORMAL'),
    config: useLoad(loadTabConfig),
    tracking: useLoad(loadTracking),
    missed: useLoad(getMissedRentPaymentRequest),
    kestrumCredit: useLoad(loadKestrumCredit),
    status: useLoad(loadPremiumStatus, hasPremium),
    roundup: useLoad(loadRoundup, hasPremium),
  };
  useOnMount(() => dispatch(preload()));
  return loads;
};

export type TabLoads = ReturnType<typeof useTabLoads>;
export type CardProps = { loads: TabLoads };

export const hasLoaded = ({ isLoading, error }: LoadState) => !isLoading && !error;

/** How long one slow request may hold up the other cards. */
const PATIENCE_MS = 4000;

/** The cards' heights depend on their data, so they appear together. Once true it stays so: a retry affects one card. */
export const useIsSettled = (loads: TabLoads) => {
  const [isSettled, setSettled] = useState(false);
  if (!isSettled && Object.values(loads).every(({ isLoading }) => !isLoading)) setSettled(true);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return isSettled;
};
