// `npm test`: every check.
import { join } from 'node:path';
import type { Count } from './checks.ts';
import { check, checkSource, checkUnitTests, finish, folder, report } from './checks.ts';
import { ensureChromium } from './chromium.ts';
import { run } from './run.ts';

const journeys = (): Count => {
  const { stats, errors } = report('journeys.json');
  const note = stats.flaky ? `${stats.flaky} flaky: only a second try passed, so mend them` : undefined;
  return { passed: stats.expected + stats.flaky, failed: stats.unexpected + errors.length, note };
};

// On a new machine, the browser installs while the first checks run.
const browser = ensureChromium();

await checkSource();
await Promise.all([checkUnitTests(), check('Android bundle and project', run('node', ['scripts/android.ts']))]);

const missing = await browser;
const journey = missing
  ? Promise.resolve({ isOk: false, output: missing })
  : run('playwright', ['test', '--reporter=list,json'], {
      env: { PLAYWRIGHT_JSON_OUTPUT_FILE: join(folder, 'journeys.json') },
    });
await check('Journeys in a browser', journey, journeys);

finish();
