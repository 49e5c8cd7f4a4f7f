import { useLoad } from '@/core/api/useLoad';
import { replace } from '@/core/navigation/actions';
import { path } from '@/core/navigation/match';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { updateAutoSearchAddressSuccess } from '@/state/rentTrackV3';
import { requestAddressHistory } from '@/state/shared/addresses/actions';
import { getAddressesForRirIdedudu } from '@/state/shared/addresses/selectors';
import { putAddressIdInSessionDate } from '@/state/shared/tracking/session';
import type { PostalAddress } from '@/state/types/address';
import { Redirect } from '@/ui/Routes';
import { ManualAddress } from '@/ui/address/ManualAddress';
import { PostcodeSearch } from '@/ui/address/PostcodeSearch';
import { loadHome, saveAddress } from '../../guidedActions';
import { addAddress } from '../../guidedTexts';
import { CurrentAddress } from '../../parts/CurrentAddress';
import { useGuidedStep } from '../../parts/frames';
import { address as texts } from '../../texts';

const searchPath = (status: string) => path('/rent-track/rt-whereis-property/:status', { status });

export const RtAddressList = () => {
  const dispatch = useAppDispatch();
  const { frame } = useGuidedStep();
  const load = useLoad(requestAddressHistory);
  const addresses = useAppSelector((state) => state.addressHistory.addresses);
  const addressId = useAppSelector((state) => state.rentTrackV3.addressId);
  if (!load.isLoading && !load.error && addresses.length === 0) return <Redirect to={searchPath('INITIAL')} />;
  return (
    <CurrentAddress
      {...frame}
      load={load}
      options={getAddressesForRirIdedudu(addresses)}
      initialId={addressId}
      add={{ text: addAddress, onPress: () => dispatch(replace(searchPath('INITIAL'))) }}
      onContinue={(id) => dispatch(putAddressIdInSessionDate(id))}
    />
  );
};

export const RtWhereNewProperty = () => {
  const dispatch = useAppDispatch();
  const { frame, isEdit } = useGuidedStep();
  const openForm = (address: PostalAddress | null, status: string) => {
    dispatch(updateAutoSearchAddressSuccess(address));
    dispatch(replace(path('/rent-track/rt-mannual-address/:status', { status })));
  };
  return (
    <PostcodeSearch
      {...frame}
      title={texts.whereIsTheProperty}
      onSelect={(address) => openForm(address, isEdit ? 'EDIT_SELECTED' : 'SELECTED')}
      onEnterManually={() => openForm(null, isEdit ? 'EDIT' : 'NOT_SELECTED')}
      fieldTestID="search-address-field"
      resultTestID="search-address-field"
      manualTestID="enter-address-manually"
    />
  );
};

export const RtAddressAutoSearch = () => {
  const dispatch = useAppDispatch();
  const { frame, status, isEdit, buttonText } = useGuidedStep();
  const load = useLoad(loadHome);
  const isPicked = status === 'SELECTED' || status === 'EDIT_SELECTED';
  // A reload forgets the pick; the session has it if it was sent before.
  const address = useAppSelector(({ rentTrackV3 }) => (isPicked && rentTrackV3.rtAddress) || rentTrackV3.address);
  const search = () => dispatch(replace(searchPath(status)));
  return (
    <ManualAddress
      {...frame}
      title={texts.whereIsTheProperty}
      onBack={status === 'EDIT' ? frame.onBack : search}
      address={address}
      page={load}
      onSubmit={(values) => dispatch(saveAddress(values, { isEdit, isPicked }))}
      onSearch={search}
      buttonText={buttonText}
      buttonTestID="continue-button"
    />
  );
};
