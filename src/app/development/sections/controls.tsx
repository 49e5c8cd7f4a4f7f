import { useState } from 'react';
import { View } from 'react-native';
import { onlyNums } from '@/core/formatters';
import { Form } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { HELP_CENTRE_LINK } from '@/core/links';
import { LinkText } from '@/ui/Text';
import { Checkbox, CheckboxLabel } from '@/ui/forms/Checkbox';
import type { CheckboxProps } from '@/ui/forms/Checkbox';
import { Input } from '@/ui/forms/Input';
import type { InputProps } from '@/ui/forms/Input';
import { MonthYearPicker } from '@/ui/forms/MonthYearPicker';
import { PaymentRadioLabel } from '@/ui/forms/PaymentRadioLabel';
import { RadioButtonComponent } from '@/ui/forms/RadioButton';
import { RadioButtonsGroup } from '@/ui/forms/RadioButtonGroup';
import { PaymentRadio, RadioGroup } from '@/ui/forms/RadioGroup';
import type { RadioValue } from '@/ui/forms/RadioGroup';
import { Select } from '@/ui/forms/Select';
import type { SelectProps } from '@/ui/forms/Select';
import type { Section } from '../section';

const wrong = { touched: true, error: 'required' };

/** A text field with local state, as used outside forms. */
const Alone = ({ start = '', ...props }: Omit<InputProps, 'input'> & { start?: string }) => {
  const [value, setValue] = useState(start);
  return <Input {...props} input={{ value, onChange: setValue }} />;
};

type Chosen = SelectProps['input']['value'];

const AloneSelect = ({ start, ...props }: Omit<SelectProps, 'input'> & { start?: Chosen }) => {
  const [value, setValue] = useState(start);
  return <Select {...props} input={{ value, onChange: setValue }} />;
};

const AloneCheckbox = ({ start = false, ...props }: Omit<CheckboxProps, 'input'> & { start?: boolean }) => {
  const [value, setValue] = useState(start);
  return <Checkbox {...props} input={{ value, onChange: setValue }} />;
};

const useAnswer = (start?: RadioValue) => {
  const [value, setValue] = useState(start);
  return { value, onChange: setValue };
};

const answers = [
  { value: true, label: 'Yes' },
  { value: false, label: 'No' },
];
const reasons = [
  { value: 'WORK', label: 'I moved for work' },
  { value: 'HOME', label: 'I wanted a larger home, with a garden if there is one and close to the station' },
  { value: 'OTHER', label: 'Other' },
];
const payment = (value: string, paymentDate: string, amount: number) => ({
  value,
  paymentDate,
  amount,
  reference: 'Rent Main Street 5',
  currency: 'GBP',
});
const payments = [payment('1', '2024-03-05T10:00:00Z', 125000), payment('2', '2024-02-05T10:00:00Z', -300)];

const Radios = () => {
  const reason = useAnswer('WORK');
  const missing = useAnswer();
  const paid = useAnswer('1');
  return (
    <View style={{ padding: 20 }}>
      <RadioGroup label="Why did you move?" isRequired options={reasons} input={reason} />
      <RadioGroup label="Do you smoke?" isRequired options={answers} input={missing} meta={wrong} />
      <PaymentRadio label="Which payment was your rent?" options={payments} input={paid} />
    </View>
  );
};

const OtherRadios = () => {
  const bills = useAnswer(true);
  const rooms = useAnswer();
  return (
    <View style={{ padding: 20 }}>
      <RadioButtonsGroup
        title="Are any of your bills included in the rent?"
        isRequired
        options={answers}
        input={bills}
      />
      <RadioButtonsGroup
        title="Bedrooms"
        options={['1', '2', '3', '4', '5+'].map((label) => ({ label, value: label }))}
        input={rooms}
      />

      <RadioButtonComponent isSelected label="Chosen" disabled />
      <RadioButtonComponent isSelected={false} label="Not chosen" disabled />
      <PaymentRadioLabel {...payments[0]} />
    </View>
  );
};

const period = formName<{ start: { month: string; year: string } }>('gallery');
const frequencies = ['Weekly', 'Every 2 weeks', 'Monthly'].map((label) => ({ label, value: label }));
const unchosen = { label: 'Choose payment frequency', value: null };

export const section: Section = {
  title: 'Controls',
  samples: {
    'Text fields': () => (
      <View style={{ padding: 20 }}>
        <Alone label="First name" isRequired placeholder="Type here" autoComplete="given-name" />
        <Alone label="Job title" start="Gardener" title="As it stands in your contract" />
        <Alone label="Email" isRequired placeholder="Type email here" keyboardType="email-address" meta={wrong} />
        <Alone label="Rent" prefix="£" start="1,250" keyboardType="numeric" formatText={onlyNums} />
        <Alone label="Password" isRequired password start="Secret-1" autoComplete="current-password" />
        <Alone label="Password" password meta={{ touched: true, error: true }} start="abc" />
        <Alone label="Account" disabled start="23456789" />
        <Alone placeholder="No label" />
        <Alone label="Message" multiline numberOfLines={3} placeholder="Write anything else you'd like to add" />
      </View>
    ),
    Selects: () => (
      <View style={{ padding: 20 }}>
        <AloneSelect label="Payment frequency" isRequired items={frequencies} placeholder={unchosen} />
        <AloneSelect label="Payment frequency" items={frequencies} start="Monthly" />
        <AloneSelect label="Payment frequency" items={frequencies} placeholder={unchosen} meta={wrong} isRequired />
        <AloneSelect label="Disabled" items={frequencies} start="Weekly" disabled />
        <AloneSelect label="Disabled, and seen to be" items={frequencies} start="Weekly" disabled visualizeDisabled />
        <Form name={period} initial={{ start: { year: '2024' } }}>
          <MonthYearPicker monthName="start.month" yearName="start.year" title="Living here since" />
          <MonthYearPicker monthName="end.month" yearName="end.year" isRequired={false} error="Choose a later month" />
        </Form>
      </View>
    ),
    Checkboxes: () => (
      <View style={{ padding: 20 }}>
        <AloneCheckbox label="Electricity" />
        <AloneCheckbox label="Offers" description="At most one e-mail a week, and never from others." start />
        <AloneCheckbox label="Box first" labelBefore={false} start />
        <AloneCheckbox label="Close together" textLeftAlign />
        <AloneCheckbox label="Waiting" isLoading />
        <AloneCheckbox label="Disabled" disabled start />
        <AloneCheckbox
          labelBefore={false}
          checkBoxOnTop
          noBorder
          label={
            <CheckboxLabel>
              I have read the <LinkText href={HELP_CENTRE_LINK}>terms of use</LinkText> and agree to them, today and
              until I say otherwise.
            </CheckboxLabel>
          }
        />
      </View>
    ),
    'Radio lists': Radios,
    'Other radio buttons': OtherRadios,
  },
};
