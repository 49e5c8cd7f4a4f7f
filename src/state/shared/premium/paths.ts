import { path } from '@/core/navigation/match';

export const PREMIUM_SETUP_PATH = '/dovrel-prem';
export const CREDIT_DASHBOARD_PATH = '/dovrel-prem/cc-details';
export const FINANCE_SCORE_PATH = '/dovrel-prem/cc-details/finance-detail';

/** `tab` is one of `DOVREL_PREMIUM_DASHBOARD`. */
export const creditReportPath = (tab: number) => path('/dovrel-prem/cc-details/dovrel-credit-history/:tab', { tab });
