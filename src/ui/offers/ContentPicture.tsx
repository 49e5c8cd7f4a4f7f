import { Image } from 'react-native';
import { SvgUri } from 'react-native-svg';
import { directusAssetsUrl } from '@/core/links';
import type { ContentFile } from '@/state/marketing';

export type ContentPictureProps = {
  /** Without a file, only the space is reserved. */
  file?: Partial<ContentFile> | null;
  width: number;
  height: number;
  /** The alt text; without it the picture is decorative. */
  label?: string;
  /** Left-aligns a picture that is narrower than its box. */
  isAtStart?: boolean;
};

const addressOf = (id: string) => `${directusAssetsUrl}/${id}`;

/** An image from the content system, scaled to fit. Phones render SVGs with react-native-svg. */
export const ContentPicture = ({ file, width, height, label, isAtStart }: ContentPictureProps) => {
  const named = { accessible: Boolean(label), 'aria-label': label };
  if (file?.id && file.type?.includes('svg')) {
    const place = isAtStart ? 'xMinYMid meet' : 'xMidYMid meet';
    return <SvgUri uri={addressOf(file.id)} width={width} height={height} preserveAspectRatio={place} {...named} />;
  }
  const source = file?.id ? { uri: addressOf(file.id) } : undefined;
  return <Image source={source} resizeMode="contain" {...named} style={{ width, height }} />;
};
