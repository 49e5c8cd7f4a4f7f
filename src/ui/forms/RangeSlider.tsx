import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { Caption } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { SliderTrack } from './SliderTrack';
import type { SliderTrackProps } from './SliderTrack';

type Optional = 'min' | 'step' | 'color' | 'trackColor';

type Props = Omit<SliderTrackProps, Optional> &
  Partial<Pick<SliderTrackProps, Optional>> & {
    /** One for each step, shown under the track. */
    stepLabels?: readonly string[];
    style?: StyleProp<ViewStyle>;
  };

const useStyles = createStyles((theme) => ({
  labels: { flexDirection: 'row', paddingHorizontal: 12 },
  // The first and last labels have half a step's room, so that the others are centred on their steps.
  inner: { flex: 2 },
  first: { flex: 1, marginLeft: -12, textAlign: 'left' },
  last: { flex: 1, marginRight: -12, textAlign: 'right' },
  current: { color: theme.black },
}));

const StepLabels = ({ labels, current }: { labels: readonly string[]; current: number }) => {
  const styles = useStyles();
  return (
    <View aria-hidden style={styles.labels}>
      {labels.map((text, index) => (
        <Caption
          key={index}
          align="center"
          bold={index === current}
          style={[
            index === 0 ? styles.first : index === labels.length - 1 ? styles.last : styles.inner,
            index === current && styles.current,
          ]}
        >
          {text}
        </Caption>
      ))}
    </View>
  );
};

/** A stepped slider. A value outside the range, as after the maximum has dropped, stands at the nearer end. */
export const RangeSlider = ({ min = 0, step = 1, color, trackColor, stepLabels, style, ...track }: Props) => {
  const theme = useTheme();
  const max = Math.max(track.max, min);
  const value = Math.min(Math.max(track.value, min), max);
  return (
    <View style={style}>
      <SliderTrack
        {...track}
        value={value}
        min={min}
        max={max}
        step={step}
        color={color ?? theme.primary}
        trackColor={trackColor ?? theme.primaryBgLighten}
      />
      {stepLabels && <StepLabels labels={stepLabels} current={Math.round((value - min) / step)} />}
    </View>
  );
};
