import type { APIRequestContext } from '@playwright/test';
import { PASSWORD, people } from '../sandbox/people.ts';
import { features } from '../sandbox/registry.ts';
import { expect, test } from './fixture.ts';

/** Routes for a record that not every renter has, or that the query must name. */
const particular = [
  '/address-changer/order/status',
  '/user/id-verification',
  '/rent-tracker/rent-transactions',
  '/rent-tracker/rent-transactions/v2',
  '/rent-tracker/transactions',
  '/renter/partner/get-permission-details',
];
const questions = Object.values(features)
  .flatMap(({ routes = {} }) => Object.keys(routes))
  .filter((name) => name.startsWith('GET ') && !name.includes(':'))
  .map((name) => name.slice('GET '.length))
  .filter((path) => !particular.includes(path));
/** Routes that refuse everyone without Premium. */
const premiumOnly = ['/premium/dashboard', '/premium/insights', '/premium/simulator'];
/** Routes that need a query string. */
const queries: Record<string, string> = { '/user/validate-phone': '?number=07700900123' };

const signIn = async (request: APIRequestContext, email: string) => {
  const answer = await request.post('/api/renter/auth/login/email', { data: { email, password: PASSWORD } });
  return { authorization: `Bearer ${(await answer.json()).token}` };
};

for (const email of Object.keys(people)) {
  test(`every GET without parameters succeeds for ${email}`, async ({ request }) => {
    const headers = await signIn(request, email);
    const refused: string[] = [];
    for (const path of questions) {
      const response = await request.get(`/api${path}${queries[path] ?? ''}`, { headers });
      const answer = await response.json();
      if (premiumOnly.includes(path) && !people[email].did.includes('premium'))
        expect(response.status(), path).toBe(403);
      else if (!answer.success || answer.data === null) refused.push(`${path}: ${JSON.stringify(answer)}`);
    }
    expect(refused).toEqual([]);
  });
}

test('every picture that the content refers to exists', async ({ request }) => {
  const headers = await signIn(request, 'halfway@renter.test');
  const offers = questions.filter((path) => path.startsWith('/marketing-partners')).map((path) => `/api${path}`);
  const texts = await Promise.all(
    ['/sandbox/config', ...offers].map(async (path) => (await request.get(path, { headers })).text()),
  );
  const found = texts.join().matchAll(/[\w/-]+\.svg/g);
  const names = new Set([...found].map(([name]) => name.replace(/^.*\/content\//, '')));
  expect(names.size).toBeGreaterThan(20);

  const missing: string[] = [];
  for (const name of names) if (!(await request.get(`/content/${name}`)).ok()) missing.push(name);
  expect(missing).toEqual([]);
});

test.describe('controls', () => {
  const email = 'finished@renter.test';
  test.use({ as: email });

  test('a button acts on the signed-in renter, and only while it applies', async ({ page, sandbox }) => {
    await page.goto('/sandbox/controls');
    const verify = page.getByRole('button', { name: 'Our team verifies the submitted savings' });
    await expect(verify).toBeDisabled();
    const { savings } = await sandbox.renter(email);
    await expect(sandbox.control(email, 'savings.verify')).rejects.toThrow("doesn't apply");
    const submitted = { ...savings[0], automaticVerificationItems: [], submittedAt: Date.parse('2100-01-01') };
    await sandbox.renter(email, { savings: [submitted] });

    // The page refreshes when its tab is shown again. The headless browser never hides one.
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    await verify.click();
    await expect(page.getByRole('status')).toContainText('Done');
    await expect(verify).toBeDisabled();
    expect((await sandbox.renter(email)).savings[0].status).toBe('MANUALLY_VERIFIED');
  });

  test('months pass without ending a session', async ({ request, sandbox }) => {
    const headers = await signIn(request, email);
    for (let month = 0; month < 12; month += 1) await sandbox.control(email, 'clock.monthPasses');
    expect(await (await request.get('/sandbox/controls')).text()).toContain('May 2027');
    expect((await request.get('/api/savings', { headers })).status()).toBe(200);
  });
});
