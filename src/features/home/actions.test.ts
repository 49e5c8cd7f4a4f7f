import { fakeBackEnd, ok, settle } from '@/core/testing/backEnd';
import { ToastController } from '@/core/toasts';
import { inStore } from '@/ui/testing/inStore';
import { openTabs } from './actions';

test('a failed DIZ check shows its message as the subtitle of one toast, and the tabs still load', async () => {
  const showError = jest.spyOn(ToastController, 'showError');
  const calls = fakeBackEnd();
  const { dispatch, getState } = inStore();
  const opening = dispatch(openTabs());
  await settle();
  await calls[0].answer(500, { success: false, error: { status: 500, message: 'Broken' } });
  await calls[1].answer(200, ok({}));
  await opening;
  expect(showError.mock.calls).toEqual([[{ subTitle: 'Broken' }]]);
  expect(getState().statuses).toMatchObject({ isLoading: false, error: '' });
});
