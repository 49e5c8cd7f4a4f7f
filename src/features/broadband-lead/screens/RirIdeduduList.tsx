import { useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { requestAddressHistory } from '@/state/shared/addresses/actions';
import { toPostalAddress } from '@/state/shared/addresses/format';
import { getAddressesForRirIdedudu } from '@/state/shared/addresses/selectors';
import { updateAddress, updateAddressId } from '@/state/sky';
import { Button } from '@/ui/Button';
import { Redirect } from '@/ui/Routes';
import { AddressChoice, asHistory } from '@/ui/address/AddressChoice';
import { Loadable } from '@/ui/loading/Loadable';
import { FlowPage } from '@/ui/page/FlowPage';
import { useFlowFrame } from '../parts/useFlowFrame';
import { skyPage as texts } from '../texts';

const SEARCH_PATH = '/services/sky/sky-add-address';

/** The address history, from which the address for the package is chosen. */
export default function RirIdeduduList() {
  const dispatch = useAppDispatch();
  const frame = useFlowFrame(texts.yourDetails);
  const page = useLoad(requestAddressHistory);
  const addresses = useAppSelector((state) => state.addressHistory.addresses);
  const storedId = useAppSelector((state) => state.sky.rirIdeduduId);
  const [selectedId, setSelectedId] = useState(storedId);

  const isLoaded = !page.isLoading && !page.error;
  if (isLoaded && addresses.length === 0) return <Redirect to={SEARCH_PATH} />;

  // Always the marked card: the slice may hold an address that was typed since.
  const selected = isLoaded ? addresses.find(({ id }) => id === selectedId) : undefined;
  const next = () => {
    if (!selected) return;
    dispatch(updateAddressId(selected.id));
    dispatch(updateAddress(toPostalAddress(selected)));
    dispatch(push('/services/sky/sky-date'));
  };
  const add = { text: texts.addAddress, onPress: () => dispatch(push(SEARCH_PATH)) };

  return (
    <FlowPage
      {...frame}
      title={texts.yourAddress}
      message={{ text: texts.whichAddress }}
      footer={<Button text={CTA.continue} disabled={!selected} onPress={next} />}
    >
      <Loadable {...page}>
        <AddressChoice
          label={texts.yourAddress}
          options={asHistory(getAddressesForRirIdedudu(addresses), { isNumbered: addresses.length > 2 })}
          value={selectedId}
          onChange={setSelectedId}
          add={add}
        />
      </Loadable>
      {page.error ? <Button {...add} type="tertiary" /> : null}
    </FlowPage>
  );
}
