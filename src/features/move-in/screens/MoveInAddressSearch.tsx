import { goBack, push } from '@/core/navigation/actions';
import { useNavigationState } from '@/core/navigation/query';
import { useAppDispatch } from '@/core/store';
import { AddressSearch } from '@/ui/address/AddressSearch';

/** The page that finds the address that the renter moves to. */
export default function MoveInAddressSearch() {
  const dispatch = useAppDispatch();
  const { redirectPath } = useNavigationState<{ redirectPath: string }>();
  return (
    <AddressSearch
      onBackPress={() => dispatch(goBack(1, '/move-in'))}
      goToDetails={() => dispatch(push('/move-in/address', { redirectPath }))}
    />
  );
}
