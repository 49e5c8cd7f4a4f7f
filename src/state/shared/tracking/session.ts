import { pageOf } from '@/core/api/asyncActions';
import { ExpectedError, isSilent, reportUnexpected, statusOf } from '@/core/api/failures';
import { load, send } from '@/core/api/requests';
import { formatDateToISOString } from '@/core/dates';
import { backTo, leavePage, push, replace } from '@/core/navigation/actions';
import { leaveTo } from '@/core/navigation/leaveTo';
import { path } from '@/core/navigation/match';
import { navigationCount } from '@/core/navigation/router';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { LocalStorage, readRecord, writeRecord } from '@/core/storage';
import type { AsyncAction, Thunk } from '@/core/store';
import { setInitialDocuments } from '@/state/fileUpload';
import * as slice from '@/state/rentTrackV3';
import type { Address, AddressHistoryEntry } from '@/state/types/address';
import type {
  MovingDay,
  RentTrackingSession,
  RentTrackingSessionReply,
  SetupStep,
  TenancyDocumentRef,
} from '@/state/types/setupSession';
import { saveAddress } from '../addresses/api';
import { formatAddress } from '../addresses/format';
import type { SentAddress } from '../addresses/format';
import { putSetReminderApi } from './api';
import { isOpenSession } from './selectors';
import * as api from './sessionApi';

// The guided setup. The back end keeps its session and names each next step.

const SESSION_ID = 'rtSessionObj';
const ADDED_ADDRESS = 'rtAddedAddress';
const REVIEW = '/rent-track/rt-review';

const rememberId = async (reply: RentTrackingSessionReply) => {
  if (reply.session?.id) await LocalStorage.setItem(SESSION_ID, reply.session.id);
};

const storedId = async () => {
  const id = await LocalStorage.getItem(SESSION_ID);
  if (!id) throw new ExpectedError('No setup session is stored');
  return id;
};

type AddedAddress = { sessionId: string; addressId: string };

/** The entry that this setup added to the address history: a retry or a correction changes it, rather than add another. */
const addedAddressId = async () => {
  const [added, sessionId] = [await readRecord<AddedAddress>(ADDED_ADDRESS), await storedId()];
  return added?.sessionId === sessionId ? added.addressId : undefined;
};

const readSession = async () => {
  const reply = await api.getExistingSession();
  if (isOpenSession(reply)) await rememberId(reply);
  return reply;
};

const sessionRead = {
  ...slice.setupSession,
  success:
    (reply: RentTrackingSessionReply): Thunk =>
    (dispatch) => {
      if (isOpenSession(reply)) return void dispatch(slice.setupSession.success(reply));
      dispatch(setInitialDocuments([]));
      dispatch(slice.getSessionClear());
    },
};

/** Loads the open session. Without one the setup's data is cleared; after a failure it stays. */
export const getRentTrackingSession = () => load({ ...sessionRead, isOnce: true }, readSession);

/** Reads the open session again. One that has ended stays in the store: only its submission knows what became of it. */
export const rereadSession = (): AsyncAction => async (dispatch) => {
  const reply = await readSession();
  if (isOpenSession(reply)) dispatch(slice.setupSession.success(reply));
};

const openSession = async () => {
  const reply = await api.postSessionCreate();
  await rememberId(reply);
  return isOpenSession(reply) ? reply : null;
};

/** Creates or resumes the session. Leaves for the Grow tab if that fails or the session is finished. */
export const postRentTrackingSession = (): AsyncAction => async (dispatch) => {
  try {
    // A `load`, since the request can be repeated without harm.
    if (!(await dispatch(load({ ...slice.setupSession, isOnce: true }, openSession)))) dispatch(replace(GROW_TAB));
  } catch (failure) {
    if (!isSilent(failure)) dispatch(replace(GROW_TAB));
    throw failure;
  }
};

const removeSession = async () => {
  const id = await LocalStorage.getItem(SESSION_ID);
  if (!id) return null;
  return api.deleteSessionDataApi(id).catch((failure: unknown) => {
    if (statusOf(failure) === 404) return null;
    throw failure;
  });
};

/** Abandons the setup and leaves for the Grow tab at once. */
export const deleteSession = (): AsyncAction => async (dispatch) => {
  await dispatch(leaveTo(GROW_TAB));
  dispatch(setInitialDocuments([]));
  await dispatch(send(slice.setupSessionRemoval, removeSession));
};

