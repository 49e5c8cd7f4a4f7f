import { ExpectedError, silentError } from '@/core/api/failures';
import { poll } from '@/core/api/poll';
import { inBackground, load, send } from '@/core/api/requests';
import { navigationCount } from '@/core/navigation/router';
import type { AsyncAction } from '@/core/store';
import {
  creditInsights,
  creditReport,
  creditScoreSimulatorData,
  financeScore,
  financeScoreStart,
  premiumStatus,
} from '@/state/dovrelPremium';
import {
  getCreditReport,
  getFinanceScore,
  getInsights,
  getPremiumStatus,
  getSimulator,
  startFinanceScore,
} from './api';

export const getDovrelPremStatusApi = () => load(premiumStatus, getPremiumStatus);
export const getDpDashboardData = () => load(creditReport, getCreditReport);
export const getInsightsAPI = () => load(creditInsights, getInsights);
export const getCreditScoreSimulatorAPI = () => load(creditScoreSimulatorData, getSimulator);

/** Reads the finance score once, whatever its status. */
export const getFhiDataAPIRh = () => load(financeScore, getFinanceScore);

const postFhiDataAPI = () => send(inBackground(financeScoreStart), startFinanceScore);

const POLL_INTERVAL_MS = 5000;
const POLL_TIMEOUT_MS = 15 * 60_000;

/**
 * Polls until the finance score is ready, and starts its calculation once if there is none. Every response lands in
 * `fhiData`, and `isLoading` stays unset. It ends with its page, and rejects without a toast: run it with `useLoad`.
 */
export const getFhiDataAPI = (): AsyncAction => async (dispatch) => {
  const page = navigationCount();
  const read = () => dispatch(load(inBackground(financeScore), getFinanceScore));
  const isMissing = async () => {
    const polling = poll(read, POLL_INTERVAL_MS, { immediate: true, timeout: POLL_TIMEOUT_MS });
    const { status } = await polling.until((result) => result.status !== 'in_progress');
    return status === 'no_customer';
  };

  if (!(await isMissing())) return;
  await dispatch(postFhiDataAPI());
  if (page !== navigationCount()) throw silentError('The page was left');
  if (await isMissing()) throw new ExpectedError('The finance score calculation did not start');
};
