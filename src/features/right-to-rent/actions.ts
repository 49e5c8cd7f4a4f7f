import { ExpectedError } from '@/core/api/failures';
import { load, send } from '@/core/api/requests';
import { requireUnchanged } from '@/core/api/requireUnchanged';
import { destroyForm, selectFieldValue } from '@/core/forms/forms';
import { backTo, push } from '@/core/navigation/actions';
import { path } from '@/core/navigation/match';
import type { AsyncAction, Thunk } from '@/core/store';
import { errors } from '@/core/texts/errors';
import * as slice from '@/state/rightToRent';
import { clearFileUpload } from '@/state/shared/files/actions';
import { areAllFilesLoaded } from '@/state/shared/files/selectors';
import * as api from '@/state/shared/rightToRent/api';
import { isInterruption } from '@/state/shared/session/interruption';
import { furtherEvidenceForm, moveRequest, otherEvidenceForm, toSubmission, typeOfProofOf } from './rules';
import type { DocumentValues, ListName } from './rules';
import { overview } from './texts';

const OVERVIEW = '/right-to-rent/overview';

export const requestRequests = () => load({ ...slice.rightToRentRequests, isQuiet: true }, api.getRequests);

/** Pages show a failure themselves. What keeps its page, such as a pull to refresh, needs the toast. */
export const requestCurrentRequestState =
  (withToast = false): AsyncAction<unknown> =>
  (dispatch, getState) =>
    dispatch(
      load({ ...slice.currentRequestState, isQuiet: !withToast }, api.getCurrentRequestState, getState().auth.user.id),
    );

export const loadRightToRent = (): AsyncAction<unknown> => (dispatch) =>
  Promise.all([dispatch(requestRequests()), dispatch(requestCurrentRequestState())]);

type Answer = { id: string; prevState: ListName };

const answerWith =
  (remote: typeof slice.rightToRentAcceptance, request: typeof api.accept, to: ListName) =>
  ({ id, prevState }: Answer): AsyncAction<unknown> =>
  (dispatch, getState) => {
    const answer = async (requestId: string) => {
      await request({ requestId });
      return moveRequest(getState().rightToRent.requests, requestId, prevState, to);
    };
    return dispatch(send(remote, answer, id));
  };

export const acceptRtr = answerWith(slice.rightToRentAcceptance, api.accept, 'active');
export const declineRtr = answerWith(slice.rightToRentRefusal, api.decline, 'declined');

/** A new check ends the present one, which the renter may have passed on another device. */
const requireSameCheck = () =>
  requireUnchanged(
    () => requestCurrentRequestState(true),
    ({ rightToRent }) => rightToRent.currentRequest?.status === 'VERIFIED',
    OVERVIEW,
  );

/** The vendor start button's first step. */
export const obtainIdent =
  ({ mode, scenario }: { mode: string; scenario?: string }): AsyncAction<unknown> =>
  async (dispatch, getState) => {
    await dispatch(requireSameCheck());
    const userId = getState().auth.user.id;
    return mode === 'TEST' ? api.obtainIdentTest({ scenario, userId }) : api.obtainIdent(userId);
  };

export const reuseEarlierCheck =
  (idnowVerificationId?: string): AsyncAction =>
  async (dispatch, getState) => {
    await dispatch(requireSameCheck());
    await api.obtainIdentByVerificationId({ idnowVerificationId, userId: getState().auth.user.id });
    dispatch(backTo(OVERVIEW));
  };

/** The upload list is shared with other features: what one proof leaves there must not be sent with another. */
const discardEvidence = (): Thunk => (dispatch) => {
  dispatch(clearFileUpload());
  dispatch(destroyForm(otherEvidenceForm));
};

/** The overview starts without uploads, except those of its own form, which is restored after an outage. */
export const discardOtherEvidence = (): Thunk => (dispatch, getState) => {
  const own = selectFieldValue(getState(), furtherEvidenceForm, 'docRefIds') ?? [];
  const isOwn = getState().fileUpload.data.every(({ responseData = '' }) => own.includes(responseData));
  if (!isOwn) dispatch(clearFileUpload());
  dispatch(destroyForm(otherEvidenceForm));
};

/** Evidence that is being gathered survives a visit to the documents area or the walkthrough, and an outage. */
export const leaveRightToRent = (): Thunk => (dispatch, getState) => {
  dispatch(slice.clearRightToRent());
  const { pathname } = getState().router.location;
  if (!isInterruption(getState()) && !/^\/(documents|education)(\/|$)/.test(pathname)) dispatch(discardEvidence());
};

const createManualVerification = async (body: api.NewManualVerification, userId: string) => {
  await api.createManualVerification(body);
  return api.getCurrentRequestState(userId);
};

/** Opens the evidence page only once the new check exists, or the evidence would go to the former one. */
export const requestCreateManualVerification =
  (evidenceType: string): AsyncAction =>
  async (dispatch, getState) => {
    const body = { typeOfProof: typeOfProofOf(evidenceType) };
    await dispatch(requireSameCheck());
    dispatch(discardEvidence());
    await dispatch(send(slice.manualVerification, createManualVerification, body, getState().auth.user.id));
    dispatch(push(path('/right-to-rent/manual/:evidenceType', { evidenceType })));
  };

export const verifyManuallyRtr = (body: api.ShareCode) => send(slice.shareCodeVerification, api.verifyManually, body);

export const verifyRtrDocuments =
  (values: DocumentValues): AsyncAction =>
  async (dispatch, getState) => {
    const { rightToRent, fileUpload } = getState();
    const check = rightToRent.currentRequest;
    if (!check) throw new ExpectedError(errors.errorBackend);
    // The button waits for uploads, but Enter in a field submits too.
    if (!areAllFilesLoaded(fileUpload)) throw new ExpectedError(overview.stillUploading);
    await dispatch(
      send(slice.documentsVerification, api.verifyDocs, toSubmission(check, values), getState().auth.user.id),
    );
  };
