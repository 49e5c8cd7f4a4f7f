/*
 * Shows which accounts the figures cover and lets the user change that in a dialog. Ticks are kept
 * in local state until they are confirmed, so cancelling leaves the store's selection alone. The
 * component doesn't write the new selection itself; it hands the ids to `onConfirm`.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { useLoad } from '@/core/api/useLoad';
import { useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { P } from '@/ui/Text';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { Choice } from '@/ui/forms/Choice';
import { RadioCircle } from '@/ui/forms/RadioCircle';
import { Loadable } from '@/ui/loading/Loadable';
import { useWindowFit } from '@/ui/useWindowFit';
import { selectedAccountText } from '../figures';
import { texts } from '../texts';
import { IconLink } from './pieces';
import { useRowStyles } from './styles';

/**
 * `load` is the state of the accounts request and is passed on to `Loadable` in the dialog; the
 * accounts themselves come from the store.
 */
type Props = { load: ReturnType<typeof useLoad>; onConfirm: (ids: string[]) => void };

/** The link that names the accounts shown, and the dialog in which they are chosen. */
export const AccountFilter = ({ load, onConfirm }: Props) => {
  const rows = useRowStyles();
  const { hasLargeText } = useWindowFit();
  const accounts = useAppSelector((state) => state.budgetTracker.accountsData);
  const selected = useAppSelector((state) => state.budgetTracker.selectedAccounts);
  // The ids marked in the open dialog.
  const [marked, setMarked] = useState<string[]>();
  // Undefined, not an empty list, means closed. An empty array is truthy, so the dialog stays open
  // when the last tick is removed.
  const close = () => setMarked(undefined);
  // Builds a new array from the latest ticks: with 'a' and 'b' marked, pressing 'a' leaves ['b'],
  // and pressing it again gives ['b', 'a'].
  const toggle = (id: string) =>
    setMarked((ids = []) => (ids.includes(id) ? ids.filter((one) => one !== id) : [...ids, id]));
  const confirm = () => {
    close();
    // `marked` still holds this render's ticks, although `close` has just been called. Starting
    // from the accounts puts the ids in list order and drops any that are no longer listed:
    // accounts a, b, c with c and a marked give ['a', 'c'].
    onConfirm(accounts.map(({ id }) => id).filter((id) => marked?.includes(id)));
  };
  return (
    <>
      <IconLink
        icon="bank"
        label={selectedAccountText(accounts, selected)}
        numberOfLines={hasLargeText ? undefined : 1}
        onPress={() => setMarked(selected)}
      />
      <ConfirmationDialog
        isVisible={Boolean(marked)}
        onRequestClose={close}
        title={texts.selectAccounts}
        text={texts.whichAccounts}
        buttons={[
          { text: CTA.confirm, onPress: confirm },
          { text: CTA.cancel, type: 'tertiary', onPress: close },
        ]}
      >
        <Loadable {...load}>
          <View role="group" aria-label={texts.selectAccounts}>
            {accounts.map(({ id, accountName }) => (
              <Choice
                key={id}
                kind="checkbox"
                label={accountName}
                isChosen={Boolean(marked?.includes(id))}
                onPress={() => toggle(id)}
                style={[rows.row, rows.line]}
              >
                <RadioCircle isChosen={Boolean(marked?.includes(id))} />
                <P style={rows.name}>{accountName}</P>
              </Choice>
            ))}
          </View>
        </Loadable>
      </ConfirmationDialog>
    </>
  );
};
