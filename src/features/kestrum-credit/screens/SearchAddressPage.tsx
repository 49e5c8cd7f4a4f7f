/*
 * Finds an address by postcode and passes the choice to the manual form through the store, or
 * passes null when the renter would rather type it.
 */
import { replace } from '@/core/navigation/actions';
import { path } from '@/core/navigation/match';
import { useAppDispatch } from '@/core/store';
import { updateKCAutoSearchAddLocal, updateKCDataResetLocal } from '@/state/kestrumCredit';
import type { PostalAddress } from '@/state/types/address';
import { PostcodeSearch } from '@/ui/address/PostcodeSearch';
import { backToConfirm } from '../navigation';
import { address as texts } from '../texts';

export default function SearchAddressPage() {
  const dispatch = useAppDispatch();
  const openForm = (address: PostalAddress | null) => {
    // Written before the navigation, since ManualAddressPage fills its form from the store.
    // Storing null also replaces a choice left from an earlier search.
    dispatch(updateKCAutoSearchAddLocal(address));
    dispatch(replace(path('/kestrum-credit/manual-address/:type', { type: address ? 'SELECTED' : 'NOT_SELECTED' })));
  };
  // Unlike `closeSetup`, this returns to the confirmation, not the Grow tab. It can reset at once,
  // because this screen reads nothing from that state.
  const close = () => {
    dispatch(updateKCDataResetLocal());
    dispatch(backToConfirm());
  };
  return (
    <PostcodeSearch
      title={texts.search}
      onSelect={openForm}
      onEnterManually={() => openForm(null)}
      manualTestID="enter-add-btn"
      onClose={close}
      closeTestID="x-close-btn"
    />
  );
}
