import { Image, StyleSheet, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';

const styles = StyleSheet.create({
  // Anchored at the bottom and cropped at the top, where it has the least detail.
  frame: { flexGrow: 1, minHeight: 260, justifyContent: 'flex-end', overflow: 'hidden' },
  picture: { width: '100%', height: 'auto', aspectRatio: 1 },
});

/** The picture of a success page: it takes the space that the texts leave. */
export const Background = ({ source }: { source: ImageSourcePropType }) => (
  <View style={styles.frame}>
    <Image source={source} accessible={false} style={styles.picture} />
  </View>
);
