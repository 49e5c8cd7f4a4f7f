import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { lazy, Profiler, Suspense, useState } from 'react';
import type { ReactNode } from 'react';
import { Pressable, Text, TextInput } from 'react-native';
import { Provider } from 'react-redux';
import type { AppDispatch, RootState } from '../store';
import { ToastController } from '../toasts';
import { Field, fieldOf, Form, normaliseTypography, useForm, trim } from './Form';
import type { ControlInput, ControlMeta } from './Form';
import {
  changeField,
  destroyForm,
  forgetForms,
  formName,
  initialiseForm,
  setFormErrors,
  selectFieldError,
  selectFieldValue,
  selectForm,
  selectIsTouched,
  SubmissionError,
  submitForm,
  touch,
} from './forms';
import { formReducer } from './state';
import { getIn, setIn, rebaseValues, sameFormValues } from './values';

type Address = {
  town?: string;
  postCode?: string;
  rooms?: number;
  startDate?: { month?: string; year?: string };
  notes?: Record<string, string>;
};
const address = formName<Address, { hints: { isLong: boolean } }>('AddressDetails');
const AddressField = fieldOf<Address>();

const createStore = () => {
  const store = configureStore({
    reducer: { form: formReducer },
    middleware: (standard) => standard({ serializableCheck: false, immutableCheck: false }),
  });
  const dispatch = store.dispatch as AppDispatch;
  return { ...store, dispatch, read: () => selectForm(store.getState() as RootState, address) };
};
let store: ReturnType<typeof createStore>;
beforeEach(() => {
  store = createStore();
});

