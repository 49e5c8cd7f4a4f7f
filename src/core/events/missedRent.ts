import { logs } from './logs';

/** Events of the missed rent payment flow. */
export const MISSED_RENT_EVENTS = {
  CANT_AFFORD_RENT_YES_EVENT: 'MissedRentCantAffordStopYes',
  CANT_AFFORD_RENT_NO_EVENT: 'MissedRentCantAffordStopNo',
  MOVED_HOUSE_TURN_OFF_RT: 'MissedRentMovedHouseStopRT',
  PAY_LATER_EVENT: 'MissedRentPayLater',
  CREATE_NEW_TENANCY: 'MissedRentMovedHouse',
  ONE_PAYMENT_EVENT: 'MissedRentOnePayment',
  SPLIT_PAYMENT_EVENT: 'MissedRentSplitPayment',
  MISSED_RENT_TRIGGERED_EVENT: 'MissedRentTriggered',
  MISSED_POPUP_SHOWN: 'MissedRentOverlay',
  MISSED_RESOLVE_CTA: 'MissedRentOverlayCTA',
  MISSED_RENT_DISMISS_CTA: 'MissedRentOverlayClose',
} as const;

export const missedRentLogs = logs({
  cantAffordTrue: MISSED_RENT_EVENTS.CANT_AFFORD_RENT_YES_EVENT,
  cantAffordFalse: MISSED_RENT_EVENTS.CANT_AFFORD_RENT_NO_EVENT,
  movedHouseTurnOffRT: MISSED_RENT_EVENTS.MOVED_HOUSE_TURN_OFF_RT,
  payLater: MISSED_RENT_EVENTS.PAY_LATER_EVENT,
  createNewTenancy: MISSED_RENT_EVENTS.CREATE_NEW_TENANCY,
  onePayment: MISSED_RENT_EVENTS.ONE_PAYMENT_EVENT,
  splitPayment: MISSED_RENT_EVENTS.SPLIT_PAYMENT_EVENT,
  missedRentTriggered: MISSED_RENT_EVENTS.MISSED_RENT_TRIGGERED_EVENT,
  missedRentPopupVisible: MISSED_RENT_EVENTS.MISSED_POPUP_SHOWN,
  missedRentResolveCTA: MISSED_RENT_EVENTS.MISSED_RESOLVE_CTA,
  missedRentClose: MISSED_RENT_EVENTS.MISSED_RENT_DISMISS_CTA,
});
