import { path } from '@/core/navigation/match';
import type { ComingFrom, FlowStart, FlowType, PlanOnSale } from './constants';

/** The plan chooser, with `plan` selected. */
export const planListPath = (start: FlowStart, kind: FlowType, plan: PlanOnSale) =>
  path('/rent-track/rt-plan-list/:start/:kind/:plan', { start, kind, plan });

/** The billing page of `plan`. */
export const billPath = (start: FlowStart, kind: FlowType, plan: PlanOnSale, from?: ComingFrom) =>
  path('/rent-track/rt-probill/:start/:kind/:plan', { start, kind, plan }) + (from ? `/${from}` : '');

/* Where the hosted checkout returns to. Requests put the web app's URL in front. */

const processing = '/rent-track/payment-processing'; // not a route

/** For a first plan and for an upgrade. The request appends the plan code and the frequency. */
export const paymentSuccessUrl = `${processing}/NORMAL`;
export const upgradePaymentSuccessUrl = `${processing}/UPGRADE`;
export const paymentCanceledUrl = '/home/dovrel-grow/'; // not a route: the Grow tab, with the slash that the back end is sent
export const paymentFromSettingsCanceledUrl = planListPath('SETTINGS', 'UPGRADE', 'STD');
/** For a change of card. The request appends "/CURRENT/NONE". */
export const updatePaymentDetailSuccessUrl = `${processing}/UPDATE`;
export const updatePaymentDetailCanceledUrl = '/account/subscription';
