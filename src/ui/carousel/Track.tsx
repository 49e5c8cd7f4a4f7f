import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { GestureResponderEvent } from 'react-native';
import { durationOf } from '@/ui/motion';
import { MOVE_TIME, placeOf, stepFrom, THRESHOLD } from './places';
import type { Row } from './places';

export type TrackProps = {
  slides: readonly { node: ReactNode }[];
  row: Row;
  /** The current or target position. */
  place: number;
  /** Called when the user drags to another position. */
  onDrag: (place: number) => void;
  /** Called when the track settles at a new position. */
  onSettle: () => void;
  /** Reports whether the user is interacting, so that autoplay can pause. */
  onHold: (isHeld: boolean) => void;
};

const styles = StyleSheet.create({
  track: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', overflow: 'hidden' },
  slide: { width: '100%', flexShrink: 0, justifyContent: 'center' },
});

/** The draggable row of slides. Only the current slide is visible; the next fades in as it arrives. */
export const Track = ({ slides, row, place, onDrag, onSettle, onHold }: TrackProps) => {
  const [width, setWidth] = useState(0);
  const [shown] = useState(() => new Animated.Value(place));
  const settled = useRef(place);
  const latest = useRef(onSettle);
  const touch = useRef({ x: 0, y: 0, from: 0 });
  useEffect(() => {
    latest.current = onSettle;
  });

  const moveTo = async (to: number) => {
    const duration = await durationOf(MOVE_TIME);
    Animated.timing(shown, { toValue: to, duration, useNativeDriver: true }).start(({ finished }) => {
      if (!finished || settled.current === to) return;
      settled.current = to;
      latest.current();
    });
  };
  const follow = useEffectEvent(moveTo);
  useEffect(() => {
    if (settled.current !== place) void follow(place);
  }, [place]);

  const moved = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => ({
    across: pageX - touch.current.x,
    along: pageY - touch.current.y,
  });
  const release = (event: GestureResponderEvent) => {
    const { across } = moved(event);
    const to = across === 0 ? place : stepFrom(place, across < 0 ? 1 : -1, row);
    onHold(false);
    if (to === place) void moveTo(place);
    else onDrag(to);
  };

  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponderCapture={({ nativeEvent: { pageX: x, pageY: y } }) => {
        touch.current = { x, y, from: place };
        return false;
      }}
      onMoveShouldSetResponderCapture={(event) => {
        const { across, along } = moved(event);
        return row.count > 1 && Math.abs(across) > THRESHOLD && Math.abs(across) > Math.abs(along);
      }}
      onResponderGrant={() => {
        // The user may grab the track mid-animation.
        shown.stopAnimation((at) => {
          touch.current.from = at;
        });
        onHold(true);
      }}
      onResponderMove={(event) => shown.setValue(touch.current.from - moved(event).across / (width || 1))}
      onResponderTerminationRequest={() => false}
      onResponderRelease={release}
      onResponderTerminate={release}
      style={styles.track}
    >
      {slides.map(({ node }, index) => {
        const home = placeOf(index, place, row);
        const around = [home - 1, home, home + 1];
        const movement = {
          opacity: shown.interpolate({ inputRange: around, outputRange: [0, 1, 0], extrapolate: 'clamp' }),
          // Untransformed, the slide is `index` widths from the left.
          transform: [
            {
              translateX: shown.interpolate({
                inputRange: around,
                outputRange: [1, 0, -1].map((at) => (at - index) * width),
              }),
            },
          ],
        };
        const isHere = home === place;
        return (
          <Animated.View
            key={index}
            aria-hidden={!isHere}
            pointerEvents={isHere ? 'auto' : 'none'}
            style={[styles.slide, movement]}
          >
            {node}
          </Animated.View>
        );
      })}
    </View>
  );
};
