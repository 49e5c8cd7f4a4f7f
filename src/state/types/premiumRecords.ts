import type { DOVREL_PREMIUM_TOOL_STATUS } from '../shared/premium/constants';
import type { Address } from './address';

/** The renter's credit records. Amounts are in pounds; dates are strings. */

/** How far a step of the premium setup has come. */
export type PremiumToolStatus = keyof typeof DOVREL_PREMIUM_TOOL_STATUS;

export type PremiumStatus = {
  creditScore?: number;
  creditScoreDifference?: number;
  idVerification?: PremiumToolStatus;
  bankConnection?: PremiumToolStatus;
  creditCheck?: PremiumToolStatus;
  insightsData?: { doingGreat: number; couldImprove: number; needsAttention: number };
  errorReason?: string | null;
};

/** An address as the credit agency takes and returns it, with "YYYY-MM-DD" as its start date. */
export type AgencyAddress = Omit<Address, 'startDate'> & { startDate?: string };

/** What the agency found: the candidates for the current address, and its version of the previous ones. */
export type AddressMatches = { currentAddress: AgencyAddress[] | null; previousAddresses: AgencyAddress[] };

export type CreditAccount = {
  accountNumber: string;
  balance: number;
  bankName: string;
  /** A Base64 PNG; may be empty. */
  logo?: string;
  /** Null while the account is open. */
  endDate: string | null;
  type: string;
  creditLimit?: number;
  lastUpdateDate?: string;
  holderName?: string;
  startedDate?: string;
};

export type CreditSearchGroup = {
  companyName: string;
  searchList: { type?: string; agency: string; date: string }[];
};

export type ElectoralRollEntry = {
  houseNumber?: number;
  houseName?: string;
  street?: string;
  postTown?: string;
  postcode?: string;
  county?: string;
  district?: string;
  startDate: number;
  endDate: number;
  current?: boolean;
};

export type CreditReport = {
  /** Scores go from 0 to 1000; a `previous` of 0 means none. `nextRefreshDate` counts days. */
  creditScore: { current: number; previous: number; difference: number; nextRefreshDate: number };
  personal: {
    yourDetails: {
      firstName: string;
      middleName?: string;
      lastName: string;
      dateOfBirth?: string;
      phoneNumber?: string;
      currentAddress?: AgencyAddress;
    };
    ccj: { active: number; satisfied: number };
    electoralRole: { present?: boolean; currentAddress?: AgencyAddress };
    electoralRollData?: ElectoralRollEntry[];
  };
  accounts: { type: string; linkedAccounts?: CreditAccount[] }[];
  searches: { creditSearches?: CreditSearchGroup[]; nonCreditSearches?: CreditSearchGroup[] };
};

/** The letter of each characteristic: "G" is done right, "A" holds the renter back, "R" is to be watched. */
export type CreditInsights = Record<string, string>;

/** A slider of the score simulator. */
export type SimulatorCharacteristic = {
  identifier: string;
  label: string;
  linkText: string;
  /** The place in `segments` where the renter is today; negative for none. */
  currentSegment: number;
  /** An adjustment is in points of the score. */
  segments: { label: string; adjustment: number }[];
  popupData: { title: string; body: string; linkText?: string; linkUrl?: string };
};
/** Only type "A" can be simulated. */
export type SimulatorData = { type: string; data: SimulatorCharacteristic[] };

export type FinanceScoreData = {
  status: 'in_progress' | 'no_customer' | 'no_score' | 'success';
  /** From 1 to 9. */
  score?: number;
  difference?: number;
  /** In days. */
  previouslyFetchedSince?: number;
  flags?: { flag: string; level?: 'Negative' | 'Positive' }[];
};
