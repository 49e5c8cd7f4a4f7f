import { Image } from 'react-native';
import type { ImageSourcePropType } from 'react-native';

const style = { alignSelf: 'center', width: 240, height: 180, marginTop: 32 } as const;

/** Under a section's list, until it has something to show. */
export const EmptyPicture = ({ source }: { source: ImageSourcePropType }) => (
  <Image alt="" source={source} style={style} />
);
