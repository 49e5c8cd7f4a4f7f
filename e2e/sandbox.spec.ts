import type { Feature } from '../sandbox/api.ts';
import * as modules from '../sandbox/features.ts';
import { PASSWORD, people } from '../sandbox/people.ts';
import { expect, test } from './fixture.ts';

const features: Record<string, Feature> = modules;
const questions = Object.values(features)
  .flatMap(({ routes = {} }) => Object.keys(routes))
  .filter((name) => name.startsWith('GET ') && !name.includes(':'))
  .map((name) => name.slice('GET '.length));
/** Questions that can't be answered without more words. */
const queries: Record<string, string> = { '/user/validate-phone': '?number=07700900123' };

for (const email of Object.keys(people)) {
  test(`every plain question has an answer for ${email}`, async ({ request }) => {
    const data = { email, password: PASSWORD };
    const { token } = await (await request.post('/api/renter/auth/login/email', { data })).json();
    const refused: string[] = [];
    for (const path of questions) {
      const headers = { authorization: `Bearer ${token}` };
      const response = await request.get(`/api${path}${queries[path] ?? ''}`, { headers });
      const answer = await response.json();
      if (!answer.success || answer.data === null) refused.push(`${path}: ${JSON.stringify(answer)}`);
    }
    expect(refused).toEqual([]);
  });
}
