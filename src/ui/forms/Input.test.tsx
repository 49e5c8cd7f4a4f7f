/*
 * Exercises `Input` in two settings: as two fields of a form backed by a real store, and alone
 * with its value in local state. The form test follows one field through typing, an outside change
 * and blur, so its steps depend on each other's order. The tests outside a form cover which error
 * is shown and how a password is revealed.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Profiler, useState } from 'react';
import { Provider } from 'react-redux';
import { fieldOf, Form } from '@/core/forms/Form';
import { changeField, formName } from '@/core/forms/forms';
import { formReducer } from '@/core/forms/state';
import { onlyNums } from '@/core/formatters';
import { Input } from './Input';
import type { InputProps } from './Input';

type Rent = { amount?: string; name?: string };
const form = formName<Rent>('rent');
const RentField = fieldOf<Rent>();
const digits = (text: string) => text.replace(/\D/g, '');
const draws = { amount: 0, name: 0 };
/**
 * Returns the error for an empty or missing value and false for a filled one, which counts as
 * valid.
 */
const checks = [(value?: string) => !value && 'required'];

const RentForm = () => (
  <Form name={form}>
    <Profiler id="amount" onRender={() => (draws.amount += 1)}>
      <RentField name="amount" control={Input} label="Amount" normalise={digits} checks={checks} />
    </Profiler>
    <Profiler id="name" onRender={() => (draws.name += 1)}>
      <RentField name="name" control={Input} label="Name" translationErrors={{ other: 'Other' }} checks={checks} />
    </Profiler>
  </Form>
);

test('keeps the typed text until blur, unless the value is changed from outside', async () => {
  const store = configureStore({
    reducer: { form: formReducer },
    middleware: (standard) => standard({ serializableCheck: false }),
  });
  await render(
    <Provider store={store}>
      <RentForm />
    </Provider>,
  );
  const amount = screen.getByLabelText('Amount');
  await fireEvent(amount, 'focus');
  // Mounting and focusing draw too. Resetting here leaves only the draws that the next change
  // causes.
  draws.amount = 0;
  draws.name = 0;
  await fireEvent.changeText(amount, '1 250');
  // Typing in one field commits that field once and leaves the other alone.
  expect(draws).toEqual({ amount: 1, name: 0 });
  expect(amount).toHaveDisplayValue('1 250');
  // The field shows "1 250" while the store holds what `digits` made of it.
  expect(store.getState().form.rent?.values).toEqual({ amount: '1250' });

  // This change bypasses the field's own handler, so it replaces the typed text at once, even
  // before blur.
  await act(() => void store.dispatch(changeField(form, 'amount', '900')));
  expect(amount).toHaveDisplayValue('900');
  // "900." normalises to the "900" already stored, so the dot lives only in the typed text and
  // blur drops it.
  await fireEvent.changeText(amount, '900.');
  await fireEvent(amount, 'blur');
  expect(amount).toHaveDisplayValue('900');

  await fireEvent.changeText(amount, '');
  expect(screen.getByText('required')).toBeTruthy();
  // An error without a translation shows no message.
  await fireEvent(screen.getByLabelText('Name'), 'blur');
  // The name fails the same check, but its translations only have "other", so the lookup gives
  // undefined. The single match is the amount's message.
  expect(screen.getAllByText('required')).toHaveLength(1);
});

/**
 * Plays the form's part by holding the value, without `meta` unless a test passes it.
 */
const Alone = (props: Omit<InputProps, 'input'>) => {
  const [value, setValue] = useState('');
  return <Input {...props} input={{ value, onChange: setValue }} />;
};

const field = (props: Partial<InputProps>) => <Alone label="Email" isRequired {...props} />;

test('outside a form, shows an error only when given one', async () => {
  const { rerender } = await render(field({ meta: { error: 'required' } }));
  expect(screen.getByText('Email *')).toBeTruthy();
  expect(screen.queryByText('required')).toBeNull();
  await rerender(field({ getError: ({ label }) => `${label} is taken` }));
  expect(screen.getByText('Email is taken')).toBeTruthy();
  // `error` is tested first, so `getError` isn't consulted.
  await rerender(field({ error: 'Try again', getError: () => 'never' }));
  expect(screen.getByText('Try again')).toBeTruthy();
});

test('a password is hidden until its button is pressed', async () => {
  const hear = jest.fn();
  await render(<Alone label="Password" password onPasswordAccesotyClick={hear} formatText={onlyNums} />);
  const password = screen.getByLabelText('Password');
  expect(password.props.secureTextEntry).toBe(true);
  await fireEvent.press(screen.getByLabelText('Show password'));
  expect(password.props.secureTextEntry).toBe(false);
  await fireEvent.press(screen.getByLabelText('Hide password'));
  // The handler gets the state from before the press: hidden is true on the first press, which
  // reveals the text.
  expect(hear.mock.calls).toEqual([[true], [false]]);
  await fireEvent.changeText(password, '12a');
  expect(password).toHaveDisplayValue('12');
});
