import type { AsyncAction } from '@/core/store';
import { requestAddressById } from '@/state/shared/addresses/actions';
import { formatAddress } from '@/state/shared/addresses/format';
import type { WholeAddress } from '@/state/shared/addresses/format';
import * as api from '@/state/shared/moving/api';

/** Loads the move-in address if the screen was opened for it; a fresh lookup result is kept. */
export const openMoveInAddress =
  (addressId: string, explicitAddressId: string): AsyncAction =>
  async (dispatch, getState) => {
    const isFound = Boolean(getState().addressHistory.address.postCode);
    if (addressId || (explicitAddressId && !isFound)) {
      await dispatch(requestAddressById(addressId || explicitAddressId, true));
    }
  };

/** An address without its start date. */
export const toMoveInAddress = (values: WholeAddress): api.MoveInAddress => {
  const { startDate: _startDate, ...address } = formatAddress(values);
  return address;
};

/** Saves the renter's one address to move to. */
export const saveMoveInAddress =
  (values: WholeAddress, isExisting: boolean): AsyncAction<unknown> =>
  () =>
    (isExisting ? api.editMoveInAddress : api.addMoveInAddress)(toMoveInAddress(values));
