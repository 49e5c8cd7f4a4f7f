/*
 * The browser's counterpart of the animated page, with the same two components and props. The
 * offset is plain React state here, and each layer computes its style from it while rendering.
 */
import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createSharedContext } from '@/core/context';
import { css } from '@/ui/css';
import { Page } from '@/ui/page/Page';
import { SCROLL_RANGE, styleOf, valueAt } from './headerMotion';
import type { CollapsingPageProps, HeaderLayerProps } from './headerMotion';

const Offset = createSharedContext(0);

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  layer: css({ willChange: 'transform', contain: 'layout' }),
});

export const CollapsingPage = ({ header, children }: CollapsingPageProps) => {
  // Only the layers render on scroll, and only until the header has collapsed.
  const [offset, setOffset] = useState(0);
  // With a range of 190, offsets of 250 and 900 both store 190, and React skips an update to an
  // equal value. Negative offsets are kept as they are, for the pulled-down part of the motions.
  return (
    <View style={styles.frame}>
      <Offset value={offset}>{header}</Offset>
      <Page scrollable onScroll={({ nativeEvent }) => setOffset(Math.min(nativeEvent.contentOffset.y, SCROLL_RANGE))}>
        {children}
      </Page>
    </View>
  );
};

export const HeaderLayer = ({ motion, style, children }: HeaderLayerProps) => (
  <View style={[styles.layer, style, styleOf(motion, valueAt(motion, use(Offset)))]}>{children}</View>
);
