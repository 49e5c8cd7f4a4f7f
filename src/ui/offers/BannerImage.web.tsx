import { Image } from 'react-native';
import type { BannerImageProps } from './BannerImage';

/** Browsers show an SVG themselves, which keeps react-native-svg out of the home screen's download. */
export const BannerImage = ({ uri, height, resizeMode = 'cover' }: BannerImageProps) => (
  <Image source={{ uri }} alt="" resizeMode={resizeMode} style={{ width: '100%', height }} />
);
