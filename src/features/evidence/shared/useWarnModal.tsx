import { useLayoutEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { approveStatuses } from '@/core/domain/statuses';
import { CTA } from '@/core/texts/CTA';
import type { EvidenceKind } from '@/state/itemVerification';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { runHandler } from '@/ui/runHandler';
import { dialog, warnings } from '../texts';
import { useBeforeEdit } from './useBeforeEdit';

/** Asks, once a visit, before a verified item is changed. Render a `WarnDialog` with the result. */
export const useWarnModal = (status = '') => {
  const [pending, setPending] = useState<{ run?: () => unknown; isTyping?: boolean }>();
  const [isWarnWasShown, setWasShown] = useState(false);
  const isGuarded = approveStatuses.includes(status) && !isWarnWasShown;
  const beforeEdit = useBeforeEdit();

  // Blurs a tapped field before the dialog opens. Otherwise "Cancel" would return the focus to it, which asks again.
  useLayoutEffect(() => {
    if (pending && !pending.isTyping) Keyboard.dismiss();
  }, [pending]);

  return {
    isWarnVisible: pending !== undefined,
    isWarnWasShown,
    /** The next change would ask first. */
    isGuarded,
    /** Wraps an action. Without one, as a field's `onFocus`, it only asks. */
    checkForWarning:
      <Args extends unknown[]>(action?: (...args: Args) => unknown) =>
      (...args: Args): unknown => {
        if (!isGuarded) return action?.(...args);
        return action ? setPending({ run: () => action(...args) }) : beforeEdit((isTyping) => setPending({ isTyping }));
      },
    continueWarning: async () => {
      setWasShown(true);
      await runHandler(pending?.run);
      setPending(undefined);
    },
    cancelWarning: () => setPending(undefined),
  };
};

export type Warning = ReturnType<typeof useWarnModal>;

export const WarnDialog = ({ kind, warning }: { kind: EvidenceKind; warning: Warning }) => (
  <ConfirmationDialog
    isVisible={warning.isWarnVisible}
    onRequestClose={warning.cancelWarning}
    onBackdropPress={warning.cancelWarning}
    title={dialog.title}
    text={warnings[kind]}
    withDivider
    buttons={[
      { text: dialog.continue, testID: 'warning-continue', onPress: warning.continueWarning },
      { text: CTA.cancel, type: 'tertiary', testID: 'warning-cancel', onPress: warning.cancelWarning },
    ]}
  />
);
