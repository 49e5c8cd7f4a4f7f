import { useEffect, useRef, useState } from 'react';
import { changeField } from '@/core/forms/forms';
import type { FormName } from '@/core/forms/forms';
import { backTo, push } from '@/core/navigation/actions';
import { useNavigationState, useQuery } from '@/core/navigation/query';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { AppDispatch, AsyncAction } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { useLoad } from '@/core/api/useLoad';
import { clearAddress, selectAddress } from '@/state/shared/addresses/actions';
import { formatAddress } from '@/state/shared/addresses/format';
import type { WholeAddress } from '@/state/shared/addresses/format';
import { deleteMoveInAddress } from '@/state/shared/moving/api';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { AddressDetails } from '@/ui/address/AddressDetails';
import { RemoveAddressDialog } from '@/ui/address/RemoveAddressDialog';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { openMoveInAddress, saveMoveInAddress, toMoveInAddress } from '../actions';

type Props = {
  /** The id from the URL, of the saved address to show, edit or delete. */
  addressId?: string;
  /** The same for a dialog, where a fresh lookup result takes precedence. */
  explicitAddressId?: string;
  /** Writes the address into this field of this form, and saves nothing. */
  fieldName?: string;
  formName?: string;
  /** Empties that field when the address is deleted. */
  shouldRemoveAddress?: boolean;
  /** Defaults to going back to where the page was opened from. */
  onBackPress?: () => unknown;
  /** Called once the address is written to the field. */
  onDonePress?: () => unknown;
  onSearchPress?: () => unknown;
  pt?: number;
  withPH?: boolean;
  whiteBackground?: boolean;
};

/** The form of the address that the renter moves to, as a page or as the content of a dialog. */
export const AddressForm = (props: Props) => {
  const { addressId = '', explicitAddressId = '', fieldName, formName, shouldRemoveAddress } = props;
  const { onBackPress, onDonePress, onSearchPress, pt, withPH, whiteBackground } = props;
  const dispatch = useAppDispatch();
  const [isAsking, setAsking] = useState(false);
  const addressData = useAppSelector((state) => formatAddress(state.addressHistory.address));
  const page = useLoad(openMoveInAddress, addressId, explicitAddressId);
  const { redirectPath } = useNavigationState<{ redirectPath: string }>();
  const { callbackURL } = useQuery();

  const isSaved = Boolean(addressId || explicitAddressId);

  // Deferred until the form unmounts, or it would visibly clear.
  const isAddressOver = useRef(false);
  useEffect(
    () => () => {
      if (isAddressOver.current) dispatch(clearAddress());
    },
    [dispatch],
  );
  const leave = (run: AppDispatch, to = redirectPath) => {
    if (onBackPress) onBackPress();
    else run(backTo(to || '/move-in'));
  };

  const writeField = (value: object | undefined) =>
    dispatch(changeField(formName as FormName<Record<string, object>>, fieldName ?? '', value));

  const finish = (values: WholeAddress) => {
    if (!fieldName) return dispatch(saveMoveInAddress(values, Boolean(addressId)));
    writeField(toMoveInAddress(values));
    // When reopened, the form shows the written address.
    dispatch(selectAddress(values));
    return undefined;
  };
  const goOn = () => {
    isAddressOver.current = !fieldName;
    if (fieldName) onDonePress?.();
    if (onBackPress || !fieldName || !onDonePress) leave(dispatch, callbackURL || redirectPath);
  };
  const remove = (): AsyncAction => async (run) => {
    if (isSaved) await deleteMoveInAddress();
    if (shouldRemoveAddress) writeField(undefined);
    isAddressOver.current = true;
    leave(run);
  };
  const close = () => {
    isAddressOver.current = !onBackPress;
    leave(dispatch);
  };
  const search = onSearchPress ?? (() => dispatch(push('/move-in/address-search', { redirectPath })));

  return (
    <>
      <AddressDetails
        addressData={addressData}
        page={page}
        onSubmit={finish}
        onSuccess={goOn}
        goBack={search}
        onClose={close}
        pt={pt}
        withPH={withPH}
        whiteBackground={whiteBackground}
        pageFooter={
          <>
            <TouchableIcon
              label={CTA.delete}
              icon="trash"
              size={24}
              testID="trash-btn"
              onPress={() => setAsking(true)}
            />
            <SubmitButton text={CTA.done} fontSize={14} height="medium" testID="address-done-btn" />
          </>
        }
      />
      <RemoveAddressDialog
        isVisible={isAsking}
        isSaved={isSaved}
        onConfirm={() => dispatch(remove())}
        onClose={() => setAsking(false)}
      />
    </>
  );
};
