import { named } from '../named';

/** The steps of the guided setup: a session's `state`, and the back end's `nextStep`. */
export const apiScreenType = named(
  'ADDRESS_PAGE',
  'DATE_DETAILS',
  'RENT_PAYMENT_DETAIL',
  'CONNECTION_SELECT',
  'TRANSACTION_SELECT',
  'UPLOAD_TENANCY_PROOF',
  'DEPOSIT_PAGE',
  'CHOOSE_PLAN',
  'REVIEW',
  'FINALISED',
);

/**
 * A setup screen's `:status`. The `EDIT` modes come from the review, and `SELECTED` means that the address was picked
 * in the postcode search. Only the address screens tell more than `EDIT` from a first pass.
 */
export const manualScreenType = named('SELECTED', 'EDIT_SELECTED', 'NOT_SELECTED', 'EDIT', 'INITIAL');

/** The `:isRtStart` of a plan's success screen: whether rent tracking was running when the plan was bought. */
export const RENT_TRACKING_KEY = named('STARTED', 'NOT_STARTED');

/** Answers to "does this payment include the deposit?". Compare only with these members: the values are swapped. */
export const RENT_DEPOSIT_KEY = { YES: 'NO', NO: 'YES' } as const;

/** The history action of a screen that was reached by a push. */
export const PUSH = 'PUSH';
