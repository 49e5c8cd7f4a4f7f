import { goBack, push } from '@/core/navigation/actions';
import { useNavigationState } from '@/core/navigation/query';
import { useAppDispatch } from '@/core/store';
import type { FoundAddress } from '@/state/types/address';
import { selectAddress } from '@/state/shared/addresses/actions';
import { StepPage } from '@/ui/page/StepPage';
import { addressSearch as texts } from '../texts';
import { AddressSearcher } from './AddressSearcher';
import { usePostcodeLookup } from './usePostcodeLookup';

type Props = {
  /** Closes the search; a page goes back. */
  onBackPress?: () => unknown;
  /** Called with the chosen address, if any. Defaults to opening the move-in address form. */
  goToDetails?: () => unknown;
  /** Space above the header. */
  pt?: number;
  withPaddingBottom?: boolean;
};

/** Finds an address by its postcode, as a page or as the content of a dialog. */
export const AddressSearch = ({ onBackPress, goToDetails, pt = 0, withPaddingBottom = true }: Props) => {
  const dispatch = useAppDispatch();
  const { redirectPath } = useNavigationState<{ redirectPath: string }>();
  const lookup = usePostcodeLookup();
  const close = onBackPress ?? (() => dispatch(goBack(1, '/move-in')));
  const goOn = goToDetails ?? (() => dispatch(push('/move-in/address', { redirectPath })));
  const choose = (address: FoundAddress) => {
    dispatch(selectAddress(address));
    goOn();
  };
  return (
    <StepPage
      whiteBackground
      header={{ onCloseBtnPress: close, withHelp: false, whiteHeader: true, pt }}
      pageContent={{ title: texts.title }}
      withPaddingBottom={withPaddingBottom}
      keyboardDismissMode="on-drag"
    >
      <AddressSearcher {...lookup} onAddressPress={choose} onEnterManuallyPress={goOn} />
    </StepPage>
  );
};
