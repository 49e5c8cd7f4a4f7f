import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HostInstance } from 'react-native';
import { css } from '@/ui/css';
import { elementOf } from '@/ui/element';
import type { UnfoldingProps } from './Unfolding';

const styles = StyleSheet.create({
  // A grid row can move between nothing and the height of its content without anybody measuring it.
  body: css({
    display: 'grid',
    gridTemplateRows: '0fr',
    width: '100%',
    // Hidden at the end of the movement, so that neither Tab nor a screen reader enters what is shut.
    visibility: 'hidden',
    transitionProperty: 'grid-template-rows, visibility',
    transitionDuration: '300ms',
    transitionTimingFunction: 'ease-in-out',
  }),
  open: css({ gridTemplateRows: '1fr', visibility: 'visible' }),
  // At the lower edge, so that the content comes down from under the header.
  content: { justifyContent: 'flex-end', overflow: 'hidden' },
});

/** Slides by CSS, which needs no code in the first download. */
export const Unfolding = ({ isOpen, style, children }: UnfoldingProps) => {
  const view = useRef<HostInstance>(null);
  // The browser has to have seen it shut, or it is open without a movement.
  useLayoutEffect(() => void elementOf(view)?.getBoundingClientRect(), []);
  return (
    <View ref={view} style={[styles.body, style, isOpen && styles.open]}>
      <View style={styles.content}>
        <View>{children}</View>
      </View>
    </View>
  );
};
