import { AccessibilityInfo } from 'react-native';
import { isIos } from './os';

/** Has the screen reader of iOS say a text. Everywhere else live regions do that, which iOS lacks. */
export const announce = (text: string) => {
  if (isIos) AccessibilityInfo.announceForAccessibility(text);
};
