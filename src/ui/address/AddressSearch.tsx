import { useAppDispatch } from '@/core/store';
import type { FoundAddress } from '@/state/types/address';
import { selectAddress } from '@/state/shared/addresses/actions';
import { StepPage } from '@/ui/page/StepPage';
import { addressSearch as texts } from './texts';
import { AddressSearcher } from './AddressSearcher';
import { usePostcodeLookup } from './usePostcodeLookup';

type Props = {
  onBackPress: () => unknown;
  /** Opens the address form. A chosen result is in `addressHistory.address` by then. */
  goToDetails: () => unknown;
  /** Space above the header. */
  pt?: number;
  withPaddingBottom?: boolean;
};

/** The postcode search that goes with `AddressDetails`, as a page or as the content of a dialog. */
export const AddressSearch = ({ onBackPress, goToDetails, pt = 0, withPaddingBottom = true }: Props) => {
  const dispatch = useAppDispatch();
  const lookup = usePostcodeLookup();
  const choose = (address: FoundAddress) => {
    dispatch(selectAddress(address));
    goToDetails();
  };
  return (
    <StepPage
      whiteBackground
      header={{ onCloseBtnPress: onBackPress, withHelp: false, whiteHeader: true, pt }}
      pageContent={{ title: texts.title }}
      withPaddingBottom={withPaddingBottom}
      keyboardDismissMode="on-drag"
    >
      <AddressSearcher {...lookup} onAddressPress={choose} onEnterManuallyPress={goToDetails} />
    </StepPage>
  );
};
