import { useWindowDimensions } from 'react-native';
import type { ViewStyle } from 'react-native';

/**
 * For the text columns of a row with `flexWrap: 'wrap'`. Returns the style of a column that keeps a minimum width, given
 * in points at the default text size: with larger text the row wraps before a word breaks.
 */
export const useTextColumn = () => {
  const { fontScale } = useWindowDimensions();
  return (minWidth: number): ViewStyle => ({ flexGrow: 1, flexShrink: 1, flexBasis: minWidth * fontScale });
};
