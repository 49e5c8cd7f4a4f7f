import { useState } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

type Size = { width: number; height: number };

type Props = {
  /** Renders the picture for the measured space. */
  children: (space: Size) => ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Below this height a scene is too small to read. */
const MIN_HEIGHT = 130;

const styles = StyleSheet.create({
  space: { flexGrow: 1, width: '100%', overflow: 'hidden' },
  // Out of the flow, so that the picture never changes the space it is measured against.
  picture: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'flex-end' },
});

/** The space that a page's text leaves, with a picture at its bottom. It stays empty if it is too low. */
export const PictureSpace = ({ children, style }: Props) => {
  const [size, setSize] = useState<Size>({ width: 0, height: 0 });
  return (
    <View onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)} style={[styles.space, style]}>
      {size.height >= MIN_HEIGHT && <View style={styles.picture}>{children(size)}</View>}
    </View>
  );
};
