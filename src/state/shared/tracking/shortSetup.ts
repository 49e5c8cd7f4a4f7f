import { failureWith, reportUnexpected, statusOf } from '@/core/api/failures';
import { load, send } from '@/core/api/requests';
import { SELECTED_ADDRESS, SELECTED_RENT } from '@/core/domain/rentTracking';
import { push, replace } from '@/core/navigation/actions';
import { LocalStorage, readRecord, writeRecord } from '@/core/storage';
import type { AsyncAction } from '@/core/store';
import { errors } from '@/core/texts/errors';
import { ToastController } from '@/core/toasts';
import * as slice from '@/state/simplifiedRT';
import type { Address, AddressHistoryEntry } from '@/state/types/address';
import type { AutomaticVerificationItem, LivingSituation, RentItem } from '@/state/types/rentRecords';
import { requestAddressHistory } from '../addresses/actions';
import { saveAddress } from '../addresses/api';
import { combineMonthAndYear, divideDateOnMonthAndYear, formatAddress } from '../addresses/format';
import type { SentAddress } from '../addresses/format';
import { getTransactionsToConfirm } from '../banks/api';
import { Rent } from '../evidence/api';
import type { BankEvidence } from '../evidence/api';
import { getAvailableTrackingPayments, getTAndC, putTAndC } from './api';
import type { NewTracking } from './api';
import { createTracking, requestLegacyTracking } from './legacy';

// The short setup, in the order of its screens. Its answers are in the `simplifiedRT` slice.

export const getShortSetupTerms = () => load(slice.termsStatus, getTAndC);

const getUnusedRents = async () => ({
  responseAvailableTrackingPayments: await getAvailableTrackingPayments(),
  responseLivingSituation: await Rent.getLivingSituation(),
});

/** Loads the rents that aren't tracked yet; then offers them, or asks for a new one. */
export const requestRentPayments =
  (shouldNavigate: boolean): AsyncAction =>
  async (dispatch) => {
    const { responseAvailableTrackingPayments: rents } = await dispatch(load(slice.unusedRents, getUnusedRents));
    if (shouldNavigate)
      dispatch(replace(rents.length ? '/simplified-rt/unused-rent-list' : '/simplified-rt/tell-payment'));
  };

const saveHome = async (address: SentAddress, id: string | null): Promise<AddressHistoryEntry> =>
  divideDateOnMonthAndYear([await saveAddress(address, id)])[0];

/** Adds the home to the address history and goes on to the rent. */
export const requestAddAddress =
  (address: Address): AsyncAction =>
  async (dispatch, getState) => {
    const { addedAddressId } = getState().simplifiedRT;
    const sent = combineMonthAndYear(formatAddress(address));
    const entry = await dispatch(send(slice.addressAddition, saveHome, sent, addedAddressId));
    dispatch(slice.updateSelectedAddress(entry));
    dispatch(requestAddressHistory()).catch(reportUnexpected);
    await dispatch(requestRentPayments(true));
  };

/** `amount` is in whole pounds. */
type DeclaredRent = Required<Pick<RentItem, 'amount' | 'frequency' | 'paymentDay'>> & { paidTo: string };

const createRent = async ({ paidTo, ...declared }: DeclaredRent, situation: LivingSituation | null) => {
  if (situation?.homeowner !== false || !situation.renter)
    await Rent.submitLivingSituation({ homeowner: false, renter: true });
  return { ...(await Rent.create({ name: paidTo, payee: paidTo })), ...declared };
};

/** Creates the rent item, whose amount and frequency are only sent with its evidence, and goes on to the banks. */
export const requestCreateRent =
  (declared: DeclaredRent): AsyncAction =>
  async (dispatch, getState) => {
    const { livingSituation, selectedAddress } = getState().simplifiedRT;
    const rent = await dispatch(send(slice.rentCreation, createRent, declared, livingSituation));
    // These only serve a restart, so the setup goes on without them.
    await writeRecord(SELECTED_ADDRESS, selectedAddress).catch(reportUnexpected);
    await writeRecord(SELECTED_RENT, rent).catch(reportUnexpected);
    dispatch(push('/simplified-rt/connected-bank'));
  };

/** Lets the renter add another rent for the same address. */
export const resetRentData = (): AsyncAction => async (dispatch) => {
  await LocalStorage.multiRemove([SELECTED_ADDRESS, SELECTED_RENT]);
  dispatch(slice.resetRent());
};

/** Undefined if the renter has deleted it. */
const findRent = (id: string) =>
  Rent.getById(id).catch((failure: unknown) => {
    if (statusOf(failure) === 404) return undefined;
    throw failure;
  });

/** The rent that the setup created before a restart. Its payments are known to the back end alone. */
const restoreRent = (): AsyncAction => async (dispatch) => {
  const stored = await readRecord<RentItem>(SELECTED_RENT);
  const found = stored && (await findRent(stored.id));
  dispatch(slice.rentCreation.success(found ? stored : null));
  // Choosing payments again replaces these.
  const attached = found?.automaticVerificationItems;
  if (attached?.length) dispatch(slice.rentUpdate.success(attached[0]));
};

