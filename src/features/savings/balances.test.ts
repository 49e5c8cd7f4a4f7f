import { assess, formatBalance } from './balances';

test.each([
  [[500, 300, 800, 100], '£300.00', 'info', [1]],
  [[300, 300, 900, 300], '£300.00', 'info', [0, 1]],
  [[200, -50, 400], '£0.00', 'error', [1]],
  [[0], '£0.00', 'error', [0]],
  [[], '£0.00', 'error', []],
])('the balances %j prove %s', (amounts, total, expectedLook, mainRows) => {
  const { minimum, look, rows } = assess(amounts.map((amount) => ({ amount, date: '2026-04-30' })));
  expect(formatBalance(minimum)).toBe(total);
  expect(look).toBe(expectedLook);
  expect(rows.flatMap(({ isMain }, index) => (isMain ? [index] : []))).toEqual(mainRows);
});
