/*
 * Keeps a renter's declared incomes with their evidence, and derives from them the state of the
 * section and the rent they can afford. Creating an employment adds an item; documents, bank
 * payments and submission go through the shared evidence routes, which call `derive` and
 * `submittedAs` from here. Values such as `readyForSubmit` are computed for the answer and not
 * stored by this module. `yearlyIncome` counts an item by its current status, so a review or an
 * edit can change the affordable rent.
 */
import type { IncomeEmployment, IncomeItem } from '@/state/incomeDetails';
import type { EmploymentSituation } from '@/state/incomeInfo';
import type { Categorization } from '@/state/shared/evidence/api';
import type { DeclaredSources, EmploymentFields, NoOpenBankingReason } from '@/state/shared/income/api';
import type { Call, Me, Routes, Stage } from '../api.ts';
import { add, DAY, dayFrom, find, newId, Refusal } from '../api.ts';
import type { Evident } from '../evidence.ts';
import { evidence, isDue, reopen, reviewControls, sectionOf, shownItem, statusOf } from '../evidence.ts';
import { paymentsNote, PAYMENTS_A_YEAR, proveByPayments } from '../payments.ts';
import { pdf } from '../pdf.ts';

/**
 * An item has an id, and its employment has another. The employment routes take the second one.
 */
type Income = Evident<IncomeItem> & { employment: IncomeEmployment };

type State = {
  items: Income[];
  hasNoIncome: boolean;
  situation: EmploymentSituation | null;
  noOpenBankingReason?: NoOpenBankingReason['reason'];
};

export const start = (): State => ({ items: [], hasNoIncome: false, situation: null });

const create = (me: Me, employment: EmploymentFields) => {
  // Adding an income withdraws an earlier statement of having none. Otherwise `status` would go on
  // reporting 'DONE' whatever evidence the new item lacks.
  me.income.hasNoIncome = false;
  // Built anew on each call, because evidence is added to these arrays in place; a shared constant
  // would mix the documents of different incomes.
  const none = { manualVerificationItems: [], automaticVerificationItems: [] };
  return add(me.income.items, { source: employment.source, employment: { ...employment, id: newId() }, ...none });
};

/** A job that our team verified by its payslips. */
const verifiedJob =
  (name: string, jobTitle: string, amount: number): Stage =>
  (me, now, world) => {
    const terms = { employmentStatus: 'FULL_TIME', employmentBasis: 'PERMANENT' } as const;
    // The first eight characters keep the year, the month and both hyphens, so the job starts on
    // the first of that month.
    const startDate = `${dayFrom(now, -800).slice(0, 8)}01`;
    const job = create(me, { source: 'EMPLOYED', name, jobTitle, startDate, ...terms });
    Object.assign(job, { amount, frequency: 'MONTHLY', submittedAt: now.getTime() - 14 * DAY });
    // Both payslips are older than the submission, which lies 14 days back.
    for (const days of [-75, -45]) {
      const [id, month] = [newId(), dayFrom(now, days).slice(0, 7)];
      const lines = [`Payslip ${month}`, name, `${me.account.firstName} ${me.account.lastName}`];
      // `amount` is a yearly sum: 34,500 prints as 2875.00 a month and 58,500 as 4875.00.
      const base64 = Buffer.from(pdf([...lines, `Pay before tax: GBP ${(amount / 12).toFixed(2)}`])).toString('base64');
      // The file goes into the store that uploads use too, and the document points to it by
      // `docRefId`, so it can be downloaded like an uploaded one.
      const file = (world.files[id] = { id, name: `payslip-${month}.pdf`, type: 'application/pdf', base64 });
      const categorization = { documentType: 'PAYSLIP' };
      add(job.manualVerificationItems, { docRefId: id, docName: file.name, status: 'ACCEPTED', categorization });
    }
  };

export const halfway = verifiedJob('Holloway Design', 'Product designer', 34_500);
export const guarantor = verifiedJob('Ashgrove Primary School', 'Head teacher', 58_500);

/** A message from before our team's messages were dated. */
export const premium: Stage = ({ income }) => {
  // Needs an income that is already there, such as one from `verifiedJob`. With an empty list,
  // `items[0]` is undefined and the assignment throws.
  income.items[0].messageHistory = [{ createdAt: null, message: 'Thanks, your payslips are all that we need.' }];
};

const COUNTED = ['AUTO_VERIFIED', 'MANUALLY_VERIFIED', 'SUBMITTED'];

/**
 * Adds the amounts as they stand, whatever the `frequency`, because they are yearly. An item
 * without an amount counts as 0.
 */
export const yearlyIncome = ({ income }: Me, now: Date) =>
  income.items
    .filter((item) => COUNTED.includes(statusOf(item, now)))
    .reduce((sum, { amount }) => sum + (amount ?? 0), 0);

export const status = (me: Me, now: Date) => {
  const { income } = me;
  // For example, 34,500 a year gives an affordable rent of 1150 a month. With no counted income
  // the field is undefined and not 0.
  const yearly = yearlyIncome(me, now);
  return {
    rentAndIncomeState: {
      incomeStatus: income.hasNoIncome ? 'DONE' : sectionOf(income.items, now),
      // Agents ask for a yearly income of thirty times the monthly rent.
      monthlyRentAffordability: yearly ? Math.round(yearly / 30) : undefined,
    },
  };
};

/**
 * Takes a function instead of the list itself, because declaring 'NO_INCOME' replaces `items` with
 * a new array and a list captured here would go stale.
 */
export const controls = reviewControls('income', (me) => me.income.items);

