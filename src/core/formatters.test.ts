import { COUNTRIES_LIST } from './domain/countries';
import * as formatters from './formatters';

const { formatPayment } = formatters;

test.each([
  [formatPayment({}), '£0.00'],
  [formatPayment({ amount: 1234.5 }), '£1,234.50'],
  [formatPayment({ amount: '1234567.891' }), '£1,234,567.89'],
  [formatPayment({ amount: 1234.5, digits: false }), '£1,235'],
  [formatPayment({ amount: 1999, isCents: true }), '£19.99'],
  [formatPayment({ amount: 5, isCents: true }), '£0.05'],
  [formatPayment({ amount: 1.005 }), '£1.01'],
  [formatPayment({ amount: 1000, currency: 'EUR', digits: false }), '€1,000'],
  [formatPayment({ amount: -12.5 }), '-£12.50'],
  [formatPayment({ amount: -0.001 }), '£0.00'],
  [formatPayment({ amount: 'soon' }), '£-'],
  [formatPayment(100), '£100'],
  [formatPayment(-5), '-£5'],
  [formatPayment(1234567, ''), '£1234567'],
  [formatPayment(1999, 'SEK', true, true), 'SEK19.99'],
  [formatters.pounds(-1234.5), '-£1,234.50'],
  [formatters.pounds(1234.5, true), '£1,235'],
  [formatters.formatValue(1234.5), '£1,234.50'],
  [formatters.formatValue('-1234.56', true), '£1,235'],
  [formatters.formatValue(0, true), '£0'],
  [formatters.formatValue(null), ''],
])('formats money: %s', (text, expected) => expect(text).toBe(expected));

test.each([
  [formatters.onlyNums('£ 1,234.50 '), '1,234.50'],
  [formatters.onlyNums(undefined), undefined],
  [formatters.nullToString(null), ''],
  [formatters.nullToString(0), 0],
  [formatters.capitalize('ann mARIE  o_neil élan'), 'Ann MARIE  O_neil élan'],
  [formatters.formatSlug('Home & Contents Insurance'), 'home_contents_insurance'],
  [formatters.formatSlug('Home & Contents Insurance', 4), 'home'],
  [formatters.convertStringToNumber(''), 0],
  [formatters.convertStringToNumber(' 9.99 '), 9.99],
  [formatters.formatPostcode(' ls11aa'), 'ls1 1aa'],
  [formatters.formatPostcode('EC1A  1BB'), 'EC1A 1BB'],
  [formatters.formatPostcode('75001 '), '75001'],
])('formats as %j', (result, expected) => expect(result).toBe(expected));

test('generates random strings', () => {
  expect(formatters.generateRandomString()).toMatch(/^[0-9a-f]{40}$/);
  expect(formatters.generateRandomString(7)).toHaveLength(6);
  expect(formatters.generateRandomString()).not.toBe(formatters.generateRandomString());
});

test('lists each country once, the UK first and the rest alphabetically', () => {
  const [first, ...others] = COUNTRIES_LIST.map(({ label }) => label);
  expect(first).toBe('United Kingdom');
  expect(new Set(others).size).toBe(248);
  expect(others.toSorted((one, other) => one.localeCompare(other, 'en'))).toEqual(others);
});
