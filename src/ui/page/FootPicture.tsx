import { Image } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import { constants } from '@/core/theme';
import { PictureSpace } from './PictureSpace';
import { useBottomInset } from './bottomInset';

/** The width for which these pictures are drawn. */
const SOURCE_WIDTH = 625;

type Props = {
  source: ImageSourcePropType;
  /** The picture's own height. */
  height: number;
  /** Whether the page has horizontal padding, which the picture then covers. */
  withPH?: boolean;
};

/**
 * A picture from edge to edge at the foot of a page's scrolling content, if that leaves room for all of its height. It
 * reaches under the phone's navigation bar.
 */
export const FootPicture = ({ source, height, withPH = true }: Props) => (
  <PictureSpace
    style={{ width: 'auto', marginHorizontal: withPH ? -constants.safeArea : 0, marginBottom: -useBottomInset() }}
  >
    {({ width, height: room }) =>
      room >= (height * width) / SOURCE_WIDTH && (
        <Image source={source} alt="" resizeMode="cover" style={{ width, height: Math.min(room, height) }} />
      )
    }
  </PictureSpace>
);
