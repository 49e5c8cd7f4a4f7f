import { CTA } from '@/core/texts/CTA';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';

export type Disconnection = {
  /** What the other party loses. */
  text: string;
  btnText: string;
  /** The dialog stays open and busy until this has settled. */
  onConfirm: () => Promise<unknown>;
  titleTestID?: string;
  confirmTestID?: string;
  cancelTestID?: string;
};

type Props = Disconnection & { isVisible: boolean; onCancel: () => void };

/** Asks before a connection is ended. */
export const DisconnectDialog = ({ btnText, onConfirm, onCancel, confirmTestID, cancelTestID, ...dialog }: Props) => (
  <ConfirmationDialog
    {...dialog}
    title="Are you sure?"
    withDivider
    buttons={[
      { text: btnText, onPress: onConfirm, testID: confirmTestID },
      { text: CTA.cancel, type: 'tertiary', onPress: onCancel, testID: cancelTestID },
    ]}
  />
);
