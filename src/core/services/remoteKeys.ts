export const ARE_PRODUCT_REMINDER_ACTIVE = 'are_product_reminder_active';
export const DOVREL_GROW_BLOG = 'dovrel_grow_blog';
export const DOVREL_GROW_EDUCATION_SLIDER = 'dovrel_grow_education_slider';
export const KESTRUM_CREDIT_ENABLE = 'kestrum_credit_enable';
export const CREDIT_QUIZ_TILE = 'credit_quiz_tile';
export const EMBEDDED_PARTNER_CONTENT = 'embed_partner';
export const HOME_PAGE_TILE = 'home_page_tile';
export const IS_MARKETING_OPT_IN_POPUP_ACTIVE = 'is_marketing_opt_in_popup_active';
export const JOIN_DOVREL = 'join_dovrel';
export const MOVING_CHECK_LIST_POPUP = 'moving_check_list_popup';
export const MOVING_CHECK_LIST = 'moving_check_list';
export const PILLAR_TILE = 'pillar_tile';
export const PRODUCT_REMINDER_OFFERS = 'product_reminder_offers';
/** Seconds. */
export const RESOLVE_MISSING_PAYMENT_TIMEOUT = 'resolve_missing_payment_timeout';
export const RT_MARKET_PLACE_SMART_POPUP = 'rt_market_place_smart_popup';
export const SCORE_SIMULATOR_BANNER = 'score_simulator_banner';
export const SMART_OFFER_BANNER = 'smart_offer_banner';
export const SUB_BILL_PAGE_CONTENT = 'sub_bill_page_content';
export const SUBSCRIPTION_DESCRIPTION = 'subscription_description';
export const SUBSCRIPTION_OVERVIEW_SCREEN = 'subscription_overview_screen';
export const SUPPRESS_FREE_SUBSCRIPTION_OVERVIEW = 'suppress_free_subscription_overview';
export const SUPPRESS_FREE = 'suppress_free';
export const MONTHLY_ROUND_UP = 'monthly_round_up';

/** The default values: strings, as in the service. */
export const DEFAULTS = {
  [ARE_PRODUCT_REMINDER_ACTIVE]: 'false',
  [DOVREL_GROW_BLOG]: '{}',
  [DOVREL_GROW_EDUCATION_SLIDER]: 'false',
  [KESTRUM_CREDIT_ENABLE]: 'false',
  [CREDIT_QUIZ_TILE]: '{}',
  [EMBEDDED_PARTNER_CONTENT]: '{}',
  [HOME_PAGE_TILE]: '{}',
  [IS_MARKETING_OPT_IN_POPUP_ACTIVE]: 'false',
  [JOIN_DOVREL]: '{}',
  [MOVING_CHECK_LIST_POPUP]: '{}',
  [MOVING_CHECK_LIST]: 'false',
  [PILLAR_TILE]: '{}',
  [PRODUCT_REMINDER_OFFERS]: '{}',
  [RESOLVE_MISSING_PAYMENT_TIMEOUT]: '10',
  [RT_MARKET_PLACE_SMART_POPUP]: '{}',
  [SCORE_SIMULATOR_BANNER]: '{}',
  [SMART_OFFER_BANNER]: '{}',
  [SUB_BILL_PAGE_CONTENT]: '{}',
  [SUBSCRIPTION_DESCRIPTION]: '{}',
  [SUBSCRIPTION_OVERVIEW_SCREEN]: '{}',
  [SUPPRESS_FREE_SUBSCRIPTION_OVERVIEW]: '{}',
  [SUPPRESS_FREE]: 'false',
  [MONTHLY_ROUND_UP]: '{}',
};

export type RemoteKey = keyof typeof DEFAULTS;
