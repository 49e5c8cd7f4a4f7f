/*
 * Asks one question with a fixed set of answers, two of which open a text field for an
 * explanation. The answer is kept in a named form, sent to the income API on submit, and followed
 * by the caller's callback once that has succeeded. One rule decides both when the explanation is
 * shown and when it is sent.
 */
import { fieldOf, Form, trim, useForm } from '@/core/forms/Form';
import { formName, selectFieldValue } from '@/core/forms/forms';
import { Analytics } from '@/core/services/analytics';
import { useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Income } from '@/state/shared/income/api';
import type { NoOpenBankingReason } from '@/state/shared/income/api';
import { Input } from '@/ui/forms/Input';
import { RadioGroup } from '@/ui/forms/RadioGroup';
import { VerifyCard } from '@/ui/forms/rows/AppCard';
import { StepSubmitButton } from '@/ui/forms/SubmitButton';
import { notUsingOB as texts } from '../texts';

type Reason = NoOpenBankingReason['reason'];

const form = formName<Reason>('ReasonNotUsingOB');
const Field = fieldOf<Reason>();

const NOT_USING_OB_REASONS = [
  { value: 'DONT_HAVE_A_UK_BANK_ACCOUNT', label: texts.dontHaveUKAccount, testID: 'dont_have_uk_bank' },
  { value: 'WAGES_ARE_PAID_IN_CASH', label: texts.paidCash, testID: 'paid_in_cash' },
  { value: 'DONT_WANT_TO_CONNECT_BANK_ACCOUNT', label: texts.dontWantConnect, testID: 'dont_want_connect' },
  { value: 'OTHER', label: texts.other, testID: 'other' },
];

/**
 * Used for showing the field and for sending its text. Keep both on this function, or a visible
 * explanation could be dropped or a hidden one sent.
 */
const asksWhy = (answer?: string) => answer === 'DONT_WANT_TO_CONNECT_BANK_ACCOUNT' || answer === 'OTHER';

/**
 * Text typed under 'OTHER' is left out if the answer is then changed to 'WAGES_ARE_PAID_IN_CASH'.
 * The explanation is optional: without it, the answer goes alone. Logging is not waited for.
 */
const sendReason = ({ answer, description }: Reason) => {
  void Analytics.logEvent('lcFormWhyNoOpenBankSuccess');
  return Income.setNotUseOBReason({ reason: asksWhy(answer) && description ? { answer, description } : { answer } });
};

/**
 * Separate from the exported component because useForm has to be called inside the form. The
 * submit button stays disabled until the form has been changed.
 */
const Question = () => {
  const { isPristine } = useForm();
  const isExplained = useAppSelector((state) => asksWhy(selectFieldValue(state, form, 'answer')));
  return (
    <VerifyCard title={texts.title}>
      <Field
        name="answer"
        control={RadioGroup}
        label={CTA.chooseOne}
        options={NOT_USING_OB_REASONS}
        hasTopMargin={false}
        hasBottomMargin={false}
        withBorder={false}
      />
      {isExplained && (
        <Field
          name="description"
          control={Input}
          label={texts.descriptionLabel}
          placeholder={texts.placeholder}
          multiline
          numberOfLines={3}
          formatOnBlur={trim}
          testID="description"
        />
      )}
      <StepSubmitButton text={texts.btnText} testID="choose_reason" disabled={isPristine} />
    </VerifyCard>
  );
};

/** Asks why the renter turns to documents. */
export const ReasonNotSpecifyOB = ({ afterReqSuccess }: { afterReqSuccess: () => unknown }) => (
  <Form name={form} onSubmit={sendReason} onSuccess={afterReqSuccess}>
    <Question />
  </Form>
);
