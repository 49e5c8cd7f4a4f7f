import { AccessibilityInfo } from 'react-native';

/** An animation's duration: 0 if the user prefers reduced motion. */
export const durationOf = async (milliseconds: number) =>
  (await AccessibilityInfo.isReduceMotionEnabled().catch(() => false)) ? 0 : milliseconds;
