/*
 * Checks how `groupInsights` sorts insights into lists and when it merges court judgments,
 * comparing row titles only.
 */
import { groupInsights } from './insights';

/**
 * Letters are dropped, so position tells the lists apart: G, A, then R. An empty inner array is a
 * list without rows.
 */
const titles = (insights: Record<string, string>) =>
  groupInsights(insights).map(({ rows }) => rows.map(({ title }) => title));

test.each([
  [
    'sorts by letter, in the order of the response',
    { PSC28: 'A', PSC29: 'G', PSC20: 'G', PSC27: 'R' },
    [['No debt searches', 'Low credit utilisation'], ['Limited hard searches'], ['Register for the electoral roll']],
  ],
  [
    'merges judgments that agree into a last row',
    { PSP33: 'A', PSC28: 'A', PSC46: 'A', PSC35: 'N' },
    [[], ['Limited hard searches', 'CCJ’s on your report'], []],
  ],
  ['keeps judgments that differ apart', { PSP33: 'G', PSC35: 'R' }, [['No CCJ’s'], [], ['CCJ in the last 2 years']]],
  ['gives no lists without a row', { PSC19: 'A', PSC20: 'N', XYZ: 'G' }, []],
])('%s', (_, insights, expected) => {
  // `toEqual` also fixes the row order, which puts the merged judgment last.
  expect(titles(insights)).toEqual(expected);
});
