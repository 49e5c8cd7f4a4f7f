import { configureStore } from '@reduxjs/toolkit';
import { asyncActions } from './asyncActions';
import { extractError, isSilent } from './failures';
import { routerMiddleware, push } from '../navigation/actions';
import { history } from '../navigation/history';
import { connectHistory, router } from '../navigation/router';
import { inBackground, load, remoteActions, send } from './requests';
import type { AppDispatch, AsyncAction } from '../store';
import { settle } from '../testing/backEnd';
import { ToastController } from '../toasts';

jest.mock('../toasts', () => ({ ToastController: { showError: jest.fn() } }));
const { showError } = jest.mocked(ToastController);

const budgets = remoteActions<string>('budgets/GET');
const budgetSave = remoteActions<string>('budgets/SAVE');

/** Requests that the test settles in any order. */
const requests = () => {
  const open: Record<string, { resolve: (value: string) => void; reject: (failure: unknown) => void }> = {};
  const ask = (name: string) =>
    new Promise<string>((resolve, reject) => {
      open[name] = { resolve, reject };
    });
  return { open, ask };
};

const createStore = () => {
  const seen: { type: string; payload?: unknown }[] = [];
  const store = configureStore({
    reducer: (state: object = {}, action: { type: string }) => {
      if (action.type.startsWith('budgets/')) seen.push(action);
      return { ...state, router: router((state as { router: never }).router, action) };
    },
    middleware: () => [routerMiddleware, asyncActions] as never,
  });
  const dispatch = store.dispatch as unknown as AppDispatch;
  return { dispatch, seen, stop: connectHistory(dispatch) };
};

beforeEach(() => jest.clearAllMocks());

const settled = (work: Promise<unknown>) =>
  work.then(
    (value) => value,
    () => 'failed',
  );

test('the latest of two loads wins, whichever responds last', async () => {
  const { dispatch, seen } = createStore();
  const { open, ask } = requests();
  const may = settled(dispatch(load(budgets, ask, 'May')));
  const june = settled(dispatch(load(budgets, ask, 'June')));
  await settle();
  open.June.resolve('June’s');
  open.May.resolve('May’s');
  expect(await june).toBe('June’s');
  expect(await may).toBe('failed');
  expect(seen.filter(({ type }) => type === 'budgets/GET_SUCCESS')).toEqual([
    { type: 'budgets/GET_SUCCESS', payload: 'June’s' },
  ]);
  expect(showError).not.toHaveBeenCalled();
});

test('a superseded load of the same resource resolves with the later result', async () => {
  const { dispatch } = createStore();
  const answers: ((value: string) => void)[] = [];
  const ask = () => new Promise<string>((resolve) => answers.push(resolve));
  const first = dispatch(load(budgets, ask));
  const second = dispatch(load(budgets, ask));
  await settle();
  answers[0]('old');
  answers[1]('new');
  expect([await first, await second]).toEqual(['new', 'new']);
});

test('a failure aborts its action, ends loading and is shown once', async () => {
  const { dispatch, seen } = createStore();
  const { open, ask } = requests();
  const after = jest.fn();
  const save = (): AsyncAction => async (run) => {
    await run(send(budgetSave, ask, 'x'));
    after();
  };
  const work = settled(dispatch(save()));
  await settle();
  open.x.reject({ error: { message: 'No room' } });
  expect(await work).toBe('failed');
  expect(after).not.toHaveBeenCalled();
  expect(seen.at(-1)).toEqual({ type: 'budgets/SAVE_FAILURE', payload: 'No room' });
  expect(showError.mock.calls).toEqual([[{ title: 'No room', subTitle: '' }]]);
});

test.each(['resolve', 'reject'] as const)(
  'a duplicate send is dropped, unless it comes from a later page, which alone gets the outcome (%s)',
  async (outcome) => {
    const { dispatch } = createStore();
    const { open, ask } = requests();
    const call = jest.fn(ask);
    const followUp = jest.fn();
    const save = (name: string, place: string) => {
      const action: AsyncAction = (run) =>
        run(send(budgetSave, call, name)).then(
          () => followUp(place, 'saved'),
          (failure) => followUp(place, isSilent(failure) ? 'silent' : extractError(failure)),
        );
      return dispatch(action);
    };
    const first = save('a', 'first page');
    await save('a', 'second tap');
    history.push(`/again/${outcome}`);
    const second = save('a', 'later page');
    await save('a', 'second tap there');
    const other = save('b', 'another value');
    open.a[outcome]('No room');
    await Promise.all([first, second]);
    open.b.resolve('');
    await other;
    expect(followUp.mock.calls).toEqual([
      ['second tap', 'silent'],
      ['second tap there', 'silent'],
      ['first page', 'silent'],
      ['later page', outcome === 'resolve' ? 'saved' : 'No room'],
      ['another value', 'saved'],
    ]);
    expect(call).toHaveBeenCalledTimes(2);
    expect(showError).toHaveBeenCalledTimes(outcome === 'resolve' ? 0 : 1);
  },
);

test('two uploads of different files are both sent', async () => {
  const { dispatch } = createStore();
  const upload = jest.fn(async ({ file }: { file: Blob }) => file.type);
  await Promise.all(['a', 'b'].map((text) => dispatch(send(budgetSave, upload, { file: new Blob([text]) }))));
  expect(upload).toHaveBeenCalledTimes(2);
});

test('a background refresh shows no loader and no error', async () => {
  const { dispatch, seen } = createStore();
  await settled(dispatch(load(inBackground(budgets), () => Promise.reject({ error: { message: 'No' } }))));
  expect(seen).toEqual([
    { type: 'budgets/GET_REQUEST', payload: { isBackground: true } },
    { type: 'budgets/GET_FAILURE', payload: 'No' },
  ]);
  expect(showError).not.toHaveBeenCalled();
});

test('an action cannot navigate after the user has left the page', async () => {
  const { dispatch } = createStore();
  const { open, ask } = requests();
  const saveAndGo =
    (to: string): AsyncAction =>
    async (run) => {
      await ask(to);
      run(push(to));
      run(push(`${to}/again`));
    };
  const first = dispatch(saveAndGo('/saved'));
  const second = dispatch(saveAndGo('/too-late'));
  open['/saved'].resolve('');
  await first;
  expect(history.location.pathname).toBe('/saved/again');
  open['/too-late'].resolve('');
  await second;
  expect(history.location.pathname).toBe('/saved/again');
});
