import { failureWith, isUnanswered, statusOf } from '@/core/api/failures';
import { load, send } from '@/core/api/requests';
import { addressToString } from '@/core/domain/formatAddress';
import { makeFullName } from '@/core/domain/fullName';
import { SubmissionError } from '@/core/forms/forms';
import type { FormErrors } from '@/core/forms/forms';
import { Analytics } from '@/core/services/analytics';
import type { AsyncAction, Thunk } from '@/core/store';
import { ToastController } from '@/core/toasts';
import * as employer from '@/state/employerReference';
import * as landlord from '@/state/landlordReference';
import { setInitialDocuments } from '@/state/fileUpload';
import { clearFileUpload, leaveFileUpload } from '@/state/shared/files/actions';
import { getUploadedData } from '@/state/shared/files/selectors';
import { isInterruption } from '@/state/shared/session/interruption';
import { sliceOf } from '../kind';
import type { Kind } from '../kind';
import { withFieldErrors } from '../withFieldErrors';
import { prepareDataForSubmit, validateAnswer } from './answers';
import type { AnswerValues } from './answers';
import * as api from './api';
import { formFieldsIncomplete, shared, tokenError } from './texts';
import { forgetAnswer, unsentAnswer } from './unsentAnswers';

const kinds = {
  employer: {
    request: employer.employerReferenceByToken,
    submission: employer.employerReferenceSubmission,
    rejection: employer.employerReferenceRejection,
    successEvent: 'refereeFormEmployeeSuccess',
    errorEvent: 'refereeFormEmployeeError_',
  },
  landlord: {
    request: landlord.landlordReferenceByToken,
    submission: landlord.landlordReferenceSubmission,
    rejection: landlord.landlordReferenceRejection,
    successEvent: 'refereeFormLandlordSuccess',
    errorEvent: 'refereeFormLandlordError',
  },
};

const fetchRequest = async (kind: Kind, token: string) => {
  const { id, user, companyName, address } = await api.getReferenceByToken(kind, token).catch((failure: unknown) => {
    if (statusOf(failure) !== 404) throw failure;
    forgetAnswer(kind, token);
    // A 404 would replace the thanks, should the page read its data again after the answer.
    throw failureWith(tokenError, 410);
  });
  const username = { ...user, middleName: user.middleName ?? '', fullName: makeFullName(user) };
  const fullAddress = addressToString(address ?? {});
  return { token, data: { id, username, company: companyName ?? '', address: { ...address, fullAddress } } };
};

export const getDataForReferenceByToken =
  (kind: Kind, token: string): AsyncAction =>
  async (dispatch, getState) => {
    const isOpen = getState()[sliceOf[kind]].token === token;
    // Files that were uploaded for anything else must not become part of this reference.
    if (!isOpen) dispatch(clearFileUpload());
    await dispatch(load({ ...kinds[kind].request, isQuiet: true }, fetchRequest, kind, token));
    if (!isOpen) dispatch(setInitialDocuments(unsentAnswer(kind, token)?.documents ?? []));
  };

/** Ends the form, unless the app has taken the page away and will bring it back. */
export const leaveAnswer =
  (kind: Kind, token: string): Thunk =>
  (dispatch, getState) => {
    if (!isInterruption(getState())) forgetAnswer(kind, token);
    dispatch(leaveFileUpload());
  };

/** A referee has nowhere to check whether an answer has arrived. */
const explainLoss = (failure: unknown) => {
  throw isUnanswered(failure) ? failureWith(shared.connectionLost) : failure;
};

export const submitReference =
  (kind: Kind, values: AnswerValues): AsyncAction =>
  async (dispatch, getState) => {
    const { fileUpload, [sliceOf[kind]]: slice } = getState();
    const { messages, isRequired } = validateAnswer(kind, values, slice.data.username.firstName);
    const fields = Object.keys(messages);
    if (fields.length > 0) {
      if (isRequired) ToastController.showError({ title: formFieldsIncomplete });
      // The fields only: their messages hold the renter's name.
      const flags = isRequired ? [...fields, 'isRequired'] : fields;
      void Analytics.logEvent(kinds[kind].errorEvent, Object.fromEntries(flags.map((field) => [field, true])));
      throw new SubmissionError<AnswerValues>(messages as FormErrors<AnswerValues>);
    }
    const answer = prepareDataForSubmit(kind, values, getUploadedData(fileUpload).uploadedResponses);
    const confirm = (body: api.Signed<api.Answer>) =>
      withFieldErrors(dispatch, api.confirmReference(kind, slice.data.id, body).catch(explainLoss));
    await dispatch(send(kinds[kind].submission, confirm, { ...answer, token: slice.token }));
    forgetAnswer(kind, slice.token);
    void Analytics.logEvent(kinds[kind].successEvent);
  };

export const rejectReferenceSubmitting =
  (kind: Kind, refusal: api.Refusal): AsyncAction =>
  async (dispatch, getState) => {
    const { data, token } = getState()[sliceOf[kind]];
    const reject = (body: api.Signed<api.Refusal>) =>
      withFieldErrors(dispatch, api.rejectReference(kind, data.id, body).catch(explainLoss));
    await dispatch(send(kinds[kind].rejection, reject, { ...refusal, token }));
    forgetAnswer(kind, token);
  };
