/** Choosing a plan and signing up for it. */
export const DOVREL_SUB_CARD_EVENTS = {
  DOVREL_SUB_CARD_PREM: 'subscriptionPremTap',
  DOVREL_SUB_CARD_PLUS: 'subscriptionPlusTap',
  DOVREL_SUB_CARD_STANDARD: 'subscriptionStandardTap',
  DOVREL_SUB_STANDARD_REVIEW_PLUS_PREM_TAP: 'SubsStandardReviewPlusPremiumTap',
  DOVREL_SUB_STD_PLAN_VIEW: 'SubsStandardPlanView',
  DOVREL_SUB_PLUS_PLAN_VIEW: 'SubsPlusPlanView',
  DOVREL_SUB_PREM_PLAN_VIEW: 'SubsPremPlanView',
  DOVREL_STD_SUBSCRIPTION_SIGN_UP: 'StdSubscriptionSignUp',
  DOVREL_PLUS_SUBSCRIPTION_SIGN_UP: 'PlusSubscriptionSignUp',
  DOVREL_PREM_SUBSCRIPTION_SIGN_UP: 'PremSubscriptionSignUp',
} as const;

/** Conversion events for ads and sales reports. All take parameters. */
export const DOVREL_COMMON_EVENTS = {
  DOVREL_SUB_VIEW_ITEM_LIST: 'view_item_list',
  DOVREL_SUB_VIEW_ITEM: 'view_item',
  DOVREL_SUB_BEING_CHECKOUT: 'begin_checkout',
  DOVREL_SUB_PURCHASE: 'purchase',
  DOVREL_SIGNUP_REGISTRATION_VIEW: 'registration_view',
  DOVREL_SUBS_UPGRADE_TAP: 'subs_upgrade_tap',
} as const;
