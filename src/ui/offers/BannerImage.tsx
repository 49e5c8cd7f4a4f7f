import { Image } from 'react-native';
import { SvgUri } from 'react-native-svg';

export type BannerImageProps = { uri: string; height: number };

/** A phone's `Image` can't show an SVG. */
export const BannerImage = ({ uri, height }: BannerImageProps) =>
  uri.includes('svg') ? (
    <SvgUri uri={uri} width="100%" height={height} />
  ) : (
    <Image source={{ uri }} alt="" resizeMode="cover" style={{ width: '100%', height }} />
  );
