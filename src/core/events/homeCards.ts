import { logs } from './logs';

/** Reminders of products. */
export const PRODUCT_REMINDER_EVENTS = {
  LC_INCOME_OPT_IN: 'LcIncomeOptInTap',
  LC_VERIFY_RENT_OPT_IN: 'LcVerifyRentOptInTap',
  LC_CREDIT_CHECK_OPT_IN: 'LcCreditcheckOptInTap',
} as const;

export const productReminderLogs = logs({
  lcIncomeOptIn: PRODUCT_REMINDER_EVENTS.LC_INCOME_OPT_IN,
  lcVerifyRentOptIn: PRODUCT_REMINDER_EVENTS.LC_VERIFY_RENT_OPT_IN,
  lcCreditCheckOptIn: PRODUCT_REMINDER_EVENTS.LC_CREDIT_CHECK_OPT_IN,
});

/** The card of the moving-in checklist. */
export const MOVIN_CHECKLIST_EVENTS = {
  MOVIN_CHECKLIST_START_MOVING: 'homeStartMovingChecklistTap',
  MOVIN_CHECKLIST_CONTINUE_MOVING: 'homeContinueMovingChecklistTap',
  MOVIN_CHECKLIST_DISMISS_MOVING: 'homeDismissMovingChecklistTap',
} as const;

export const movinChecklistLogs = logs({
  movinCheckStartMoving: MOVIN_CHECKLIST_EVENTS.MOVIN_CHECKLIST_START_MOVING,
  movinCheckContinueMoving: MOVIN_CHECKLIST_EVENTS.MOVIN_CHECKLIST_CONTINUE_MOVING,
  movinCheckDismissMoving: MOVIN_CHECKLIST_EVENTS.MOVIN_CHECKLIST_DISMISS_MOVING,
});

/** Interest in the Plus tier. */
export const DOVREL_PLUS_EVENTS = {
  DOVREL_PLUS_CARD_HOME_TAB: 'homeDovrelPlusFakeDoorTap',
  DOVREL_PLUS_CARD_HW_TAB: 'HWDovrelPlusFakeDoorTap',
  DOVREL_PLUS_REGISTER_INTEREST: 'DovrelPlusRegCTATap',
} as const;

export const dovrelPlusLogs = logs({
  dpHomeCardTab: DOVREL_PLUS_EVENTS.DOVREL_PLUS_CARD_HOME_TAB,
  dpHWCardTab: DOVREL_PLUS_EVENTS.DOVREL_PLUS_CARD_HW_TAB,
  dpRegisterInterestBtn: DOVREL_PLUS_EVENTS.DOVREL_PLUS_REGISTER_INTEREST,
});
