/*
 * Connects the shared address search to the history flow. The result is read from the store's
 * selection, completed with what the flow knows about the entry, and then shown in the form, for
 * editing if an id came along and for adding if not.
 */
import { goBack, push } from '@/core/navigation/actions';
import { path } from '@/core/navigation/match';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { Thunk } from '@/core/store';
import { addressSelected } from '@/state/addressHistory';
import { AddressSearch } from '@/ui/address/AddressSearch';
import { useAddressFlow } from '../navigation';

export default function AddressHistorySearch() {
  const dispatch = useAppDispatch();
  const { backToRTFlowURL, addressId, query } = useAddressFlow();
  const startDate = useAppSelector((state) => state.addressHistory.address.startDate);

  const openForm = (): Thunk => (run, getState) => {
    // A result replaces the whole selection, but it doesn't know the entry or when the renter moved in.
    const { address } = getState().addressHistory;
    // With the id in place, `openAddress` finds the entry already selected and doesn't load the
    // saved address over the new one. Without a post code the selection is left alone.
    if (address.postCode) run(addressSelected({ address: { ...address, id: addressId, startDate } }));
    const form = addressId ? path('/address-history/edit/:addressId', { addressId }) : '/address-history/add';
    run(push(form + query, { backToRTFlowURL }));
  };
  return (
    <AddressSearch onBackPress={() => dispatch(goBack(1, backToRTFlowURL))} goToDetails={() => dispatch(openForm())} />
  );
}
