import { named } from '@/core/named';

export const DOVREL_PREMIUM_TOOL_STATUS = named(
  'BEGIN',
  'CONTINUE',
  'ERROR',
  'COMPLETE',
  'BEING_VERIFIED',
  'FRAUD',
  'VERIFICATION',
);

/** The values of the status's `errorReason`. */
export const CREDID_DIAL_ERROR_CODE = named(
  'ADDRESS_CHANGE',
  'SURNAME_OR_DOB_CHANGE',
  'ISSUE_ACCESSING_CREDIT_SCORE',
  'INSIGHT_NOT_FOUND',
);
export type ErrorReason = keyof typeof CREDID_DIAL_ERROR_CODE;

export const CREDIT_PROFILE_CARD_STATUS = named('COMPLETE', 'RE_CONNECT', 'NOT_STARTED');

/** The Grow card that opened a premium page, for `updateComingFromCardDGNav`. */
export const DOVREL_GROW_CARD = named(
  'CARD_CREDIT_REPORT',
  'CARD_SCORE_SIMULATOR',
  'CARD_FINANCE_SCORE',
  'CARD_DOVREL_GROW',
);

export const FAQ_CREDIT_FINANCE = named('FAQ_CREDIT_REPORT', 'FAQ_SCORE_SIMULATOR', 'FAQ_FINANCE_SCORE');

/** The tabs of the credit report, as its path numbers them. */
export const DOVREL_PREMIUM_DASHBOARD = { HISTORY: 0, PERSONAL: 1, ACCOUNT: 2, SEARCH: 3 } as const;

/** The agency's characteristics that get special handling: a coupled pair of sliders, then the court judgments. */
export const EQUIFAX_CHARACTERISTICS = named('SSC12', 'SSC3', 'PSP33', 'PSE34', 'PSC35', 'PSC46');

export const FINANCE_API_CONST = {
  IN_PROGRESS: 'in_progress',
  NO_CUSTOMER: 'no_customer',
  SUCCESS: 'success',
  NO_SCORE: 'no_score',
} as const;

export const FINANCE_FLAG_LEVEL_STATUS = { POSITIVE: 'Positive', NEGATIVE: 'Negative' } as const;

/** The level of "flag1" to "flag30". */
export const FINANCE_FLAG_CONST: Record<string, 'Positive' | 'Negative' | undefined> = Object.fromEntries(
  Array.from({ length: 30 }, (_, index) => index + 1).map((flag) => [
    `flag${flag}`,
    flag >= 21 && flag <= 29 ? FINANCE_FLAG_LEVEL_STATUS.NEGATIVE : FINANCE_FLAG_LEVEL_STATUS.POSITIVE,
  ]),
);
