import { named } from '@/core/named';

/** The `state` of an item in a monthly roundup. `DISABLED`: the tool isn't set up. `NEEDS_ATTENTION`: it is broken. */
export const DG_MONTHLY_ROUNDUP_STATUS = named('DISABLED', 'POSITIVE', 'NEGATIVE', 'NEEDS_ATTENTION');

/** The `type` of a blog entry. Anything but "WEB" opens as a video. */
export const DG_SLIDER_PAGE_TYPE = { SLIDER_VIDEO: 'VIDEO', SLIDER_WEB: 'WEB' } as const;

/** The style of the next-step card. `DG_ERROR`: a bank has to be reconnected. */
export const DG_NEXT_STEP_TYPE = named('DG_NORMAL', 'DG_ERROR');

/** Whether the credit score went up, went down, or neither. */
export const DG_CREDIT_SCORE_COLOR = named('POSITIVE', 'NEGATIVE', 'NEUTRAL');