const show = (element: ReactNode) => render(<Provider store={store}>{element}</Provider>);
const type = async (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const leave = async (label: string) => fireEvent(screen.getByLabelText(label), 'blur');
const press = async (text: string) => fireEvent.press(screen.getByText(text));

/** A promise that the test settles manually. */
const later = <Value,>() => {
  let resolve!: (value: Value) => void;
  let reject!: (failure: unknown) => void;
  const promise = new Promise<Value>((...handles) => ([resolve, reject] = handles));
  return { promise, resolve, reject };
};

const Box = ({ input, meta, label }: { input: ControlInput<string>; meta?: ControlMeta; label: string }) => {
  return (
    <>
      <TextInput
        accessibilityLabel={label}
        value={input.value ?? ''}
        onChangeText={(text) => input.onChange(text)}
        onBlur={() => input.onBlur?.()}
      />
      {meta?.touched && meta.error && <Text>{`${label}: ${meta.error}`}</Text>}
    </>
  );
};

const Send = () => {
  const { submit, isValid, isSubmitting, error } = useForm();
  return (
    <>
      {error && <Text>{error}</Text>}
      <Text>{isSubmitting ? 'Sending' : isValid ? 'Valid' : 'Invalid'}</Text>
      <Pressable onPress={() => void submit()}>
        <Text>Send</Text>
      </Pressable>
    </>
  );
};

const Count = ({ input }: { input: ControlInput<number> }) => <Text>{input.value}</Text>;

const isRequired = (value: unknown) => !value && 'Is required';
const needsPostCode = ({ postCode }: Address) => ({ postCode: !postCode && 'Missing', hints: { isLong: true } });
const digits = (text: string) => text.replace(/\D/g, '');
const Town = () => <AddressField name="town" control={Box} label="Town" checks={[isRequired]} formatOnBlur={trim} />;
const PostCode = () => <Field name="postCode" control={Box} label="Postcode" />;
const LoadedTown = () => (useForm().isSubmitting ? <Text>Loading</Text> : <Town />);

// Never run: asserts that these misuses are type errors.
void (() => [
  // @ts-expect-error there is no such field
  changeField(address, 'twon', 'Ely'),
  // @ts-expect-error a town is a text
  changeField(address, 'town', 7),
  // @ts-expect-error there is no such field
  selectFieldValue(store.read(), address, 'startDate.day'),
  // @ts-expect-error there is no such field
  initialiseForm(address, { twon: 'Ely' }),
  // @ts-expect-error there is no such field
  new SubmissionError<Address>({ twon: 'Unknown' }),
  // @ts-expect-error a plain text is no form's name
  changeField('AddressDetails', 'town', 'Ely'),
  <>
    {/* @ts-expect-error there is no such field */}
    <AddressField name="twon" control={Box} label="Town" />
    {/* @ts-expect-error this control shows numbers */}
    <AddressField name="town" control={Count} />
    {/* @ts-expect-error the control needs its label */}
    <AddressField name="town" control={Box} />
    <AddressField name="rooms" control={Count} formatOnBlur={(rooms) => Math.round(rooms)} />
  </>,
]);

describe('values', () => {
  test.each([
    [{ a: { b: 1 } }, 'a.b', 1],
    [{ a: null }, 'a.b', undefined],
    [{ a: ['x'] }, 'a.0', undefined],
    [{}, 'constructor', undefined],
  ])('%j at %s', (tree, path, expected) => expect(getIn(tree, path)).toBe(expected));

  test('setIn creates missing objects, and numeric keys do not create arrays', () => {
    const tree = { kept: {}, notes: null };
    const next = setIn(tree, 'notes.7', 'x');
    expect(next).toEqual({ kept: {}, notes: { 7: 'x' } });
    expect(next.kept).toBe(tree.kept);
  });

  test.each([
    [undefined, '', true],
    [null, [], true],
    [{ a: { b: '' } }, undefined, true],
    [false, undefined, false],
    [0, '', false],
    [[1, 2], [2, 1], false],
    [new Date(1), new Date(2), false],
    [{ a: 1, b: null }, { a: 1 }, true],
  ])('%j and %j: same %s', (one, other, expected) => expect(sameFormValues(one, other)).toBe(expected));

  const saved = { town: 'Ely', home: { street: 'Mill Lane', country: 'GB' } };
  const picked = { street: 'Rue Haute', country: 'GB' };
  const answer = { town: 'York', home: { street: 'Abbey Road', country: 'FR' }, rooms: 2 };
  test.each([
    ['untouched', saved, [], answer],
    [
      'a part edited',
      setIn(saved, 'home.street', 'High Street'),
      ['home.street'],
      setIn(answer, 'home.street', 'High Street'),
    ],
    ['a whole record picked', setIn(saved, 'home', picked), ['home'], setIn(answer, 'home', picked)],
    ['edited and taken back', saved, ['town'], answer],
  ])('new initial values, %s', (_, values, changed, expected) =>
    expect(rebaseValues(values, saved, answer, changed)).toEqual(expected),
  );
});

test('a screen may set a value, submit and close in one handler', async () => {
  const [onSubmit, onSuccess] = [jest.fn(), jest.fn()];
  const Screen = () => {
    const [isOpen, setOpen] = useState(true);
    const done = () => {
      store.dispatch(changeField(address, 'postCode', 'CB7 4DL'));
      void store.dispatch(submitForm(address));
      setOpen(false);
    };
    return isOpen ? (
      <Form name={address} initial={{ town: 'Ely' }} onSubmit={onSubmit} onSuccess={onSuccess}>
        <Town />
        <Text onPress={done}>Done</Text>
      </Form>
    ) : null;
  };
  await show(<Screen />);
  await press('Done');
  expect(onSubmit).toHaveBeenCalledWith({ town: 'Ely', postCode: 'CB7 4DL' });
  expect(onSuccess).not.toHaveBeenCalled();
  expect(store.getState().form).toEqual({});
});

test('only mounted fields block submission; unmounted fields keep their values', async () => {
  const view = (isLong: boolean) => (
    <Provider store={store}>
      <Form name={address} initial={{ town: ' Ely ' }} validate={needsPostCode}>
        <Town />
        {isLong && <PostCode />}
        <Send />
      </Form>
    </Provider>
  );
  const { rerender } = await render(view(true));
  expect(screen.getByText('Invalid')).toBeTruthy();
  expect(screen.queryByText('Postcode: Missing')).toBeNull();
  await press('Send');
  expect(screen.getByText('Postcode: Missing')).toBeTruthy();
  expect(store.read().values?.town).toBe('Ely');
  await type('Postcode', 'CB7');
  expect(screen.getByText('Valid')).toBeTruthy();
  await type('Postcode', '');
  await rerender(view(false));
  expect(screen.getByText('Valid')).toBeTruthy();
  expect(store.read().values).toEqual({ town: 'Ely', postCode: '' });
  expect(selectFieldError(store.getState() as RootState, address, 'hints')?.isLong).toBe(true);
});

test('normalises while typing and formats on blur; onEdit fires only for user edits', async () => {
  const onEdit = jest.fn();
  await show(
    <Form name={address}>
      <AddressField name="town" control={Box} label="Town" formatOnBlur={trim} onEdit={onEdit} />
      <AddressField name="startDate.year" control={Box} label="Year" normalise={digits} />
    </Form>,
  );
  await type('Year', '20x5');
  await type('Town', 'Ely ');
  expect(screen.getByLabelText('Town')).toHaveProp('value', 'Ely ');
  await leave('Town');
  await act(async () => void store.dispatch(changeField(address, 'town', 'York')));
  const startDate = { year: '205' };
  expect(onEdit.mock.calls).toEqual([
    ['Ely ', { startDate, town: 'Ely ' }],
    ['Ely', { startDate, town: 'Ely' }],
  ]);
});

test('a name loses the typography of phones and of pasted text', () => {
  const names = ['O’Connor', 'Zoe\u0301', 'Jean–Luc', 'de\u00a0Vries'];
  expect(names.map(normaliseTypography)).toEqual(["O'Connor", 'Zoé', 'Jean-Luc', 'de Vries']);
});

test('new initial values never overwrite user input', async () => {
  const view = (initial?: Address) => (
    <Provider store={store}>
      <Form name={address} initial={initial}>
        <Town />
        <PostCode />
      </Form>
    </Provider>
  );
  const { rerender } = await render(view());
  await type('Town', 'York');
  await rerender(view({ town: 'Ely', postCode: 'CB7 4DL' }));
  expect(store.read().values).toEqual({ town: 'York', postCode: 'CB7 4DL' });
  expect(store.read().isPristine).toBe(false);
  await rerender(view({ town: 'York', postCode: 'YO1 7HH' }));
  expect(store.read().values).toEqual({ town: 'York', postCode: 'YO1 7HH' });
  expect(store.read().isPristine).toBe(true);
});

test('a field error blocks submission until the field changes; a form error allows a retry', async () => {
  const onSuccess = jest.fn();
  const onSubmit = jest
    .fn()
    .mockRejectedValueOnce(new SubmissionError<Address>({ _error: 'Not now', town: 'Unknown' }))
    .mockRejectedValueOnce(new SubmissionError<Address>({ _error: 'Try again later' }))
    .mockResolvedValueOnce(7);
  await show(
    <Form name={address} initial={{ town: 'Elly' }} onSubmit={onSubmit} onSuccess={onSuccess}>
      <Town />
      <PostCode />
      <Send />
    </Form>,
  );
  await press('Send');
  expect(screen.getByText('Town: Unknown')).toBeTruthy();
  expect(screen.getByText('Not now')).toBeTruthy();
  await type('Postcode', 'CB7');
  expect(screen.queryByText('Not now')).toBeNull();
  expect(screen.getByText('Invalid')).toBeTruthy();
  await press('Send');
  expect(onSubmit).toHaveBeenCalledTimes(1);
  await type('Town', 'Ely');
  await press('Send');
  expect(screen.getByText('Try again later')).toBeTruthy();
  expect(screen.getByText('Valid')).toBeTruthy();
  await press('Send');
  expect(screen.queryByText('Try again later')).toBeNull();
  expect(onSuccess).toHaveBeenCalledWith(7);
});

test('typing is ignored during submission, and a field that code changes meanwhile gets no error', async () => {
  const answer = later();
  await show(
    <Form name={address} initial={{ town: 'Elly' }} onSubmit={() => answer.promise}>
      <Town />
      <Send />
    </Form>,
  );
  await press('Send');
  await type('Town', 'Typed');
  expect(store.read().values).toEqual({ town: 'Elly' });
  await act(async () => void store.dispatch(changeField(address, 'town', 'Ely')));
  await act(async () => answer.reject(new SubmissionError({ town: 'Unknown' })));
  expect(screen.getByText('Valid')).toBeTruthy();
});

test('setFormErrors sets a field error from outside', async () => {
  await show(
    <Form name={address} initial={{ town: 'Ely' }}>
      <Town />
      <Send />
    </Form>,
  );
  await act(async () => {
    store.dispatch(setFormErrors(address, { town: 'Taken' }));
    store.dispatch(touch(address, 'town'));
  });
  expect(screen.getByText('Town: Taken')).toBeTruthy();
  await act(async () => void store.dispatch(setFormErrors(address, {})));
  expect(screen.getByText('Valid')).toBeTruthy();
});

test('a failure is shown once, even after the form has unmounted', async () => {
  const showError = jest.spyOn(ToastController, 'showError').mockImplementation(() => {});
  const answers = [later(), later()];
  const onSubmit = jest.fn().mockReturnValueOnce(answers[0].promise).mockReturnValueOnce(answers[1].promise);
  const { unmount } = await show(
    <Form name={address} onSubmit={onSubmit}>
      <Send />
    </Form>,
  );
  await press('Send');
  await act(async () => answers[0].reject({ message: 'Out of order' }));
  expect(screen.getByText('Out of order')).toBeTruthy();
  await press('Send');
  await unmount();
  await act(async () => answers[1].reject(new SubmissionError({ town: 'Unknown' })));
  expect(showError.mock.calls.map(([toast]) => toast.title)).toEqual(['Out of order', 'Unknown']);
  expect(store.getState().form).toEqual({});
});

test('a wizard awaits each step, ignores a second tap, starts steps untouched and keeps values', async () => {
  const found = later();
  const [find, save] = [jest.fn(() => found.promise), jest.fn()];
  const Wizard = () => {
    const [step, setStep] = useState(1);
    return (
      <>
        {step === 1 ? (
          <Form key="1" name={address} isKept initial={{ rooms: 2 }} onSubmit={find} onSuccess={() => setStep(2)}>
            <Town />
            <Send />
          </Form>
        ) : (
          <Form key="2" name={address} isKept initial={{ rooms: 3 }} onSubmit={save}>
            <AddressField name="postCode" control={Box} label="Postcode" checks={[isRequired]} />
            <Send />
          </Form>
        )}
        <Text onPress={() => setStep(1)}>Back</Text>
      </>
    );
  };
  const { unmount } = await show(<Wizard />);
  await type('Town', 'Ely');
  await press('Send');
  await press('Send');
  expect(screen.getByText('Sending')).toBeTruthy();
  await act(async () => found.resolve(undefined));
  expect(find).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Invalid')).toBeTruthy();
  expect(screen.queryByText('Postcode: Is required')).toBeNull();
  await type('Postcode', 'CB7');
  await press('Send');
  expect(save).toHaveBeenCalledWith({ rooms: 2, town: 'Ely', postCode: 'CB7' });
  await press('Back');
  expect(screen.getByLabelText('Town')).toHaveProp('value', 'Ely');
  expect(selectIsTouched(store.getState() as RootState, address, 'town')).toBe(false);

  await unmount();
  expect(store.read().values?.town).toBe('Ely');
  store.dispatch(destroyForm(address));
  store.dispatch(changeField(address, 'town', 'too late'));
  expect(store.getState().form).toEqual({});
});

test('a form that replaces another of the same name starts fresh', async () => {
  const view = (key: string) => (
    <Provider store={store}>
      <Form key={key} name={address} initial={{ rooms: 2 }}>
        <Town />
      </Form>
    </Provider>
  );
  const { rerender } = await render(view('1'));
  await type('Town', 'Ely');
  await rerender(view('2'));
  expect(store.read().values).toEqual({ rooms: 2 });
});

test('a loader may hide the fields during the submission', async () => {
  const answer = later();
  await show(
    <Form name={address} onSubmit={() => answer.promise}>
      <LoadedTown />
      <Send />
    </Form>,
  );
  await type('Town', 'Elly');
  await press('Send');
  expect(screen.getByText('Loading')).toBeTruthy();
  await act(async () => answer.reject(new SubmissionError({ town: 'Unknown' })));
  expect(screen.getByLabelText('Town')).toHaveProp('value', 'Elly');
  expect(screen.getByText('Town: Unknown')).toBeTruthy();
});

test('a suspended child neither resets the form nor is validated before it mounts', async () => {
  const part = later<{ default: typeof Town }>();
  const LateTown = lazy(() => part.promise);
  const view = (isLong: boolean) => (
    <Provider store={store}>
      <Suspense fallback={<Text>Loading</Text>}>
        <Form name={address} initial={{ rooms: 2 }}>
          <PostCode />
          {isLong && <LateTown />}
          <Send />
        </Form>
      </Suspense>
    </Provider>
  );
  const { rerender } = await render(view(false));
  await type('Postcode', 'CB7');
  await rerender(view(true));
  expect(screen.getByText('Loading')).toBeTruthy();
  expect(store.read()).toMatchObject({ isValid: true, fields: [] });
  await act(async () => part.resolve({ default: Town }));
  expect(screen.getByText('Invalid')).toBeTruthy();
  expect(store.read().values).toEqual({ rooms: 2, postCode: 'CB7' });
});

test('a keystroke re-renders only one of 40 fields', async () => {
  const places = Array.from({ length: 40 }, (_, place) => `notes.${place}` as const);
  const drawn = jest.fn();
  await show(
    <Form name={address} initial={{ notes: { 3: 'x' } }} validate={({ notes }) => ({ notes: { 1: notes?.[3] } })}>
      {places.map((place) => (
        <Profiler key={place} id={place} onRender={(id) => drawn(id)}>
          <AddressField name={place} control={Box} label={place} checks={[isRequired]} />
        </Profiler>
      ))}
      <Send />
    </Form>,
  );
  drawn.mockClear();
  await type('notes.3', 'xy');
  expect(drawn.mock.calls).toEqual([['notes.3']]);
});

test('forgetForms drops all forms except mounted ones', async () => {
  const signIn = formName<{ email: string }>('SignIn');
  store.dispatch(initialiseForm(address, { town: 'Ely' }));
  await show(
    <Form name={signIn} initial={{ email: 'a@example.com' }}>
      <Send />
    </Form>,
  );
  await act(async () => void store.dispatch(forgetForms()));
  expect(Object.keys(store.getState().form)).toEqual(['SignIn']);
});
