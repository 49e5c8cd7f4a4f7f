// `npm run check`: the quick loop. Of the unit tests it runs those that a difference from `main` can affect.
import { checkSource, checkUnitTests, finish } from './checks.ts';

await Promise.all([checkSource(), checkUnitTests('--changedSince=main', '--passWithNoTests')]);
finish();
