import { Image } from 'react-native';
import { directusAssetsUrl } from '@/core/links';
import type { ContentPictureProps } from './ContentPicture';

/** The browser draws every kind of picture. */
export const ContentPicture = ({ file, width, height, label = '', style }: ContentPictureProps) => {
  const source = file?.id ? { uri: `${directusAssetsUrl}/${file.id}` } : undefined;
  return <Image source={source} resizeMode="contain" alt={label} style={[{ width, height }, style]} />;
};
