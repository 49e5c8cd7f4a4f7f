/*
 * Takes an address typed by hand, stores it in the Sky state and goes on to `sky-date`. Searching
 * instead goes back to `sky-add-address`.
 */
import { goBack, push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { updateAddress } from '@/state/sky';
import { useMatch } from '@/ui/Routes';
import { ManualAddress } from '@/ui/address/ManualAddress';
import { useFlowFrame } from '../parts/useFlowFrame';
import { skyPage as texts } from '../texts';

export default function SkyManualAddressPage() {
  const dispatch = useAppDispatch();
  // The parameter is text, so it is compared with 'true'; without it the form starts from null,
  // even if an address is stored.
  const isFromSearch = useMatch().params.selected === 'true';
  const stored = useAppSelector((state) => state.sky.rirIdedudu);
  return (
    <ManualAddress
      {...useFlowFrame()}
      title={texts.addressOnlyForSky}
      address={isFromSearch ? stored : null}
      onSubmit={(address) => dispatch(updateAddress(address))}
      onSuccess={() => dispatch(push('/services/sky/sky-date'))}
      onSearch={() => dispatch(goBack(1, '/services/sky/sky-add-address'))}
    />
  );
}
