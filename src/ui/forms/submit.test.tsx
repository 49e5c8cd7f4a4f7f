/*
 * Tests submission through real forms in a store: where the focus goes after a failure, when
 * fields are locked, and whether Enter respects the submit button. Focus on a text field is seen
 * through the mocked `focus` method, and focus on another control through an accessibility event.
 * Both paths matter, since the form mixes text inputs with a checkbox.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, TextInput } from 'react-native';
import { Form, fieldOf, useForm } from '@/core/forms/Form';
import type { ControlInput } from '@/core/forms/Form';
import { SubmissionError, formName } from '@/core/forms/forms';
import { isRequired } from '@/core/validation/fieldValidators';
import { Button } from '@/ui/Button';
import { inStore } from '@/ui/testing/inStore';
import { Checkbox } from './Checkbox';
import { Input } from './Input';
import { SubmitButton } from './SubmitButton';

type Values = { name?: string; town?: string; agrees?: boolean };
const form = formName<Values>('submit test');
const Field = fieldOf<Values>();
const required = [isRequired];

/**
 * A component of its own, because `useForm` has to be called below `Form` in the tree.
 */
const Send = () => <Button text="Send" onPress={useForm().submit} />;
/**
 * Returns a promise; await it, so that validation and focus have settled before the next step.
 */
const send = () => fireEvent.press(screen.getByRole('button', { name: 'Send' }));

/**
 * The order of the fields matters: "first in error" means name, then town, then the checkbox.
 */
const show = (initial: Values, onSubmit?: () => unknown) =>
  render(
    <Form name={form} initial={initial} onSubmit={onSubmit}>
      <Field name="name" control={Input} label="Name" checks={required} />
      <Field name="town" control={Input} label="Town" checks={required} />
      <Field name="agrees" control={Checkbox} label="I agree" checks={required} />
      <Send />
    </Form>,
    { wrapper: inStore().wrapper },
  );

/**
 * `jest.mocked` changes only the type, so `focus` must already be a mock on the prototype.
 */
const focus = jest.mocked((TextInput as unknown as { prototype: { focus: () => void } }).prototype.focus);
/**
 * `mock.contexts` holds the `this` of each call, here the input itself, whose props tell which
 * field was focused.
 */
const focusedLabels = () => focus.mock.contexts.map((input) => (input as { props: object }).props);
beforeEach(() => focus.mockClear());

test('each invalid submit focuses the first field in error', async () => {
  const focusOther = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation();
  await show({});
  // Three submits, with one error fewer each time: all fields are empty, so Name is focused; with
  // a name, Town; with a town too, only the checkbox is left, and it gets an accessibility event.
  await send();
  await fireEvent.changeText(screen.getByLabelText('Name'), 'Anna');
  await send();
  await fireEvent.changeText(screen.getByLabelText('Town'), 'Ely');
  expect(focusOther).not.toHaveBeenCalled();
  await send();
  // An array in `toMatchObject` must also match in length, so this rules out a third text focus.
  expect(focusedLabels()).toMatchObject([{ 'aria-label': 'Name' }, { 'aria-label': 'Town' }]);
  expect(focusOther).toHaveBeenCalledTimes(1);
});

test('fields are locked during a submit; a refusal unlocks them and focuses its field', async () => {
  // Held open by the test, so the form can be inspected between the submit and its answer.
  const response = Promise.withResolvers<void>();
  await show({ name: 'Anna', town: 'Elly', agrees: true }, () => response.promise);
  await send();
  expect(screen.getByLabelText('Town')).toHaveProp('editable', false);
  // The refusal updates the form after the promise settles, so it is wrapped in `act`. All values
  // pass the local checks, which means that the single focus on Town comes from this error.
  await act(async () => response.reject(new SubmissionError({ town: 'Unknown town' })));
  expect(screen.getByLabelText('Town')).toHaveProp('editable', true);
  expect(focusedLabels()).toMatchObject([{ 'aria-label': 'Town' }]);
});

/**
 * Stands for a text field in which Enter is pressed: it calls the `onSubmit` that the form gives
 * to its controls.
 */
const Enter = ({ input }: { input: ControlInput<string> }) => (
  <Button text="Enter" onPress={() => input.onSubmit?.()} />
);

test.each([
  ['disabled', { disabled: true }, 0],
  ['busy', { loading: true }, 0],
  ['ready', {}, 1],
])('Enter in a field does what the submit button would do while it is %s', async (_title, state, times) => {
  const onSubmit = jest.fn();
  // The field has no checks, so the empty form is valid and only the state of the submit button
  // can stop it.
  await render(
    <Form name={form} onSubmit={onSubmit}>
      <Field name="name" control={Enter} />
      <SubmitButton text="Send" {...state} />
    </Form>,
    { wrapper: inStore().wrapper },
  );
  await fireEvent.press(screen.getByRole('button', { name: 'Enter' }));
  expect(onSubmit).toHaveBeenCalledTimes(times);
});
