import { Image, StyleSheet } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import { constants } from '@/core/theme';
import { PictureSpace } from '@/ui/page/PictureSpace';

const styles = StyleSheet.create({
  space: { width: 'auto', marginTop: 16, marginHorizontal: -constants.safeArea },
});

/** A 625 × 185 scene across the foot of a page, if the content leaves room for it. */
export const FootPicture = ({ source }: { source: ImageSourcePropType }) => (
  <PictureSpace style={styles.space}>
    {({ width, height }) => (
      <Image source={source} alt="" resizeMode="cover" style={{ width, height: Math.min(height, 185) }} />
    )}
  </PictureSpace>
);
