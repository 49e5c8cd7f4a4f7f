// `npm test`: every check, one line for each, and the whole output of what failed.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { ensureChromium } from './chromium.ts';
import type { Outcome } from './run.ts';
import { run, temporaryFolder } from './run.ts';

type Count = { passed: number; failed: number; note?: string };

const total: Count = { passed: 0, failed: 0 };
const folder = temporaryFolder();

const report = (name: string) => JSON.parse(readFileSync(join(folder, name), 'utf8'));

/** What the unit tests' report says; a file that can't even start has no failed test, yet fails. */
const unitTests = (): Count => {
  const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = report('unit.json');
  return { passed: numPassedTests, failed: numFailedTests + numRuntimeErrorTestSuites };
};

const journeys = (): Count => {
  const { stats, errors } = report('journeys.json');
  const note = stats.flaky ? `${stats.flaky} flaky: only a second try passed, so mend them` : undefined;
  return { passed: stats.expected + stats.flaky, failed: stats.unexpected + errors.length, note };
};

const check = async (name: string, command: Promise<Outcome>, count?: () => Count) => {
  const start = Date.now();
  const { isOk, output } = await command;
  let result: Count = { passed: Number(isOk), failed: Number(!isOk) };
  try {
    if (count) result = count();
  } catch {
    // It ended before it could write a report.
  }
  if (!isOk) result.failed ||= 1;
  total.passed += result.passed;
  total.failed += result.failed;

  const seconds = Math.round((Date.now() - start) / 1000);
  const numbers = count ? `${result.passed} passed, ${result.failed} failed, ` : '';
  console.info(`${isOk ? '✓' : '✗'} ${name}: ${numbers}${seconds} s${result.note ? ` (${result.note})` : ''}`);
  const flaky = result.note !== undefined;
  if (!isOk || flaky) console.info(`${output.trim().replace(/^/gm, '    ')}\n`);
};

// On a new machine the browser comes while the first checks run.
const browser = ensureChromium();

await Promise.all([
  check('Types', run('tsc', [])),
  check('Rules and layers', run('oxlint', [])),
  check('Formatting', run('oxfmt', ['--check'])),
]);
await Promise.all([
  check('Unit tests', run('jest', ['--ci', '--json', `--outputFile=${join(folder, 'unit.json')}`]), unitTests),
  check('Android bundle and project', run('node', ['scripts/android.ts'])),
]);

const missing = await browser;
const journey = missing
  ? Promise.resolve({ isOk: false, output: missing })
  : run('playwright', ['test', '--reporter=list,json'], {
      env: { PLAYWRIGHT_JSON_OUTPUT_FILE: join(folder, 'journeys.json') },
    });
await check('Journeys in a browser', journey, journeys);

console.info(`${total.passed} passed, ${total.failed} failed`);
process.exitCode = total.failed ? 1 : 0;
