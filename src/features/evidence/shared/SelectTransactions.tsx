import { useLoad } from '@/core/api/useLoad';
import { changeField, formName } from '@/core/forms/forms';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch } from '@/core/store';
import { submitAutoVerification } from '@/state/shared/evidence/actions';
import { loadRecentTransactions, loadTransactionsForConfirm } from '@/state/shared/evidence/payments';
import { StepForm } from '@/ui/forms/wizard/StepForm';
import { ConfirmPayments } from '../parts/ConfirmPayments';
import type { ChosenPayments } from '../parts/ConfirmPayments';
import { SelectTransaction } from '../parts/SelectTransaction';
import { selectTransactions as texts } from '../texts';

type Props = {
  kind: 'income' | 'rent';
  id: string;
  connectionId: string;
  /** Offers only payments of this frequency. */
  frequency?: string;
  /** The first step's back button. */
  onBack: () => unknown;
  /** Offered when the account has no payments. */
  onChooseBank: () => unknown;
  onSuccess: () => unknown;
};

const flows = {
  income: { type: 'CREDIT', form: formName<ChosenPayments>('IncomeTransactions') },
  rent: { type: 'DEBIT', form: formName<ChosenPayments>('rentTransactions') },
} as const;

/** A whole screen: pick the latest payment, confirm its matches, and save them as evidence. Key it by the connection. */
export const SelectTransactions = ({ kind, id, connectionId, frequency, onBack, onChooseBank, onSuccess }: Props) => {
  const dispatch = useAppDispatch();
  const { type, form } = flows[kind];
  const load = useLoad(loadRecentTransactions, connectionId, type, frequency);

  const findMatches = async ({ candidateTransactionId }: ChosenPayments) => {
    const ids = await dispatch(loadTransactionsForConfirm(connectionId, type, candidateTransactionId));
    dispatch(changeField(form, 'transactionsIds', ids));
  };
  const save = async ({ transactionsIds }: ChosenPayments) => {
    await dispatch(submitAutoVerification({ kind, id }, { transactionsIds, connectionId }));
    void Analytics.logEvent('psptVerifyRentIncomeComplete');
    void Analytics.logEvent('lcIncomeAutoAccepted');
  };

  return (
    <StepForm
      form={form}
      onClose={onBack}
      steps={[
        {
          backText: texts.firstBack,
          content: <SelectTransaction title={texts.titles[kind]} load={load} onChooseBank={onChooseBank} />,
          onSubmit: findMatches,
        },
        { backText: texts.secondBack, content: <ConfirmPayments form={form} />, onSubmit: save, onSuccess },
      ]}
    />
  );
};
