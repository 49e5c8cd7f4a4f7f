import { useState } from 'react';
import { View } from 'react-native';
import { onlyNums } from '@/core/formatters';
import { Form } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { Input } from '@/ui/forms/Input';
import type { InputProps } from '@/ui/forms/Input';
import { MonthYearPicker } from '@/ui/forms/MonthYearPicker';
import { Select } from '@/ui/forms/Select';
import type { SelectProps } from '@/ui/forms/Select';
import type { Section } from '../section';

/** A text field with a value of its own, as screens use it outside forms. */
const Alone = ({ start = '', ...props }: Omit<InputProps, 'input'> & { start?: string }) => {
  const [value, setValue] = useState(start);
  return <Input {...props} input={{ value, onChange: setValue }} />;
};

type Chosen = SelectProps['input']['value'];

const AloneSelect = ({ start, ...props }: Omit<SelectProps, 'input'> & { start?: Chosen }) => {
  const [value, setValue] = useState(start);
  return <Select {...props} input={{ value, onChange: setValue }} />;
};

const period = formName<{ start: { month: string; year: string } }>('gallery');
const frequencies = ['Weekly', 'Every 2 weeks', 'Monthly'].map((label) => ({ label, value: label }));
const unchosen = { label: 'Choose payment frequency', value: null };

const wrong = { touched: true, error: 'required' };

export const controls: Section = {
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
  },
};
