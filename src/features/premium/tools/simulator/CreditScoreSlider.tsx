/*
 * Shows one characteristic of the simulator as a card with its label and a slider that has a step
 * for each segment. It keeps no state of its own: the position comes in through the props, and
 * each move goes out through `onChange` with the card's index. The part of the label that
 * `splitLabel` marks as a link calls `onInfoPress`.
 */
import { View } from 'react-native';
import type { SimulatorCharacteristic } from '@/state/types/premiumRecords';
import { LinkText, P } from '@/ui/Text';
import { RangeSlider } from '@/ui/forms/RangeSlider';
import { cardFrame, createStyles } from '@/ui/theme';
import { getCurrentSegment, splitLabel } from './rules';

type Props = {
  data: SimulatorCharacteristic;
  sliderIndex: number;
  /** The chosen segment, once the slider has been moved. */
  choice?: number;
  onChange: (segment: number, index: number) => void;
  onInfoPress: () => void;
};

const useStyles = createStyles((theme) => ({
  card: { padding: 16, ...cardFrame(theme), borderRadius: 12, backgroundColor: theme.white },
  moved: { borderColor: theme.primary },
  link: { textDecorationLine: 'underline' },
}));

export const CreditScoreSlider = ({ data, sliderIndex, choice, onChange, onInfoPress }: Props) => {
  const styles = useStyles();
  const { before, link, after } = splitLabel(data);
  // A negative current segment comes back as 0, which gives the slider a real step to stand on.
  const current = getCurrentSegment(data);
  // A choice of 0 must count, hence `??`; with `||` the slider would jump back to the current
  // segment.
  const segment = choice ?? current;
  const steps = data.segments.map(({ label }) => label);
  return (
    <View testID={`slider-wrapped-${sliderIndex}`} style={[styles.card, segment !== current && styles.moved]}>
      <P bold black>
        {before}
        {link ? (
          <LinkText bold testID="info-button" onPress={onInfoPress} style={styles.link}>
            {link}
          </LinkText>
        ) : null}
        {after}
      </P>
      <RangeSlider
        testID={`slider-${sliderIndex}`}
        label={data.label}
        value={segment}
        valueText={steps[segment]}
        max={steps.length - 1}
        stepLabels={steps}
        onChange={(value) => onChange(value, sliderIndex)}
      />
    </View>
  );
};
