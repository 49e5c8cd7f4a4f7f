// The sandbox's own logic: accounts, expiring links, document review.
import { PASSWORD } from '../sandbox/people.ts';
import { expect, test as base, TODAY } from './fixture.ts';

// Answers differ from request to request; what a check reads it also compares.
// oxlint-disable-next-line typescript/no-explicit-any
type Body = Record<string, any>;
type Ask = (method: string, path: string, data?: object) => Promise<{ status: number; body: Body }>;
type Fixtures = { api: Ask; after: (minutes: number) => Promise<unknown> };

const test = base.extend<Fixtures>({
  /** Calls the API, authenticated once a response has returned a token. */
  api: async ({ request }, provide) => {
    let headers: Record<string, string> = {};
    await provide(async (method, path, data) => {
      const response = await request.fetch(`/api${path}`, { method, data, headers });
      const body = await response.json();
      if (body.token) headers = { authorization: `Bearer ${body.token}` };
      return { status: response.status(), body };
    });
  },
  after: async ({ ask }, provide) =>
    provide((minutes) => ask('clock', { now: new Date(TODAY.getTime() + minutes * 60_000).toISOString() })),
});

const signIn = (api: Ask, email: string, password = PASSWORD) =>
  api('POST', '/renter/auth/login/email', { email, password });

test('five wrong passwords lock an account for a while', async ({ api, after }) => {
  const codes: string[] = [];
  for (let time = 0; time < 5; time += 1) codes.push((await signIn(api, 'new@renter.test', 'wrong')).body.code);
  expect(codes).toEqual([...Array(4).fill('invalid-credentials'), 'account-locked']);
  const { status, body } = await signIn(api, 'new@renter.test');
  expect(status).toBe(200);
  expect(body).toMatchObject({
    success: false,
    code: 'account-locked',
    blockedTill: expect.stringMatching(/^2026-05-13T09:15/),
  });
  await after(16);
  expect((await signIn(api, 'new@renter.test')).body.success).toBe(true);
});

const person = { firstName: 'Ada', lastName: 'Byrne', email: 'Ada@Example.test', password: 'Secret-123' };

test('the e-mailed activation link works once, until it expires', async ({ api, sandbox, after }) => {
  const linkOf = async () => new URL((await sandbox.mails())[0].link, 'http://app').searchParams.get('token');
  expect((await api('POST', '/renter/auth/register/email', person)).body.data.email).toBe('ada@example.test');
  expect((await signIn(api, person.email, person.password)).body.code).toBe('unverified-user');
  const late = await linkOf();
  await after(25 * 60);
  expect((await api('POST', '/renter/auth/activate', { token: late })).status).toBe(409);
  await api('POST', '/renter/user/resend-activation', { email: person.email });
  const token = await linkOf();
  expect((await api('POST', '/renter/auth/activate', { token })).body.user.firstName).toBe('Ada');
  expect((await api('GET', '/user')).body.data.lastName).toBe('Byrne');
  expect((await api('POST', '/renter/auth/activate', { token })).status).toBe(409);
  expect((await api('POST', '/renter/auth/activate', { token: 'made-up' })).status).toBe(404);
  expect((await api('POST', '/renter/auth/register/email', person)).status).toBe(409);
});

test('an offer code is good for one renter, who may correct their e-mail', async ({ api, sandbox }) => {
  const register = (email: string, code: string, initialEmail?: string) =>
    api('POST', '/renter/auth/register/email', { ...person, email, partner: 'embed_dazovar', code, initialEmail });
  expect((await register('one@example.test', 'hello')).status).toBe(400);
  expect((await register('one@example.test', 'GROW-9999')).status).toBe(404);
  expect((await register('one@example.test', 'GROW-1001')).status).toBe(200);
  expect((await register('two@example.test', 'GROW-1001')).status).toBe(403);
  expect((await register('two@example.test', 'GROW-1001', 'one@example.test')).status).toBe(200);
  // The next one to sign up in this browser isn't correcting anything.
  const other = { ...person, firstName: 'Tom', email: 'tom@example.test', initialEmail: 'two@example.test' };
  expect((await api('POST', '/renter/auth/register/email', other)).status).toBe(200);
  expect((await sandbox.renter('two@example.test')).plans.gift).toBe('PREM');
});

