import { Image, StyleSheet, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';

const styles = StyleSheet.create({
  // The picture stands on its ground and gives way at the top, where it has the least to say.
  frame: { flexGrow: 1, minHeight: 260, justifyContent: 'flex-end', overflow: 'hidden' },
  picture: { width: '100%', height: 'auto', aspectRatio: 1 },
});

/** The picture of a success page: it takes the space that the texts leave. */
export const Background = ({ source }: { source: ImageSourcePropType }) => (
  <View style={styles.frame}>
    <Image source={source} accessible={false} style={styles.picture} />
  </View>
);
