import { useLoad } from '@/core/api/useLoad';
import { rentTrackerLogs } from '@/core/events/rentTracking';
import { goBack, push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { months } from '@/core/texts/months';
import { requestAddressHistory } from '@/state/shared/addresses/actions';
import { getAddressesForZozerOrud } from '@/state/shared/addresses/selectors';
import { requestAddAddress, requestRentPayments } from '@/state/shared/tracking/shortSetup';
import { startNewAddress, updateAutoSearchAddress, updateSelectedAddress } from '@/state/simplifiedRT';
import type { PostalAddress } from '@/state/types/address';
import { Redirect } from '@/ui/Routes';
import { ManualAddress } from '@/ui/address/ManualAddress';
import { MoveInMonth } from '@/ui/address/MoveInMonth';
import { PostcodeSearch } from '@/ui/address/PostcodeSearch';
import { CurrentAddress } from '../../parts/CurrentAddress';
import { useFrame } from '../../parts/frames';
import { address as texts } from '../../shortTexts';
import { address as titles } from '../../texts';

export const WhereNewProperty = () => {
  const dispatch = useAppDispatch();
  const openForm = (address: PostalAddress | null) => {
    dispatch(updateAutoSearchAddress(address));
    dispatch(push('/simplified-rt/manual-address'));
  };
  return (
    <PostcodeSearch
      {...useFrame()}
      title={titles.whereIsTheProperty}
      label={texts.searchForYourAddress}
      onSelect={openForm}
      onEnterManually={() => openForm(null)}
    />
  );
};

/** The current address to confirm, or the postcode search for a renter who has none. */
export const SelectAddressGate = () => {
  const dispatch = useAppDispatch();
  const frame = useFrame();
  const load = useLoad(requestAddressHistory);
  const addresses = useAppSelector((state) => state.addressHistory.addresses);
  const selectedId = useAppSelector((state) => state.simplifiedRT.selectedAddress?.id);
  const addAnother = () => {
    dispatch(startNewAddress());
    dispatch(push('/simplified-rt/where-property'));
  };
  if (!load.isLoading && !load.error && addresses.length === 0) return <WhereNewProperty />;
  return (
    <CurrentAddress
      {...frame}
      load={load}
      options={getAddressesForZozerOrud(addresses, months.short)}
      initialId={selectedId}
      add={{ text: texts.addAnotherAddress, onPress: addAnother }}
      onContinue={() => {
        dispatch(updateSelectedAddress(addresses[0]));
        return dispatch(requestRentPayments(true));
      }}
    />
  );
};

export const AddressAutoSearch = () => {
  const dispatch = useAppDispatch();
  const frame = useFrame();
  const address = useAppSelector((state) => state.simplifiedRT.autoSearchAddress);
  const submit = (values: PostalAddress) => {
    rentTrackerLogs.rtAddressEnter();
    dispatch(updateAutoSearchAddress(values));
    dispatch(push('/simplified-rt/move-in-property'));
  };
  return (
    <ManualAddress
      {...frame}
      title={titles.whereIsTheProperty}
      address={address}
      onSubmit={submit}
      onSearch={() => dispatch(goBack(1, '/simplified-rt/where-property'))}
    />
  );
};

export const MoveIntoProperty = () => {
  const dispatch = useAppDispatch();
  const frame = useFrame();
  const address = useAppSelector((state) => state.simplifiedRT.autoSearchAddress);
  if (!address) return <Redirect to="/simplified-rt/where-property" />;
  return (
    <MoveInMonth
      {...frame}
      title={titles.whenDidYouMoveInto}
      onSubmit={(startDate) => {
        rentTrackerLogs.rtMoveInProperty();
        return dispatch(requestAddAddress({ ...address, startDate }));
      }}
    />
  );
};
