/*
 * Runs both wizards against a real form store, pressing buttons and typing as a user would. The
 * step contents are shared, so the tests differ in how the wizard is set up and left: values kept
 * or destroyed, submits rejected, pending or finished, and callbacks replaced while mounted.
 * Presses and typing are awaited so that the updates settle before the next check.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Fragment } from 'react';
import { Text } from 'react-native';
import { fieldOf, useForm } from '@/core/forms/Form';
import { SubmissionError, formName } from '@/core/forms/forms';
import { Analytics } from '@/core/services/analytics';
import { Button } from '@/ui/Button';
import { inStore } from '@/ui/testing/inStore';
import { Input } from '../Input';
import { MultiStepForm } from './MultiStepForm';
import { StepForm } from './StepForm';

type Rent = { name: string; amount: string };
const rent = formName<Rent>('rent wizard');
const RentField = fieldOf<Rent>();
/**
 * Gives the message 'required' for an empty or undefined value and `false`, meaning no error, for
 * a filled one.
 */
const checks = [(value?: string) => !value && 'required'];

/**
 * Shows the form-level error, the `_error` of a `SubmissionError`, above a button that submits the
 * current step.
 */
const Next = () => {
  const { submit, error } = useForm();
  return (
    <>
      {error ? <Text>{error}</Text> : null}
      <Button text="Next" onPress={submit} />
    </>
  );
};

const steps = [
  <Fragment key="name">
    <RentField name="name" control={Input} label="Name" checks={checks} />
    <Next />
  </Fragment>,
  <Fragment key="amount">
    <RentField name="amount" control={Input} label="Amount" checks={checks} />
    <Next />
  </Fragment>,
  <Next key="last" />,
];

const slowSteps = [
  { content: <Next key="first" /> },
  {
    content: (
      <Fragment key="second">
        <Text>Second</Text>
        <Next />
      </Fragment>
    ),
    // Never settles, so the form stays submitting for the rest of the test.
    onSubmit: () => new Promise(() => {}),
  },
];

const next = () => fireEvent.press(screen.getByRole('button', { name: 'Next' }));
/**
 * Matches the default name as well as the second step's `backText`, 'Choose name'.
 */
const back = () => fireEvent.press(screen.getByRole('button', { name: /Go back|Choose/ }));
/**
 * Tells the current step by its progress, so the steps of a test need different percentages.
 */
const isAt = (now: number) => expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now });
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

test('a wizard keeps its values, stays on a rejected step and submits once', async () => {
  const log = jest.spyOn(Analytics, 'logEvent').mockImplementation();
  const store = inStore();
  // Rejects the first call only; the second returns undefined and lets the wizard advance.
  const check = jest.fn().mockRejectedValueOnce(new SubmissionError({ _error: 'No such rent' }));
  // Holds the last submit open until the test resolves it, so that a second press can happen in
  // between.
  const sending = Promise.withResolvers<void>();
  const save = jest.fn(async (_values: Partial<Rent>) => sending.promise);
  const onClose = jest.fn();
  const visited: number[] = [];
  const onSaved = jest.fn();
  const { unmount } = await render(
    <StepForm
      form={rent}
      initial={{ name: 'Flat' }}
      onClose={onClose}
      // Returns a value, as `dispatch` does, which must not become an effect's clean-up.
      getCurrentStep={(index) => visited.push(index)}
      steps={[
        { content: steps[0], nextFirebaseEvent: 'named' },
        { content: steps[1], onSubmit: check, backText: 'Choose name', backFirebaseEvent: 'back to name' },
        { content: steps[2], onSubmit: save, onSuccess: onSaved },
      ]}
    />,
    { wrapper: store.wrapper },
  );
  expect(screen.getByLabelText('Name')).toHaveDisplayValue('Flat');
  await type('Name', 'House');
  await next();
  // The amount is still empty, so this press fails validation and the step stays.
  await next();
  expect(await screen.findByText('required')).toBeTruthy();
  await type('Amount', '900');
  await back();
  expect(await screen.findByLabelText('Name')).toHaveDisplayValue('House');
  await next();
  expect(await screen.findByLabelText('Amount')).toHaveDisplayValue('900');

  // The amount is valid now, so `check` runs for the first time and rejects.
  await next();
  expect(await screen.findByText('No such rent')).toBeTruthy();
  await back();
  // The error belongs to the form that all steps share, so it would still show on the first step
  // if leaving a step did not clear it.
  await waitFor(() => expect(screen.queryByText('No such rent')).toBeNull());
  await next();
  expect(await screen.findByLabelText('Amount')).toBeTruthy();
  await next();
  await waitFor(() => expect(screen.queryByLabelText('Amount')).toBeNull());
  // Only completed steps log their event: the failed validation and the rejected submit add
  // nothing, and the second step has no `nextFirebaseEvent`.
  expect(log.mock.calls).toEqual([['named'], ['back to name'], ['named'], ['back to name'], ['named']]);

  // Two presses while `save` is pending must lead to one call, with the values of both earlier
  // steps.
  await next();
  await next();
  expect(save.mock.calls).toEqual([[{ name: 'House', amount: '900' }]]);
  expect(onSaved).not.toHaveBeenCalled();
  sending.resolve();
  await waitFor(() => expect(onSaved).toHaveBeenCalledTimes(1));
  expect(onClose).not.toHaveBeenCalled();
  await unmount();
  // One entry per step change, counted from 0; failed submits and rerenders add none.
  expect(visited).toEqual([0, 1, 0, 1, 0, 1, 2]);
  // Without `preventDestroy`, unmounting removes the form from the store.
  expect(store.getState().form[rent]).toBeUndefined();
});

