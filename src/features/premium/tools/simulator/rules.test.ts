/*
 * Checks the simulator's rules on small made-up characteristics: the sum behind a simulated score,
 * the filter for unusable data and the cutting of labels.
 */
import { simulateScore, splitLabel, usableCharacteristics } from './rules';

/**
 * Each adjustment becomes a segment, so its place in the arguments is the segment's number.
 */
const one = (identifier: string, currentSegment: number, ...adjustments: number[]) => ({
  identifier,
  label: 'Your card limit use',
  linkText: 'card limit',
  currentSegment,
  segments: adjustments.map((adjustment) => ({ label: '', adjustment })),
  popupData: { title: 'Limits', body: '' },
});

/**
 * Today's points add up to 0 here, so a result is the score plus the chosen adjustments, held
 * between 0 and 1000.
 */
const ordinary = [one('A', 1, -25, 0, 40), one('B', -1, 0, -30)];
/**
 * Today SSC3 gives its own 10, and SSC12 takes SSC3's -15 because SSC3 is at 0: -5 in all. With
 * SSC3 at 2 both give their own points, -40 and -30, so 500 becomes 500 + 5 - 70 = 435.
 */
const pair = [one('SSC3', 0, 10, -15, -40), one('SSC12', 2, 25, 5, -30)];

test.each([
  ['one slider', 520, ordinary, { 0: 2 }, 560],
  ['two sliders', 520, ordinary, { 0: 2, 1: 1 }, 530],
  ['a slider without a current segment, moved back', 520, ordinary, { 1: 0 }, 520],
  ['one of the pair, which changes its partner’s points', 500, pair, { 0: 2 }, 435],
  ['both of the pair', 500, pair, { 0: 2, 1: 0 }, 535],
  ['the pair at their first segments', 500, pair, { 1: 0 }, 540],
  ['the top of the scale', 990, ordinary, { 0: 2 }, 1000],
  ['the bottom of the scale', 20, ordinary, { 1: 1 }, 0],
])('simulateScore: %s', (_, score, data, choices, expected) => {
  expect(simulateScore(score, data, choices)).toBe(expected);
});

// The last case loses both: SSC12 lacks the segment 1 that the pair needs, which leaves SSC3
// without a partner.
test.each([
  ['no data', undefined, []],
  ['sound data', [...ordinary, ...pair], ['A', 'B', 'SSC3', 'SSC12']],
  ['a current segment beyond the list', [one('A', 2, 0, 5), ordinary[1]], ['B']],
  ['half of the pair', [pair[0], ordinary[0]], ['A']],
  ['a partner with one segment', [pair[0], one('SSC12', 0, 25)], []],
])('usableCharacteristics: %s', (_, data, expected) => {
  expect(usableCharacteristics(data).map(({ identifier }) => identifier)).toEqual(expected);
});

test.each([
  [{}, ['Your ', 'card limit', ' use']],
  [{ linkText: 'More' }, ['Your card limit use ', 'More', '']],
  [{ linkText: '' }, ['Your card limit use', '', '']],
  [{ popupData: { title: '', body: '' } }, ['Your card limit use', '', '']],
])('splitLabel with %j', (changes, [before, link, after]) => {
  expect(splitLabel({ ...ordinary[0], ...changes })).toEqual({ before, link, after });
});
