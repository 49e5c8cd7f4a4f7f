import { Image } from 'react-native';
import { SvgUri } from 'react-native-svg';

export type BannerImageProps = { uri: string; height: number; resizeMode?: 'cover' | 'contain' };

/** A phone's `Image` can't show an SVG. */
export const BannerImage = ({ uri, height, resizeMode = 'cover' }: BannerImageProps) =>
  uri.includes('svg') ? (
    <SvgUri uri={uri} width="100%" height={height} />
  ) : (
    <Image source={{ uri }} alt="" resizeMode={resizeMode} style={{ width: '100%', height }} />
  );
