/*
 * Draws a card in one of three states, checked in this order: an error message in place of the
 * card, an empty card with a start button, or a card with its sources. The first source removes
 * the description, lowers the header's vertical padding from 15 to 8 and swaps the start button
 * for a smaller "add another" one. Nothing is remembered between renders: the state follows from
 * `error` and the number of sources.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { Message } from '@/ui/Message';
import { ChangeShield } from '@/ui/Shield';
import { P, PrimaryText } from '@/ui/Text';
import { CardContainer } from '@/ui/page/containers';
import { createStyles } from '@/ui/theme';
import { useTextColumn } from '@/ui/useTextColumn';
import { useWindowFit } from '@/ui/useWindowFit';
import { SourceItem } from './SourceItem';
import type { Source } from './SourceItem';

/**
 * Generic over the source, so that a custom `component` is checked against the fields of the very
 * sources it will get.
 */
type Props<Item> = {
  title: string;
  /** Shown until there is a source. */
  description?: string;
  btnTextInitial?: string;
  /** The label of the "add another" button; no button without it. */
  btnText?: string;
  onAddPress?: () => unknown;
  /**
   * Applies to the start button only. The "add another" button has a fixed test ID.
   */
  onAddBtnTestID?: string;
  /**
   * A missing list counts as an empty one. A source without an `id` is keyed by its position, so
   * removing an earlier one hands its row's state to the next; give sources an `id` where rows
   * hold state.
   */
  sources?: readonly Item[];
  /** Renders a source instead of `SourceItem`. */
  component?: ComponentType<Item>;
  /**
   * Reaches whichever of the two buttons is drawn.
   */
  isLoading?: boolean;
  /** Replaces all other content. */
  error?: string;
  /** Under the sources. */
  footer?: string;
  /**
   * Only `error` changes the look; `info` and no type at all give the same footer.
   */
  footerType?: 'info' | 'error';
  style?: StyleProp<ViewStyle>;
};

/**
 * The header wraps, so the button can drop below the title when both don't fit. `start` fixes the
 * button's width at 90 and is left out for large text, whose label may need more room.
 */
const useStyles = createStyles((theme) => ({
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: 15,
    paddingVertical: 15,
  },
  lowHead: { paddingVertical: 8 },
  textBlock: { maxWidth: '70%' },
  title: { marginBottom: 0, fontSize: 16, lineHeight: 18 },
  description: { marginTop: 5 },
  start: { width: 90, marginLeft: 8 },
  another: { flexShrink: 0 },
  addIcon: { marginRight: 3 },
  footer: {
    paddingHorizontal: 15,
    paddingVertical: 5,
    borderTopWidth: 1,
    borderColor: theme.border06,
    color: theme.primaryText,
    fontSize: 13,
  },
  footerInError: { color: theme.errorText },
}));

/**
 * `never` fits any source type here, because none of the picked props depend on it.
 */
type AddProps = Pick<Props<never>, 'btnText' | 'btnTextInitial' | 'onAddPress' | 'onAddBtnTestID' | 'isLoading'>;

/**
 * One shared function, so the button gets a handler even without `onAddPress`, and the same one on
 * each render.
 */
const nothing = () => {};

const AddButton = ({ hasSources, ...props }: AddProps & { hasSources: boolean }) => {
  const { btnText, btnTextInitial = '', onAddPress = nothing, onAddBtnTestID, isLoading } = props;
  const styles = useStyles();
  const { hasLargeText } = useWindowFit();
  // What both buttons have in common. It is spread first, so a prop written after it wins.
  const button = { onPress: onAddPress, loading: isLoading, shouldGrow: false, ph: 0 };
  if (!hasSources) {
    return (
      <Button
        {...button}
        text={btnTextInitial}
        height="medium"
        fontSize={14}
        testID={onAddBtnTestID}
        style={!hasLargeText && styles.start}
      />
    );
  }
  // With sources but no `btnText` nothing is drawn, and the card then offers no way to add another
  // source.
  return btnText ? (
    <Button
      {...button}
      type="tertiary"
      text={btnText}
      height="small"
      fontSize={13}
      nounderline
      icon="add-circle"
      iconSize={13}
      iconStyles={styles.addIcon}
      hitSlop={6}
      testID="add-another-button"
      style={styles.another}
    />
  ) : null;
};

/** A card that starts with a call to action, and then lists one row per source. */
export const SourceCard = <Item extends Source>(props: Props<Item>) => {
  // Whatever isn't named here ends up in `add` and goes to `AddButton`. A new prop of the card has
  // to be taken out here, or it will be passed on to the button.
  const { title, description, sources = [], component, error, footer, footerType, style, ...add } = props;
  const styles = useStyles();
  const column = useTextColumn();
  // Has to stay below the hooks. An error can come and go on a mounted card, and React needs the
  // same hooks to run in each render.
  if (error) return <Message type="error" text={error} />;
  const hasSources = sources.length > 0;
  // The cast lets one JSX element stand for either component. A custom one receives all fields of
  // its source, and `statusIconTestID` besides, though its type doesn't mention it.
  const Row = (component ?? SourceItem) as ComponentType<Source & { statusIconTestID?: string }>;
  return (
    <CardContainer hasSources={hasSources} style={style}>
      <View testID="source-head-container-employment-income">
        <View testID="source_head_container" style={[styles.head, hasSources && styles.lowHead]}>
          <View style={[styles.textBlock, column(100)]}>
            <Heading level={2} as={PrimaryText} dark testID="source_title" style={styles.title}>
              {title}
            </Heading>
            {description && !hasSources ? (
              <P small testID="source_description" style={styles.description}>
                {description}
              </P>
            ) : null}
          </View>
          <AddButton {...add} hasSources={hasSources} />
        </View>
        {sources.map((source, index) => (
          <Row key={source.id ?? index} {...source} statusIconTestID="income_sources_status" />
        ))}
        <ChangeShield value={sources.length} />
        {footer ? (
          <P small style={[styles.footer, footerType === 'error' && styles.footerInError]}>
            {footer}
          </P>
        ) : null}
      </View>
    </CardContainer>
  );
};
