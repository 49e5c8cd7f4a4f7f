/*
 * Lets the user pick one item from a sheet. The closed control shows the chosen label, or the
 * placeholder's, and a press opens a dialog with a list of equally tall rows. Only the open state
 * is kept here: the choice belongs to the caller, which receives it through `onChoose` and passes
 * it back as `chosen`. Opening reports a focus, and the button, the backdrop, a close request and
 * a choice all end in `close`, which reports the blur.
 */
import { useState } from 'react';
import { FlatList, Keyboard, Pressable, View, useWindowDimensions } from 'react-native';
import { CTA } from '@/core/texts/CTA';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { PrimaryText, StyledText } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { Dialog } from '@/ui/dialogs/Dialog';
import { createStyles, useTheme } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { LABEL_HEIGHT, isRightText } from './FieldFrame';
import type { FieldError } from './FieldFrame';

export type PickerValue = string | number | null;
/**
 * The value as text is also the row's key in the list, so no two items should share it: 1 and "1"
 * would clash, as would an item with null and the placeholder's null.
 */
export type PickerItem = { label: string; value: PickerValue };

export type PickerProps = {
  id: string;
  /** For the browser's autofill. */
  name?: string;
  autoComplete?: string;
  label: string;
  items: readonly PickerItem[];
  /** The empty option. Not selectable without a label. */
  placeholder: PickerItem;
  /** One of the items. */
  chosen?: PickerItem;
  onChoose: (value: PickerValue) => void;
  /** Called when it opens and closes. */
  onFocus: () => void;
  onBlur: () => void;
  disabled?: boolean;
  isRequired?: boolean;
  error?: FieldError;
  testID?: string;
  color: string;
  /** The height of the value's line. The control also extends behind its label. */
  height: number;
};

/**
 * The row height at normal text size, before scaling.
 */
const ROW_HEIGHT = 52;

const useStyles = createStyles((theme) => ({
  control: { flexGrow: 1, flexShrink: 1, paddingTop: LABEL_HEIGHT, paddingRight: 32 },
  choice: { fontSize: 16 },
  sheet: { width: '100%' },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 8 },
  done: { minWidth: 44, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
  doneText: { color: theme.primaryText, fontSize: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderTopWidth: 1,
    borderColor: theme.divider,
  },
  pressed: { backgroundColor: theme.cream },
  item: { flexShrink: 1, color: theme.black, fontSize: 16 },
  itemChosen: { color: theme.primaryText },
}));

/**
 * `height` comes from the list, which computes its offsets from the same number. A row of another
 * height would put the scroll position out.
 */
type RowProps = { item: PickerItem; isChosen: boolean; onPress: () => void; height: number };

const Row = ({ item, isChosen, onPress, height }: RowProps) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      aria-label={item.label}
      onPress={onPress}
      style={({ pressed }) => [styles.row, { height }, pressed && styles.pressed]}
    >
      <StyledText numberOfLines={2} style={[styles.item, isChosen && styles.itemChosen]}>
        {item.label}
      </StyledText>
      {isChosen && <FontIcon name="tick" size={18} color={theme.primary} />}
    </Pressable>
  );
};

/** The phone select: shows the value, and opens a sheet with all items. */
export const Picker = (props: PickerProps) => {
  const { label, items, placeholder, chosen, onChoose, onFocus, onBlur, disabled, error, testID } = props;
  const styles = useStyles();
  const window = useWindowDimensions();
  const { hasLargeText } = useWindowFit();
  // Grows with the system's text size but never shrinks below the base: a scale of 1.5 gives 78,
  // and 0.8 still gives 52.
  const rowHeight = ROW_HEIGHT * Math.max(1, window.fontScale);
  const [isOpen, setOpen] = useState(false);
  // A placeholder with a label becomes the first row, which shifts the items by one.
  const rows = placeholder.label ? [placeholder, ...items] : items;
  // Rows are compared by identity, so `chosen` must be the very object from `items`; an equal copy
  // isn't found and gets no tick. With a labelled placeholder, the sixth item is at place 6 and
  // the list starts at row 4. If nothing is found, -1 becomes 0.
  const place = Math.max(0, rows.indexOf(chosen ?? placeholder));

  const open = () => {
    // Otherwise the keyboard of a text field that still has the focus would stay up along with the
    // sheet.
    Keyboard.dismiss();
    setOpen(true);
    // Pressing the control doesn't focus a text input, so the focus is reported by hand, paired
    // with the blur in `close`.
    onFocus();
  };
  const close = () => {
    setOpen(false);
    onBlur();
  };
  return (
    <>
      <Pressable
        role="button"
        aria-label={label}
        accessibilityValue={{ text: chosen?.label ?? placeholder.label }}
        accessibilityHint={isRightText(error) ? error : undefined}
        aria-expanded={isOpen}
        aria-disabled={disabled}
        disabled={disabled}
        onPress={open}
        testID={testID}
        style={styles.control}
      >
        <StyledText
          numberOfLines={hasLargeText ? undefined : 1}
          // The system multiplies the line height too.
          style={[styles.choice, { color: props.color, lineHeight: props.height / window.fontScale }]}
        >
          {chosen?.label ?? placeholder.label}
        </StyledText>
      </Pressable>
      <Dialog label={label} isVisible={isOpen} onRequestClose={close} onBackdropPress={close}>
        <View style={styles.sheet}>
          <View style={styles.head}>
            <Heading level={2} as={PrimaryText} black>
              {label}
            </Heading>
            <Touchable label={CTA.done} onPress={close} style={styles.done}>
              <StyledText style={styles.doneText}>{CTA.done}</StyledText>
            </Touchable>
          </View>
          <FlatList
            data={rows}
            keyExtractor={(item) => `${item.value}`}
            getItemLayout={(_, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
            // Scroll two rows above the selected item into view, to show that there are more.
            initialScrollIndex={Math.max(0, place - 2)}
            style={{ maxHeight: window.height * 0.6 }}
            renderItem={({ item }) => (
              <Row
                item={item}
                height={rowHeight}
                isChosen={item === chosen}
                onPress={() => {
                  // Closing comes first, so the caller hears `onBlur` before it gets the new
                  // value.
                  close();
                  // The placeholder's row passes its own value too, which is how a choice can be
                  // cleared.
                  onChoose(item.value);
                }}
              />
            )}
          />
        </View>
      </Dialog>
    </>
  );
};
