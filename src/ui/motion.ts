import { AccessibilityInfo } from 'react-native';

/** How long a movement takes: no time where the renter has asked the phone for less motion. */
export const durationOf = async (milliseconds: number) =>
  (await AccessibilityInfo.isReduceMotionEnabled().catch(() => false)) ? 0 : milliseconds;