/** Restores the address and the rent after a restart; in this order, since choosing an address clears the rent. */
export const restoreDataInStore = (): AsyncAction => async (dispatch, getState) => {
  if (!getState().simplifiedRT.selectedAddress) {
    dispatch(requestAddressHistory()).catch(reportUnexpected);
    const address = await readRecord<AddressHistoryEntry>(SELECTED_ADDRESS);
    if (address) dispatch(slice.updateSelectedAddress(address));
  }
  if (!getState().simplifiedRT.rentData) {
    dispatch(requestRentPayments(false)).catch(reportUnexpected);
    dispatch(getShortSetupTerms()).catch(reportUnexpected);
    await dispatch(restoreRent());
  }
};

const findMatches = async (connectionId: string, transactionId: string) => {
  const matches = await getTransactionsToConfirm(connectionId, transactionId, 'DEBIT');
  if (matches.length === 0) throw failureWith(errors.noTransactionsForConfirm);
  return matches.map((match) => ({ ...match, excluded: false }));
};

/** Loads the payments that match the chosen one. */
export const loadTransactionsForConfirm = (connectionId: string, transactionId: string) =>
  load(slice.transactionsForConfirmation, findMatches, connectionId, transactionId);

/** Records the consent that the renter gave in the setup. */
export const sendConsent = (): AsyncAction => async (dispatch) => {
  dispatch(slice.setConsentUnsent(true));
  await dispatch(send(slice.termsStatus, putTAndC, { status: true }));
  dispatch(slice.setConsentUnsent(false));
};

export const requestCreateRentTracking =
  (values: NewTracking): AsyncAction =>
  async (dispatch) => {
    await dispatch(send(slice.rentTrackingCreation, createTracking, values));
    dispatch(sendConsent()).catch(reportUnexpected);
    dispatch(requestLegacyTracking()).catch(reportUnexpected);
    dispatch(requestAddressHistory()).catch(reportUnexpected);
    dispatch(slice.updateRentTrackingOfferStatus(true));
    dispatch(push('/simplified-rt/success-popup'));
  };

const removeEvidence = (rentId: string, itemId: string) =>
  Rent.deleteTransactionsFromItem(rentId, itemId).then(() => null);

const addEvidence = (rentId: string, evidence: BankEvidence) =>
  Rent.submitTransactions(rentId, evidence) as Promise<AutomaticVerificationItem>;

const replaceEvidence =
  (rentId: string, evidence: BankEvidence): AsyncAction =>
  async (dispatch, getState) => {
    const previousId = getState().simplifiedRT.rentTransactionData?.id;
    // The slice forgets the old evidence as soon as it is gone, so that a retry doesn't delete it again.
    if (previousId) await dispatch(send(slice.rentUpdate, removeEvidence, rentId, previousId));
    await dispatch(send(slice.rentUpdate, addEvidence, rentId, evidence));
  };

/** Resolves with false, after saying why, if the evidence isn't enough. */
const submitRent =
  ({ id, amount, frequency }: RentItem): AsyncAction<boolean> =>
  async (dispatch) => {
    const rent = await dispatch(send(slice.rentVerification, Rent.updateById, id, { amount, frequency }));
    const { automaticVerificationItems, readyForSubmit, evidenceNote } = rent as RentItem;
    if (automaticVerificationItems?.length && !readyForSubmit) {
      const note = evidenceNote?.note ?? errors.somethingWentWrong;
      const subTitle = note === errors.minimumThreeTransactionOld ? errors.minimumThreeTransactionNew : note;
      ToastController.showError({ subTitle });
      return false;
    }
    await dispatch(send(slice.rentVerification, Rent.submitById, id));
    return true;
  };

/**
 * The last step: attaches the payments to the rent, submits it and creates the tracking. A retry with the same payments
 * continues from the step that failed.
 */
export const requestUpdateTransactionsInRent =
  (rent: RentItem, evidence: BankEvidence, addressId: string): AsyncAction =>
  async (dispatch, getState) => {
    const { confirmation } = getState().simplifiedRT;
    const selection = JSON.stringify([rent.id, evidence]);
    const done = confirmation?.selection === selection ? confirmation : null;
    if (!done) {
      dispatch(slice.setConfirmation(null));
      await dispatch(replaceEvidence(rent.id, evidence));
      dispatch(slice.setConfirmation({ selection, isSubmitted: false }));
    }
    if (!done?.isSubmitted) {
      if (!(await dispatch(submitRent(rent)))) return;
      dispatch(slice.setConfirmation({ selection, isSubmitted: true }));
    }
    await dispatch(requestCreateRentTracking({ addressId, rentIds: [rent.id] }));
  };
