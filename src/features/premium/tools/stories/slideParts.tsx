/*
 * Supplies the pieces that story slides are put together from: a head, short texts, cards and rows
 * of grades. They only lay out what they are given, and the window's width is the one outside
 * thing that they react to. Their text is white or another light colour, so they count on a dark
 * ground; `GradeRow` brings its own background.
 */
import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import type { ColorName } from '@/core/theme';
import { Heading } from '@/ui/Heading';
import { P } from '@/ui/Text';
import { faces } from '@/ui/fonts';
import { createStyles, useTheme } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';

/**
 * Several of these are laid over one another, and the later one in a style array wins. `cover` has
 * to follow `title`, `darkText` has to follow `figure`, and `use` replaces the small gap of
 * `card`.
 */
const useStyles = createStyles((theme) => ({
  head: { gap: 12 },
  title: { ...faces.bold, fontSize: 30, lineHeight: 36, color: theme.white },
  cover: { fontSize: 40, lineHeight: 46 },
  white: { color: theme.white },
  lead: { fontSize: 18, lineHeight: 26 },
  invitation: { fontSize: 20, lineHeight: 26, color: theme.periwinkle },
  soft: { color: theme.white075 },
  list: { gap: 8 },
  card: { gap: 4, padding: 16, borderRadius: 12, backgroundColor: theme.white01 },
  use: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  icon: { width: 44, height: 39 },
  grow: { flex: 1 },
  grade: { flexDirection: 'row', overflow: 'hidden', borderRadius: 8, backgroundColor: theme.white },
  half: { flex: 1, justifyContent: 'center', minHeight: 36, paddingHorizontal: 20 },
  tall: { minHeight: 56 },
  figure: { ...faces.displayBold, fontSize: 20, lineHeight: 24, color: theme.white },
  darkText: { color: theme.primaryHeader },
}));

type HeadProps = { title: string; isCover?: boolean; children?: ReactNode };

/** A slide's title, and the sentence under it. */
export const SlideHead = ({ title, isCover, children }: HeadProps) => {
  const styles = useStyles();
  // In a narrow window a cover's title keeps the ordinary size of 30 instead of 40, though the
  // sentence under it still gets the larger `lead` style.
  const { isNarrow } = useWindowFit();
  return (
    <View style={styles.head}>
      <Heading level={1} style={[styles.title, isCover && !isNarrow && styles.cover]}>
        {title}
      </Heading>
      {children ? <P style={[styles.white, isCover && styles.lead]}>{children}</P> : null}
    </View>
  );
};

export const Invitation = ({ text }: { text: string }) => (
  <P bold style={useStyles().invitation}>
    {text}
  </P>
);

export const Note = ({ text }: { text: string }) => (
  <P small style={useStyles().soft}>
    {text}
  </P>
);

export const SlideList = ({ children }: { children: ReactNode }) => <View style={useStyles().list}>{children}</View>;

/**
 * The title is a node, so a part of it can have a style of its own. It is a heading of level 2,
 * under the level 1 of `SlideHead`, but is drawn as a bold paragraph. Children come after the
 * note, inside the card.
 */
export const Tip = ({ title, text, children }: { title: ReactNode; text: string; children?: ReactNode }) => {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <Heading level={2} as={P} bold style={styles.white}>
        {title}
      </Heading>
      <Note text={text} />
      {children}
    </View>
  );
};

/**
 * The empty `alt` marks the icon as decoration, so the text has to make sense without it.
 */
export const IconLine = ({ icon, text }: { icon: ImageSourcePropType; text: string }) => {
  const styles = useStyles();
  return (
    <View style={[styles.card, styles.use]}>
      <Image source={icon} alt="" style={styles.icon} />
      <P style={[styles.white, styles.grow]}>{text}</P>
    </View>
  );
};

/** The grade colours that are too pale for white text. */
const paleColors: readonly ColorName[] = ['excellent', 'veryGood', 'good', 'fair', 'warmPink2', 'warmPink3'];

/**
 * `color` is a name in the theme, not a colour value, because it is also looked up in
 * `paleColors`.
 */
type GradeProps = { figure: string | number; name: string; color: ColorName; isTall?: boolean };

/**
 * Groups both halves into one accessible element, so that a figure is read together with its name.
 * `isTall` is set on the left half alone, and the right one stretches with it. A colour in
 * `paleColors`, such as 'good', gets dark figures; one outside it, such as 'poor', keeps them
 * white.
 */
export const GradeRow = ({ figure, name, color, isTall }: GradeProps) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View accessible style={styles.grade}>
      <View style={[styles.half, isTall && styles.tall, { backgroundColor: theme[color] }]}>
        <P bold style={[styles.figure, paleColors.includes(color) && styles.darkText]}>
          {figure}
        </P>
      </View>
      <View style={styles.half}>
        <P bold align="right" style={styles.darkText}>
          {name}
        </P>
      </View>
    </View>
  );
};
