import { useEffect, useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import type { LoadState } from '@/core/api/useLoad';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useOnMount } from '@/core/useOnMount';
import { getConnections } from '@/state/shared/banks/connections';
import { useTabLoad } from '@/state/shared/home/useTabLoad';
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
    plan: useTabLoad('plan', useLoad(getSubscriptionDetail, true)),
    banks: useTabLoad('banks', useLoad(getConnections)),
    finance: useTabLoad('finance', useLoad(getFhiDataAPIRh)),
    products: useTabLoad('products', useLoad(getSubscriptionListApi, 'NORMAL')),
    config: useTabLoad('config', useLoad(loadTabConfig)),
    tracking: useTabLoad('tracking', useLoad(loadTracking)),
    missed: useTabLoad('missed', useLoad(getMissedRentPaymentRequest)),
    kestrumCredit: useTabLoad('kestrumCredit', useLoad(loadKestrumCredit)),
    status: useTabLoad('status', useLoad(loadPremiumStatus, hasPremium), hasPremium),
    roundup: useTabLoad('roundup', useLoad(loadRoundup, hasPremium), hasPremium),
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
