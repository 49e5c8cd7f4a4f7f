import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HostInstance } from 'react-native';
import { css } from '@/ui/css';
import { elementOf } from '@/ui/element';
import type { UnfoldingProps } from './Unfolding';

const styles = StyleSheet.create({
  // A grid row can transition between 0fr and 1fr without measuring the content.
  body: css({
    display: 'grid',
    gridTemplateRows: '0fr',
    width: '100%',
    // Hidden after the transition, so that Tab and screen readers skip closed content.
    visibility: 'hidden',
    transitionProperty: 'grid-template-rows, visibility',
    transitionDuration: '300ms',
    transitionTimingFunction: 'ease-in-out',
  }),
  open: css({ gridTemplateRows: '1fr', visibility: 'visible' }),
  // Anchored at the bottom, so that the content slides out from under the header.
  content: { justifyContent: 'flex-end', overflow: 'hidden' },
});

/** Uses a CSS transition, which keeps `Animated` out of the initial bundle. */
export const Unfolding = ({ isOpen, style, children }: UnfoldingProps) => {
  const view = useRef<HostInstance>(null);
  // Force a layout in the closed state, or the first opening isn't animated.
  useLayoutEffect(() => void elementOf(view)?.getBoundingClientRect(), []);
  return (
    <View ref={view} style={[styles.body, style, isOpen && styles.open]}>
      <View style={styles.content}>
        <View>{children}</View>
      </View>
    </View>
  );
};
