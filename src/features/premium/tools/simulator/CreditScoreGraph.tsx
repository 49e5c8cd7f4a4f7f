/*
 * Draws a credit score on a bar of grade bands: a marker on the bar for the current score and,
 * once there is a simulated score too, a pin above it. The bands, the marker and the pin take
 * their geometry from `useBar`, so they stay lined up when the width changes, and `calculateGrade`
 * gives the colours and the grade's title. The drawing carries one label, built from the current
 * score alone. The result of a simulation is therefore told in words under the bar, in a live
 * region that stays mounted while its content comes and goes.
 */
import { View } from 'react-native';
import { calculateGrade, creditBands, scoreBubbleXPosition } from '@/state/shared/premium/grades';
import { LiveRegion } from '@/ui/LiveRegion';
import { Caption, P } from '@/ui/Text';
import { useEducationSliderDimensions } from '@/ui/carousel/useEducationSliderDimensions';
import { describeScore } from '@/ui/dial/scales';
import { createStyles, useTheme } from '@/ui/theme';
import { useTween } from '@/ui/useTween';
import { simulator as texts } from '../texts';

/**
 * Left edge of the first band. The scale row pads 4 less, so its figures begin just outside the
 * bar.
 */
const OFFSET = 25;
const MARKER = 40;
/**
 * The centre line of the bar. The bands run from 66 to 74 and the disc from 50 to 90, both centred
 * on 70. The pin's square is centred at 22, and its one sharp corner, turned downwards, reaches
 * about 28 further, so it ends at the top of the disc.
 */
const BAR_Y = 70;

/** The markers have a fixed size, so their figures can grow only a little. */
const inMarker = { maxFontSizeMultiplier: 1.1, align: 'center', bold: true } as const;

const useStyles = createStyles((theme) => ({
  drawing: { marginTop: 4, height: BAR_Y + 40 },
  segment: { position: 'absolute', top: BAR_Y - 4, height: 8, borderRadius: 4 },
  current: { position: 'absolute', top: BAR_Y - MARKER / 2, width: 80, marginLeft: -40, alignItems: 'center', gap: 2 },
  disc: {
    width: MARKER,
    height: MARKER,
    justifyContent: 'center',
    borderRadius: MARKER / 2,
    borderWidth: 4,
    backgroundColor: theme.white,
  },
  caption: { fontSize: 10, lineHeight: 14 },
  pin: {
    position: 'absolute',
    top: 2,
    width: MARKER,
    height: MARKER,
    marginLeft: -MARKER / 2,
    justifyContent: 'center',
  },
  drop: {
    position: 'absolute',
    width: MARKER,
    height: MARKER,
    borderRadius: MARKER / 2,
    borderBottomRightRadius: 0,
    transform: [{ rotate: '45deg' }],
  },
  figure: { fontSize: 13, color: theme.primaryHeader, fontVariant: ['tabular-nums'] },
  white: { color: theme.white },
  scale: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 28, paddingHorizontal: OFFSET - 4 },
  end: { minWidth: 32 },
  low: { color: theme.errorText },
  high: { color: theme.successText },
  outcome: { flex: 1 },
}));

/**
 * Five bands with gaps of 16 fill the view but for 25 on the left and 26 on the right. With a
 * width of 390, base is 65, a band is 55 wide and the pitch is 71, so the last one ends at 25 + 4
 * * 71 + 55 = 364.
 */
const useBar = () => {
  const base = (useEducationSliderDimensions().viewWith - 65) / 5;
  return { width: base - 10, offset: OFFSET, pitch: base + 6 };
};

const CurrentMarker = ({ score }: { score: number }) => {
  const styles = useStyles();
  const theme = useTheme();
  // Used as the marker's centre: the style's negative margin pulls the 80 wide box back by half.
  const left = scoreBubbleXPosition(score, useBar());
  return (
    <View style={[styles.current, { left }]}>
      <View style={[styles.disc, { borderColor: theme[calculateGrade(score)?.key ?? 'white'] }]}>
        <P {...inMarker} small style={styles.figure}>
          {score}
        </P>
      </View>
      <Caption {...inMarker} style={styles.caption}>
        {texts.current}
      </Caption>
    </View>
  );
};

/** Sets out from the current score and glides to each new one. */
const Pin = ({ from, score }: { from: number; score: number }) => {
  const styles = useStyles();
  const theme = useTheme();
  const bar = useBar();
  // The tween runs on positions, not on scores, so the figure in the pin changes at once while the
  // pin is still on its way.
  const left = useTween(scoreBubbleXPosition(score, bar) ?? 0, 300, scoreBubbleXPosition(from, bar));
  const color = calculateGrade(score)?.key ?? 'white';
  return (
    <View testID="simulated-score" style={[styles.pin, { left }]}>
      <View style={[styles.drop, { backgroundColor: theme[color] }]} />
      <P {...inMarker} small style={[styles.figure, color === 'poor' && styles.white]}>
        {score}
      </P>
    </View>
  );
};

const Outcome = ({ from, score }: { from: number; score: number }) => {
  // Rounded before the wording is chosen, so a difference of 0.4 reads as no change.
  const change = texts.change(Math.round(score - from));
  const grade = calculateGrade(score)?.title ?? '';
  return (
    <View accessible role="img" aria-label={`${texts.simulated(score, grade)}. ${change}`}>
      <P small bold align="center" black>
        {`${change} · ${grade}`}
      </P>
    </View>
  );
};

/** The five bands as a bar, with the current score on it and the simulated one above it. */
export const CreditScoreGraph = ({ score, adjustedScore }: { score?: number; adjustedScore?: number }) => {
  const styles = useStyles();
  const theme = useTheme();
  const { width, pitch } = useBar();
  // Compared with undefined because 0 is a real score. The object doubles as the props of `Pin`
  // and `Outcome`; false renders neither.
  const simulation = score !== undefined && adjustedScore !== undefined && { from: score, score: adjustedScore };
  const label = describeScore('credit', score, calculateGrade(score)?.title);
  return (
    <View>
      <View accessible role="img" aria-label={label} style={styles.drawing}>
        {creditBands.map(({ key, color }, index) => (
          <View
            key={key}
            style={[styles.segment, { left: OFFSET + index * pitch, width, backgroundColor: theme[color] }]}
          />
        ))}
        {score !== undefined && <CurrentMarker score={score} />}
        {simulation && <Pin {...simulation} />}
      </View>
      <View style={styles.scale}>
        <Caption aria-hidden bold style={[styles.end, styles.low]}>
          0
        </Caption>
        <LiveRegion role="status" style={styles.outcome}>
          {simulation && <Outcome {...simulation} />}
        </LiveRegion>
        <Caption aria-hidden bold align="right" style={[styles.end, styles.high]}>
          1000
        </Caption>
      </View>
    </View>
  );
};
