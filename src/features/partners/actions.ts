import { reportUnexpected } from '@/core/api/failures';
import { isDuplicate, send } from '@/core/api/requests';
import { push } from '@/core/navigation/actions';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import type { AsyncAction, Thunk } from '@/core/store';
import { ToastController } from '@/core/toasts';
import { permissionAcceptance, permissionRefusal } from '@/state/partners';
import { countAnswer } from '@/state/shared/connections/status';
import { requestPermissionRequests } from '@/state/shared/partners/actions';
import { updatePublicLeasecardStatus } from '@/state/shared/publicLeasecard/actions';
import { requestGetPassportStatuses } from '@/state/shared/statuses/actions';
import { acceptPermission, declinePermission } from './api';
import { permissionRequest as texts } from './texts';

// The reload corrects the count if it didn't include this request, so that a waiting agent isn't hidden.
const updatePendingCount: Thunk = (dispatch) => {
  dispatch(countAnswer);
  void dispatch(requestGetPassportStatuses(undefined, true));
};

const accept = (requestId: string, _isLinkEnabled?: boolean) => acceptPermission({ requestId });

/**
 * Grants a request. The caller reloads the list. The dialog passes its choice for the public link, so that `send` doesn't
 * take a later grant from the list, which has no such choice, for an equal call and drop the dialog's.
 */
export const requestAcceptPermissionRequest =
  (requestId: string, isLinkEnabled?: boolean): AsyncAction =>
  async (dispatch) => {
    await dispatch(send(permissionAcceptance, accept, requestId, isLinkEnabled));
    dispatch(updatePendingCount);
  };

/** Also after an outage or an expired session: the link may still be public against the renter's wish. */
const warnLinkUnchanged = (failure: unknown) => {
  if (!isDuplicate(failure)) ToastController.showError({ title: texts.linkUnchanged });
};

/** Grants a request from its dialog, and then sets the public link as chosen there, if that feature is on. */
export const connectPartner =
  (requestId: string, isLinkEnabled: boolean, nextPath?: string): AsyncAction =>
  async (dispatch, getState) => {
    await dispatch(requestAcceptPermissionRequest(requestId, isLinkEnabled));
    if (getState().systemSettings.publicLeasecardFeatureEnabled) {
      dispatch(updatePublicLeasecardStatus(isLinkEnabled)).catch(warnLinkUnchanged);
    }
    dispatch(requestPermissionRequests()).catch(reportUnexpected);
    if (nextPath) dispatch(push(nextPath));
  };

/** Refuses a pending request or withdraws a granted one, then opens the Leasecard. */
export const requestDeclinePermissionRequest =
  (requestId: string): AsyncAction =>
  async (dispatch) => {
    await dispatch(send(permissionRefusal, declinePermission, { requestId }));
    dispatch(requestPermissionRequests()).catch(reportUnexpected);
    dispatch(updatePendingCount);
    dispatch(push(LEASECARD_TAB));
  };
