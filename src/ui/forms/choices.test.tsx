import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { fieldOf, Form } from '@/core/forms/Form';
import { formName, selectForm } from '@/core/forms/forms';
import { inStore } from '@/ui/testing/inStore';
import { Checkbox } from './Checkbox';
import { PaymentRadioLabel } from './PaymentRadioLabel';
import { RadioButtonsGroup } from './RadioButtonGroup';
import { RadioGroup } from './RadioGroup';

type Habits = { smokes?: boolean; pets?: string; terms?: boolean };
const form = formName<Habits>('habits');
const HabitField = fieldOf<Habits>();
const answers = [
  { value: true, label: 'Yes', children: <Text>Tell us more</Text> },
  { value: false, label: 'No' },
];
const pets = ['true', 'false'].map((value) => ({ value, label: `pets: ${value}` }));
const checkSmoking = [(value?: boolean) => value && 'No smoking here'];

const HabitForm = () => (
  <Form name={form}>
    <HabitField name="smokes" control={RadioGroup} label="Smoker" options={answers} checks={checkSmoking} />
    <HabitField name="pets" control={RadioButtonsGroup} title="Pets" options={pets} />
    <HabitField name="terms" control={Checkbox} label="Terms" />
  </Form>
);

const press = (role: string, name: string) => fireEvent.press(screen.getByRole(role as 'radio', { name }));

test('a chosen value keeps its type and is validated immediately', async () => {
  const { getState, wrapper } = inStore();
  await render(<HabitForm />, { wrapper });
  expect(screen.queryByTestId('selected')).toBeNull();
  await press('radio', 'Yes');
  // With the title, and under the options.
  expect(screen.getAllByText('No smoking here')).toHaveLength(2);
  await press('radio', 'No');
  expect(screen.queryByText('No smoking here')).toBeNull();
  expect(screen.getAllByTestId('selected')).toHaveLength(1);
  expect(screen.getByRole('radio', { name: 'pets: false' })).not.toBeChecked();
  await press('radio', 'pets: true');
  await press('checkbox', 'Terms');
  expect(selectForm(getState(), form).values).toEqual({ smokes: false, pets: 'true', terms: true });
  expect(screen.getByRole('checkbox')).toBeChecked();
});

const Waiting = () => {
  const [value, onChange] = useState(false);
  const label = (
    <Text>
      I agree to the <Text role="link">terms</Text>
    </Text>
  );
  return <Checkbox label={label} isLoading input={{ value, onChange }} />;
};

test('a loading checkbox ignores taps, and is named by its label', async () => {
  await render(<Waiting />);
  await press('checkbox', 'I agree to the terms');
  expect(screen.getByRole('checkbox')).not.toBeChecked();
  expect(screen.getByTestId('spinner')).toBeTruthy();
});

test.each([
  [-300, '-£3.00'],
  [125000, '£1,250.00'],
])('a payment of %d pence reads %s', async (amount, text) => {
  await render(
    <PaymentRadioLabel paymentDate="2024-03-05T10:00:00Z" reference="Rent" currency="GBP" amount={amount} />,
  );
  expect(screen.getByText('5 MAR 2024')).toBeTruthy();
  expect(screen.getByText(text)).toBeTruthy();
});
