/** A decimal comma with its pence. While "25,000" is typed, it looks the same. */
const PENCE = /,\d{0,2}$/;

const upToComma = (text: string) => text.replace(/\d*$/, '');

const hasPence = (text: string, before: string) => {
  const start = upToComma(text);
  const known = PENCE.test(before) ? upToComma(before) : '';
  // A digit typed between the pence doesn't turn them into thousands.
  if (known && text.startsWith(known) && !text.startsWith(before)) return true;
  // What a deletion leaves of "25,000", such as "25,00", has no pence.
  return PENCE.test(text) && (start === known || !before.startsWith(start));
};

/**
 * Splits an amount that is being typed: "25,000" is all pounds, "950,50" has the pence ",50". `before` is the text up to
 * the last key. A decimal point stays with the pounds.
 */
export const splitAmount = (text: string, before = '') => {
  // A comma or point behind the pence goes, or they would become pounds.
  const typed = text.replace(/[^\d.,]/g, '').replace(/(,\d{1,2})[.,]+$/, '$1');
  const end = hasPence(typed, before) ? typed.lastIndexOf(',') : typed.length;
  return { pounds: typed.slice(0, end).replace(/,/g, ''), pence: typed.slice(end, end + 3) };
};