/** The answers that have to be given again after a step. */
const outdatedBy: Partial<Record<SetupStep, RentTrackingSession>> = {
  ADDRESS_PAGE: { addressId: null, movingDate: null },
  RENT_PAYMENT_DETAIL: { connectionId: null, transactionId: null },
};

const putStep = async (step: api.SessionStep): Promise<RentTrackingSessionReply> => {
  const reply = await api.putSessionDataApi(step, await storedId());
  const outdated = outdatedBy[step.state];
  return outdated ? { nextStep: reply.nextStep, session: { ...reply.session, ...outdated } } : reply;
};

/** Forgets a session that the back end no longer knows. The steps' gate then finds out where to go on. */
const inSession =
  <Result>(change: AsyncAction<Result>): AsyncAction<Result> =>
  async (dispatch) => {
    try {
      return await dispatch(change);
    } catch (failure) {
      if (statusOf(failure) === 404) dispatch(slice.getSessionClear());
      throw failure;
    }
  };

const sendStep = (step: api.SessionStep) => inSession(send(slice.setupSession, putStep, step));

/** The screen of a step; undefined for one without a screen of its own. */
export const stepPath = (step: SetupStep | null | undefined, isEdit = false, connectionId?: string | null) => {
  const status = isEdit ? 'EDIT' : 'INITIAL';
  const bank = path('/rent-track/rt-add-bank/:status', { status });
  const paths: Partial<Record<SetupStep, string>> = {
    ADDRESS_PAGE: '/rent-track/rt-address-list',
    DATE_DETAILS: '/rent-track/rt-movein-property/SELECTED',
    RENT_PAYMENT_DETAIL: path('/rent-track/rt-tell-rent/:status', { status }),
    CONNECTION_SELECT: bank,
    TRANSACTION_SELECT: connectionId
      ? path('/rent-track/rt-transaction-list/:connectionId/:status', { connectionId, status })
      : bank,
    DEPOSIT_PAGE: '/rent-track/rt-deposit-screen',
    UPLOAD_TENANCY_PROOF: '/rent-track/rt-upload-doc/INITIAL',
    REVIEW,
  };
  return step ? paths[step] : undefined;
};

/** In an edit these replace the current screen, so that the review stays one step back. */
const editSteps = new Set<unknown>(['RENT_PAYMENT_DETAIL', 'CONNECTION_SELECT', 'TRANSACTION_SELECT']);

const screenRedirection =
  (step: SetupStep | null | undefined, isEdit = false, isReplaced = isEdit && editSteps.has(step)): Thunk =>
  (dispatch, getState) => {
    if (isEdit && step === 'REVIEW') return void dispatch(leavePage(REVIEW));
    const target = stepPath(step, isEdit, getState().rentTrackV3.connectionId);
    if (target) dispatch((isReplaced ? replace : push)(target));
  };

/** Sends a step, then opens `next`, or else the step that the back end names. */
const takeStep =
  (step: api.SessionStep, isEdit = false, next?: SetupStep): AsyncAction =>
  async (dispatch) => {
    const { nextStep } = await dispatch(sendStep(step));
    dispatch(screenRedirection(next ?? nextStep, isEdit));
  };

const movingDayOf = ({ startDate }: AddressHistoryEntry): MovingDay | null => {
  const { date: day = 1, month, year } = startDate ?? {};
  return month && year ? { day, month, year } : null;
};

/** Records a new home and asks for its move-in date. A home that this setup has added is replaced, and keeps its date. */
export const putAddressInSession =
  (address: Omit<Address, 'startDate'>, isEdit = false): AsyncAction =>
  async (dispatch, getState) => {
    const addedId = await addedAddressId();
    const replaced = getState().addressHistory.addresses.find(({ id }) => id === addedId);
    await dispatch(sendStep({ state: 'ADDRESS_PAGE', address }));
    if (replaced) dispatch(slice.setupAddress({ address, addressId: null, movingDate: movingDayOf(replaced) }));
    dispatch(slice.updateAutoSearchAddressSuccess(address));
    dispatch(isEdit ? replace('/rent-track/rt-movein-property/EDIT') : screenRedirection('DATE_DETAILS'));
  };

export const putAddressIdInSessionDate = (addressId: string, isEdit = false) =>
  takeStep({ state: 'DATE_DETAILS', addressId }, isEdit);

