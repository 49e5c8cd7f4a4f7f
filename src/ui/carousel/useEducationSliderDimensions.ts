import { useWindowDimensions } from 'react-native';
import { constants } from '@/core/theme';

const textSizes = { mobile: { title: 45, text: 18 }, larger: { title: 60, text: 20 } };

/** The dimensions of slide content for a window size. */
export const slideDimensions = ({ width, height }: { width: number; height: number }) => {
  const { maxScreenWidth, safeArea } = constants;
  const isMobile = width <= 540;
  const viewWith = width > maxScreenWidth ? maxScreenWidth - safeArea : width;
  const isTooHigh = viewWith * 0.78 > height / 2;
  return {
    width,
    height,
    isMobile,
    isMediumScreen: !isMobile && width < 1000,
    isLargeScreen: width >= 1000,
    isBigHeight: height >= 812,
    setTextFontSize: isMobile ? textSizes.mobile : textSizes.larger,
    /** A picture's height relative to its container. */
    setImageHeight: isMobile ? ('60%' as const) : ('100%' as const),
    /** The width of a slide's content. */
    viewWith,
    imageHeight: isTooHigh ? height / 2 : viewWith * 0.78,
    imageWidth: isTooHigh ? (height / 2) * 1.3 : viewWith,
    resizeModeHelper: 'cover' as const,
  };
};

export const useEducationSliderDimensions = () => slideDimensions(useWindowDimensions());
