import { Image } from 'react-native';
import type { BannerImageProps } from './BannerImage';

/** Browsers show an SVG themselves, which keeps react-native-svg out of the home screen's download. */
export const BannerImage = ({ uri, height }: BannerImageProps) => (
  <Image source={{ uri }} alt="" resizeMode="cover" style={{ width: '100%', height }} />
);
