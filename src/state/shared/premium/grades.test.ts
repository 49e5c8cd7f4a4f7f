import { calculateFinanceGrade, calculateGrade, scoreBubbleXPosition } from './grades';

test.each([
  ['poor', [-5, 0, 437]],
  ['fair', [438, 529]],
  ['good', [530, '600', 669]],
  ['veryGood', [670, 809]],
  ['excellent', [810, 1200]],
  [undefined, [undefined, null, '', 'none', NaN]],
])('the band %s holds %j', (key, scores) => {
  for (const score of scores) expect(calculateGrade(score)?.key).toBe(key);
});

test.each([
  [0, 25],
  [438, 92.43],
  [520, 138.78],
  [810, 296.72],
  [1000, 349],
])('a score of %d lies at %d on the bar', (score, x) => {
  expect(scoreBubbleXPosition(score, { width: 52, offset: 25, pitch: 68 })).toBeCloseTo(x);
});

test('only whole numbers from 1 to 9 have a finance grade', () => {
  expect(calculateFinanceGrade(2)).toMatchObject({ title: 'Very Poor', scoreText: 'VERY POOR', color: 'warmPink1' });
  expect(calculateFinanceGrade(9)?.title).toBe('Excellent');
  for (const score of [0, 10, 4.5, undefined]) expect(calculateFinanceGrade(score)).toBeUndefined();
});
