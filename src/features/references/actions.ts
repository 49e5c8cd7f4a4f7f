import { failureMessage, statusOf } from '@/core/api/failures';
import { load, send } from '@/core/api/requests';
import { D_MMM_YYYY, formatDate } from '@/core/dates';
import { backTo, replace } from '@/core/navigation/actions';
import { Analytics } from '@/core/services/analytics';
import type { AsyncAction } from '@/core/store';
import { ToastController } from '@/core/toasts';
import * as employer from '@/state/employerReference';
import * as landlord from '@/state/landlordReference';
import { divideDateOnMonthAndYear, sortAddressByDate } from '@/state/shared/addresses/format';
import { requestGetPassportStatuses } from '@/state/shared/statuses/actions';
import type { Referee } from '@/state/types/referenceRecords';
import * as api from './api';
import type { Kind } from './kind';
import { listPath } from './paths';
import { detail } from './texts';
import { withFieldErrors } from './withFieldErrors';

const remotes = {
  employer: {
    list: employer.employerReferencesList,
    record: employer.employerReferenceInfo,
    history: employer.employerHistory,
    creation: employer.employerReferenceCreation,
    reminder: employer.employerReminder,
    removal: employer.employerRemoval,
    refereeEdit: employer.employerEdit,
  },
  landlord: {
    list: landlord.landlordReferencesList,
    record: landlord.landlordReferenceInfo,
    history: landlord.landlordHistory,
    creation: landlord.landlordReferenceCreation,
    reminder: landlord.landlordReminder,
    removal: landlord.landlordReferenceRemoval,
    refereeEdit: landlord.landlordEdit,
  },
};

const FLOW_COMPLETE = 'lcDataRefreshTriggerFlowComplete';

export const getReferenceList = (kind: Kind) => load({ ...remotes[kind].list, isQuiet: true }, api.getList, kind);

/** Loads one reference. If it no longer exists, says so and leaves for the home screen. */
export const getReferenceById =
  (kind: Kind, id: string, withToast = false): AsyncAction =>
  async (dispatch) => {
    try {
      await dispatch(load({ ...remotes[kind].record, isQuiet: !withToast }, api.getReferenceById, kind, id));
    } catch (failure) {
      if (statusOf(failure) === 404) {
        if (!withToast) ToastController.showError({ title: failureMessage(failure) });
        dispatch(replace('/home'));
      }
      throw failure;
    }
  };

const fetchHistory = async (kind: Kind, id: string) => {
  const entries = await api.getHistory(kind, id);
  return entries.map((entry) => ({ ...entry, date: entry.date && formatDate(entry.date, D_MMM_YYYY) }));
};

export const getReferenceWithHistory =
  (kind: Kind, id: string): AsyncAction =>
  async (dispatch) => {
    const history = dispatch(load({ ...remotes[kind].history, isQuiet: true }, fetchHistory, kind, id));
    // Settled first: a failed history must not end the action before a missing record has redirected.
    await Promise.all([dispatch(getReferenceById(kind, id)), history.catch(() => undefined)]);
    await history;
  };

export const createReference =
  (kind: Kind, body: api.NewReference): AsyncAction =>
  async (dispatch) => {
    const create = (...args: [Kind, api.NewReference]) => withFieldErrors(dispatch, api.createReference(...args));
    await dispatch(send(remotes[kind].creation, create, kind, body));
    await dispatch(requestGetPassportStatuses());
    void Analytics.logEvent(`${kind}ReferenceComplete`);
    void Analytics.logEvent(FLOW_COMPLETE);
  };

export const resendNotifyEmail =
  (kind: Kind, id: string, email: string): AsyncAction =>
  async (dispatch) => {
    await dispatch(send(remotes[kind].reminder, api.notifyReferee, kind, id));
    ToastController.showSuccess({ subTitle: `${detail.resendRequestSuccess} ${email}` });
  };

export const removeReference =
  (kind: Kind, id: string): AsyncAction =>
  async (dispatch) => {
    await dispatch(send(remotes[kind].removal, api.deleteReference, kind, id));
    dispatch(backTo(listPath[kind]));
  };

// The edits store nothing: every screen loads the reference when it opens.

export const editReferee = (kind: Kind, id: string, referee: Referee) =>
  send(remotes[kind].refereeEdit, api.updateReferee, kind, id, referee);

export const editEmployment = (id: string, body: api.Employment) =>
  send(employer.employmentEdit, api.updateEmployment, id, body);

export const updateTenancy = (id: string, body: api.Tenancy) => send(landlord.tenancyEdit, api.updateTenancy, id, body);

/** Declares that the renter has no employer to ask. */
export const setEmployerExclusiveType =
  (type: api.ExclusiveType['type']): AsyncAction =>
  async (dispatch) => {
    await dispatch(send(employer.employerExclusiveType, api.setExclusiveType, { type }));
    await dispatch(requestGetPassportStatuses());
  };

/** Declares that the renter has no recent landlord to ask. */
export const notLivingInUk = (): AsyncAction => async (dispatch) => {
  await dispatch(send(landlord.notLivingInUK, api.setNotRent));
  await dispatch(requestGetPassportStatuses());
  void Analytics.logEvent(FLOW_COMPLETE);
};

const fetchFreeAddresses = async () => ({
  addresses: sortAddressByDate(divideDateOnMonthAndYear(await api.getFreeLandlordAddresses())),
});

export const requestFreeLandlordAddresses = () =>
  load({ ...landlord.freeAddresses, isQuiet: true }, fetchFreeAddresses);
