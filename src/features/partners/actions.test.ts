import { push } from '@/core/navigation/actions';
import { fakeBackEnd, settle } from '@/core/testing/backEnd';
import { publicLeasecardFeature } from '@/state/systemSettings';
import { inStore } from '@/ui/testing/inStore';
import { respond } from '@/ui/testing/respond';
import { connectPartner, requestAcceptPermissionRequest } from './actions';

test('the public link is hidden as chosen in the dialog, though the list grants the same request meanwhile', async () => {
  const { dispatch } = inStore();
  const calls = fakeBackEnd();
  dispatch(publicLeasecardFeature.success(true));
  void dispatch(connectPartner('request', false));
  await settle();
  dispatch(push('/partners/list'));
  void dispatch(requestAcceptPermissionRequest('request'));
  await respond(calls, '/renter/partner/accept-partner-request', {});
  expect((await respond(calls, '/public-leasecard/activation', {})).body).toEqual({ enabled: false });
  expect(calls.filter(({ path }) => path.includes('accept'))).toEqual([]);
});
