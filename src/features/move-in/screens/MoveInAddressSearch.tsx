import { AddressSearch } from '../shared/AddressSearch';

/** The page that finds the address that the renter moves to. */
export default function MoveInAddressSearch() {
  return <AddressSearch />;
}
