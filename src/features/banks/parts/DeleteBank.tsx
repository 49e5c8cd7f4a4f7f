import { useState } from 'react';
import { goBack } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import type { AsyncAction } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { deleteConnection } from '@/state/shared/banks/connections';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { bankPage as texts } from '../texts';

type Props = {
  id: string;
  isTracking: boolean;
  /** Where to go afterwards if the page was opened by a link. */
  fallbackPath: string;
};

/** Resolves with the message of a refusal. */
const deleteAndLeave =
  (id: string, fallbackPath: string): AsyncAction<string | undefined> =>
  async (dispatch) => {
    const { error } = await dispatch(deleteConnection(id));
    if (!error) dispatch(goBack(1, fallbackPath));
    return error?.message;
  };

/** The bin and its confirmation. */
export const DeleteBank = ({ id, isTracking, fallbackPath }: Props) => {
  const dispatch = useAppDispatch();
  const [isVisible, setVisible] = useState(false);
  const [error, setError] = useState<string>();
  const open = () => {
    setError(undefined);
    setVisible(true);
  };
  const hide = () => setVisible(false);
  const confirm = async () => {
    const refusal = await dispatch(deleteAndLeave(id, fallbackPath));
    setError(refusal);
    if (!refusal) hide();
  };
  const cancel = { testID: 'bank-details-cancel', onPress: hide };
  return (
    <>
      <TouchableIcon label={texts.deleteLabel} testID="bank-delete" icon="trash" ph={12} pv={12} onPress={open} />
      <ConfirmationDialog
        isVisible={isVisible}
        onRequestClose={hide}
        title={error ?? texts.deleteTitle}
        text={isTracking ? texts.deleteWarning : undefined}
        withDivider={isTracking}
        buttons={
          error
            ? [{ ...cancel, type: 'primary', text: CTA.gotIt }]
            : [
                { type: 'primary', text: CTA.delete, testID: 'bank-details-confirm', onPress: confirm },
                { ...cancel, type: 'tertiary', text: CTA.cancel },
              ]
        }
      />
    </>
  );
};
