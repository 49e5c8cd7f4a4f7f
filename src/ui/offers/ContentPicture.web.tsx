import { directusAssetsUrl } from '@/core/links';
import type { ContentPictureProps } from './ContentPicture';

/** A lazy-loaded `<img>`, which handles SVGs too. */
export const ContentPicture = ({ file, width, height, label = '', isAtStart }: ContentPictureProps) => (
  <img
    src={file?.id ? `${directusAssetsUrl}/${file.id}` : undefined}
    alt={label}
    width={width}
    height={height}
    loading="lazy"
    style={{ objectFit: 'contain', objectPosition: isAtStart ? 'left' : 'center' }}
  />
);
