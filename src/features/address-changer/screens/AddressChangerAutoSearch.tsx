import { replace } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import type { PostalAddress } from '@/state/types/address';
import { useMatch } from '@/ui/Routes';
import { ManualAddress } from '@/ui/address/ManualAddress';
import { useStep } from '../parts/useStep';
import { stepPaths } from '../paths';
import { toChangerAddress } from '../request';
import { updateSlotMoveDestinationAddress, updateSlotMoveSourceAddress } from '../steps';
import { texts } from '../texts';

/** The address form for either home. */
export default function AddressChangerAutoSearch() {
  const dispatch = useAppDispatch();
  const { mode, isEdit, frame, finish } = useStep();
  const { addressTypeValue, searchTypeValue } = useMatch().params;
  const isOld = addressTypeValue === 'sourceAddress';
  const picked = useAppSelector((state) => state.services.selectedAutoSearchAddress);
  const stored = useAppSelector(({ services }) =>
    isOld ? services.slotMoveSourceAddress : services.slotMoveDestinationAddress,
  );
  const isFromHistory = Boolean(stored?.id);
  const typed = isFromHistory ? undefined : stored;
  const found = searchTypeValue === 'auto' && picked?.home === addressTypeValue ? picked.address : undefined;

  const save = (values: PostalAddress) => {
    const address = toChangerAddress(values);
    if (!isOld) return finish(updateSlotMoveDestinationAddress(address, isEdit), stepPaths.moveDate('create'));
    // A home from the history is edited in the list, which then lies between here and the confirmation.
    const next = stepPaths.search('destinationAddress', 'create');
    return finish(updateSlotMoveSourceAddress(address, isEdit), next, isFromHistory ? 2 : 1);
  };
  const search = () => dispatch(replace(stepPaths.search(isOld ? 'sourceAddress' : 'destinationAddress', mode)));
  return (
    <ManualAddress
      {...frame}
      key={addressTypeValue}
      title={isOld ? texts.oldHome.title : texts.newHome.title}
      address={found ?? typed}
      buttonText={isEdit ? CTA.update : CTA.save}
      onSubmit={save}
      onSearch={isEdit ? search : undefined}
    />
  );
}
