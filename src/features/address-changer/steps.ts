/*
 * Writes the answers of a move request to the store, in the order services, source address,
 * destination address, move-in date and personal data. Each setter but the last can call the next
 * one with null, so a change early in the flow runs down the chain to its end, where the stored
 * order ID is removed. The other two thunks work on the request as a whole: one drops it from
 * store and storage, the other restores it from storage.
 */
import { reportUnexpected } from '@/core/api/failures';
import { LocalStorage, readRecord } from '@/core/storage';
import type { AsyncAction } from '@/core/store';
import * as slice from '@/state/services';
import type { AddressChangerAddress, AddressChangerPersonalData } from '@/state/services';
import { requestAddressHistory } from '@/state/shared/addresses/actions';
import type { AddressChangerRequest } from './api';
import { fromRequest } from './request';

/* Outside edit mode, saving a step clears the next one, and so all that follow. */

export const updateSlotMoveUserData =
  (data: AddressChangerPersonalData | null): AsyncAction =>
  async (dispatch) => {
    dispatch(slice.setSlotMoveUserData(data));
    // Runs for null as well as for data, so a cascade that gets this far also drops the stored
    // order ID.
    await LocalStorage.removeItem('ADDRESS_CHANGER_ORDER_ID');
  };

export const updateSlotMoveMoveInDate =
  (date: string | null, isEdit = false): AsyncAction =>
  async (dispatch) => {
    dispatch(slice.setSlotMoveMoveInDate(date));
    // An edited date keeps the personal data, so the cascade that would remove the order ID
    // doesn't run and it is removed here.
    if (isEdit) await LocalStorage.removeItem('ADDRESS_CHANGER_ORDER_ID');
    else await dispatch(updateSlotMoveUserData(null));
  };

export const updateSlotMoveDestinationAddress =
  (address: AddressChangerAddress | null, isEdit = false): AsyncAction =>
  async (dispatch) => {
    dispatch(slice.setSlotMoveDestinationAddress(address));
    if (!isEdit) await dispatch(updateSlotMoveMoveInDate(null));
  };

export const updateSlotMoveSourceAddress =
  (address: AddressChangerAddress | null, isEdit = false): AsyncAction =>
  async (dispatch) => {
    dispatch(slice.setSlotMoveSourceAddress(address));
    if (!isEdit) await dispatch(updateSlotMoveDestinationAddress(null));
  };

export const updateSlotMoveServices =
  (services: string[], isEdit = false): AsyncAction =>
  async (dispatch) => {
    dispatch(slice.setSlotMoveServices(services));
    // With `isEdit` false, this sets the source address, the destination address, the move-in date
    // and the personal data to null in turn.
    if (!isEdit) await dispatch(updateSlotMoveSourceAddress(null));
  };

/** Starts a new request. The price stays. */
export const resetSlotMoveRequest = (): AsyncAction => async (dispatch) => {
  dispatch(slice.clearSlotMove());
  // The request record has to go too, since `updateSlothDataInStore` reads it back whenever the
  // store has no services.
  await LocalStorage.multiRemove(['ADDRESS_CHANGER_REQUEST_DATA', 'ADDRESS_CHANGER_ORDER_ID']);
};

/** Loads what the store lacks: at the start, after an expired session, and when the checkout has reloaded the app. */
export const updateSlothDataInStore = (): AsyncAction => async (dispatch, getState) => {
  // Not awaited, so a slow or failed history load doesn't hold up the restore below.
  dispatch(requestAddressHistory()).catch(reportUnexpected);
  // Chosen services mark a request in progress, which the stored record must not overwrite.
  if (getState().services.slotMoveServices.length > 0) return;
  const request = await readRecord<AddressChangerRequest>('ADDRESS_CHANGER_REQUEST_DATA');
  if (request) dispatch(slice.restoreSlotMove(fromRequest(request)));
};