test('a wizard with a progress bar opens on any step and can keep its form', async () => {
  const store = inStore();
  const onFormLeave = jest.fn();
  const onBackPress = jest.fn();
  const { unmount } = await render(
    <MultiStepForm
      form={rent}
      pageTitle="Rent"
      initialStep={2}
      preventDestroy
      onFormLeave={onFormLeave}
      onBackPress={onBackPress}
      withoutCloseButton
      steps={[25, 47, 90].map((progress, index) => ({ progress, content: steps[index] }))}
    />,
    { wrapper: store.wrapper },
  );
  expect(screen.queryByTestId('top-close-button')).toBeNull();
  // `initialStep` counts from 1, so 2 opens the step with 47 percent.
  isAt(47);
  await type('Amount', '700');
  await next();
  await waitFor(() => isAt(90));
  // From 90, two presses go back to 47 and 25. The third is on the first step, so it calls
  // `onBackPress` and the progress stays at 25.
  for (const expected of [47, 25, 25]) {
    await fireEvent.press(screen.getByTestId('top-back-button'));
    isAt(expected);
  }
  expect(onBackPress).toHaveBeenCalledTimes(1);
  await unmount();
  expect(onFormLeave).toHaveBeenCalledTimes(1);
  // Kept because of `preventDestroy`. The name was never entered, so only the amount is there.
  expect(store.getState().form[rent]?.values).toEqual({ amount: '700' });
});

const leaving = (onFormLeave: () => void) => (
  <MultiStepForm form={rent} pageTitle="Rent" onFormLeave={onFormLeave} steps={[{ progress: 0, content: null }]} />
);

test('leaving a wizard calls the latest onFormLeave', async () => {
  const [first, latest] = [jest.fn(), jest.fn()];
  const { rerender, unmount } = await render(leaving(first), { wrapper: inStore().wrapper });
  // The clean-up effect is set up only once, on mount, so it must read the callback at unmount
  // rather than the one it started with.
  await rerender(leaving(latest));
  await unmount();
  expect(first).not.toHaveBeenCalled();
  expect(latest).toHaveBeenCalledTimes(1);
});

test.each([
  ['StepForm', (leave: () => void) => <StepForm form={rent} onClose={leave} steps={slowSteps} />],
  [
    'MultiStepForm',
    (leave: () => void) => (
      <MultiStepForm
        form={rent}
        pageTitle="Rent"
        onBackPress={leave}
        steps={slowSteps.map((step) => ({ ...step, progress: 50 }))}
      />
    ),
  ],
])('going back while a step of a %s is submitted leaves the wizard', async (_title, wizard) => {
  const leave = jest.fn();
  await render(wizard(leave), { wrapper: inStore().wrapper });
  // The first press moves to the second step, the next one starts its endless submit.
  await next();
  await next();
  await fireEvent.press(screen.getByRole('button', { name: 'Go back' }));
  expect(leave).toHaveBeenCalledTimes(1);
  // Still on the second step: going back called `leave` instead of showing the first step.
  expect(screen.getByText('Second')).toBeOnTheScreen();
});
