import { configureStore } from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { history } from '../navigation/history';
import type { AppDispatch, RootState } from '../store';
import { Field, Form } from './Form';
import type { ControlInput } from './Form';
import { changeField, destroyForm, forgetForms, formName, keepDrafts, selectForm } from './forms';
import { formReducer } from './state';

type Values = { flat?: string; street?: string; town?: string; newPassword?: string };
const form = formName<Values>('draft');
const saved = { flat: '3', street: 'High St', town: 'Ely' };

const Control = (_props: { input: ControlInput<string> }) => null;

/** Edits a saved record, and takes its page away. */
const interrupt = async ({ isKept = false, isAutosaved = false, beforeUnmount = [] as { type: string }[] } = {}) => {
  const onEdit = jest.fn();
  const store = configureStore({
    reducer: { form: formReducer },
    middleware: (standard) => standard({ serializableCheck: false, immutableCheck: false }),
  });
  const dispatch = store.dispatch as AppDispatch;
  const page = (initial?: Values) => (
    <Provider store={store}>
      {initial && (
        <Form name={form} initial={initial} isKept={isKept} isAutosaved={isAutosaved}>
          {['flat', 'street', 'town', 'newPassword'].map((name) => (
            <Field key={name} name={name} control={Control} onEdit={(value) => onEdit(name, value)} />
          ))}
        </Form>
      )}
    </Provider>
  );
  history.replace('/address/1');
  const { rerender } = await render(page(saved));
  await act(async () => {
    dispatch(changeField(form, 'flat', ''));
    dispatch(changeField(form, 'street', 'Low St'));
    dispatch(changeField(form, 'newPassword', 'secret'));
    dispatch(keepDrafts());
    for (const action of beforeUnmount) dispatch(action);
  });
  await rerender(page());
  expect(JSON.stringify(store.getState())).not.toContain('secret');
  const show = async (initial?: Values) => {
    await rerender(page(initial));
    return selectForm(store.getState() as RootState, form).values;
  };
  return { dispatch, show, onEdit };
};

const typed = { flat: '', street: 'Low St' };

test.each([
  ['a form', {}],
  ['a kept form', { isKept: true }],
  ['a wizard, which destroys its form', { isKept: true, beforeUnmount: [destroyForm(form)] }],
])('%s gets its values back without the password, and keeps the edits through a load', async (_, options) => {
  const { show } = await interrupt(options);
  expect(await show({})).toEqual({ ...typed, town: 'Ely' });
  expect(await show({ ...saved, town: 'Bath' })).toEqual({ ...typed, town: 'Bath' });
});

test('a draft leaves newer initial values alone, and is restored only once', async () => {
  const { show } = await interrupt();
  expect(await show({ ...saved, town: 'Bath' })).toEqual({ ...typed, town: 'Bath' });
  await show();
  expect(await show(saved)).toEqual(saved);
});

test('a draft is not restored on another page', async () => {
  const { show } = await interrupt();
  history.replace('/address/2');
  expect(await show(saved)).toEqual(saved);
});

test('a draft is not restored for another renter', async () => {
  const { dispatch, show } = await interrupt();
  dispatch(forgetForms());
  expect(await show({})).toEqual({});
});

test('a kept form that is mounted during a sign-out is dropped when it unmounts', async () => {
  const { show } = await interrupt({ isKept: true, beforeUnmount: [forgetForms()] });
  expect(await show({})).toEqual({});
});

test.each([
  [
    true,
    [
      ['flat', ''],
      ['street', 'Low St'],
    ],
  ],
  [false, []],
])('the edits of a draft are saved only in a form that autosaves (%s)', async (isAutosaved, expected) => {
  const { show, onEdit } = await interrupt({ isAutosaved });
  expect(onEdit).not.toHaveBeenCalled();
  await show(saved);
  expect(onEdit.mock.calls).toEqual(expected);
});
