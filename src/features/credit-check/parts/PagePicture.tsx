import { Image, StyleSheet } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import { PictureSpace } from '@/ui/page/PictureSpace';

const styles = StyleSheet.create({
  space: { alignItems: 'center', justifyContent: 'flex-end', marginTop: 20 },
  picture: { maxHeight: 300 },
});

/** A picture in the space that a step page's text leaves. */
export const PagePicture = ({ source }: { source: ImageSourcePropType }) => (
  <PictureSpace style={styles.space}>
    {(size) => <Image alt="" source={source} resizeMode="contain" style={[size, styles.picture]} />}
  </PictureSpace>
);
