/*
 * Renders a question with a row of answer buttons. The parent owns the answer: `Question` passes
 * its remaining props on to the button group, which reports a press through `onPress` and
 * highlights whatever `selectedButton` comes back. Nothing is remembered here, so a parent that
 * ignores the press leaves the buttons as they were.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { isWeb } from '@/platform/os';
import { Heading } from '@/ui/Heading';
import { P } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { cardFrame, createStyles } from '@/ui/theme';
import { yesNoArray } from '../texts';

const useStyles = createStyles((theme) => ({
  question: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  button: {
    flexGrow: 1,
    flexShrink: 1,
    padding: 14,
    ...cardFrame(theme),
    backgroundColor: theme.white,
  },
  equal: { flexBasis: 0 },
  selected: { borderColor: theme.primary, backgroundColor: theme.primary },
  locked: { opacity: 0.5 },
  text: { color: theme.primaryText },
  selectedText: { color: theme.white },
}));

type GroupProps = {
  /**
   * The texts serve as label, React key and answer all at once, so they have to differ from each
   * other.
   */
  buttonList?: readonly string[];
  /**
   * Compared with the button texts exactly; null, undefined or an unlisted text highlights
   * nothing.
   */
  selectedButton?: string | null;
  onPress: (answer: string) => unknown;
  /** The buttons are as wide as their texts need, not all alike. */
  wrapInRow?: boolean;
  /**
   * Blocks a change of answer, for instance while one is being sent.
   */
  isLocked?: boolean;
};

// Buttons, not radios: an answer can stop the tracking, and arrow keys would choose a radio in passing.
const ActionButtonGroup = ({ buttonList = yesNoArray, selectedButton, onPress, wrapInRow, isLocked }: GroupProps) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      {buttonList.map((text) => {
        // The chosen button doesn't call `onPress` again, so pressing it twice doesn't send the
        // same answer twice.
        const isSelected = text === selectedButton;
        // While locked, the other buttons are disabled and faded. The chosen one keeps its full
        // colour, so the answer stays readable, and it ignores presses anyway.
        const isDimmed = isLocked && !isSelected;
        return (
          <Touchable
            key={text}
            label={text}
            {...(isWeb ? { 'aria-pressed': isSelected } : { 'aria-selected': isSelected })}
            disabled={isDimmed}
            onPress={() => isSelected || onPress(text)}
            style={[
              styles.button,
              !wrapInRow && styles.equal,
              isSelected && styles.selected,
              isDimmed && styles.locked,
            ]}
          >
            <P align="center" style={isSelected ? styles.selectedText : styles.text}>
              {text}
            </P>
          </Touchable>
        );
      })}
    </View>
  );
};

/** A question, what explains it, and its answers: yes and no by default. */
export const Question = ({ title, children, ...answers }: GroupProps & { title: string; children?: ReactNode }) => {
  // The group takes the title as its accessible name, so a screen reader can tell which question a
  // bare "yes" belongs to.
  const styles = useStyles();
  return (
    <View role="group" aria-label={title} style={styles.question}>
      <Heading level={2} as={P} bold black>
        {title}
      </Heading>
      {children}
      <ActionButtonGroup {...answers} />
    </View>
  );
};
