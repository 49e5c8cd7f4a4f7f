import { useEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { durationOf } from '@/ui/motion';

export type UnfoldingProps = { isOpen: boolean; style?: StyleProp<ViewStyle>; children: ReactNode };

const styles = StyleSheet.create({
  body: { width: '100%', overflow: 'hidden' },
  // Anchored at the bottom, so that the content slides out from under the header.
  content: { position: 'absolute', bottom: 0, width: '100%' },
});

/** Animates its content open and closed. While open, it follows the content's height without animating. */
export const Unfolding = ({ isOpen, style, children }: UnfoldingProps) => {
  const [shut] = useState(() => new Animated.Value(1));
  const [height, setHeight] = useState(0);

  useEffect(() => {
    let isCurrent = true;
    const slide = async () => {
      const duration = await durationOf(300);
      if (!isCurrent) return;
      const easing = Easing.inOut(Easing.ease);
      Animated.timing(shut, { toValue: isOpen ? 0 : 1, duration, easing, useNativeDriver: false }).start();
    };
    void slide();
    return () => {
      isCurrent = false;
      shut.stopAnimation();
    };
  }, [isOpen, shut]);

  const visible = shut.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <Animated.View aria-hidden={!isOpen} style={[styles.body, style, { height: visible }]}>
      <View style={styles.content} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        {children}
      </View>
    </Animated.View>
  );
};
