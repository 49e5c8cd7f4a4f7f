import { Children } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import { FontIcon } from '@/ui/FontIcon';
import { P } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { TouchableProps } from '@/ui/Touchable';
import { Unfolding } from '@/ui/accordion/Unfolding';
import { cardFrame, createStyles, useTheme } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';

const useStyles = createStyles((theme) => ({
  card: {
    overflow: 'hidden',
    ...cardFrame(theme),
    borderRadius: 12,
    backgroundColor: theme.white,
  },
  ruled: { borderTopWidth: 1, borderTopColor: theme.divider },
  // The card would clip a focus ring outside the row.
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 70, padding: 16, outlineOffset: -3 },
  open: { backgroundColor: theme.primaryBgLighten04 },
  shaded: { backgroundColor: theme.lightSteel029 },
  shadedOpen: { backgroundColor: theme.lightSteel049 },
  textBlock: { flex: 1, gap: 2 },
  line: { gap: 4, paddingVertical: 14, paddingHorizontal: 16 },
  beside: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  label: { maxWidth: '50%' },
  rest: { flex: 1 },
  value: { color: theme.black, fontVariant: ['tabular-nums'] },
}));

const Ruled = ({ children, fromFirst }: { children: ReactNode; fromFirst?: boolean }) => {
  const styles = useStyles();
  return Children.map(Children.toArray(children), (child, index) => (
    <View style={(fromFirst || index > 0) && styles.ruled}>{child}</View>
  ));
};

/** A white card with a line between its children. */
export const RowCard = ({ children }: { children: ReactNode }) => (
  <View style={useStyles().card}>
    <Ruled>{children}</Ruled>
  </View>
);

type RowProps = Pick<TouchableProps, 'onPress' | 'href' | 'testID' | 'style' | 'aria-expanded'> & {
  title: string;
  text?: string;
  /** The accessible name, if the children say more than the title and the text. */
  label?: string;
  /** An icon or a logo. */
  start?: ReactNode;
  chevron?: IconName;
  /** Under the text. */
  children?: ReactNode;
};

/** A title and a line of text. With `onPress` or `href` it is pressable and has a chevron. */
export const Row = (props: RowProps) => {
  const { title, text, label, start, chevron = 'chevron-right', children, style, ...press } = props;
  const styles = useStyles();
  const theme = useTheme();
  const content = (
    <>
      {start}
      <View style={styles.textBlock}>
        <P bold black>
          {title}
        </P>
        {text ? <P small>{text}</P> : null}
        {children}
      </View>
    </>
  );
  if (!press.onPress && !press.href) {
    return (
      <View testID={press.testID} style={[styles.row, style]}>
        {content}
      </View>
    );
  }
  return (
    <Touchable {...press} label={label ?? (text ? `${title}, ${text}` : title)} style={[styles.row, style]}>
      {content}
      <FontIcon name={chevron} size={16} color={theme.primary} />
    </Touchable>
  );
};

type ExpandableProps = Pick<RowProps, 'title' | 'text' | 'start' | 'testID' | 'children'> & {
  isOpen: boolean;
  onToggle: () => void;
  isShaded?: boolean;
};

/** A row that unfolds its children, with a line above each. */
export const ExpandableRow = ({ isOpen, onToggle, isShaded, children, ...row }: ExpandableProps) => {
  const styles = useStyles();
  const [closed, open] = isShaded ? [styles.shaded, styles.shadedOpen] : [undefined, styles.open];
  return (
    <>
      <Row
        {...row}
        aria-expanded={isOpen}
        chevron={isOpen ? 'arrow_up' : 'arrow_down'}
        onPress={onToggle}
        style={isOpen ? open : closed}
      />
      <Unfolding isOpen={isOpen}>
        <Ruled fromFirst>{children}</Ruled>
      </Unfolding>
    </>
  );
};

/** A label, perhaps with a note under it, and its value at the right; below it if the text is large. */
export const ValueLine = ({ label, note, value }: { label: string; note?: string; value?: string | number }) => {
  const styles = useStyles();
  const isBeside = !useWindowFit().hasLargeText;
  return (
    <View accessible style={[styles.line, isBeside && styles.beside]}>
      <View style={isBeside && styles.label}>
        <P small>{label}</P>
        {note ? <P small>{note}</P> : null}
      </View>
      <P small bold align={isBeside ? 'right' : 'left'} style={[styles.value, isBeside && styles.rest]}>
        {value}
      </P>
    </View>
  );
};

/** A sentence in place of a card's rows. */
export const EmptyLine = ({ text }: { text: string }) => (
  <View style={useStyles().row}>
    <P small align="center" style={useStyles().textBlock}>
      {text}
    </P>
  </View>
);
