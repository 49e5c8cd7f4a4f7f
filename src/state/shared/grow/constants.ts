import { named } from '@/core/named';

/** The `state` of an item in a monthly roundup. `DISABLED`: the tool isn't set up. `NEEDS_ATTENTION`: it is broken. */
export const DG_MONTHLY_ROUNDUP_STATUS = named('DISABLED', 'POSITIVE', 'NEGATIVE', 'NEEDS_ATTENTION');

/** The `type` of a blog entry. Anything but "WEB" opens as a video. */
export const DG_SLIDER_PAGE_TYPE = { SLIDER_VIDEO: 'VIDEO', SLIDER_WEB: 'WEB' } as const;

/** The style of the next-step card. `DG_ERROR`: a bank has to be reconnected. */
export const DG_NEXT_STEP_TYPE = named('DG_NORMAL', 'DG_ERROR');

/** Whether the credit score went up, went down, or neither. */
export const DG_CREDIT_SCORE_COLOR = named('POSITIVE', 'NEGATIVE', 'NEUTRAL');

/** How far each tool is set up: Kestrum credit (CC), rent tracking (RT) and the credit tools (CT). */
export const HW_CARD_STATUS = {
  ...named('HW_CC_START', 'HW_CC_COMPLETE'),
  HW_RT_START: 'RT_START',
  HW_RT_NOT_COMPLETE: 'RT_NOT_COMPLETE',
  HW_RT_COMPLETE: 'RT_COMPLETE',
  ...named('HW_CT_START', 'HW_CT_NOT_COMPLETE', 'HW_CT_COMPLETE', 'HW_CT_FINANCE_START', 'HW_CT_FINANCE_COMPLETE'),
} as const;
