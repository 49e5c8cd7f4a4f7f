import { Image, StyleSheet } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import { PictureSpace } from '@/ui/page/PictureSpace';

const styles = StyleSheet.create({
  space: { marginTop: 20 },
  picture: { width: '100%', height: '100%', maxHeight: 300 },
});

/** A picture in the space that a step page's text leaves. */
export const PagePicture = ({ source }: { source: ImageSourcePropType }) => (
  <PictureSpace style={styles.space}>
    {() => <Image alt="" source={source} resizeMode="contain" style={styles.picture} />}
  </PictureSpace>
);
