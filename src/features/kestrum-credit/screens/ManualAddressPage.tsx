/*
 * Lets the renter type an address or complete one found by search. Submitting only stores the
 * values locally and opens the move-in page, which sends the request to add the address.
 */
import { goBack, push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { updateKCAutoSearchAddLocal } from '@/state/kestrumCredit';
import { ManualAddress } from '@/ui/address/ManualAddress';
import { closeSetup, SEARCH } from '../navigation';
import { address as texts } from '../texts';

export default function ManualAddressPage() {
  const dispatch = useAppDispatch();
  // Set by SearchAddressPage just before it opens this form: the chosen address, or null when the
  // renter prefers to type it.
  const address = useAppSelector((state) => state.kestrumCredit.kestrumCreditEditAddress);
  return (
    <ManualAddress
      title={texts.manual}
      address={address}
      onSubmit={(values) => dispatch(updateKCAutoSearchAddLocal(values))}
      onSuccess={() => dispatch(push('/kestrum-credit/movin-property'))}
      buttonTestID="continue-btn"
      onSearch={() => dispatch(goBack(1, SEARCH))}
      searchTestID="enter-manual-btn"
      onClose={() => dispatch(closeSetup())}
      closeTestID="x-close-btn"
    />
  );
}
