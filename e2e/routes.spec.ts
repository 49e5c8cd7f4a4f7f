import { AxeBuilder } from '@axe-core/playwright';
import { allPages } from '@/app/allRoutes';
import type { Me } from '../sandbox/api.ts';
import { expect, test } from './fixture.ts';
import { samples, samplesOf } from './samples.ts';

const RENTER = 'finished@renter.test';

const pages = allPages.map(({ pattern, needsSession }) => ({
  pattern: pattern.replace(/\/\*$/, ''),
  isOpen: !needsSession,
}));
const groups = Map.groupBy(pages, ({ pattern }) => pattern.split('/')[1]);

const fill = (pattern: string, me: Me) =>
  pattern.replace(/:(\w+)/g, (_, name: string) => {
    const sample = samplesOf[pattern]?.[name] ?? samples[name];
    if (sample === undefined) throw new Error(`e2e/samples.ts has nothing for ":${name}" of ${pattern}`);
    return encodeURIComponent(typeof sample === 'function' ? sample(me) : sample);
  });

for (const [name, addresses] of groups) {
  for (const isOpen of [true, false]) {
    const here = addresses.filter((one) => one.isOpen === isOpen);
    if (here.length === 0) continue;

    test.describe(`/${name}${isOpen ? '' : ', signed in'}`, () => {
      test.use({ as: isOpen ? undefined : RENTER });
      test('every address draws a screen that everybody can use', async ({ page, sandbox }) => {
        test.setTimeout(30_000 + here.length * 10_000);
        const me = await sandbox.renter(RENTER);
        for (const { pattern } of here) {
          await test.step(pattern, async () => {
            await page.goto(fill(pattern, me));
            await expect(page.locator('#root')).toHaveText(/\S/);
            await expect(page.getByTestId('spinner'), `${pattern} still waits`).toHaveCount(0);
            await expect(page.getByText('Our team has been notified about this error')).toHaveCount(0);
            const { violations } = await new AxeBuilder({ page }).analyze();
            const serious = violations.filter(({ impact }) => impact === 'serious' || impact === 'critical');
            const found = serious.map(({ id, nodes }) => `${id}: ${nodes.map(({ html }) => html).join(' ')}`);
            expect.soft(found, `what keeps people out of ${pattern}`).toEqual([]);
          });
        }
      });
    });
  }
}
