/*
 * Drives the life of a rent tracking from setup to later edits: both ways into a setup clear the
 * old answers and then navigate, finishing sends the request, and leaving clears uploads and
 * tracking data. The form named by `addTrackingForm` is what the steps share, so the order of
 * clearing and navigating matters throughout.
 */
import { load, send } from '@/core/api/requests';
import { destroyForm } from '@/core/forms/forms';
import { push } from '@/core/navigation/actions';
import { history } from '@/core/navigation/history';
import { navigationCount } from '@/core/navigation/router';
import type { AsyncAction, Thunk } from '@/core/store';
import { resetRentTracking } from '@/state/rentTracking';
import { clearFileUpload } from '@/state/shared/files/actions';
import { getSettingsDetail, submitTenancyDetails } from '@/state/shared/tracking/api';
import type { NewTracking, TenancyDocuments } from '@/state/shared/tracking/api';
import { requestCreateLegacyTracking } from '@/state/shared/tracking/legacy';
import { resetFlowData } from '@/state/simplifiedRT';
import { tenancyDetailsUpdate, trackingDetail } from '@/state/trackingDetails';
import { SHORT_SETUP, WIZARD } from './paths';
import { addTrackingForm, formatData } from './rules';

/**
 * Formats before the result is stored, so the details hold display strings such as `15/01/2021`,
 * not the server's values.
 */
const getDetail = async (id: string) => formatData(await getSettingsDetail(id));

export const getRentTracking = (id: string) => load({ ...trackingDetail, isQuiet: true }, getDetail, id);

/** Saves the proof of tenancy of the tracking that `getRentTracking` loaded last. */
export const updateTenancyDetails =
  (values: TenancyDocuments): AsyncAction =>
  (dispatch, getState) =>
    dispatch(send(tenancyDetailsUpdate, submitTenancyDetails, getState().trackingDetails.data.id, values));

export const startNewTenancy = (): Thunk => (dispatch) => {
  // Goes before the push, so that the next screen doesn't open with the answers of an earlier run.
  dispatch(destroyForm(addTrackingForm));
  dispatch(resetFlowData());
  dispatch(push(SHORT_SETUP));
};

export const beginWizard = (): Thunk => (dispatch) => {
  dispatch(destroyForm(addTrackingForm));
  dispatch(push(WIZARD));
};

/** Creates the tracking. Its total goes to the wizard's navigation state, so that an outage doesn't start it again. */
export const finishWizard =
  ({ addressId, rentIds }: NewTracking): AsyncAction =>
  async (dispatch) => {
    // Taken before the wait. If the renter navigates meanwhile, the counts differ and the replace
    // below is skipped, so the result can't take over the page they went to.
    const visit = navigationCount();
    const created = await dispatch(requestCreateLegacyTracking({ addressId, rentIds }));
    if (navigationCount() === visit) history.replace(WIZARD, { created });
    // Comes last, because the wizard picks its step by the form and would lose its place before
    // `created` is there. If the request rejects, this isn't reached and the answers stay for
    // another try.
    dispatch(destroyForm(addTrackingForm));
  };

/**
 * Leaves the form alone, so the answers given so far survive leaving.
 */
export const leaveWizard = (): Thunk => (dispatch) => {
  dispatch(clearFileUpload());
  dispatch(resetRentTracking());
};
