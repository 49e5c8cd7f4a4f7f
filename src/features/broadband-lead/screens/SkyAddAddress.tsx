import { push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { updateAddress } from '@/state/sky';
import { PostcodeSearch } from '@/ui/address/PostcodeSearch';
import { useFlowFrame } from '../parts/useFlowFrame';
import { skyPage as texts } from '../texts';

export default function SkyAddAddress() {
  const dispatch = useAppDispatch();
  return (
    <PostcodeSearch
      {...useFlowFrame(texts.yourAddress)}
      title={texts.enterYourAddressForSky}
      label={texts.searchForYourAddress}
      onSelect={(address) => {
        dispatch(updateAddress(address));
        dispatch(push('/services/sky/sky-address-manual/true'));
      }}
      onEnterManually={() => dispatch(push('/services/sky/sky-address-manual/false'))}
    />
  );
}
