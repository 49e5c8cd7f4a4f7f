import { logs } from './logs';

/** The steps that set up rent tracking. */
export const RENT_TRACK_EVENTS = {
  RT_T_AND_C: 'rtTandCsCTA',
  RT_ADDRESS_ENTER: 'rtAddressEnterCTA',
  RT_MOVE_IN_PROPERTIES: 'rtMoveInPropertyCTA',
  RT_SELECT_RENT_PAYMENT: 'rtSelectRentPaymentCTA',
  RT_TELL_US_PAYMENT: 'rtTellUsPaymentCTA',
  RT_BANK_ACCOUNT_SELECTED: 'rtBankAccountSelectCTA',
  RT_MOST_RECENT_PAYMENT: 'rtMostRecentPaymentCTA',
  RT_PAYMENT_FOUND: 'rtPaymentFoundCTA',
  RT_SUCCESS_POPUP: 'rtSuccessPopupCTA',
  RT_VIRAL_SHARE_TAP: 'rentTrackingViralShareTap',
} as const;

export const rentTrackerLogs = logs({
  rtTermsAndCondition: RENT_TRACK_EVENTS.RT_T_AND_C,
  rtAddressEnter: RENT_TRACK_EVENTS.RT_ADDRESS_ENTER,
  rtMoveInProperty: RENT_TRACK_EVENTS.RT_MOVE_IN_PROPERTIES,
  rtSelectRentPayment: RENT_TRACK_EVENTS.RT_SELECT_RENT_PAYMENT,
  rtTellUsPayment: RENT_TRACK_EVENTS.RT_TELL_US_PAYMENT,
  rtBankAccountSelected: RENT_TRACK_EVENTS.RT_BANK_ACCOUNT_SELECTED,
  rtMostRecentPayment: RENT_TRACK_EVENTS.RT_MOST_RECENT_PAYMENT,
  rtPaymentFound: RENT_TRACK_EVENTS.RT_PAYMENT_FOUND,
  rtSuccessPopUp: RENT_TRACK_EVENTS.RT_SUCCESS_POPUP,
});

/** The page of one tracked rent. */
export const RENT_TRACK_DETAIL_PAGE_EVENTS = {
  RT_DETAIL_VIEW_ALL: 'rtDetailsViewAll',
  RT_DETAIL_MOVING_HOUSE: 'rtDetailsImMovingHouse',
  RT_DETAIL_STOP_RT: 'rtDetailsStopRT',
} as const;

export const rentTrackDetailLogs = logs({
  rtDetailPageViewAll: RENT_TRACK_DETAIL_PAGE_EVENTS.RT_DETAIL_VIEW_ALL,
  rtDetailPageMovingHouse: RENT_TRACK_DETAIL_PAGE_EVENTS.RT_DETAIL_MOVING_HOUSE,
  rtDetailPageStopRt: RENT_TRACK_DETAIL_PAGE_EVENTS.RT_DETAIL_STOP_RT,
});
