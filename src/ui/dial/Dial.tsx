import type { ReactNode } from 'react';
import { View } from 'react-native';
import { faces } from '@/ui/fonts';
import { StyledText } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { Arcs, measures, SWEEP_TIME } from './Arcs';
import { CountingNumber } from './CountingNumber';
import { describeScore, isScore, readingOf } from './scales';
import type { Band, DialKind, DialSize } from './scales';

type Props = {
  /** Credit: five bands up to 1000, filled in proportion. Finance: nine grades, filled to the middle of the grade. */
  kind: DialKind;
  /** Large dials are for dark panels, small ones for white cards. */
  size?: DialSize;
  /** Without one the dial is empty and shows a question mark. */
  score?: number | null;
  /** The score's band, such as "Very Good". */
  grade?: string;
  band?: Band;
  /** Under the figure of a large dial, such as "out of 9". */
  caption?: string;
  /** A decorative icon or picture in place of the figure. */
  symbol?: ReactNode;
  emptyArcColor?: string;
  hasMarker?: boolean;
  testID?: string;
  /** Centred below the grade: a change of score, or why there is none. */
  children?: ReactNode;
};

const SMALL_COUNT_TIME = 3000;

/** The arc has a fixed size, so the text inside it can grow only a little. */
const inArc = { maxFontSizeMultiplier: 1.1 };

const useStyles = createStyles((theme) => ({
  dial: { alignItems: 'center', alignSelf: 'center' },
  arcs: { position: 'absolute', top: 0 },
  reading: { alignItems: 'center', width: '100%' },
  large: { paddingTop: 72 },
  small: { paddingTop: 40 },
  largeFigure: { ...faces.bold, fontSize: 45, lineHeight: 53, color: theme.white },
  smallFigure: { ...faces.bold, fontSize: 19, lineHeight: 23, color: theme.black },
  unknown: { color: theme.textColor },
  symbol: { minHeight: 53, justifyContent: 'center' },
  caption: { fontSize: 13, lineHeight: 16, color: theme.periwinkle },
  rule: { width: 40, height: 1, marginVertical: 10, backgroundColor: theme.white015 },
  largeGrade: { ...faces.displayBold, fontSize: 20, lineHeight: 24, color: theme.white, textAlign: 'center' },
  smallGrade: { ...faces.medium, marginTop: 10, fontSize: 13, color: theme.black, textAlign: 'center' },
  children: { alignItems: 'center', maxWidth: 150 },
}));

const Figure = ({ kind, size = 'large', score, symbol }: Props) => {
  const styles = useStyles();
  const isLarge = size === 'large';
  const style = isLarge ? styles.largeFigure : styles.smallFigure;
  if (symbol) return <View style={isLarge && styles.symbol}>{symbol}</View>;
  if (isScore(kind, score)) {
    return <CountingNumber {...inArc} score={score} duration={isLarge ? SWEEP_TIME : SMALL_COUNT_TIME} style={style} />;
  }
  return (
    <StyledText {...inArc} style={[style, !isLarge && styles.unknown]}>
      ?
    </StyledText>
  );
};

/** A credit or finance score on a segmented arc. Screen readers get it as one sentence. */
export const Dial = (props: Props) => {
  const {
    kind,
    size = 'large',
    score,
    grade,
    band,
    caption,
    emptyArcColor,
    hasMarker = true,
    testID,
    children,
  } = props;
  const styles = useStyles();
  const { width, height } = measures[size];
  const isLarge = size === 'large';
  return (
    <View testID={testID} style={[styles.dial, { width, minHeight: height }]}>
      <View accessible role="img" aria-label={describeScore(kind, score, grade)} style={styles.arcs}>
        <Arcs
          kind={kind}
          size={size}
          reading={readingOf(kind, size, score, band)}
          emptyArcColor={emptyArcColor}
          hasMarker={hasMarker}
        />
      </View>
      <View aria-hidden pointerEvents="none" style={[styles.reading, styles[size]]}>
        <Figure {...props} />
        {isLarge && caption ? (
          <StyledText {...inArc} style={styles.caption}>
            {caption}
          </StyledText>
        ) : null}
        {isLarge && (grade || children) ? <View style={styles.rule} /> : null}
        {grade ? (
          <StyledText {...(isLarge && inArc)} style={isLarge ? styles.largeGrade : styles.smallGrade}>
            {grade}
          </StyledText>
        ) : null}
      </View>
      <View style={styles.children}>{children}</View>
    </View>
  );
};
