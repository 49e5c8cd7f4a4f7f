import type { AsyncAction } from '@/core/store';
import { requestAddressById } from '@/state/shared/addresses/actions';
import { formatAddress } from '@/state/shared/addresses/format';
import type { WholeAddress } from '@/state/shared/addresses/format';
import * as api from '@/state/shared/moving/api';

/** Loads the address to move to where the screen was opened for it; one that was just found stays. */
export const openMoveInAddress =
  (addressId: string, explicitAddressId: string): AsyncAction =>
  async (dispatch, getState) => {
    const isFound = Boolean(getState().addressHistory.address.postCode);
    if (addressId || (explicitAddressId && !isFound)) {
      await dispatch(requestAddressById(addressId || explicitAddressId, true));
    }
  };

/** An address without the day on which the renter moved there. */
export const toMoveInAddress = (values: WholeAddress): api.MoveInAddress => {
  const { startDate: _startDate, ...address } = formatAddress(values);
  return address;
};

/** Saves the renter's one address to move to. */
export const saveMoveInAddress =
  (values: WholeAddress, isExisting: boolean): AsyncAction<unknown> =>
  () =>
    (isExisting ? api.editMoveInAddress : api.addMoveInAddress)(toMoveInAddress(values));
