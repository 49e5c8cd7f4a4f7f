import { reportUnexpected } from '@/core/api/failures';
import { send } from '@/core/api/requests';
import { backTo, push } from '@/core/navigation/actions';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import type { AsyncAction } from '@/core/store';
import { renterAcceptance, renterRemoval } from '@/state/connections';
import { deleteGuarantor } from '@/state/shared/connections/api';
import {
  connectionReview,
  declineConnectionRequest,
  requestGetPassportStatuses,
} from '@/state/shared/statuses/actions';
import { updatePassportState } from '@/state/statuses';
import * as api from './api';

export const acceptRenter = (id: string) => send(renterAcceptance, api.acceptRenter, id);

/** Accepts a renter from the dialog of their request, and opens the Leasecard. */
export const connectRenter =
  (id: string): AsyncAction =>
  async (dispatch) => {
    await dispatch(acceptRenter(id));
    const refresh = () => void dispatch(requestGetPassportStatuses(undefined, true));
    // If marking fails, fresh statuses would bring the request back.
    await dispatch(connectionReview(id)).then(refresh, reportUnexpected);
    dispatch(push(LEASECARD_TAB));
  };

/** Declines a renter over the tabs. */
export const declineRenter =
  (id: string): AsyncAction =>
  (dispatch) =>
    dispatch(declineConnectionRequest(id)).finally(() => dispatch(push('/home')));

/** Declines or disconnects a renter and leads to the list; after the last one, to the Leasecard. */
export const deleteRenter =
  (id: string): AsyncAction =>
  async (dispatch, getState) => {
    const isLast = getState().connections.renters.length === 1;
    await dispatch(send(renterRemoval, deleteGuarantor, id));
    // An unseen request in the statuses would open its dialog again.
    const { passport } = getState().statuses;
    const guaranteedRenters = passport.guaranteedRenters.filter((renter) => renter.id !== id);
    dispatch(updatePassportState({ ...passport, guaranteedRenters }));
    void dispatch(requestGetPassportStatuses(undefined, true));
    dispatch(backTo(isLast ? LEASECARD_TAB : '/connections/renters/list'));
  };
