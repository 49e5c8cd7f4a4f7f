import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { useTheme } from '../theme';
import { Growing } from './Growing';

type Props = {
  /** In percent; clamped to the track. */
  progress: number;
  /** The accessible name. */
  label?: string;
  /** The value in words, such as "£120 of £300 spent". */
  valueText?: string;
  height?: number;
  color?: string;
  trackColor?: string;
  /** Rounds the track, for a bar that doesn't span the screen. */
  isRounded?: boolean;
  /** Adds a dot at the end of the fill. */
  hasMarker?: boolean;
  /** Springs up to `progress` on mount. */
  isGrowing?: boolean;
  /** Fills up to `progress` over this many milliseconds instead. Change the `key` to start again. */
  duration?: number;
  /** Freezes a timed fill. */
  isPaused?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const styles = StyleSheet.create({
  bar: { width: '100%', justifyContent: 'center' },
  track: { overflow: 'hidden' },
  marker: { position: 'absolute' },
});

const springUp = { duration: 1000, delay: 150, isElastic: true };

/** A full-width progress bar. */
export const ProgressBar = (props: Props) => {
  const theme = useTheme();
  const { progress, label = 'Progress', valueText, height = 4, isRounded, hasMarker, isGrowing, duration } = props;
  const { trackColor, isPaused, style, testID } = props;
  const color = props.color ?? theme.primary;
  // A share of a zero total is NaN.
  const percent = Math.min(Math.max(progress || 0, 0), 100);
  const radius = height / 2;
  const fill: ViewStyle = {
    width: `${percent}%`,
    height,
    borderTopRightRadius: radius,
    borderBottomRightRadius: radius,
    backgroundColor: color,
  };
  const isTimed = duration !== undefined;
  const growth = isTimed ? { duration, isPaused } : isGrowing && springUp;
  const dot = height + 8;
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      // A timed fill measures nothing, so it is indeterminate.
      aria-valuenow={isTimed ? undefined : Math.round(percent)}
      aria-valuetext={valueText}
      testID={testID}
      style={[styles.bar, style]}
    >
      <View
        style={[
          styles.track,
          { backgroundColor: trackColor ?? theme.primaryVeryLight, borderRadius: isRounded ? radius : 0 },
        ]}
      >
        {growth ? <Growing {...growth} style={fill} /> : <View style={fill} />}
      </View>
      {hasMarker && (
        <View
          style={[
            styles.marker,
            {
              left: `${percent}%`,
              marginLeft: -dot / 2,
              width: dot,
              height: dot,
              borderRadius: dot,
              backgroundColor: color,
            },
          ]}
        />
      )}
    </View>
  );
};
