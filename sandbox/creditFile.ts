// What the credit agency holds on a renter. The report, the insights and the simulator tell the same story.
import type { CreditAccount, CreditReport, SimulatorCharacteristic } from '@/state/types/premiumRecords';
import type { Me } from './api.ts';
import { DAY, daysFrom } from './api.ts';
import { logoOf } from './features/banks.ts';
import { banks } from './pages/bank.ts';
import type { Bank } from './pages/bank.ts';

const REFRESH_DAYS = 30;
const SCORES = [612, 618, 615, 631, 644, 652, 649, 668, 681, 694, 703, 724, 731, 728, 742, 755];
const JUDGMENT_COST = 250;

/** The renter's addresses, newest first. */
export const addressesOf = (me: Me) => me.addresses.toSorted((a, b) => b.startDate.localeCompare(a.startDate));

const daysSince = (checkedAt: number, now: Date) => Math.max(0, Math.floor((now.getTime() - checkedAt) / DAY));

/** One score for each refresh since the first check, oldest first. A judgment lowers the latest. */
export const scoresOf = (me: Me, checkedAt: number, now: Date) => {
  const count = Math.floor(daysSince(checkedAt, now) / REFRESH_DAYS) + 1;
  const scores = Array.from({ length: count }, (_, month) => SCORES[Math.min(month, SCORES.length - 1)]);
  if (me.premium.hasJudgment) scores[count - 1] -= JUDGMENT_COST;
  return scores;
};

export const insightsOf = (me: Me): Record<string, string> => {
  const court = me.premium.hasJudgment ? 'R' : 'G';
  // prettier-ignore
  return {
    PSC23: 'G', PSC22: 'G', PSC27: 'G', PSC21: 'G', PSC29: 'G', PSC20: 'A', PSC28: 'A', PSC19: 'R',
    PSC35: court, PSC46: court, PSP33: 'N', PSE31: 'N',
  };
};

const accountsOf = (day: (daysAgo: number) => string): CreditReport['accounts'] => {
  type Held = [lender: string, lastDigits: string, balance: number, more?: Partial<CreditAccount>];
  const group = (type: string, ...held: Held[]) => ({
    type: `${type}s`,
    linkedAccounts: held.map(([lender, lastDigits, balance, more]) => ({
      ...(lender in banks
        ? { bankName: banks[lender as Bank].name, logo: logoOf(lender as Bank) }
        : { bankName: lender, logo: '' }),
      accountNumber: `****${lastDigits}`,
      type,
      balance,
      lastUpdateDate: more?.endDate ?? day(Number(lastDigits) % 9),
      endDate: null,
      ...more,
    })),
  });
  return [
    group(
      'Credit card',
      ['harbour', '4417', 1284.5, { creditLimit: 3000 }],
      ['northgate', '9032', 212.18, { creditLimit: 1200 }],
      ['Larkspur Store Card', '2260', 0, { creditLimit: 500, endDate: day(610) }],
    ),
    group('Current account', ['thistle', '7781', 0, { creditLimit: 500 }]),
    group('Loan', ['Pennywise Finance', '5108', 2340], ['Kerbside Car Credit', '3394', 0, { endDate: day(900) }]),
    group('Household bill', ['Brightwire Broadband', '6625', 32], ['Fernhill Energy', '1870', 86.4]),
  ];
};

const searchesOf = (day: (daysAgo: number) => string): CreditReport['searches'] => {
  const by = (companyName: string, ...daysAgo: number[]) => ({
    companyName,
    searchList: daysAgo.map((days) => ({ agency: 'Equifax', date: day(days) })),
  });
  return {
    creditSearches: [by(banks.northgate.name, 74), by('Pennywise Finance', 158, 331)],
    nonCreditSearches: [by('Dovrel', 0), by('Nestwell Insurance', 41, 43, 290), by('Brightwire Broadband', 205, 212)],
  };
};

const personalOf = (me: Me): CreditReport['personal'] => {
  const { firstName, middleName, lastName, dob, phone } = me.account;
  const addresses = addressesOf(me);
  const years = addresses.map(({ startDate }) => Number(startDate.slice(0, 4)));
  const [currentAddress] = addresses;
  return {
    yourDetails: { firstName, middleName, lastName, dateOfBirth: dob.slice(0, 10), phoneNumber: phone, currentAddress },
    ccj: { active: me.premium.hasJudgment ? 1 : 0, satisfied: 0 },
    electoralRole: { present: true, currentAddress },
    electoralRollData: addresses.map((address, index) => ({
      houseNumber: Number(address.houseNumber) || 0,
      houseName: address.houseName,
      street: address.street,
      postTown: address.town,
      postcode: address.postCode,
      startDate: years[index],
      endDate: years[index - 1] ?? 0,
      current: index === 0,
    })),
  };
};

export const reportOf = (me: Me, checkedAt: number, now: Date): CreditReport => {
  const [current, previous = 0] = scoresOf(me, checkedAt, now).toReversed();
  const age = daysSince(checkedAt, now) % REFRESH_DAYS;
  const day = (daysAgo: number) => daysFrom(now, -age - daysAgo).slice(0, 10);
  return {
    creditScore: { current, previous, difference: previous && current - previous, nextRefreshDate: REFRESH_DAYS - age },
    personal: personalOf(me),
    accounts: accountsOf(day),
    searches: searchesOf(day),
  };
};

export const slidersOf = (linkUrl: string): SimulatorCharacteristic[] => {
  const slider = (
    identifier: string,
    [before, linkText]: string[],
    currentSegment: number,
    steps: [label: string, adjustment: number][],
    body: string,
  ) => ({
    identifier,
    label: `${before} ${linkText}`,
    linkText,
    currentSegment,
    segments: steps.map(([label, adjustment]) => ({ label, adjustment })),
    popupData: { title: linkText[0].toUpperCase() + linkText.slice(1), body, linkText: 'Learn more', linkUrl },
  });
  // prettier-ignore
  return [
    slider('SSC1', ['Your', 'credit card utilisation'], 1, [['Under 25%', 40], ['25-75%', 0], ['Over 75%', -25]],
      'The share of your card limits that you are using. Lenders tend to prefer less than a quarter.'),
    slider('SSC7', ['This half-year’s', 'hard searches'], 1, [['None', 20], ['1-2', 0], ['3-4', -30], ['5+', -60]],
      'Applying for credit leaves a hard search. Several in a short time can suggest that you rely on borrowing.'),
    slider('SSC3', ['This year’s', 'missed payments'], 0, [['None', 10], ['1', -15], ['2+', -40]],
      'A missed payment stays on your report for six years, and matters most while it is recent.'),
    slider('SSC12', ['Your', 'accounts in arrears'], 0, [['None', 25], ['1', 5], ['2+', -30]],
      'An account is in arrears while a payment on it is overdue.'),
  ];
};
