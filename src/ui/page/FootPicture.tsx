import { Image, StyleSheet, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import { constants } from '@/core/theme';

const styles = StyleSheet.create({
  band: { marginTop: 'auto', marginHorizontal: -constants.safeArea },
  picture: { width: '100%' },
});

/** A picture from edge to edge at the foot of a page's scrolling content. */
export const FootPicture = ({ source, height }: { source: ImageSourcePropType; height: number }) => (
  <View style={styles.band}>
    <Image source={source} alt="" resizeMode="cover" style={[styles.picture, { height }]} />
  </View>
);
