// `npm run check`: the quick loop. Of the unit tests it runs those that a difference from `main` can affect.
import { checkSource, checkUnitTests, finish } from './checks.ts';
import { run } from './run.ts';

/** The local `main`, or else the remote one: a clone of another branch has only that. */
const findMain = async () => {
  for (const branch of ['main', 'origin/main']) {
    const { isOk } = await run('git', ['rev-parse', '--verify', '--quiet', branch]);
    if (isOk) return branch;
  }
  return undefined;
};

const main = await findMain();
if (!main) console.info('There is no branch "main" to compare with, so all unit tests run.');
const selection = main ? [`--changedSince=${main}`, '--passWithNoTests'] : [];
await Promise.all([checkSource(), checkUnitTests(...selection)]);
finish();
