import { useWindowDimensions } from 'react-native';

/** The cases in which a layout shrinks or drops its picture, so that the text keeps its room. */
export const useWindowFit = () => {
  const { width, height, fontScale } = useWindowDimensions();
  return {
    /** The smallest phones. */
    isNarrow: width < 360,
    /** A phone in landscape. */
    isLow: height < 500,
    /** The system's font size is well above the default. Browsers zoom the whole page instead. */
    hasLargeText: fontScale > 1.3,
  };
};
