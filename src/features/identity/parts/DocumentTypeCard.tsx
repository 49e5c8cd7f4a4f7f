/*
 * Draws one kind of document as a radio option: a header with title and radio mark and, if there
 * is a picture, a body with text, list and example below it. The card keeps no choice of its own;
 * isSelected comes from the parent and drives border, text colour and the mark. With inline it
 * becomes a section of a surrounding frame instead of a card with its own.
 */
import { Image, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import { Choice } from '@/ui/forms/Choice';
import { List } from '@/ui/lists/List';
import { P } from '@/ui/Text';
import { cardFrame, createStyles } from '@/ui/theme';
import { useTween } from '@/ui/useTween';

export type DocumentOption = {
  /** Also the card's test id. */
  value: string;
  title: string;
  /**
   * Text and list are part of the body, so without imgSource neither is shown.
   */
  text?: string;
  list?: readonly string[];
  /** Without an example picture the card is only its header. */
  imgSource?: ImageSourcePropType;
};

type Props = DocumentOption & { group: string; isSelected: boolean; inline?: boolean; onPress: () => void };

/**
 * The dot fills what the ring leaves: 24 minus two borders of 2 and two paddings of 4 is 12, and a
 * radius of 6 makes that a circle. Change one of these sizes and the others have to follow.
 */
export const useCardStyles = createStyles((theme) => ({
  card: cardFrame(theme),
  selected: { borderColor: theme.primary },
  line: { borderTopWidth: 1, borderColor: theme.divider },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, padding: 16 },
  title: { flex: 1 },
  body: { gap: 8, padding: 16 },
  inlineBody: { paddingTop: 0 },
  picture: { alignSelf: 'center', width: 190, height: 120 },
  ring: { width: 24, height: 24, padding: 4, borderWidth: 2, borderRadius: 12, borderColor: theme.greyLight },
  dot: { flex: 1, borderRadius: 6, backgroundColor: theme.primary },
}));

const GrowingRadio = ({ isSelected }: { isSelected: boolean }) => {
  const styles = useCardStyles();
  // Doubles as the dot's scale: true gives 1, full size, and false gives 0, which hides the dot
  // while it stays mounted and can be animated.
  const target = Number(isSelected);
  const scale = useTween(target, 200, target);
  return (
    <View style={[styles.ring, isSelected && styles.selected]}>
      <View style={[styles.dot, { transform: [{ scale }] }]} />
    </View>
  );
};

/** A kind of document as one radio button, with an example of it. */
export const DocumentTypeCard = ({
  value,
  title,
  text,
  list,
  imgSource,
  group,
  isSelected,
  inline,
  onPress,
}: Props) => {
  // Inline trades the frame for a line on top and doesn't colour the border on selection. Its body
  // then drops the upper padding, where a framed card draws a line between header and body.
  const styles = useCardStyles();
  return (
    <Choice
      kind="radio"
      group={group}
      isChosen={isSelected}
      onPress={onPress}
      testID={value}
      style={inline ? styles.line : [styles.card, isSelected && styles.selected]}
    >
      <View style={styles.header}>
        <P bold black={isSelected} style={styles.title}>
          {title}
        </P>
        <GrowingRadio isSelected={isSelected} />
      </View>
      {imgSource ? (
        <View style={[styles.body, inline ? styles.inlineBody : styles.line]}>
          {text ? (
            <P small black={isSelected}>
              {text}
            </P>
          ) : null}
          {list && <List items={list} small dark={isSelected} mt={0} itemMarginBottom={4} />}
          <Image source={imgSource} alt="" style={styles.picture} />
        </View>
      ) : null}
    </Choice>
  );
};
