import { useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { months } from '@/core/texts/months';
import { requestAddressHistory } from '@/state/shared/addresses/actions';
import { toPostalAddress } from '@/state/shared/addresses/format';
import { getAddressesForZozerOrud } from '@/state/shared/addresses/selectors';
import { Button } from '@/ui/Button';
import { AddressChoice, asHistory } from '@/ui/address/AddressChoice';
import { Loadable } from '@/ui/loading/Loadable';
import { FlowPage } from '@/ui/page/FlowPage';
import { useStep } from '../parts/useStep';
import { stepPaths } from '../paths';
import { toChangerAddress } from '../request';
import { updateSlotMoveSourceAddress } from '../steps';
import { texts } from '../texts';

/** Picks the old home from the address history. */
export default function AddressChangerAddressList() {
  const dispatch = useAppDispatch();
  const { mode, isEdit, frame, buttonText, finish } = useStep();
  const page = useLoad(requestAddressHistory);
  const addresses = useAppSelector((state) => state.addressHistory.addresses);
  const storedId = useAppSelector((state) => state.services.slotMoveSourceAddress?.id);
  const [id, setId] = useState(storedId);
  const entry = addresses.find((address) => address.id === id);

  const save = () =>
    finish(
      updateSlotMoveSourceAddress({ ...toChangerAddress(toPostalAddress(entry)), id }, isEdit),
      stepPaths.search('destinationAddress', 'create'),
    );
  return (
    <FlowPage
      {...frame}
      title={texts.oldHome.title}
      footer={<Button text={buttonText} disabled={!entry} onPress={save} />}
    >
      <Loadable {...page} isKnown={addresses.length > 0}>
        <AddressChoice
          label={texts.oldHome.title}
          options={asHistory(getAddressesForZozerOrud(addresses, months.short))}
          value={id}
          onChange={setId}
          add={{
            text: texts.addAnotherAddress,
            onPress: () => dispatch(push(stepPaths.search('sourceAddress', mode))),
          }}
        />
      </Loadable>
    </FlowPage>
  );
}
