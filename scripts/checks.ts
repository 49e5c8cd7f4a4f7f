// What `npm test` and `npm run check` share: one line for each check, and the whole output of what failed.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Outcome } from './run.ts';
import { run, temporaryFolder } from './run.ts';

export type Count = { passed: number; failed: number; note?: string };

const total: Count = { passed: 0, failed: 0 };
export const folder = temporaryFolder();

export const report = (name: string) => JSON.parse(readFileSync(join(folder, name), 'utf8'));

/** Summarises Jest's report. A suite that fails to load has no failed test, but still fails. */
const unitTests = (): Count => {
  const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = report('unit.json');
  return { passed: numPassedTests, failed: numFailedTests + numRuntimeErrorTestSuites };
};

export const check = async (name: string, command: Promise<Outcome>, count?: () => Count) => {
  const start = Date.now();
  const { isOk, output } = await command;
  let result: Count = { passed: Number(isOk), failed: Number(!isOk) };
  try {
    if (count) result = count();
  } catch {
    // Jest exited before writing a report.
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

const checkFormat = async (): Promise<Outcome> => {
  const { isOk, output } = await run('oxfmt', ['--check']);
  return { isOk, output: `${output}\nnpm run format formats them.` };
};

/** The checks that only read the source. */
export const checkSource = () =>
  Promise.all([
    check('Types', run('tsc', [])),
    check('Rules and layers', run('oxlint', [])),
    check('Formatting', checkFormat()),
    check('React Compiler', run('node', ['scripts/compiler.ts'])),
  ]);

export const checkUnitTests = (...args: string[]) =>
  check('Unit tests', run('jest', ['--ci', '--json', `--outputFile=${join(folder, 'unit.json')}`, ...args]), unitTests);

/** Prints the totals and sets the exit code. */
export const finish = () => {
  console.info(`${total.passed} passed, ${total.failed} failed`);
  process.exitCode = total.failed ? 1 : 0;
};
