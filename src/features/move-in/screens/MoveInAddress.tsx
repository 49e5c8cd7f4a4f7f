import { decode } from '@/core/navigation/match';
import { useMatch } from '@/ui/Routes';
import { AddressForm } from '../shared/AddressForm';

/** The page of the address that the renter moves to: a new one, or the one with this id. */
export default function MoveInAddress() {
  const { addressId } = useMatch().params;
  return <AddressForm key={addressId} addressId={decode(addressId)} whiteBackground />;
}
