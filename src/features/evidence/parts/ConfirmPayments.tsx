/*
 * Lists the payments found for an income and lets the reader leave some out before saving. The
 * payments come from the rentIncome state, while the ids of those kept live in the form's
 * transactionsIds field. Rows, total and save button are all worked out from these two on each
 * render. A press on a row's icon writes a new list of ids to the form, which brings the change
 * back to the screen.
 */
import { View } from 'react-native';
import { formatPayment } from '@/core/formatters';
import { useForm } from '@/core/forms/Form';
import { changeField, selectFieldValue } from '@/core/forms/forms';
import type { FormName } from '@/core/forms/forms';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { constants } from '@/core/theme';
import { describePayment, PaymentRow } from '@/ui/forms/PaymentRadioLabel';
import type { Payment } from '@/ui/forms/PaymentRadioLabel';
import { StepSubmitButton } from '@/ui/forms/SubmitButton';
import { StepPage } from '@/ui/page/StepPage';
import { createStyles, useTheme } from '@/ui/theme';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { Summary } from '../shared/Summary';
import { selectTransactions as texts } from '../texts';
import { paymentOf, paymentTestIDs } from './payment';

export type ChosenPayments = { candidateTransactionId: string; transactionsIds: string[] };

/**
 * The list's negative margin widens it by the safe area on both sides, so that the dividers run
 * further out than the text. The row's left padding and the icon's own padding put that space back
 * for the content.
 */
const useStyles = createStyles((theme) => ({
  list: { marginTop: 20, marginHorizontal: -constants.safeArea },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: constants.safeArea,
    borderTopWidth: 1,
    borderColor: theme.divider,
  },
  excludedRow: { backgroundColor: theme.lightSteel05 },
  label: { flex: 1 },
  faded: { opacity: 0.4 },
  // Turns the cross into a plus.
  turned: { transform: [{ rotate: '45deg' }] },
}));

type RowProps = { payment: Payment; isExcluded: boolean; onPress: () => unknown };

/**
 * Only the label fades and counts as disabled; the icon stays active, because the same press
 * restores an excluded payment. Its spoken label names the action and the payment, so that the
 * rows can be told apart.
 */
const DeletablePayment = ({ payment, isExcluded, onPress }: RowProps) => {
  const styles = useStyles();
  return (
    <View style={[styles.row, isExcluded && styles.excludedRow]}>
      <View aria-disabled={isExcluded} style={[styles.label, isExcluded && styles.faded]}>
        <PaymentRow {...payment} {...paymentTestIDs} />
      </View>
      <TouchableIcon
        icon="rt-cancel"
        size={24}
        iconColor={useTheme().greyLight}
        ph={constants.safeArea}
        pv={constants.safeArea}
        label={`${isExcluded ? texts.restore : texts.remove} ${describePayment(payment)}`}
        testID="remove-payment"
        onPress={onPress}
        style={isExcluded && styles.turned}
      />
    </View>
  );
};

export const ConfirmPayments = ({ form }: { form: FormName<ChosenPayments> }) => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { isSubmitting } = useForm();
  const transactions = useAppSelector((state) => state.rentIncome.transactionsForConfirm);
  // Without a value in the field no payment counts as kept: all rows show as excluded and the
  // total is 0.
  const keptIds = useAppSelector((state) => selectFieldValue(state, form, 'transactionsIds')) ?? [];
  // Adds the signed amounts, in cents, of the kept payments. The footer shows the sum without its
  // sign, so -5000 and -2500 appear as 75 in the currency of the first payment.
  const total = transactions.reduce((sum, { id, amount }) => (keptIds.includes(id) ? sum + amount : sum), 0);

  const toggle = (toggled: string) => {
    // Keeps the chosen ids as they are while the form is being submitted.
    if (isSubmitting) return;
    void Analytics.logEvent('verifyIncomeDeleteTransaction');
    // Keeps an id if it is either kept already or the toggled one, but not both. With payments a,
    // b, c and a, c kept, toggling b gives a, b, c, and toggling a gives c. Filtering the
    // transactions, not keptIds, holds the ids in list order and drops any that are no longer
    // listed.
    const ids = transactions.map(({ id }) => id).filter((id) => keptIds.includes(id) !== (id === toggled));
    dispatch(changeField(form, 'transactionsIds', ids));
  };

  // The caption counts all payments found, excluded ones too, while the total covers the kept
  // ones. Saving is disabled at a total of 0, as when every payment has been excluded.
  return (
    <StepPage
      pageContent={{ title: texts.paymentsFound, titleTestID: 'confirm-title' }}
      pageFooter={
        <Summary
          caption={`${transactions.length} ${transactions.length > 1 ? texts.paymentsFound : texts.paymentFound}`}
          total={`${texts.total} ${formatPayment({ amount: Math.abs(total), currency: transactions[0]?.currency, isCents: true, digits: false })}`}
        >
          <StepSubmitButton text={CTA.save} testID="confirm-save-button" disabled={total === 0} />
        </Summary>
      }
    >
      <View style={styles.list}>
        {transactions.map((transaction) => (
          <DeletablePayment
            key={transaction.id}
            payment={paymentOf(transaction)}
            isExcluded={!keptIds.includes(transaction.id)}
            onPress={() => toggle(transaction.id)}
          />
        ))}
      </View>
    </StepPage>
  );
};
