/*
 * Lets the user pick a new category for a transaction whose details all come from the URL. Tapping
 * a category only opens a dialog; the answer there sends the change, either for this transaction
 * alone or for future ones too. Two pieces of state carry the flow: asked while the dialog is
 * open, then saving while the request runs, and a failed request returns the screen to its
 * starting point.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { DD_MMM_YYYY, formatDate } from '@/core/dates';
import { formatValue } from '@/core/formatters';
import { decode } from '@/core/navigation/match';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Heading } from '@/ui/Heading';
import { useMatch } from '@/ui/Routes';
import { P, PrimaryTitle, Subtitle, UppercaseTitle } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { RadioCircle } from '@/ui/forms/RadioCircle';
import { ModalHeader } from '@/ui/headers/ModalHeader';
import { Entrance } from '@/ui/lists/Entrance';
import { Loader } from '@/ui/loading/Loader';
import { createStyles } from '@/ui/theme';
import { requestUpdateTransactionCategory } from '../actions';
import { BUDGET_CATEGORIES_OUT_BOUND } from '../constants';
import { labelOf } from '../figures';
import { BudgetPage } from '../parts/BudgetPage';
import { CategoryIcon } from '../parts/pieces';
import { useRowStyles } from '../parts/styles';
import { back } from '../paths';
import { texts } from '../texts';

const useStyles = createStyles((theme) => ({
  head: { gap: 4, paddingBottom: 20, borderBottomWidth: 1, borderBottomColor: theme.divider },
  overlay: { backgroundColor: theme.white08 },
}));

/** Moves one transaction, which the URL describes, to another category. */
export default function ReCategorization() {
  const styles = useStyles();
  const rows = useRowStyles();
  const dispatch = useAppDispatch();
  // Each value arrives as encoded text. The date is formatted after decoding, and the amount goes
  // through Number, so text that is not numeric would show as NaN.
  const { params } = useMatch();
  // The name segment is missing from one of the two routes, so an empty name is expected here and
  // the heading falls back to texts.unnamed.
  const [previousCategory, transactionName] = [decode(params.category), decode(params.spentFor)];
  // The category that the dialog asks about, and then the one that is being saved.
  const [asked, setAsked] = useState<string>();
  // Does three jobs while set: it marks the new row as chosen, makes the rows busy and shows the
  // overlay.
  const [saving, setSaving] = useState<string>();

  // Runs for both dialog buttons, since "not now" declines only the future transactions and still
  // moves this one. Dismissing the dialog through onRequestClose is the way to change nothing.
  const move = (editFutureTransaction: boolean) => {
    // Narrows asked to a string, and makes a press without a pending category do nothing.
    if (!asked) return undefined;
    // Closes the dialog and starts the busy state in one go. The setters do not alter asked within
    // this call, so the change built below still carries the chosen category.
    setAsked(undefined);
    setSaving(asked);
    const change = {
      transactionName,
      newCategory: asked,
      previousCategory,
      transactionId: decode(params.id),
      editFutureTransaction,
    };
    // Only a failure clears saving, which removes the overlay and lets the user try again. After a
    // success it stays set, so the old category does not flash back as the chosen one. Returning
    // the promise lets the button's caller wait for the outcome.
    return dispatch(requestUpdateTransactionCategory(change)).catch(() => setSaving(undefined));
  };

  return (
    <>
      <BudgetPage header={<ModalHeader noBorder onBackPress={() => dispatch(back())} />}>
        <View style={styles.head}>
          <P small align="center">
            {formatDate(decode(params.date), DD_MMM_YYYY)}
          </P>
          <Heading level={1} documentTitle={texts.transaction} as={Subtitle} bold align="center">
            {transactionName || texts.unnamed}
          </Heading>
          <PrimaryTitle align="center">{formatValue(Number(decode(params.amount)))}</PrimaryTitle>
        </View>
        <Entrance>
          <Heading level={2} as={UppercaseTitle}>
            {texts.category}
          </Heading>
        </Entrance>
        <View role="radiogroup" aria-label={texts.category}>
          {BUDGET_CATEGORIES_OUT_BOUND.map((category, index) => {
            // The mark moves when saving starts, not on the tap. If the transaction is in A and
            // the user taps B, A stays marked while the dialog asks, B is marked during the
            // request, and A is marked again if it fails.
            const isChosen = category === (saving ?? previousCategory);
            return (
              <Entrance key={category} after={100} order={index}>
                <Touchable
                  role="radio"
                  label={labelOf(category)}
                  aria-checked={isChosen}
                  isBusy={Boolean(saving)}
                  onPress={() => setAsked(category)}
                  style={[rows.row, rows.line]}
                >
                  <CategoryIcon category={category} />
                  <P style={[rows.name, rows.fill]}>{labelOf(category)}</P>
                  <RadioCircle isChosen={isChosen} />
                </Touchable>
              </Entrance>
            );
          })}
        </View>
      </BudgetPage>
      {saving ? <Loader isAbsolute style={styles.overlay} /> : null}
      <ConfirmationDialog
        isVisible={Boolean(asked)}
        onRequestClose={() => setAsked(undefined)}
        title={texts.recategorisation}
        text={texts.recategoriseAll}
        withDivider
        buttons={[
          { text: CTA.confirm, onPress: () => move(true) },
          { text: CTA.notNow, type: 'tertiary', onPress: () => move(false) },
        ]}
      />
    </>
  );
}
