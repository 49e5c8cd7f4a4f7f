import picture from '@/assets/pictures/rent-setup/tell-us-payment.png';
import { getDays } from '@/core/dateOptions';
import { onlyNums } from '@/core/formatters';
import { Form, fieldOf, trim } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { getRadioOptions } from '@/core/radioOptions';
import { Input } from '@/ui/forms/Input';
import { Select } from '@/ui/forms/Select';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { FlowPage } from '@/ui/page/FlowPage';
import { validateRentPayment } from '../rules';
import type { RentValues } from '../rules';
import { tellUsRent as texts } from '../texts';
import type { Frame } from './SetupPage';

/** `amount` is in whole pounds. */
type Rent<Frequency> = { amount: number; frequency: Frequency; paymentDay: number; paidTo: string };

type Props<Frequency extends string> = Frame & {
  /** The labels of the frequencies, by value. */
  frequencies: Record<Frequency, string>;
  initial: {
    amount?: number | null;
    frequency?: Frequency | null;
    paymentDay?: number | string | null;
    paidTo?: string | null;
  };
  notice?: string;
  frequencyNote?: string;
  buttonText: string;
  onSubmit: (rent: Rent<Frequency>) => unknown;
};

const form = formName<RentValues>('TellUsRentPayment');
const Field = fieldOf<RentValues>();
const days = getDays();

/** Asks how much rent is paid, how often, when and to whom. */
export const RentForm = <Frequency extends string>(props: Props<Frequency>) => {
  const { frequencies, initial, notice, frequencyNote, buttonText, onSubmit, ...frame } = props;
  const submit = (values: RentValues) =>
    onSubmit({
      amount: Number(values.tellRentAmount),
      frequency: values.tellRentFrequency as Frequency,
      paymentDay: Number(values.tellRentPaymentDate),
      paidTo: values.tellRentName,
    });
  return (
    <Form
      name={form}
      initial={{
        tellRentAmount: `${initial.amount || ''}`,
        tellRentFrequency: initial.frequency ?? undefined,
        tellRentPaymentDate: initial.paymentDay ? `${initial.paymentDay}` : undefined,
        tellRentName: initial.paidTo ?? '',
      }}
      isTouchedOnEdit
      validate={validateRentPayment}
      onSubmit={submit}
    >
      <FlowPage
        {...frame}
        title={texts.title}
        backText={texts.back}
        message={{ text: notice }}
        picture={picture}
        footer={<SubmitButton text={buttonText} testID="continue-button" />}
      >
        <Field
          {...texts.amount}
          name="tellRentAmount"
          control={Input}
          isRequired
          prefix="£"
          keyboardType="numeric"
          maxLength={10}
          normalise={onlyNums}
          isTextVerticalCenter
          testID="tell_rent_amount"
        />
        <Field
          {...texts.frequency}
          name="tellRentFrequency"
          control={Select}
          isRequired
          items={getRadioOptions(frequencies)}
          hint={frequencyNote}
          testID="tell_rent_frequency"
        />
        <Field
          {...texts.date}
          name="tellRentPaymentDate"
          control={Select}
          isRequired
          items={days}
          hint={texts.dateNote}
          testID="tell_rent_payment_date"
        />
        <Field
          {...texts.name}
          name="tellRentName"
          control={Input}
          isRequired
          maxLength={50}
          formatOnBlur={trim}
          testID="tell_rent_name"
        />
      </FlowPage>
    </Form>
  );
};
