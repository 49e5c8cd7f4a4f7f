import { act, renderHook } from '@testing-library/react-native';
import { history } from '@/core/navigation/history';
import { signUpResponseCode } from '@/state/auth';
import { inStore } from '@/ui/testing/inStore';
import { useInvitation } from './invitation';
import { useOfferCode } from './useOfferCode';

test.each([400, 403, 404] as const)('an offer refused with %d is dropped, and the invitation kept', async (status) => {
  history.replace('/auth/sign-up?partner=goodlord&code=X-1&inviteId=invite-1');
  const { dispatch, wrapper } = inStore();
  const { result } = await renderHook(() => ({ ...useOfferCode(), inviteId: useInvitation().inviteId }), { wrapper });
  expect(result.current.fields).toEqual({ partner: 'goodlord', code: 'X-1' });

  await act(() => dispatch(signUpResponseCode(`SIGNUP_PARTNER_${status}`)));
  await act(() => result.current.close());
  expect(result.current.fields).toEqual({});
  expect(result.current.inviteId).toBe('invite-1');
});
