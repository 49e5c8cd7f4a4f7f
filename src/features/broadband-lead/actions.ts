import { failureWith, reportUnexpected } from '@/core/api/failures';
import { send } from '@/core/api/requests';
import { backTo } from '@/core/navigation/actions';
import type { AsyncAction, Thunk } from '@/core/store';
import { errors } from '@/core/texts/errors';
import { ToastController } from '@/core/toasts';
import { editUser } from '@/state/shared/session/actions';
import { resetSky, skyLead } from '@/state/sky';
import { submitSkyData } from './api';
import type { Lead } from './api';
import { skyPage } from './texts';

const submitOrFail = async (lead: Lead) => {
  const answer = await submitSkyData(lead);
  if (!answer?.status) throw failureWith(errors.errorBackend);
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

/** Sends the lead. Only one that the partner has accepted is cleared. Its page says so, or a toast elsewhere. */
export const submitSkyDataApi =
  (lead: Lead): AsyncAction =>
  async (dispatch, getState) => {
    await dispatch(send(clearingLead, submitOrFail, lead));
    if (getState().router.location.pathname !== '/services/sky/sky-load')
      ToastController.showSuccess({ title: skyPage.youreAllBookedIn, subTitle: skyPage.skyWillBeInTouch });
  };

/** The number given for the call becomes the profile's. The booking doesn't depend on it, so a failure isn't shown. */
export const savePhone =
  (phone: string): AsyncAction =>
  (dispatch) =>
    dispatch(editUser({ phone }, 'phone')).catch(reportUnexpected);

export const leaveFlow = (): Thunk => (dispatch) => {
  dispatch(resetSky());
  dispatch(backTo('/home/services'));
};
