import { useState } from 'react';
import { View } from 'react-native';
import { onlyNums } from '@/core/formatters';
import { Input } from '@/ui/forms/Input';
import type { InputProps } from '@/ui/forms/Input';
import type { Section } from '../section';

/** A text field with a value of its own, as screens use it outside forms. */
const Alone = ({ start = '', ...props }: Omit<InputProps, 'input'> & { start?: string }) => {
  const [value, setValue] = useState(start);
  return <Input {...props} input={{ value, onChange: setValue }} />;
};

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
  },
};
