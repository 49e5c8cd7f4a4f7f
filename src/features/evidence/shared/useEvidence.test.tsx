import { act, renderHook, waitFor } from '@testing-library/react-native';
import { fakeBackEnd, settle } from '@/core/testing/backEnd';
import { ToastController } from '@/core/toasts';
import type { EvidenceKind } from '@/state/itemVerification';
import { inStore } from '@/ui/testing/inStore';
import { respond } from '@/ui/testing/respond';
import { useEvidence } from './useEvidence';

let calls: ReturnType<typeof fakeBackEnd>;
let store: ReturnType<typeof inStore>;

beforeEach(() => {
  calls = fakeBackEnd();
  store = inStore();
  jest.spyOn(ToastController, 'showError').mockImplementation(() => {});
});

const open = async (kind: EvidenceKind, id: string, item: object = {}) => {
  const hook = await renderHook(() => useEvidence(kind, id), { wrapper: store.wrapper });
  await respond(calls, `/${kind}/${id}`, { id, amount: 100, ...item });
  return hook;
};
const sent = async () => {
  await act(settle);
  return calls.map(({ method, path }) => `${method} ${path}`);
};
/** Starts the work without waiting for it; resolves to a function that gives its outcome. */
const begin = async (work: () => Promise<unknown>) => {
  let outcome: Promise<unknown>;
  await act(async () => void (outcome = work().catch(() => 'failed')));
  return () => outcome;
};

test.each([
  ['income', 'PUT', 'submit-verification-new'],
  ['rent', 'PUT', 'submit-verification'],
  ['savings', 'PATCH', 'submit-verification'],
] as const)('submitting %s first saves the amount that was just typed', async (kind, method, step) => {
  const { result } = await open(kind, 'a');
  await act(async () => result.current.saveDetails({ amount: 250 }));
  const outcome = await begin(result.current.submit);
  expect(await sent()).toEqual([`${method} /${kind}/a`]);
  expect((await respond(calls, `/${kind}/a`, { id: 'a', amount: 250 })).body).toEqual({ amount: 250 });
  expect((await respond(calls, `/${kind}/a/submit`, {})).path).toBe(`/${kind}/a/${step}`);
  await respond(calls, `/${kind}/a/state`, { status: 'VERIFICATION' });
  expect(await outcome()).toBe('VERIFICATION');
  expect(result.current.item).toMatchObject({ amount: 250, status: 'VERIFICATION' });
});

test('an item opens though the back end has left out its evidence', async () => {
  const { result } = await open('rent', 'a', { manualVerificationItems: null, automaticVerificationItems: null });
  expect(result.current).toMatchObject({ item: { amount: 100 }, documents: [], payments: [] });
});

test('a failed save stops the submission, and a failed status request is retried alone', async () => {
  const { result } = await open('income', 'a');
  await act(async () => result.current.saveDetails({ amount: 250 }));
  const first = await begin(result.current.submit);
  await respond(calls, '/income/a', null, 500);
  expect(await first()).toBe('failed');
  expect(await sent()).toEqual([]);

  const second = await begin(result.current.submit);
  await respond(calls, '/income/a', { id: 'a', amount: 250 });
  await respond(calls, '/income/a/submit', {});
  await respond(calls, '/income/a/state', null, 500);
  expect(await second()).toBe('failed');

  await begin(result.current.submit);
  expect(await sent()).toEqual(['GET /income/a/state']);
  await respond(calls, '/income/a/state', { status: 'VERIFICATION' });
});

test('an amount that was edited into an invalid one is not saved', async () => {
  const { result, unmount } = await open('income', 'a');
  await act(async () => result.current.saveDetails({ amount: 320 }));
  await begin(result.current.finish);
  await respond(calls, '/income/a', null, 500);
  expect(result.current.isUnsaved).toBe(true);
  await act(async () => result.current.saveDetails());
  expect(result.current.isUnsaved).toBe(false);
  await unmount();
  expect(await sent()).toEqual([]);
});

test("a closed screen's late responses don't reach the next item", async () => {
  const first = await open('income', 'a', { automaticVerificationItems: [{ id: 'pay' }] });
  await begin(() => first.result.current.removePayment('pay'));
  await act(async () => first.result.current.saveDetails({ amount: 999 }));
  await first.unmount();
  const { result } = await open('income', 'b', { automaticVerificationItems: [{ id: 'pay' }] });
  await respond(calls, '/income/a/verification-item', {});
  await respond(calls, '/income/a', { id: 'a', amount: 999 });
  expect(await sent()).toEqual([]);
  expect(result.current).toMatchObject({ item: { id: 'b', amount: 100 }, payments: [{ id: 'pay' }] });
});

test('reopening an item loads it only after its last save', async () => {
  const first = await open('rent', 'a', { evidenceNote: { note: 'Too little' } });
  await act(async () => first.result.current.saveDetails({ amount: 999 }));
  await first.unmount();
  const { result } = await renderHook(() => useEvidence('rent', 'a'), { wrapper: store.wrapper });
  expect(await sent()).toEqual(['PUT /rent/a']);
  await respond(calls, '/rent/a', { id: 'a', amount: 999 });
  await respond(calls, '/rent/a', { id: 'a', amount: 999 });
  expect(result.current.page.isLoading).toBe(false);
  expect(result.current.item?.evidenceNote).toBeUndefined();
});

test('a message is busy until it is saved and reloaded, and after a failure', async () => {
  const { result } = await open('savings', 'a');
  await act(async () => result.current.saveMessage('Hello'));
  expect(result.current.isBusy).toBe(true);
  await respond(calls, '/savings/a/additional-information', null, 500);
  await waitFor(() => expect(result.current.isBusy).toBe(false));

  await act(async () => result.current.saveMessage('Hello again'));
  await respond(calls, '/savings/a/additional-information', {});
  expect(result.current.isBusy).toBe(true);
  await respond(calls, '/savings/a', { id: 'a', readyForSubmit: true });
  await waitFor(() => expect(result.current).toMatchObject({ isBusy: false, item: { readyForSubmit: true } }));
});