/**
 * Compares with false on purpose: a student who hasn't answered about grants or loans has
 * undefined there and still has to show evidence.
 */
const hasNothingToProve = ({ source, employment }: Evident<IncomeItem>) =>
  source === 'STUDENT' && employment?.grants === false && employment.loans === false;

const derive = (item: Evident<IncomeItem>, { me }: Call): Partial<IncomeItem> => {
  const { amount, frequency, source, manualVerificationItems: documents, automaticVerificationItems: payments } = item;
  // A missing frequency is looked up as 'OTHER'. If that gives no number of payments,
  // `estimatedPay` is null. At 12 payments a year, an amount of 10,000 gives 833.33, rounded to
  // two decimals.
  const perYear = PAYMENTS_A_YEAR[frequency ?? 'OTHER'];
  // Payments arrive after tax, so they may be well below the amount.
  const note = documents.length > 0 ? undefined : paymentsNote(payments, amount && amount / 12, 0.6);
  // A single document is enough, and the payments are then not examined. Payments alone are proof
  // if there are some and `paymentsNote` has no objection. `readyForSubmit` waives this proof for
  // self-certified users, who still need amount and frequency, while a student without grants or
  // loans needs neither.
  const isProved = documents.length > 0 || (payments.length > 0 && !note);
  // The `typeof` test lets an amount of 0 pass as given; a plain truth test would reject it.
  const hasDetails = typeof amount === 'number' && frequency !== undefined;
  return {
    estimatedPay: hasDetails && perYear ? Math.round((amount / perYear) * 100) / 100 : null,
    evidenceNote: note,
    readyForSubmit: isDue(item) && (hasNothingToProve(item) || (hasDetails && (isProved || me.account.selfCertified))),
    isNeedToSpecifyUnableToUseOBReason: source === 'EMPLOYED' && !me.income.noOpenBankingReason,
    employmentSituation: me.income.situation,
  };
};

const generalNotes: Record<string, string | undefined> = {
  EMPLOYED: 'Show your last three months of pay. Open Banking finds it in your account and verifies it at once.',
  SELF_EMPLOYED: 'Show at least three months of earnings from your bank account, or upload your latest tax return.',
  RETIRED: 'Show your last three months of pension payments, or upload your latest statement.',
  BENEFITS: 'Show your last three months of benefit payments, or upload your award letter.',
};

const categorize = ({ me, body }: Call<Categorization>) => {
  // The request names a document but not its income, so the documents of all incomes are searched.
  // Setting the category replaces an earlier one, which lets POST and PATCH share this handler.
  const documents = me.income.items.flatMap((item) => item.manualVerificationItems);
  find(documents, body.manualVerificationItemId).categorization = { documentType: body.documentType };
};

export const routes: Routes = {
  ...evidence<IncomeItem>('/income', (me) => me.income.items, proveByPayments, {
    derive,
    submitStep: 'submit-verification-new',
    // 'SUBMITTED' is one of the `COUNTED` statuses, so an income with this status adds to the
    // affordable rent without a review.
    submittedAs: (item, me) => (me.account.selfCertified || hasNothingToProve(item) ? 'SUBMITTED' : undefined),
  }),
  'GET /income/sources': ({ me: { income } }): DeclaredSources => ({
    sources: income.hasNoIncome ? ['NO_INCOME'] : [...new Set(income.items.map(({ source }) => source))],
  }),
  'POST /income/sources': ({ me, body }: Call<DeclaredSources>) => {
    // Other sources in the body are ignored: a source is listed once an income with it has been
    // created. 'NO_INCOME' drops the existing items together with their evidence.
    if (body.sources.includes('NO_INCOME')) Object.assign(me.income, { items: [], hasNoIncome: true });
  },
  'GET /income/for-employer-references': ({ me }) =>
    me.income.items
      .filter(({ source }) => source === 'EMPLOYED')
      .map(({ id, amount, frequency, employment }) => ({ id, amount, frequency, companyName: employment.name })),
  'POST /income/employment': (call: Call<EmploymentFields>) => {
    if (!call.body.name) throw new Refusal(400, 'An income needs a name.', { errors: [{ path: 'name' }] });
    return shownItem<IncomeItem>(create(call.me, call.body), call, { derive });
  },
  'PATCH /income/employment/:id': (call: Call<EmploymentFields>) => {
    const { me, id, body } = call;
    // The id in the path belongs to the employment, while `find` looks at the `id` of the entries.
    // Hence these pairs, which lead from the employment's id back to its item.
    const { item } = find(
      me.income.items.map((one) => ({ id: one.employment.id, item: one })),
      id,
    );
    // The employment is replaced as a whole, so a field left out of the body is lost. `id` comes
    // last to keep the old one even if the body brings its own; the next PATCH depends on it.
    Object.assign(reopen(item), { source: body.source, employment: { ...body, id } });
    return shownItem<IncomeItem>(item, call, { derive });
  },
  'POST /income/document-categorization': categorize,
  'PATCH /income/document-categorization/:id': categorize,
  'POST /income/unable-to-use-ob-reason': ({ me, body }: Call<NoOpenBankingReason>) =>
    void (me.income.noOpenBankingReason = body.reason),
  'POST /income/employment-situation': ({ me, body }: Call<EmploymentSituation>) => void (me.income.situation = body),
  'GET /income/employment-situation/current-user': ({ me }) => ({ employmentSituation: me.income.situation }),
  'GET /content-manager/document-evidence-note': ({ query }) => [
    { message: generalNotes[query.sectionType] ?? 'Upload a document that shows this income and your name.' },
  ],
};
