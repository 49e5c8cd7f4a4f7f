/*
 * Draws a bulleted list whose items are plain strings or texts with one link inside. `List` picks
 * a single colour for the whole list and hands it to the text and to `LinkedText`, which cuts its
 * text around the link's words with `split`. Nothing is kept between renders.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { LinkText, P } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';

/** A text with one link in it. */
type LinkItem = { text: string; linkText: string; link: string };

type Props = {
  /**
   * Compared by reference, because `List` is memoised: an array changed in place isn't drawn
   * again.
   */
  items?: readonly (string | LinkItem)[] | null;
  small?: boolean;
  /** Text colour flags; the first one set wins. */
  light?: boolean;
  dark?: boolean;
  primary?: boolean;
  darkDots?: boolean;
  /**
   * The last item gets this margin too, so the list ends with the same gap.
   */
  itemMarginBottom?: number;
  mt?: number;
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  dot: {
    alignSelf: 'flex-start',
    flexShrink: 0,
    width: 6,
    height: 6,
    marginTop: 9,
    marginRight: 8,
    borderRadius: 3,
    backgroundColor: theme.primary,
  },
  smallDot: { width: 4, height: 4 },
  darkDot: { backgroundColor: theme.textColor },
  // A URL or a name may be longer than the line.
  text: { minWidth: 0 },
}));

/** The link replaces its words in the text, or is appended if they don't occur. */
const split = ({ text, linkText }: LinkItem) => {
  // Only the first occurrence becomes the link. 'Read our terms first' with 'our terms' starts at
  // 5 and gives 'Read ' and ' first'. When nothing is found, no space is added before the link, so
  // the text must end with its own.
  const start = text.indexOf(linkText);
  return start < 0 ? [text, ''] : [text.slice(0, start), text.slice(start + linkText.length)];
};

type LinkedProps = { item: LinkItem; small: boolean; color: string };

const LinkedText = ({ item, small, color }: LinkedProps) => {
  const [before, after] = split(item);
  return (
    <>
      {before}
      <LinkText href={item.link} small={small} style={{ color, textDecorationColor: color }}>
        {item.linkText}
      </LinkText>
      {after}
    </>
  );
};

/** A bulleted list. */
export const List = memo((props: Props) => {
  const { items, small = true, light, dark, primary, darkDots, itemMarginBottom = 6, mt = 8 } = props;
  const styles = useStyles();
  const theme = useTheme();
  // Must stay below the hooks, so that their order holds when the items arrive later.
  if (!items?.length) return null;
  const color = light ? theme.grey : dark ? theme.black : primary ? theme.primaryText : theme.textColor;
  return (
    <View role="list" style={{ marginTop: mt }}>
      {items.map((item, index) => (
        <View key={index} role="listitem" style={[styles.row, { marginBottom: itemMarginBottom }]}>
          <View style={[styles.dot, small && styles.smallDot, darkDots && styles.darkDot]} />
          <P small={small} style={[styles.text, { color }]}>
            {typeof item === 'string' ? item : <LinkedText item={item} small={small} color={color} />}
          </P>
        </View>
      ))}
    </View>
  );
});
