import { isWeb } from '@/platform/os';
import { css } from '@/ui/css';

/** The props of a horizontal strip. It may hold nothing to focus, and mouse users need the scrollbar. */
export const sideScroll = {
  horizontal: true,
  role: 'group',
  tabIndex: 0,
  showsHorizontalScrollIndicator: isWeb,
  style: isWeb ? css({ scrollbarWidth: 'thin' }) : undefined,
} as const;
