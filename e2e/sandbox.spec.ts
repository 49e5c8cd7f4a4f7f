import type { APIRequestContext } from '@playwright/test';
import type { Feature } from '../sandbox/api.ts';
import * as modules from '../sandbox/features.ts';
import { PASSWORD, people } from '../sandbox/people.ts';
import { expect, test } from './fixture.ts';

const features: Record<string, Feature> = modules;
/** Questions about something that these renters don't have. */
const particular = ['/renter/partner/get-permission-details'];
const questions = Object.values(features)
  .flatMap(({ routes = {} }) => Object.keys(routes))
  .filter((name) => name.startsWith('GET ') && !name.includes(':'))
  .map((name) => name.slice('GET '.length))
  .filter((path) => !particular.includes(path));
/** Questions that can't be answered without more words. */
const queries: Record<string, string> = { '/user/validate-phone': '?number=07700900123' };

const signIn = async (request: APIRequestContext, email: string) => {
  const answer = await request.post('/api/renter/auth/login/email', { data: { email, password: PASSWORD } });
  return { authorization: `Bearer ${(await answer.json()).token}` };
};

for (const email of Object.keys(people)) {
  test(`every plain question has an answer for ${email}`, async ({ request }) => {
    const headers = await signIn(request, email);
    const refused: string[] = [];
    for (const path of questions) {
      const response = await request.get(`/api${path}${queries[path] ?? ''}`, { headers });
      const answer = await response.json();
      if (!answer.success || answer.data === null) refused.push(`${path}: ${JSON.stringify(answer)}`);
    }
    expect(refused).toEqual([]);
  });
}

test('every picture that content names is there', async ({ request }) => {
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
