import { View } from 'react-native';
import { InfoIcon } from '@/ui/InfoIcon';
import { Caption, MAX_FONT_SCALE, P, TextDivider } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { TRUSTY_SCORE_RANGE, getExperianScoreData, scoreStyles } from '@/state/shared/credit/scores';

const progressBarName = 'Credit indicator';

type Props = {
  creditScore?: Parameters<typeof getExperianScoreData>[0];
  /** A darker border, for a light background. */
  dark?: boolean;
  withDivider?: boolean;
  testID?: string;
  /** Adds an info icon after the bar's title. */
  onInfoIconPress?: () => unknown;
};

const useStyles = createStyles((theme) => ({
  block: { gap: 8, width: '100%' },
  // Ten equal segments, two per band, with the band's tick between them.
  ruler: { flexDirection: 'row' },
  edge: { flex: 1 },
  band: { flex: 2, alignItems: 'center', gap: 4 },
  tick: { width: 1, height: 6, backgroundColor: theme.greyLight },
  bar: { height: 14, borderRadius: 7, borderWidth: 1, borderColor: theme.white, overflow: 'hidden' },
  dark: { borderColor: theme.border },
  filled: { backgroundColor: theme.white },
  empty: { backgroundColor: theme.divider },
  line: { height: '100%', borderRadius: 7 },
  names: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
}));

const Ruler = () => {
  const styles = useStyles();
  return (
    <View aria-hidden style={styles.ruler}>
      <View style={styles.edge} />
      {TRUSTY_SCORE_RANGE.map((band) => (
        <View key={band} style={styles.band}>
          <Caption maxFontSizeMultiplier={MAX_FONT_SCALE.label}>{scoreStyles[band].label}</Caption>
          <View style={styles.tick} />
        </View>
      ))}
      <View style={styles.edge} />
    </View>
  );
};

/** Shows the renter's credit band on a bar. */
export const CreditScoreBar = ({ creditScore = {}, dark, withDivider = true, testID, onInfoIconPress }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  const { color = 'textColor', label, width } = getExperianScoreData(creditScore);
  return (
    <View testID={testID} style={styles.block}>
      <Ruler />
      <View style={[styles.bar, dark && styles.dark, width ? styles.filled : styles.empty]}>
        <View style={[styles.line, { width: `${width}%`, backgroundColor: theme[color] }]} />
      </View>
      <View style={styles.names}>
        <InfoIcon onPress={onInfoIconPress} iconSize={16}>
          <P>{progressBarName}</P>
        </InfoIcon>
        <P bold testID="credit-check-experian-status" black>
          {label}
        </P>
      </View>
      {withDivider && <TextDivider mt={12} />}
    </View>
  );
};
