import { Image } from 'react-native';
import { SvgUri } from 'react-native-svg';
import { directusAssetsUrl } from '@/core/links';
import type { ContentFile } from '@/state/marketing';

export type ContentPictureProps = {
  /** Without one there is only the space for it. */
  file?: Partial<ContentFile> | null;
  width: number;
  height: number;
  /** What a screen reader says; without it the picture is decoration. */
  label?: string;
  /** At the left of its box, where it is narrower than that. */
  isAtStart?: boolean;
};

const addressOf = (id: string) => `${directusAssetsUrl}/${id}`;

/** A picture of the content store, whole within its box. Phones draw vector pictures themselves. */
export const ContentPicture = ({ file, width, height, label, isAtStart }: ContentPictureProps) => {
  const named = { accessible: Boolean(label), 'aria-label': label };
  if (file?.id && file.type?.includes('svg')) {
    const place = isAtStart ? 'xMinYMid meet' : 'xMidYMid meet';
    return <SvgUri uri={addressOf(file.id)} width={width} height={height} preserveAspectRatio={place} {...named} />;
  }
  const source = file?.id ? { uri: addressOf(file.id) } : undefined;
  return <Image source={source} resizeMode="contain" {...named} style={{ width, height }} />;
};
