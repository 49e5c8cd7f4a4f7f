import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Form } from '@/core/forms/Form';
import { changeField, formName, selectForm, setFormErrors, submitForm } from '@/core/forms/forms';
import { DialogHost } from '@/ui/dialogs/DialogHost';
import { inStore } from '@/ui/testing/inStore';
import { AmountField } from './AmountField';
import { DateFieldSelect } from './DateFieldSelect';
import type { DateFieldValue } from './DateFieldSelect';
import { PhoneField } from './PhoneField';

type Values = { amount?: string | number; phone?: string; startDate?: DateFieldValue; tooFar?: string };
const form = formName<Values>('fields');

const open = async (fields: ReactNode, initial?: Values) => {
  const store = inStore();
  await render(
    <DialogHost onModalVisible={() => {}}>
      <Form name={form} initial={initial}>
        {fields}
      </Form>
    </DialogHost>,
    { wrapper: store.wrapper },
  );
  return { ...store, values: () => selectForm(store.getState(), form).values };
};
const input = () => screen.getByLabelText('Field');

test.each([
  ['1234567', '1,234,567', '1234567'],
  ['£2,5a00', '2,500', '2500'],
  ['1950.5000', '1,950.5000', '1950.5000'],
  ['0', '0', '0'],
  ['', '', undefined],
])('typing the amount %p shows %p and stores %p', async (typed, shown, stored) => {
  const { values } = await open(<AmountField<Values> name="amount" label="Field" />, { amount: 5 });
  await fireEvent.changeText(input(), typed);
  await fireEvent(input(), 'blur');
  expect([input().props.value, values()?.amount]).toEqual([shown, stored]);
});

test('Backspace behind a comma removes the digit before it', async () => {
  const { values } = await open(<AmountField<Values> name="amount" label="Field" />, { amount: 1234567 });
  await fireEvent.changeText(input(), '1,234567');
  expect([input().props.value, values()?.amount]).toEqual(['123,567', '123567']);
});

// "<" is Backspace.
test.each([
  ['34500,50', '34,500,50', '34500.50'],
  ['34500,50,<', '34,500,5', '34500.5'],
  ['34500,50<<', '34,500,', '34500.'],
  ['34500,50<<<', '34,500', '34500'],
  ['1,234,567', '1,234,567', '1234567'],
  ['25,000<', '2,500', '2500'],
])('the keys %p show %p and store %p', async (keys, shown, stored) => {
  const { values } = await open(<AmountField<Values> name="amount" label="Field" />);
  for (const key of keys) {
    const text = String(input().props.value);
    await fireEvent.changeText(input(), key === '<' ? text.slice(0, -1) : text + key);
  }
  expect([input().props.value, values()?.amount]).toEqual([shown, stored]);
});

test.each([
  ['34,500,50', '4,500,50', '4,500,50'],
  ['34,500,50', '34,500,050', '34,500,05'],
  ['34,500,50', '34,50050', '34,500'],
  ['34,500', '950,50', '950,50'],
  ['34,500', '34,5', '345'],
])('the amount %p, edited to %p, shows %p', async (before, edited, shown) => {
  await open(<AmountField<Values> name="amount" label="Field" />);
  await fireEvent.changeText(input(), before);
  await fireEvent.changeText(input(), edited);
  expect(input().props.value).toBe(shown);
});

test.each([
  [32000, '32,000'],
  [950.5, '950.5'],
  [0, ''],
])('the initial amount %p shows as %p and stays unchanged', async (amount, shown) => {
  const { values } = await open(<AmountField name="amount" label="Field" />, { amount });
  expect([input().props.value, values()?.amount]).toEqual([shown, amount]);
});

test.each([
  ['+44 (7700) 900-123x', '+44 7700 900123'],
  ['+44 (0)7700 900123', '+44 07700 900123'],
])('the phone number %p shows %p while typed, and is stored as it is dialled', async (typed, shown) => {
  const { values } = await open(<PhoneField name="phone" label="Field" />);
  await fireEvent.changeText(input(), typed);
  expect([input().props.value, values()?.phone]).toEqual([shown, '+447700900123']);
});

test.each([
  [{ day: '30', month: '2', year: '2024' }, ['Last day in this month is 29']],
  [{ day: '29', month: '2', year: '2023' }, ['Last day in this month is 28']],
  [{ day: '31', month: '12', year: '2023' }, []],
  [{ day: '31', year: '2023' }, ['This field is required']],
])('the date %j shows %j', async (startDate, messages) => {
  const { dispatch } = await open(<DateFieldSelect formName={form} title="Start" />, { startDate });
  await act(() => dispatch(submitForm(form)));
  expect(screen.queryAllByText(/Last day|required/).map(({ props }) => props.children)).toEqual(messages);
});

test('a submission error about the whole date shows until any part changes', async () => {
  const { dispatch } = await open(<DateFieldSelect formName={form} title="Start" errorKey="tooFar" />);
  await act(() => dispatch(setFormErrors(form, { tooFar: 'Too far ahead' })));
  expect(screen.getByText('Too far ahead')).toBeTruthy();
  await act(() => dispatch(changeField(form, 'startDate.year', '2020')));
  expect(screen.queryByText('Too far ahead')).toBeNull();
});