export const putRentPaymentDataInSession = (rent: api.RentPaymentDetail, isEdit = false) =>
  takeStep({ state: 'RENT_PAYMENT_DETAIL', ...rent }, isEdit, 'CONNECTION_SELECT');

/** Records the bank and stays on the screen. The slice keeps the choice even if that fails. */
export const putBankAccountIdInSessionBankConnect =
  (connectionId: string): AsyncAction =>
  async (dispatch) => {
    dispatch(slice.updateBankSelected(connectionId));
    await dispatch(sendStep({ state: 'CONNECTION_SELECT', connectionId }));
  };

/** Records the bank and opens its transactions. */
export const putBankAccountIdInSession =
  (connectionId: string, isEdit = false): AsyncAction =>
  async (dispatch) => {
    await dispatch(putBankAccountIdInSessionBankConnect(connectionId));
    dispatch(screenRedirection('TRANSACTION_SELECT', isEdit));
  };

export const rtTransactionId = (transactionId: string, isEdit = false) =>
  takeStep({ state: 'TRANSACTION_SELECT', transactionId }, isEdit);

/** Back from the next step leads to the payments, since the answered questions are gone. */
export const rtDepositApi =
  (answers: api.DepositAnswers): AsyncAction =>
  async (dispatch) => {
    const { nextStep } = await dispatch(sendStep({ state: 'DEPOSIT_PAGE', ...answers }));
    dispatch(screenRedirection(nextStep, false, true));
  };

export const rtTenancyUploadData = (documentRefs: TenancyDocumentRef[], isEdit = false) =>
  takeStep({ state: 'UPLOAD_TENANCY_PROOF', documentRefs }, isEdit, 'REVIEW');

const submitSession = async (acceptedTnC: boolean) =>
  api.postSubmitSessionApi({ sessionId: await storedId(), acceptedTnC });

/** Turns the session into a tracking. Without `showTips` the caller navigates, once this has resolved. */
export const putSubmitSessionData =
  (acceptedTnC: boolean, showTips: boolean): AsyncAction =>
  async (dispatch) => {
    const page = pageOf(dispatch);
    dispatch(slice.setSubmittingSetup(true));
    await dispatch(inSession(send(slice.setupSession, submitSession, acceptedTnC))).finally(() =>
      dispatch(slice.setSubmittingSetup(false)),
    );
    // A renter who has gone back to another step must not stay there.
    if (page !== navigationCount()) dispatch(slice.getSessionClear());
    if (showTips) dispatch(push('/rent-track/rt-tips/RT_SETUP'));
  };

type MoveIn = {
  address: Address;
  movingDate: MovingDay;
  /** The day is still to come: sets a reminder and leaves the setup. */
  isReminder?: boolean;
  /** The entry of the address history to change. Without it, one is added. */
  addressId?: string | null;
  isEdit?: boolean;
};

const saveHome = async (address: SentAddress, entryId?: string | null) => {
  if (entryId) return (await saveAddress(address, entryId)).id;
  const { id } = await saveAddress(address, await addedAddressId());
  await writeRecord(ADDED_ADDRESS, { sessionId: await storedId(), addressId: id }).catch(reportUnexpected);
  return id;
};

/** Saves the home and its move-in date in the address history, then sends the step or sets the reminder. */
export const postAddAddress =
  ({ address, movingDate, isReminder, addressId, isEdit = Boolean(addressId) }: MoveIn): AsyncAction =>
  async (dispatch) => {
    const [date, month, year] = [Number(movingDate.day) || 1, Number(movingDate.month), Number(movingDate.year)];
    const entry = { ...formatAddress(address), startDate: formatDateToISOString({ date, month, year }) };
    const id = await dispatch(send(slice.addressSave, saveHome, entry, addressId));
    if (isReminder) {
      await dispatch(send(slice.reminderSave, putSetReminderApi, { reminderDate: `${date}/${month}/${year}` }));
      dispatch(backTo(GROW_TAB));
    } else await dispatch(putAddressIdInSessionDate(id, isEdit));
  };

/** Takes an entry of the address history as the tracked home. */
export const updateAddressInStoreFromSession = (entry: AddressHistoryEntry | null) => {
  if (!entry) return slice.setupAddress({ address: null, addressId: null, movingDate: null });
  const { startDate: _startDate, ...address } = formatAddress(entry);
  return slice.setupAddress({ address, addressId: entry.id, movingDate: movingDayOf(entry) });
};
