/*
 * Shows the details of one address and saves, removes or searches from there. The form is filled
 * from the selected address in the store, which comes from `openAddress` or from the search. An
 * empty `addressId` stands for a new entry: it decides between adding and editing on a save, and
 * between clearing and deleting on a removal. After a save the page returns to the list, or goes
 * on to the callback URL if there is one.
 */
import { useState } from 'react';
import { joinLoads, useLoad } from '@/core/api/useLoad';
import { selectForm } from '@/core/forms/forms';
import { push, replace } from '@/core/navigation/actions';
import { decode } from '@/core/navigation/match';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { AsyncAction, Thunk } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { useCreditCheckGuard } from '@/features/credit-check/shared/useCreditCheckGuard';
import { useGuardStatuses } from '@/features/credit-check/shared/useGuardStatuses';
import { addressSelected } from '@/state/addressHistory';
import {
  clearAddress,
  requestAddAddress,
  requestDeleteAddress,
  requestEditAddress,
} from '@/state/shared/addresses/actions';
import { formatAddress } from '@/state/shared/addresses/format';
import type { WholeAddress } from '@/state/shared/addresses/format';
import { useMatch } from '@/ui/Routes';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { AddressDetails, addressDetails } from '@/ui/address/AddressDetails';
import { RemoveAddressDialog } from '@/ui/address/RemoveAddressDialog';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { openAddress } from '../actions';
import { returnToList, useAddressFlow } from '../navigation';
import { withinMonth } from '../shared/rules';

const save = (addressId: string, values: WholeAddress): AsyncAction<unknown> => {
  // A day kept from an earlier date may not exist in the chosen month: 31 becomes 28 for February
  // 2023.
  const address = { ...values, startDate: withinMonth(values.startDate) };
  return addressId ? requestEditAddress({ addressId, address }) : requestAddAddress(address);
};

const AddressEntry = ({ addressId }: { addressId: string }) => {
  const dispatch = useAppDispatch();
  const { backToRTFlowURL, callbackURL, query } = useAddressFlow();
  // With an empty id `openAddress` requests nothing, so a new address shows the selection as it
  // stands.
  const page = joinLoads(useLoad(openAddress, addressId), useGuardStatuses());
  const { guardSave } = useCreditCheckGuard();
  const selected = useAppSelector((state) => formatAddress(state.addressHistory.address));
  // Saving and deleting clear the selection, which would empty the form before the page has gone.
  const [held, hold] = useState<WholeAddress>();
  const [isAsking, setAsking] = useState(false);

  const submit = (values: WholeAddress) => {
    // This is what the form already shows, so holding it changes nothing on the screen.
    hold(selected);
    return guardSave(() => dispatch(save(addressId, values)));
  };
  // With a callback URL, the list first takes the place of the form and the callback goes on top.
  // Back from there then leads to the list, not to the form that was just saved.
  const finish = () => {
    if (!callbackURL) return dispatch(returnToList(backToRTFlowURL));
    dispatch(replace(backToRTFlowURL));
    return dispatch(push(callbackURL));
  };
  // The deletion is awaited, so if it rejects, the return to the list isn't reached and the form
  // stays open. An entry that was never saved has nothing to delete, so just the selection is
  // cleared.
  const remove = (): AsyncAction => async (run) => {
    hold(selected);
    if (addressId) await run(requestDeleteAddress(addressId));
    else run(clearAddress());
    run(returnToList(backToRTFlowURL));
  };
  // Puts what has been typed so far into the selection before the search opens, so it isn't lost
  // if the renter comes back. The list and the id travel along, which lets the search return to
  // the same entry.
  const search = (): Thunk => (run, getState) => {
    const address = { ...formatAddress(selectForm(getState(), addressDetails).values), id: addressId };
    // Before the address has loaded, the form doesn't hold its values. Storing them under its id
    // would make `openAddress` take the entry as loaded and skip the request.
    if (!page.isLoading && !page.error) run(addressSelected({ address }));
    run(push(`/address-history/search${query}`, { backToRTFlowURL, addressId }));
  };

  return (
    <>
      <AddressDetails
        withPeriod
        whiteBackground
        addressData={held ?? selected}
        page={page}
        onSubmit={submit}
        onSuccess={(isSaved) => isSaved && finish()}
        goBack={() => dispatch(search())}
        onClose={() => dispatch(returnToList(backToRTFlowURL))}
        pageFooter={
          <>
            <TouchableIcon
              label={CTA.delete}
              icon="trash"
              size={24}
              testID="address-details-delete-address"
              onPress={() => setAsking(true)}
            />
            <SubmitButton text={CTA.done} fontSize={14} height="medium" testID="address-details-done-button" />
          </>
        }
      />
      <RemoveAddressDialog
        isVisible={isAsking}
        isSaved={Boolean(addressId)}
        onConfirm={() => dispatch(remove())}
        onClose={() => setAsking(false)}
      />
    </>
  );
};

/** Adds an address to the history, or edits the one in the URL. It leaves only once the change is saved. */
export default function AddressHistoryForm() {
  const addressId = decode(useMatch().params.addressId ?? '');
  // The key gives each address its own instance, so `held` from one entry can't show up in the
  // form of another.
  return <AddressEntry key={addressId} addressId={addressId} />;
}
