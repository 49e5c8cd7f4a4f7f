import { log, logs } from './logs';

/** Events of the affordability result, its bills and its walkthrough. */
export const RENT_AFFORDABILITY_EVENTS = {
  ADD_BILLS_NAVIGATION_EVENT: 'affYourBillsAddBills',
  EDIT_BILLS_NAVIGATION_EVENT: 'affYourBillsEdit',
  ADD_BILLS_ACTION_EVENT: 'affAddBills',
  AFFORDABILITY_LEFT_SLIDE_EVENT: 'affAffordabilitySldLeft',
  AFFORDABILITY_RIGHT_SLIDE_EVENT: 'affAffordabilitySldRight',
  ENERGY_LEFT_SLIDE_EVENT: 'affBillsEnergySldLeft',
  ENERGY_RIGHT_SLIDE_EVENT: 'affBillsEnergySldRight',
  GAS_LEFT_SLIDE_EVENT: 'affBillsGasSldLeft',
  GAS_RIGHT_SLIDE_EVENT: 'affBillsGasSldRight',
  WATER_LEFT_SLIDE_EVENT: 'affBillsWaterSldLeft',
  WATER_RIGHT_SLIDE_EVENT: 'affBillsWaterSldRight',
  COUNCIL_LEFT_SLIDE_EVENT: 'affBillsCouncilSldLeft',
  COUNCIL_RIGHT_SLIDE_EVENT: 'affBillsCouncilSldRight',
  TV_LEFT_SLIDE_EVENT: 'affBillsTvMedSldLeft',
  TV_RIGHT_SLIDE_EVENT: 'affBillsTvMedSldRight',
  INTERNET_LEFT_SLIDE_EVENT: 'affBillsInternetSldLeft',
  INTERNET_RIGHT_SLIDE_EVENT: 'affBillsInternetSldRight',
  OTHER_LEFT_SLIDE_EVENT: 'affBillsOtherSldLeft',
  OTHER_RIGHT_SLIDE_EVENT: 'affBillsOtherSldRight',
  KNOW_MORE_EVENT: 'affWalkThroughKnowMore',
  INDUSTRY_STANDARD_CARD_EVENT: 'hwAffordabilityDefault',
  CURRENT_AFFORDABILITY_CARD_EVENT: 'hwAffordabilitySet',
  REAL_SPEND_AFFORDABILITY_CARD_EVENT: 'hwAffordabilityRealSpend',
  DISCOVER_NOW_CARD_EVENT: 'affDiscoverItNow',
  DISCOVER_NOW_HIDE_CARD_EVENT: 'affDiscoverItNowHide',
  START_AFFORDABILITY_EVENT: 'hwAffordabilityStart',
  AFFORDABILITY_SWIPE1_EVENT: 'affWalkThroughSwipe1Cta',
  AFFORDABILITY_SWIPE2_EVENT: 'affWalkThroughSwipe2Cta',
} as const;

/** `billsSlide` takes the event of the slider that moved. */
export const rentAffordabilityLogs = {
  ...logs({
    addBillsTapped: RENT_AFFORDABILITY_EVENTS.ADD_BILLS_ACTION_EVENT,
    industryStandardCard: RENT_AFFORDABILITY_EVENTS.INDUSTRY_STANDARD_CARD_EVENT,
    currentAffordabilityCard: RENT_AFFORDABILITY_EVENTS.CURRENT_AFFORDABILITY_CARD_EVENT,
    realSpendAffordabilityCard: RENT_AFFORDABILITY_EVENTS.REAL_SPEND_AFFORDABILITY_CARD_EVENT,
    swipeToCardOne: RENT_AFFORDABILITY_EVENTS.AFFORDABILITY_SWIPE1_EVENT,
    swipeToCardTwo: RENT_AFFORDABILITY_EVENTS.AFFORDABILITY_SWIPE2_EVENT,
    affordabilityKnowMoreTapped: RENT_AFFORDABILITY_EVENTS.KNOW_MORE_EVENT,
    navigateAddBills: RENT_AFFORDABILITY_EVENTS.ADD_BILLS_NAVIGATION_EVENT,
    navigateEditBills: RENT_AFFORDABILITY_EVENTS.EDIT_BILLS_NAVIGATION_EVENT,
    discoverNowShow: RENT_AFFORDABILITY_EVENTS.DISCOVER_NOW_CARD_EVENT,
    discoverNowHide: RENT_AFFORDABILITY_EVENTS.DISCOVER_NOW_HIDE_CARD_EVENT,
    affordabilityLeftSlide: RENT_AFFORDABILITY_EVENTS.AFFORDABILITY_LEFT_SLIDE_EVENT,
    affordabilityRightSlide: RENT_AFFORDABILITY_EVENTS.AFFORDABILITY_RIGHT_SLIDE_EVENT,
  }),
  billsSlide: log,
};
