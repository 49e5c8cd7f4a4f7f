import { useEffect, useEffectEvent, useState } from 'react';
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { Analytics } from '@/core/services/analytics';
import { createStyles, useTheme } from '@/ui/theme';
import { Track } from './Track';
import { placeOf, slideAt, stepFrom } from './places';

export type Slide = { node: ReactNode };

export type CarouselProps = {
  slides: readonly Slide[];
  /** Advances every seven seconds. */
  autoplay?: boolean;
  /** The first slide follows the last. */
  loop?: boolean;
  dotsType?: 'primary' | 'light';
  /** The dots' distance from the bottom edge. */
  dotsBottomPosition?: number;
  /** 0 for no dots. */
  dotsBottomOpacity?: number;
  /** Logged each time the carousel settles on another slide. */
  firebaseEvent?: string;
  onPageChanged?: (index: number) => void;
  /** Makes `selectedIndex` control the slide, unless `autoplay` is on. */
  isIndexEnabled?: boolean;
  selectedIndex?: number;
  /** Rendered below the slides, behind the dots. */
  foot?: ReactNode;
};

const AUTOPLAY_TIME = 7000;

/** The active and inactive dot colours. */
const dotColors = { primary: ['primary', 'blueyGrey'], light: ['white', 'dustyGrey'] } as const;

const useStyles = createStyles(() => ({
  carousel: { flexGrow: 1, flexShrink: 1, width: '100%' },
  dots: { alignSelf: 'center', flexDirection: 'row' },
  // A touch target larger than the dot.
  target: { width: 24, height: 20, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 8, height: 8, borderRadius: 5 },
}));

type DotsProps = Pick<CarouselProps, 'dotsType'> & {
  count: number;
  current: number;
  style?: StyleProp<ViewStyle>;
  onPress: (index: number) => void;
};

/** A dot for each slide; pressing one shows its slide. */
export const Dots = ({ count, current, dotsType = 'light', style, onPress }: DotsProps) => {
  const styles = useStyles();
  const theme = useTheme();
  const [active, others] = dotColors[dotsType];
  return (
    <View role="tablist" aria-label="Slides" style={[styles.dots, style]}>
      {Array.from({ length: count }, (_, index) => (
        <Pressable
          key={index}
          role="tab"
          aria-label={`Slide ${index + 1} of ${count}`}
          aria-selected={index === current}
          onPress={() => onPress(index)}
          style={styles.target}
        >
          <View style={[styles.dot, { backgroundColor: theme[index === current ? active : others] }]} />
        </Pressable>
      ))}
    </View>
  );
};

/** Swipeable full-width slides with pagination dots. */
export const Carousel = (props: CarouselProps) => {
  const { slides, autoplay = true, loop = true, dotsType = 'light', dotsBottomPosition = 35 } = props;
  const { dotsBottomOpacity = 1, firebaseEvent, onPageChanged, isIndexEnabled, selectedIndex = 0, foot } = props;
  const styles = useStyles();
  const row = { count: slides.length, isLooping: loop && slides.length > 1 };
  const [place, setPlace] = useState(0);
  const [current, setCurrent] = useState(0);
  const [isHeld, setHeld] = useState(false);

  const show = (index: number) => setPlace(placeOf(index, place, row));
  const settle = () => {
    const index = slideAt(place, row);
    onPageChanged?.(index);
    if (firebaseEvent) void Analytics.logEvent(firebaseEvent);
    setCurrent(index);
  };

  const advance = useEffectEvent(() => setPlace(stepFrom(place, 1, row)));
  useEffect(() => {
    if (!autoplay || isHeld) return undefined;
    const timer = setTimeout(advance, AUTOPLAY_TIME);
    return () => clearTimeout(timer);
  }, [autoplay, isHeld, place, row.count, row.isLooping]);

  const showSelected = useEffectEvent(() => {
    if (slideAt(place, row) !== selectedIndex) show(selectedIndex);
  });
  // Also undoes a swipe that the caller didn't follow.
  useEffect(() => {
    if (isIndexEnabled && !autoplay) showSelected();
  }, [isIndexEnabled, autoplay, selectedIndex, current]);

  // Two looping slides are duplicated, so that each has a neighbour on both sides.
  const shown = row.isLooping && slides.length === 2 ? [...slides, ...slides] : slides;
  return (
    <View style={styles.carousel}>
      <Track
        slides={shown}
        row={{ ...row, count: shown.length }}
        place={place}
        onDrag={setPlace}
        onSettle={settle}
        onHold={setHeld}
      />
      {foot}
      {dotsBottomOpacity !== 0 && slides.length > 1 && (
        <Dots
          count={slides.length}
          current={current}
          dotsType={dotsType}
          style={{ position: 'absolute', bottom: dotsBottomPosition }}
          onPress={show}
        />
      )}
    </View>
  );
};
