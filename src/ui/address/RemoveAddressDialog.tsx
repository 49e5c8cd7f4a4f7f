import { CTA } from '@/core/texts/CTA';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { addressRemoval as texts } from './texts';

type Props = {
  isVisible: boolean;
  /** False for an address that is still being added. */
  isSaved: boolean;
  /** Replaces the title and text. */
  warning?: { title: string; text: string };
  /** Whether the backdrop and the back button close it. */
  isDismissible?: boolean;
  onConfirm: () => unknown;
  onClose: () => void;
};

/** Asks before an address is deleted, or before a new one is dropped. */
export const RemoveAddressDialog = (props: Props) => {
  const { isVisible, isSaved, warning, isDismissible = true, onConfirm, onClose } = props;
  const question = isSaved ? { title: texts.deleteTitle, text: texts.deleteText } : { title: texts.dismissTitle };
  const dismiss = isDismissible ? onClose : () => {};
  return (
    <ConfirmationDialog
      {...(warning ?? question)}
      isVisible={isVisible}
      withDivider
      onBackdropPress={dismiss}
      onRequestClose={dismiss}
      buttons={[
        { text: isSaved ? texts.deleteButton : texts.dismissButton, onPress: onConfirm, testID: 'yes-delete-button' },
        { text: CTA.cancel, type: 'tertiary', onPress: onClose, testID: 'cancel-delete-button' },
      ]}
    />
  );
};
