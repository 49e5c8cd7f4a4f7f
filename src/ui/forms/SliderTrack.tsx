import Slider from '@react-native-community/slider';
import { StyleSheet } from 'react-native';

export type SliderTrackProps = {
  value: number;
  min: number;
  max: number;
  step: number;
  /** Called for each step while the thumb moves. */
  onChange: (value: number) => void;
  /** Called when the thumb is let go: the moment to save. */
  onRelease?: (value: number) => void;
  /** The accessible name. */
  label: string;
  /** The value in words, such as "£850 a month". */
  valueText: string;
  /** The thumb, and the track up to it. */
  color: string;
  /** The rest of the track; "transparent" shows what the caller puts behind it. */
  trackColor: string;
  testID?: string;
};

const styles = StyleSheet.create({ slider: { height: 44 } });

export const SliderTrack = (props: SliderTrackProps) => (
  <Slider
    value={props.value}
    minimumValue={props.min}
    maximumValue={props.max}
    step={props.step}
    onValueChange={props.onChange}
    onSlidingComplete={props.onRelease}
    tapToSeek
    accessibilityLabel={props.label}
    accessibilityValue={{ text: props.valueText }}
    thumbTintColor={props.color}
    minimumTrackTintColor={props.color}
    maximumTrackTintColor={props.trackColor}
    testID={props.testID}
    style={styles.slider}
  />
);
