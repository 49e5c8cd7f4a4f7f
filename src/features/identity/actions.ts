/*
 * Takes a renter through a vendor identity session and back. The start opens a session on the
 * server, stores a marker saying which flow asked for it, and hands over to the vendor. On return
 * finishVendorSession reads that marker, runs the flow's closing request and opens its next
 * screen. The stored marker is the only link between the two halves, because in the browser the
 * app is unloaded in between. The remaining actions load verifications or link an earlier one.
 */
import { isSilent, reportUnexpected, showFailure } from '@/core/api/failures';
import { load, send } from '@/core/api/requests';
import { backTo, replace } from '@/core/navigation/actions';
import { IdnowAutoident } from '@/core/services/IdnowAutoident';
import { reportCrash } from '@/core/services/reportCrash';
import { LocalStorage } from '@/core/storage';
import type { AsyncAction } from '@/core/store';
import { isNative } from '@/platform/os';
import { currentVerification, verificationsList, verificationStart } from '@/state/idnowVerification';
import { getCurrentRequestState, notifyVerificationFlowFinished } from '@/state/shared/rightToRent/api';
import * as api from './api';
import { MODES, REDIRECTS } from './session';
import type { SessionOptions } from './session';

export const requestCurrentVerification = () => load(currentVerification, api.getCurrentVerification);
export const requestVerificationsList = () => load(verificationsList, api.getVerificationsList);

export type StartOptions = {
  redirect: keyof typeof REDIRECTS;
  /** Awaited before the session is opened. Its failure stops the start. */
  beforeStartAsyncAction?: ((options: SessionOptions) => Promise<unknown>) | null;
};

/**
 * The steps depend on their order: each one that fails stops those after it. A rejected first step
 * therefore leaves no session and no marker, and the vendor is opened only once the marker is
 * stored.
 */
const runSession = async ({ beforeStartAsyncAction, redirect, mode, scenario }: StartOptions & SessionOptions) => {
  await beforeStartAsyncAction?.({ mode, scenario });
  const isTest = mode === MODES.TEST;
  const session = await (isTest ? api.startTestVerification({ scenario }) : api.startVerification());
  // Awaited, because the browser is about to unload the app.
  await LocalStorage.setItem('redirectFromIdnow', REDIRECTS[redirect] ?? 'home');
  // Test mode applies if it was chosen here or if the server marks the session so: mode LIVE with
  // metadata.testMode true still starts as a test.
  await IdnowAutoident.startIdent(session.identId ?? '', { isTestMode: isTest || session.metadata?.testMode });
  return session;
};

export const requestStartVerification =
  (options: StartOptions & SessionOptions): AsyncAction =>
  async (dispatch) => {
    // A rejection leaves the thunk here, so a failed start stays on its screen and reaches the
    // caller.
    await dispatch(send(verificationStart, runSession, options));
    // In the browser the vendor's page opens the return screen itself.
    if (isNative) dispatch(replace('/redirect-from-idnow'));
  };

/**
 * A flow without finish has nothing to send after the vendor's page and only moves on to next.
 */
type Flow = { name: string; finish?: (userId: string) => Promise<unknown>; next: string };

/**
 * Keyed by the stored marker values, not by the names of REDIRECTS. Null is allowed as a key
 * because storage gives null when there is no marker; that finds no flow and ends at /home.
 */
const flows = new Map<string | null, Flow>([
  [REDIRECTS.CREDIT_CHECK, { name: 'credit check', next: '/dovrel-prem/cc-id-confirmation' }],
  [
    REDIRECTS.IDENTITY_VERIFICATION,
    {
      name: 'identity verification',
      // Asks for the current verification first, since the marker says which flow it was but not
      // which session.
      finish: async () =>
        api.updateIdentityVerification({ idnowVerificationId: (await api.getCurrentVerification()).id }),
      next: '/identity-verification/overview',
    },
  ],
  [
    REDIRECTS.RIGHT_TO_RENT,
    {
      name: 'right to rent',
      finish: async (userId) => notifyVerificationFlowFinished((await getCurrentRequestState(userId)).id),
      next: '/right-to-rent/overview',
    },
  ],
]);

/**
 * Handles its own failure and so never rejects. A storage error after a successful finish can't
 * send the renter into the failure branch.
 */
const forgetMarker = () => LocalStorage.removeItem('redirectFromIdnow').catch(reportUnexpected);

/** Finishes the flow that started the vendor session, and moves on. */
export const finishVendorSession =
  (userId: string): AsyncAction =>
  async (dispatch) => {
    // The storage reports its own failures.
    const flow = flows.get(await LocalStorage.getItem('redirectFromIdnow').catch(() => null));
    try {
      // Runs before the marker is removed. If it fails silently, the marker is still there and the
      // next visit to the return screen tries the same flow again.
      await flow?.finish?.(userId);
      await forgetMarker();
      dispatch(replace(flow?.next ?? '/home'));
    } catch (error) {
      // After an outage or an expired session the renter comes back here, to finish it then.
      if (isSilent(error)) return;
      // Any other failure gives the flow up. With the marker gone, a later visit to the return
      // screen finds no flow and goes to /home instead of repeating the failed request.
      await forgetMarker();
      void reportCrash({ error, errorInfo: `[RedirectFromIdnow]: Failed to redirect from ${flow?.name}`, userId });
      showFailure(error);
      dispatch(replace('/home'));
    }
  };

export const linkEarlierCheck =
  (idnowVerificationId?: string): AsyncAction =>
  async (dispatch) => {
    // Awaited, so the overview opens only after the link is saved. A rejection goes to the caller
    // and the renter stays on the current screen.
    await api.updateIdentityVerification({ idnowVerificationId });
    dispatch(backTo('/identity-verification/overview'));
  };
