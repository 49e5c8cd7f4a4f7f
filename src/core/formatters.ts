import { randomBytes } from '@/platform/randomBytes';
import { postCodeRegex } from './validation/patterns';

const symbols: Record<string, string> = {
  GBP: '£',
  EUR: '€',
  USD: '$',
  BGN: 'лв',
  CHF: 'CHF',
  CZK: 'Kč',
  DKK: 'kr',
  HRK: 'kn',
  HUF: 'ft',
  PLN: 'zł',
  RUB: '₽',
  RON: 'lei',
  TRY: '₺',
  UAH: '₴',
};

/** The symbol of a currency, or the code itself. */
export const currencyCodeToSymbol = (code: string) => (Object.hasOwn(symbols, code) ? symbols[code] : code);

type Amount = number | string | null | undefined;

/** Hand-written because Hermes and browsers round halves and group digits differently. */
const money = (amount: Amount, currency: string | null | undefined, digits: 0 | 2, separator: string) => {
  const value = Number(amount ?? 0);
  const symbol = currencyCodeToSymbol(currency || 'GBP');
  if (!Number.isFinite(value)) return `${symbol}-`;
  // 1.005 is stored as 1.00499…; 15 significant digits recover the intended value.
  const units = Math.round(Number((Math.abs(value) * 10 ** digits).toPrecision(15)));
  const text = `${units}`.padStart(digits + 1, '0');
  const whole = text.slice(0, text.length - digits).replace(/\B(?=(\d{3})+$)/g, separator);
  return `${value < 0 && units ? '-' : ''}${symbol}${whole}${digits ? `.${text.slice(-digits)}` : ''}`;
};

type PaymentOptions = {
  amount?: Amount;
  currency?: string | null;
  /** Whether to show pence. */
  digits?: boolean;
  /** Whether the amount is in pence. */
  isCents?: boolean;
};

const inPounds = (amount: Amount, isCents: boolean) => (isCents ? Number(amount ?? 0) / 100 : amount);

/** "£1700": no commas, and pence only when asked for. */
export const formatPaymentLegacy = (amount: Amount, currency?: string | null, isCents = false, hasPence = false) =>
  money(inPounds(amount, isCents), currency, hasPence ? 2 : 0, '');

/** Formats "£1,234.50" from an options object; with a plain amount, the same as `formatPaymentLegacy`. */
export const formatPayment = (
  payment: PaymentOptions | Amount,
  ...rest: [currency?: string | null, isCents?: boolean, hasPence?: boolean]
) => {
  if (typeof payment !== 'object' || !payment) return formatPaymentLegacy(payment, ...rest);
  const { amount, currency, digits = true, isCents = false } = payment;
  return money(inPounds(amount, isCents), currency, digits ? 2 : 0, ',');
};

/** "£1,234.50", or "£1,235" if it is whole, with the sign that the amount has. */
export const pounds = (amount: Amount, isWhole = false) => money(amount, 'GBP', isWhole ? 0 : 2, ',');

/** Formats the absolute amount as "£1,234.50" or "£1,235"; empty without an amount. */
export const formatValue = (amount: Amount | false, isWhole = false) =>
  amount || amount === 0 ? money(Math.abs(Number(amount)), 'GBP', isWhole ? 0 : 2, ',') : '';

/** "1 day", "3 days". */
export const counted = (count: number, one: string, many = `${one}s`) => `${count} ${Number(count) === 1 ? one : many}`;

/** Keeps only digits, full stops and commas. */
export const onlyNums = <Typed extends string | null | undefined>(text: Typed) =>
  text ? text.replace(/[^\d.,]/g, '') : text;

export const nullToString = <Value>(value: Value) => (value === null ? '' : value) as Exclude<Value, null> | '';

/** Capitalises each word and leaves the other letters unchanged. */
export const capitalize = (text: string) => text.replace(/(^|\s)\w/g, (start) => start.toUpperCase());

/** "home_contents_insurance" */
export const formatSlug = (text: string, maxLength?: number) =>
  text
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '_')
    .slice(0, maxLength || undefined);
export const formatTestId = formatSlug;

export const convertStringToNumber = (text: string | null | undefined) => Number(text || 0);

/** Inserts the space into a UK postcode, as the back end expects. Anything else is only trimmed. */
export const formatPostcode = (text: string) => {
  const code = text.replace(/\s/g, '');
  return postCodeRegex.test(code) ? `${code.slice(0, -3)} ${code.slice(-3)}` : text.trim();
};

/** A cryptographically random hex string of the given length. */
export const generateRandomString = (length = 40) =>
  Array.from(randomBytes(Math.floor(length / 2)), (byte) => byte.toString(16).padStart(2, '0')).join('');
