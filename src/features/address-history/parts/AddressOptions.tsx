/*
 * Offers what can be done with one address of the list, in two dialogs that are never meant to be
 * open together. The parent says which address is meant and clears it through `onClose`, while a
 * local step says which dialog is showing. A deletion goes from `options` through `hiding` to
 * `confirm`, and closing sets it back to `options`.
 */
import { useState } from 'react';
import { reportUnexpected } from '@/core/api/failures';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { useCreditCheckGuard } from '@/features/credit-check/shared/useCreditCheckGuard';
import { requestDeleteAddress } from '@/state/shared/addresses/actions';
import { RemoveAddressDialog } from '@/ui/address/RemoveAddressDialog';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { addressSelect as texts } from '../texts';

type Props = {
  /** The address whose row was pressed; empty for none. */
  addressId: string;
  onEdit: () => unknown;
  onClose: () => void;
};

/** Edit or delete. The delete confirmation opens once the options have gone. */
export const AddressOptions = ({ addressId, onEdit, onClose }: Props) => {
  const dispatch = useAppDispatch();
  const { deleteWarning } = useCreditCheckGuard();
  // `hiding` closes the options, and `onModalHide` moves on to `confirm` from that step alone.
  // Cancel and a press on the backdrop leave the step at `options`, so they don't bring up the
  // confirmation.
  const [step, setStep] = useState<'options' | 'hiding' | 'confirm'>('options');
  // Without the reset, the next row pressed would open the confirmation instead of the options.
  // This also runs after a failed deletion, because the failure is caught and reported first.
  const close = () => {
    setStep('options');
    onClose();
  };
  return (
    <>
      <ConfirmationDialog
        label={texts.options}
        isVisible={Boolean(addressId) && step === 'options'}
        onBackdropPress={close}
        onRequestClose={close}
        onModalHide={() => setStep((now) => (now === 'hiding' ? 'confirm' : now))}
        buttons={[
          { text: CTA.edit, onPress: onEdit, testID: 'address-edit' },
          {
            text: CTA.delete,
            type: 'secondary',
            onPress: () => setStep('hiding'),
            testID: 'address-delete',
            style: { marginTop: 12 },
          },
          { text: CTA.cancel, type: 'tertiary', onPress: close, testID: 'address-cancel' },
        ]}
      />
      <RemoveAddressDialog
        isSaved
        isVisible={step === 'confirm'}
        isDismissible={false}
        warning={deleteWarning}
        onConfirm={() => dispatch(requestDeleteAddress(addressId)).catch(reportUnexpected).then(close)}
        onClose={close}
      />
    </>
  );
};
