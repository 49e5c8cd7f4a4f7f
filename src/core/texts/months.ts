/** The names of the months: `short` in capitals for calendars, the other two in full under different keys. */
export const months = {
  short: {
    jan: 'JAN',
    feb: 'FEB',
    mar: 'MAR',
    apr: 'APR',
    may: 'MAY',
    jun: 'JUN',
    jul: 'JUL',
    aug: 'AUG',
    sep: 'SEP',
    oct: 'OCT',
    nov: 'NOV',
    dec: 'DEC',
  },
  camelCase: {
    JAN: 'January',
    FEB: 'February',
    MAR: 'March',
    APR: 'April',
    MAY: 'May',
    JUN: 'June',
    JUL: 'July',
    AUG: 'August',
    SEP: 'September',
    OCT: 'October',
    NOV: 'November',
    DEC: 'December',
  },
  long: {
    january: 'January',
    february: 'February',
    march: 'March',
    april: 'April',
    may: 'May',
    june: 'June',
    july: 'July',
    august: 'August',
    september: 'September',
    october: 'October',
    november: 'November',
    december: 'December',
  },
};

/** Labels for the month and year selects. */
export const monthYearPicker = {
  monthLabel: 'Month',
  monthPlaceholder: 'Choose Month',
  yearLabel: 'Year',
  yearPlaceholder: 'Choose Year',
};

/** Labels for the day, month and year selects. */
export const dateSelects = {
  labels: { day: 'Day', month: 'Month', year: 'Year' },
  placeholders: { day: 'Date', month: 'Month', year: 'Year' },
  prompts: { day: 'Choose Day', month: 'Choose Month', year: 'Choose Year' },
};
