import { fakeBackEnd, ok, settle } from '@/core/testing/backEnd';
import { inStore } from '@/ui/testing/inStore';
import { requestCategorizationData } from './actions';

test('orders the types by priority, and keeps them when a later response is not a list', async () => {
  const { dispatch, getState } = inStore();
  const calls = fakeBackEnd();
  const loadWith = async (reply: unknown) => {
    void dispatch(requestCategorizationData({ frequency: 'MONTHLY', source: 'EMPLOYED' }));
    await settle();
    await calls.at(-1)!.answer(200, ok(reply));
  };
  await loadWith(Object.entries({ C: 10, B: 2, A: 2 }).map(([key, priority]) => ({ document_type: key, priority })));
  await loadWith({ types: [] });
  expect(calls[0].path).toBe('/content-manager/document-type/?frequency=MONTHLY&source=EMPLOYED');
  expect(getState().documents).toMatchObject({
    categorizationKeys: ['B', 'A', 'C'],
    error: expect.stringContaining('Unexpected internal error'),
    isLoading: false,
  });
});
