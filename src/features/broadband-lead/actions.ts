import { reportUnexpected } from '@/core/api/failures';
import { send } from '@/core/api/requests';
import { replace } from '@/core/navigation/actions';
import type { AsyncAction, Thunk } from '@/core/store';
import { errors } from '@/core/texts/errors';
import { editUser } from '@/state/shared/session/actions';
import { resetSky, skyLead } from '@/state/sky';
import { submitSkyData } from './api';
import type { Lead } from './api';

const submitOrFail = async (lead: Lead) => {
  const answer = await submitSkyData(lead);
  // oxlint-disable-next-line no-throw-literal
  if (!answer?.status) throw { error: { message: errors.errorBackend } };
  return answer;
};

const clearingLead = {
  ...skyLead,
  success:
    (answer: { status?: unknown }): Thunk =>
    (dispatch) => {
      dispatch(resetSky());
      dispatch(skyLead.success(answer));
    },
};

/** Sends the lead. Only one that the partner has accepted is cleared. */
export const submitSkyDataApi = (lead: Lead) => send(clearingLead, submitOrFail, lead);

/** The number given for the call becomes the profile's. The booking doesn't depend on it, so a failure isn't shown. */
export const savePhone =
  (phone: string): AsyncAction =>
  (dispatch) =>
    dispatch(editUser({ phone }, 'phone')).catch(reportUnexpected);

export const leaveFlow = (): Thunk => (dispatch) => {
  dispatch(resetSky());
  dispatch(replace('/home/services'));
};
