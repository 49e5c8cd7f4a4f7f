/*
 * Runs `electoralRollOf` over a table of cases, covering order, numbering, the fallback to the
 * registered address and the empty results.
 */
import { electoralRollOf } from './electoralRoll';

/**
 * An end year of 0 makes the entry current, so `entry(2021, 0)` reads "2021 - Present".
 */
const entry = (startDate: number, endDate: number) => ({ startDate, endDate, current: !endDate });
const electoralRole = { present: true, currentAddress: { line1: '1 Mill Lane', startDate: '2021-03-01' } };

test.each([
  [
    'numbers previous addresses, newest first',
    { electoralRollData: [entry(2015, 2018), entry(2021, 0), entry(2018, 2021)] },
    true,
    ['Current address: 2021 - Present', 'Previous address 1: 2018 - 2021', 'Previous address 2: 2015 - 2018'],
  ],
  [
    'leaves a single one unnumbered',
    { electoralRollData: [entry(2015, 2018)] },
    false,
    ['Previous address: 2015 - 2018'],
  ],
  [
    'falls back on the registered address',
    { electoralRole, electoralRollData: [] },
    true,
    ['Current address: 2021 - Present'],
  ],
  ['lists nothing without a roll', { electoralRole }, true, []],
  [
    'is empty for someone who is not registered',
    { electoralRole: { present: false }, electoralRollData: [] },
    false,
    [],
  ],
])('%s', (_, data, isPresent, lines) => {
  const roll = electoralRollOf(data);
  expect(roll.isPresent).toBe(isPresent);
  // Compares labels, years and their order; the formatted address in `value` is not checked.
  expect(roll.lines.map(({ label, note }) => `${label}: ${note}`)).toEqual(lines);
});