test('an agent’s invitation is found by its address if the sign-up lacks its id', async ({ api, ask, sandbox }) => {
  await ask('invite', {});
  const [{ to: email }] = await sandbox.mails();
  await api('POST', '/renter/auth/register/email', { ...person, email });
  expect((await sandbox.renter(email)).connections.agents).toHaveLength(1);
});

test('a new password ends all sessions', async ({ api, sandbox }) => {
  await signIn(api, 'halfway@renter.test');
  await api('POST', '/renter/auth/request-password-reset', { email: 'halfway@renter.test' });
  const token = new URL((await sandbox.mails())[0].link, 'http://app').searchParams.get('token');
  const change = { token, password: 'Another-123' };
  expect((await api('POST', '/renter/auth/confirm-password-reset', change)).status).toBe(200);
  expect((await api('POST', '/renter/auth/confirm-password-reset', change)).status).toBe(410);
  expect((await api('GET', '/user')).status).toBe(401);
  expect((await signIn(api, 'halfway@renter.test')).body.code).toBe('invalid-credentials');
  expect((await signIn(api, 'halfway@renter.test', 'Another-123')).body.success).toBe(true);
});

test('a phone gets the messages of whoever signed in on it last', async ({ api, sandbox }) => {
  const renters = ['halfway@renter.test', 'finished@renter.test'];
  for (const email of renters) {
    await signIn(api, email);
    await api('POST', '/mobile-push-notifications/add-device', { deviceId: 'phone', platform: 'ios' });
  }
  const devices = await Promise.all(renters.map(async (email) => (await sandbox.renter(email)).notifications.devices));
  expect(devices).toEqual([[], [{ deviceId: 'phone', platform: 'ios' }]]);
});

test('savings are verified by a reviewed document', async ({ api, request, after }) => {
  await signIn(api, 'new@renter.test');
  const savingsStatus = async () => (await api('GET', '/statuses/passport/v2')).body.data.savingsState.status;
  const { id } = (await api('POST', '/savings', { name: 'ISA', type: 'ISA', amount: 900 })).body.data;
  expect(await savingsStatus()).toBe('IN_PROGRESS');

  const [upload] = (await api('POST', '/documents/tmp/upload', { fileNames: ['isa.pdf'] })).body.data;
  const file = { name: 'isa.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF') };
  await request.post(upload.form.url, { multipart: { ...upload.form.fields, file } });
  await api('POST', `/savings/${id}/verification-item/manual`, { docRefId: upload.id });
  const { manualVerificationItems, readyForSubmit } = (await api('GET', `/savings/${id}`)).body.data;
  expect(readyForSubmit).toBe(true);
  expect(manualVerificationItems[0].docName).toBe('isa.pdf');

  await api('POST', `/savings/${id}/submit-verification`);
  expect(await savingsStatus()).toBe('PENDING');
  await after(2);
  expect(await savingsStatus()).toBe('DONE');
});

test('an order for another plan closes the checkout of the first, but Standard doesn’t', async ({ api }) => {
  await signIn(api, 'new@renter.test');
  const { body: products } = await api('GET', '/subscription/products');
  const order = async (code: string) => {
    const { id: productId, prices } = products.data.find((product: Body) => product.code === code);
    const urls = { successUrl: '/', cancelUrl: '/' };
    const { body } = await api('POST', '/subscription/v2', { productId, priceId: prices[0]?.id, ...urls });
    return body.data.subscriptionOrderId;
  };
  const statusOf = async (id: string) => (await api('GET', `/subscription/order/${id}`)).status;
  const plus = await order('PLUS');
  await order('STD');
  expect(await statusOf(plus)).toBe(200);
  await order('PREM');
  expect(await statusOf(plus)).toBe(404);
});
