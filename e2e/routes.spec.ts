import { pathToFileURL } from 'node:url';
import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import type { Me } from '../sandbox/api.ts';
import { expect, test } from './fixture.ts';
import { findOverflow } from './routes/overflow.ts';
import { RoutePage } from './routes/RoutePage.ts';
import { arrange, FAILURE_VIEWS, sampleFiles, visitsOf } from './routes/sample.ts';
import type { Visit } from './routes/sample.ts';

const NARROW = { width: 320, height: 568 };
const EVERY_REQUEST_FAILS = { on: '', status: 500, times: Number.MAX_SAFE_INTEGER };

const load = async (file: string) => visitsOf(file, await import(pathToFileURL(file).href));
const visits = (await Promise.all(sampleFiles().map(load))).flat();

const expectNoSpinner = async (page: Page, { keepsLoading }: Visit) => {
  const spinners = page.locator('[role="progressbar"][aria-label="Loading"], [aria-busy="true"]');
  if (!keepsLoading) await expect(spinners, 'spinners and skeletons').toHaveCount(0);
};

const expectScreen = async (page: Page, visit: Visit, endsAt: RegExp) => {
  const { shows, isErrorPage } = visit;
  // No retry here: a toast would go away by itself.
  const failures = await page.getByTestId(new RegExp(`^(${FAILURE_VIEWS.join('|')})$`)).allInnerTexts();
  if (!isErrorPage) expect(failures, 'failure views').toEqual([]);
  await expect(page.getByText(shows).filter({ visible: true }).first()).toBeVisible();
  await expect(page).toHaveURL((url) => endsAt.test(url.pathname));
  await expectNoSpinner(page, visit);
};

/** What the renter's records call people, firms, homes and files. All renters see the same partner firm. */
const namesIn = (me: Me) =>
  [...JSON.stringify({ ...me, partnerPermissions: [] }).matchAll(/"\w*name":"([^"]+)"/gi)].map(([, name]) => name);

const findBarriers = async (page: Page) => {
  // The legacy mode spares a second tab for each run; it only leaves out frames of other origins.
  const axe = new AxeBuilder({ page }).setLegacyMode().options({ resultTypes: ['violations'], iframes: false });
  const { violations } = await axe.analyze();
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .map(({ id, nodes }) => `${id}: ${nodes.map(({ html }) => html).join(' ')}`);
};

for (const visit of visits.filter(({ only }) => only !== 'android')) {
  test.describe(() => {
    test.use({ expectedCrashes: visit.expectedCrashes });
    test(`${visit.title} renders, is accessible, fits a small phone and survives failing requests`, async ({
      page,
    }) => {
      const route = new RoutePage(page);
      const start = arrange(visit);
      await route.open(start);
      await route.settle();
      await expectScreen(page, visit, start.endsAt);
      const title = await page.title();
      const names = namesIn(start.me).filter((name) => title.includes(name));
      expect.soft(names, `names in the title "${title}", which the browser’s history keeps`).toEqual([]);
      await route.closeDialogs(visit.shows);
      expect.soft(await findBarriers(page), 'accessibility violations').toEqual([]);

      await page.setViewportSize(NARROW);
      await expect.poll(() => page.evaluate(findOverflow), { message: 'wider than the window' }).toEqual([]);

      if (!route.hasCalledApi) return;
      await test.step('with every request failing', async () => {
        expect(await (await page.request.get('/sandbox/seen')).json()).toMatchObject({ unknown: [] });
        start.world.troubles.push(EVERY_REQUEST_FAILS);
        await route.open(start);
        await route.settle();
        await expectNoSpinner(page, visit);
        await expect(page.locator('#root')).toHaveText(/\S/);
      });
    });
  });
}
