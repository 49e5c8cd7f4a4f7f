import { failureWith, showFailure, silentError, statusOf } from '@/core/api/failures';
import { poll } from '@/core/api/poll';
import { send } from '@/core/api/requests';
import { currentWebAppUrl, redirectToStripeURL } from '@/core/links';
import { push, replace } from '@/core/navigation/actions';
import { navigationCount } from '@/core/navigation/router';
import type { AsyncAction } from '@/core/store';
import { checkoutUrl, openCheckout } from '@/features/checkout/shared/openCheckout';
import { isInAppWebView } from '@/platform/appWebView';
import { isNative } from '@/platform/os';
import { selectPaymentType } from '@/state/dfiInviteToRent';
import { getTenancyAgreementWithQuote } from '@/state/shared/deposit/api';
import { readLoginData } from '@/state/shared/session/loginData';
import { setPaymentData, setTokenToStore, stripeCheckoutStart } from '@/state/stripe';
import type { DepositType } from '@/state/types/tenancyRecords';
import { postPathToApp } from '@/features/checkout/shared/handOff';
import { getCurrentTenantUserInfo, getSessionId } from './api';
import { canceledPath, processingPath, stillProcessingPath } from './paths';
import { outcomePathOf, pathBeforePayment, setPaymentType } from './rules';
import { paymentErrors } from './texts';

const CHECK_INTERVAL_MS = 1000;
const CHECK_TIMEOUT_MS = 10_000;

const refuse = (message: string): never => {
  throw failureWith(message);
};

/** The agreement that a payment would go to. Refuses if the renter is looking at another. */
const getPayableAgreement = async (shownId?: string) => {
  const { tenancyId, depositType, tenantUser } = (await getTenancyAgreementWithQuote())?.tenancyAgreement ?? {};
  if (!tenancyId) return refuse(paymentErrors.noAgreement);
  if (shownId !== undefined && shownId !== tenancyId) return refuse(paymentErrors.otherAgreement);
  return { id: tenancyId, depositType, paymentStatus: tenantUser?.paymentStatus };
};

/**
 * Browser only: leaves for the hosted checkout, unless the deposit is already paid, or a link has skipped the invitation.
 * The phone app opens its web view once the invitation is accepted.
 */
export const stripeCheckout =
  (kind: DepositType | null, shownId?: string, isAccepted = isInAppWebView(), signal?: AbortSignal): AsyncAction =>
  (dispatch) => {
    const checkOut = async (page: number) => {
      const { id, paymentStatus } = await getPayableAgreement(shownId);
      if (signal?.aborted) return;
      const instead = pathBeforePayment(id, paymentStatus, isAccepted);
      if (instead) {
        postPathToApp(instead);
        dispatch(replace(instead));
        return;
      }
      const sessionId = await getSessionId(id, {
        paymentType: setPaymentType(kind),
        redirectUri: currentWebAppUrl + processingPath(id),
        cancelRedirectUri: currentWebAppUrl + canceledPath(id),
      });
      if (page === navigationCount() && !signal?.aborted) await dispatch(openCheckout(checkoutUrl(sessionId)));
    };
    // Ends at once when it is called off, so that it can be started again.
    const calledOff = new Promise<void>((resolve) => signal?.addEventListener('abort', () => resolve()));
    const start = (page: number) => Promise.race([checkOut(page), calledOff]);
    // Only the call from the current page opens the checkout, so it must not wait for an earlier page's.
    return dispatch(send(stripeCheckoutStart, start, navigationCount()));
  };

/** The web view doesn't learn which agreement was on screen, so the phone compares them before it hands over. */
const startHandOff =
  (shownId: string, signal?: AbortSignal): AsyncAction =>
  async (dispatch) => {
    const { id, depositType, paymentStatus } = await getPayableAgreement(shownId);
    if (signal?.aborted) return;
    if (depositType) dispatch(selectPaymentType(depositType));
    const instead = pathBeforePayment(id, paymentStatus, true);
    dispatch(instead ? replace(instead) : push(redirectToStripeURL));
  };

/** Pays for an invitation that the renter has just accepted. */
export const startPayment = (id: string, kind: DepositType | null = null, signal?: AbortSignal) =>
  isNative ? startHandOff(id, signal) : stripeCheckout(kind, id, true, signal);

export const retryPayment = (id: string) => (isNative ? startHandOff(id) : stripeCheckout(null, id));

/**
 * Browser only: leaves the page of a declined payment if none was, since a link can open it. Fails if the deposit can no
 * longer be paid.
 */
export const checkIsDeclined =
  (shownId: string): AsyncAction =>
  async (dispatch) => {
    const { id, paymentStatus } = await getPayableAgreement(shownId);
    const instead = pathBeforePayment(id, paymentStatus);
    if (instead) dispatch(replace(instead));
  };

export const tokenToStore = (): AsyncAction => async (dispatch) => {
  const session = await readLoginData();
  if (!session?.token) return refuse(paymentErrors.noSession);
  const success = String(session.success) === 'true';
  dispatch(setTokenToStore({ token: session.token, expires: Number(session.expires), success }));
};

/**
 * Checks the payment for ten seconds at most, and resolves to the page that follows. There is none if this account doesn't
 * have the agreement.
 */
export const followPayment =
  (id: string, signal: AbortSignal): AsyncAction<string | undefined> =>
  async (dispatch) => {
    dispatch(setPaymentData(null));
    const checkStatus = () =>
      getCurrentTenantUserInfo(id).catch((failure: unknown) => {
        // A silent failure ends the poll.
        if (statusOf(failure) === 404) throw silentError('This account has no such agreement', 404);
        if (!signal.aborted) showFailure(failure);
        throw failure;
      });
    const check = poll(checkStatus, CHECK_INTERVAL_MS, {
      immediate: true,
      timeout: CHECK_TIMEOUT_MS,
      toleratedFailures: Infinity,
      onResult: (result) => dispatch(setPaymentData(result)),
      signal,
    });
    try {
      const payment = await check.untilOrTimeout((result) => outcomePathOf(id, result) !== undefined);
      return (payment && outcomePathOf(id, payment)) ?? stillProcessingPath(id);
    } catch (failure) {
      if (statusOf(failure) === 404) return undefined;
      throw failure;
    }
  };
