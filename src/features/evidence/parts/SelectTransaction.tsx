import type { useLoad } from '@/core/api/useLoad';
import { Field, useForm } from '@/core/forms/Form';
import { useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { errors } from '@/core/texts/errors';
import { isRequired } from '@/core/validation/fieldValidators';
import { Button } from '@/ui/Button';
import { PaymentRadio } from '@/ui/forms/RadioGroup';
import { StepSubmitButton } from '@/ui/forms/SubmitButton';
import { Loadable } from '@/ui/loading/Loadable';
import { Message } from '@/ui/Message';
import { StepPage } from '@/ui/page/StepPage';
import { paymentOf, paymentTestIDs } from './payment';
import { Summary } from '../shared/Summary';

type Props = { title: string; load: ReturnType<typeof useLoad>; onChooseBank: () => unknown };

const required = [isRequired];

export const SelectTransaction = ({ title, load, onChooseBank }: Props) => {
  const { error } = useForm();
  const transactions = useAppSelector((state) => state.rentIncome.recentTransactions);
  const hasChoice = !load.isLoading && !load.error && transactions.length > 0;
  return (
    <StepPage
      pageContent={{ title, titleTestID: 'select-your-most-recent-payment-title' }}
      pageFooter={
        <Summary>
          {/* Beside the button: below a long list it would be out of sight. */}
          <Message type="error" text={error} mt={0} mb={5} />
          <StepSubmitButton text={CTA.next} testID="next-button" disabled={!hasChoice} />
        </Summary>
      }
    >
      <Loadable {...load}>
        {hasChoice ? (
          <Field
            name="candidateTransactionId"
            control={PaymentRadio}
            label={CTA.chooseOne}
            isRequired
            checks={required}
            testID="payment"
            options={transactions.map((transaction) => ({ ...paymentOf(transaction), value: transaction.id }))}
            {...paymentTestIDs}
          />
        ) : (
          <>
            <Message type="error" text={errors.noTransactionsFrequency} mb={20} />
            <Button text={CTA.chooseDifBank} onPress={onChooseBank} />
          </>
        )}
      </Loadable>
    </StepPage>
  );
};
