/*
 * Derives from income records what the pages show, where they lead and which kinds of proof apply.
 * Most functions take only the part of a record they need and accept a missing employment, so they
 * can be called before all details are known. startsInFuture also depends on the current time, so
 * its answer can change for the same record.
 */
import { DATE_FORMAT, formatDate, MM_YYYY } from '@/core/dates';
import { verificationTypes } from '@/core/domain/successPages';
import { capitalize, formatPayment } from '@/core/formatters';
import { frequencyRadio, fullAndPartTimeRadios } from '@/core/texts/options';
import type { IncomeFrequency, IncomeItem, IncomeSource, SeedLessIncome } from '@/state/incomeDetails';
import type { EmploymentFields } from '@/state/shared/income/api';
import { bankPath, detailsPath, detectedPath } from './paths';
import { details, detected, overview, sources } from './texts';

type Employment = Partial<EmploymentFields>;

export const isDocumentsOnly = (source: IncomeSource) => source === 'STUDENT' || source === 'OTHER';

/**
 * Both answers must be exactly false. An unanswered question, being undefined, does not count as
 * having no grants or loans.
 */
export const isStudentWithoutGrantsAndLoans = ({ source, grants, loans }: Employment = {}) =>
  source === 'STUDENT' && grants === false && loans === false;

/**
 * A missing date gives false, and so does one that cannot be parsed, because comparisons with an
 * invalid date are false.
 */
export const startsInFuture = ({ startDate }: Employment = {}) =>
  Boolean(startDate && new Date(startDate) > new Date());

export const isZeroHours = ({ employment }: IncomeItem) => employment?.employmentBasis === 'ZERO_HOUR_CONTRACT';

/** 0 is an amount only on a zero-hours contract; elsewhere it stands for none. */
export const hasAmount = (item: IncomeItem) => Boolean(item.amount) || (item.amount === 0 && isZeroHours(item));

/** Where a new income leads if its payments can be looked for in these banks. */
export const getRedirectPath = (incomeId: string, banks: { id: string }[]) => {
  // No bank leads to the details page, a single bank straight to its payments, and two or more to
  // the page where one is chosen.
  if (banks.length === 0) return detailsPath(incomeId);
  return banks.length === 1 ? detectedPath(incomeId, banks[0].id) : bankPath(incomeId);
};

/**
 * Jobs and self-employment get the standard frequencies only; other sources also get OTHER with
 * its own label.
 */
export const frequenciesOf = (source: IncomeSource): Partial<Record<IncomeFrequency, string>> =>
  source === 'EMPLOYED' || source === 'SELF_EMPLOYED'
    ? frequencyRadio.options
    : { ...frequencyRadio.options, OTHER: details.otherFrequency };

/**
 * The wider key type lets any status be looked up, including the empty string used for a missing
 * one; an unknown key gives undefined.
 */
const workingTimes: Partial<Record<string, string>> = fullAndPartTimeRadios.shortOptions;

/**
 * With both grants and a loan there is nothing to point out, so the result is undefined. Unlike
 * the strict check above, an unanswered question counts as "no" here.
 */
const studentLine = ({ grants, loans }: Employment = {}) => {
  if (grants) return loans ? undefined : overview.noLoan;
  return loans ? overview.noGrants : overview.noBoth;
};

/** The lines of an income's card in the list. */
export const cardOf = ({ source, amount, status, employment }: IncomeItem, isSelfCertified = false) => {
  // False for sources other than a job, which makes the card show the source name alone.
  const workingTime = source === 'EMPLOYED' && workingTimes[employment?.employmentStatus ?? ''];
  // Undefined for a missing or zero amount, so that the ?? below can fall back on the student's
  // line.
  const yearly = amount && amount > 0 ? `${formatPayment({ amount, digits: false })} ${overview.perAnnum}` : undefined;
  return {
    title: employment?.name ?? '',
    primaryDescription: workingTime ? `${sources[source]} - ${workingTime}` : sources[source],
    secondaryDescription: yearly ?? (source === 'STUDENT' ? studentLine(employment) : undefined),
    status: status === 'VERIFICATION' && isSelfCertified ? 'SELF_CERTIFIED' : status,
  };
};

/** The heading of an income's own page. */
export const headingOf = ({ source, employment }: IncomeItem) => {
  const title = employment?.name ?? '';
  if (isStudentWithoutGrantsAndLoans(employment)) {
    return { title, caption: workingTimes[employment?.employmentStatus ?? ''] ?? sources[source] };
  }
  // The loan's start counts only for students. Missing dates and the false from the && are turned
  // into empty arrays, which flatMap drops.
  const dates = [employment?.startDate, source === 'STUDENT' && employment?.loanStartDate].flatMap(
    (date) => date || [],
  );
  // The earliest date wins: 2023-09-01 and 2023-08-01 give 08/2023. With no dates, since is
  // undefined and so is the caption.
  const [since] = dates.sort((one, other) => Date.parse(one) - Date.parse(other));
  return { title, subTitle: employment?.jobTitle, caption: since && `${details.since} ${formatDate(since, MM_YYYY)}` };
};

export const verificationTypeOf = (status: string, isSelfCertified = false) => {
  // The self-certified flag comes first, so it outweighs even 'AUTO_VERIFIED'.
  if (isSelfCertified || status === 'SUBMITTED') return verificationTypes.SELF_CERTIFIED;
  return status === 'AUTO_VERIFIED' ? verificationTypes.BANK : verificationTypes.MANUAL;
};

/** The card of an income that the back end detected, which has at least one transaction. */
export const detectedCardOf = ({ name, transactions }: SeedLessIncome) => {
  // The amounts are in the smallest currency unit, which is why isCents is passed when the sum is
  // formatted.
  const amount = transactions.reduce((sum, transaction) => sum + transaction.amount, 0);
  // The date is that of the last element; nothing here sorts the list, so its order decides which
  // date is shown.
  const date = formatDate(transactions[transactions.length - 1].timestamp, DATE_FORMAT);
  return {
    title: capitalize(name.toLowerCase()),
    description: `${formatPayment({ amount, isCents: true, digits: false })} - ${date}`,
    text: `${transactions.length} ${transactions.length > 1 ? detected.transactionsFound : detected.transactionFound}`,
    transactionsIds: transactions.map(({ id }) => id),
  };
};
