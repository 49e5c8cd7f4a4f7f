import { expect, test } from './fixture.ts';

const RENTER = 'new@renter.test';
test.use({ as: RENTER });
test.beforeEach(({ sandbox }) => sandbox.control(RENTER, 'partnerPermissions.request'));

test('a request over the tabs is granted without the public link, and withdrawn later', async ({ page, sandbox }) => {
  await page.goto('/home');
  const request = page.getByRole('dialog', { name: 'Connect to ZeZovErazuz' });
  await request.getByRole('switch').click();
  await sandbox.trouble({ on: 'POST /renter/partner/accept', status: 500, message: 'Not granted' });
  const activations: unknown[] = [];
  await page.route('**/public-leasecard/activation', (route, sent) => {
    activations.push(sent.postDataJSON());
    return route.continue();
  });
  await request.getByRole('button', { name: 'Connect' }).click();
  await expect(page.getByText('Not granted')).toBeVisible();
  expect(activations).toEqual([]);
  await request.getByRole('button', { name: 'Connect' }).click();
  await expect(request).toBeHidden();
  await expect.poll(() => activations).toEqual([{ enabled: false }]);

  await page.goto('/partners');
  await page.getByRole('button', { name: 'ZeZovErazuz' }).click();
  await page.getByRole('button', { name: 'Stop Connecting' }).click();
  await page.getByRole('button', { name: 'Disconnect my Leasecard' }).click();
  await expect(page).toHaveURL('/home/my-passport');
  expect((await sandbox.renter(RENTER)).partnerPermissions[0].permissionRequestStatus).toBe('STOPPED');
});

test('a request that was put off can be declined from the list', async ({ page, sandbox }) => {
  await page.goto('/home');
  await page.getByTestId('partner-permission-request-not-now-button').click();
  await page.goto('/partners/list');
  await page.getByText('Sent a connection request').click();
  await page.getByTestId('partner-permission-request-decline-button').click();
  await expect(page).toHaveURL('/home/my-passport');
  expect((await sandbox.renter(RENTER)).partnerPermissions[0].permissionRequestStatus).toBe('DECLINED');
});

test('answering a partner leaves an agent’s request pending', async ({ page, sandbox }) => {
  await sandbox.control(RENTER, 'connections.agentRequestsLeasecard');
  // Keeps the dialog about banks out of the way.
  await page.route('**/push-to-connect-bank', (route) => route.abort());
  await page.goto('/home/my-passport');
  const accept = page.getByTestId('partner-permission-request-accept-button');
  const agentRequest = page.getByRole('dialog', { name: 'Reference Request' });
  // The two requests queue in the order in which they load.
  await page.addLocatorHandler(agentRequest, () => agentRequest.getByRole('button', { name: 'Not now' }).click());
  await accept.click();
  await expect(accept).toBeHidden();
  await expect(page.getByText('1 Request Pending')).toBeVisible();
});
