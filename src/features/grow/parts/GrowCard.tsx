/*
 * Gives the tools of the tab one frame: a header with an icon, a title and something at its end,
 * and an optional body. GrowCard is the entry point and hands over to PendingCard while its load
 * is running or has failed, so callers needn't draw those states. Both share AppCardHead, which
 * keeps the header in place when the content arrives. Figures is a separate helper for the body.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import type { LoadState } from '@/core/api/useLoad';
import { CTA } from '@/core/texts/CTA';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { Caption, P } from '@/ui/Text';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { Loader } from '@/ui/loading/Loader';
import { cardFrame, createStyles, useTheme } from '@/ui/theme';
import { useTextColumn } from '@/ui/useTextColumn';
import { useWindowFit } from '@/ui/useWindowFit';
import { tab as texts } from '../tabTexts';
import { Pill } from './Pill';
import { TapArea } from './TapArea';

/**
 * The header may wrap. In a row with 300 of inner width, the large title takes 225, and the icon
 * with two gaps takes 44. The 31 left are less than a Pill's minimum of 64, so the button moves to
 * the next line, where the automatic margin keeps it on the right.
 */
const useStyles = createStyles((theme) => ({
  card: {
    overflow: 'hidden',
    ...cardFrame(theme),
    backgroundColor: theme.white,
  },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    gap: 10,
    minHeight: 60,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  highlight: { backgroundColor: theme.dgHighlight },
  title: { flex: 1, color: theme.black },
  // Leaves no room for a button beside it.
  largeTitle: { flexBasis: '75%' },
  end: { maxWidth: '50%', marginLeft: 'auto' },
  body: { gap: 16, padding: 16, borderTopWidth: 1, borderTopColor: theme.border06 },
  figures: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 12 },
  figure: { gap: 2, marginLeft: 'auto' },
  first: { gap: 2 },
  value: { color: theme.black, fontVariant: ['tabular-nums'] },
}));

/**
 * Shared by AppCardHead and, through Props, by GrowCard, which forwards these fields as they are.
 */
type HeadProps = {
  icon: IconName;
  title: string;
  /** Something needs the renter's attention. */
  isAlarming?: boolean;
  /** Marks a tool that takes an upgrade. */
  highlight?: boolean;
  /**
   * Means two things. For AppCardHead it is what stands at the header's end; for GrowCard it is
   * the body. GrowCard takes it out before spreading the rest, so the body can't land in the
   * header.
   */
  children?: ReactNode;
};

const AppCardHead = ({ icon, title, isAlarming, highlight, children }: HeadProps) => {
  const styles = useStyles();
  const theme = useTheme();
  const { hasLargeText } = useWindowFit();
  return (
    <View style={[styles.head, highlight && styles.highlight]}>
      <FontIcon name={icon} size={24} color={isAlarming ? theme.darkPink : theme.primary} />
      <Heading level={2} as={P} bold style={[styles.title, hasLargeText && styles.largeTitle]}>
        {title}
      </Heading>
      <View style={styles.end}>{children}</View>
    </View>
  );
};

/** A card whose data is loading or has failed to. */
export const PendingCard = ({ icon, title, load }: { icon: IconName; title: string; load: LoadState }) => {
  const styles = useStyles();
  // The error decides between the two looks: with one, a retry button and a line of text below;
  // without one, a spinner in the button's place. The test ID exists in the failed state alone, so
  // tests can look for it to detect a failure.
  return (
    <View testID={load.error ? 'load-failure' : undefined} style={styles.card}>
      <AppCardHead icon={icon} title={title}>
        {load.error ? <Pill text={CTA.tryAgain} about={title} onPress={load.onRetry} /> : <Loader size={25} />}
      </AppCardHead>
      {load.error ? (
        <View style={styles.body}>
          <P small>{texts.couldNotLoad}</P>
        </View>
      ) : null}
    </View>
  );
};

/**
 * The header fields plus what makes the card work as a button.
 */
type Props = HeadProps & {
  /** The requests that the card's content depends on. */
  load?: LoadState;
  /** Without one, the header has an arrow. */
  btnText?: string;
  /** For the whole card and its button. */
  onPress: () => void;
  testID?: string;
};

/** A tool on the Grow tab: a header with its state, and its figures below. */
export const GrowCard = ({ load, btnText, onPress, testID, children, ...head }: Props) => {
  const styles = useStyles();
  // A card without a load is shown at once. While pending, the title and icon stay, but onPress,
  // the highlight and the alarm colour are dropped, so the tool can't be opened from here until
  // its data has arrived.
  if (load && (load.isLoading || load.error)) return <PendingCard icon={head.icon} title={head.title} load={load} />;
  // The card and its button get the same onPress, and the arrow takes the title as its label
  // because it has no text. Falsy children, such as the false that RentTrackingApp passes without
  // tracking, leave out the body along with its border and padding.
  return (
    <TapArea onPress={onPress} testID={testID} style={[styles.card, head.highlight && styles.highlight]}>
      <AppCardHead {...head}>
        {btnText ? (
          <Pill text={btnText} about={head.title} look={head.isAlarming ? 'error' : 'primary'} onPress={onPress} />
        ) : (
          <TouchableIcon icon="keyboard_arrow_right" label={head.title} onPress={onPress} />
        )}
      </AppCardHead>
      {children ? <View style={styles.body}>{children}</View> : null}
    </TapArea>
  );
};

/** Labelled values side by side, all but the first aligned right. */
export const Figures = ({ figures }: { figures: [label: string, value: string][] }) => {
  const styles = useStyles();
  const column = useTextColumn();
  // Labels serve as keys, so they must differ within one call. Index 0 is falsy and picks the
  // left-aligned look; later figures are pushed right by their automatic margin. The row wraps
  // when they don't fit side by side.
  return (
    <View style={styles.figures}>
      {figures.map(([label, value], index) => (
        <View key={label} style={index ? styles.figure : [styles.first, column(80)]}>
          <Caption align={index ? 'right' : 'left'}>{label}</Caption>
          <P small bold align={index ? 'right' : 'left'} style={styles.value}>
            {value}
          </P>
        </View>
      ))}
    </View>
  );
};
