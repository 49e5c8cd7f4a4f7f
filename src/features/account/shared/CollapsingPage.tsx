/*
 * Couples a scroll view to its header through one animated value. The page creates the value, the
 * scroll event writes it, and the layers read it from context, each turning it into its own style.
 * React doesn't render during the scroll.
 */
import { use, useRef, useState } from 'react';
import { Animated } from 'react-native';
import type { ScrollViewInstance } from 'react-native';
import { createSharedContext } from '@/core/context';
import { constants } from '@/core/theme';
import { Page } from '@/ui/page/Page';
import { useScrollPosition } from '@/ui/page/useScrollPosition';
import { styleOf } from './headerMotion';
import type { CollapsingPageProps, HeaderLayerProps } from './headerMotion';

/**
 * The default is a value that stays at 0, so a layer outside a page shows as expanded.
 */
const Offset = createSharedContext(new Animated.Value(0));

const content = { flexGrow: 1, paddingHorizontal: constants.safeArea };

/** A scrolling page whose offset drives the `HeaderLayer`s of its header, on the native animation driver. */
export const CollapsingPage = ({ header, children }: CollapsingPageProps) => {
  // The initialiser runs once per mount. A new value on each render would part the layers from the
  // scroll position.
  const [offset] = useState(() => new Animated.Value(0));
  const page = useRef<ScrollViewInstance>(null);
  const position = useScrollPosition(page);
  // The native driver can animate transforms and opacity but not layout, which is why a motion is
  // limited to those properties. `position` hears of the scroll separately, when a drag or its
  // momentum ends.
  const onScroll = Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], { useNativeDriver: true });
  return (
    <Page withPH={false}>
      <Offset value={offset}>{header}</Offset>
      <Animated.ScrollView
        ref={page}
        onLayout={position.onLayout}
        onContentSizeChange={position.onContentSizeChange}
        onScroll={onScroll}
        onScrollEndDrag={position.onScroll}
        onMomentumScrollEnd={position.onScroll}
        scrollEventThrottle={1}
        contentContainerStyle={content}
      >
        {children}
      </Animated.ScrollView>
    </Page>
  );
};

export const HeaderLayer = ({ motion, style, children }: HeaderLayerProps) => {
  const { inputRange, outputRange } = motion;
  const value = use(Offset).interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  return <Animated.View style={[style, styleOf(motion, value)]}>{children}</Animated.View>;
};
