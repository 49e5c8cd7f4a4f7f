import { isValidElement } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { ControlInput, ControlMeta } from '@/core/forms/Form';
import { isWeb } from '@/platform/os';
import { FontIcon } from '@/ui/FontIcon';
import { Loader } from '@/ui/loading/Loader';
import { P } from '@/ui/Text';
import type { AlignedTextProps } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { Choice } from './Choice';

export type CheckboxProps = {
  input: ControlInput<boolean>;
  meta?: ControlMeta;
  /** A text, or a node with links in it. */
  label?: ReactNode;
  /** Smaller, under a label that is a text. */
  description?: string;
  /** False puts the box first. */
  labelBefore?: boolean;
  /** Label and box close together, not at the two ends of the row. */
  textLeftAlign?: boolean;
  paddingVertical?: number;
  minHeight?: number;
  checkboxSize?: number;
  /** The box stands beside the first line of the label. */
  checkBoxOnTop?: boolean;
  /** The description leaves some space at the side. */
  withMaxWidth?: boolean;
  noBorder?: boolean;
  /** Shows a wait in place of the box; taps change nothing. */
  isLoading?: boolean;
  disabled?: boolean;
  testID?: string;
  /** What a screen reader calls it, where the label isn't made of words. */
  'aria-label'?: string;
};

const useStyles = createStyles((theme) => ({
  label: { color: theme.black, ...(isWeb && { userSelect: 'none' }) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10, width: '100%' },
  boxFirst: { flexDirection: 'row-reverse', justifyContent: 'flex-end' },
  packed: { justifyContent: 'flex-start' },
  onTop: { alignItems: 'flex-start' },
  line: { borderBottomWidth: 1, borderColor: theme.divider },
  disabled: { opacity: 0.5 },
  words: { flexShrink: 1 },
  description: { marginTop: 10, fontSize: 12, lineHeight: 14 },
  narrow: { maxWidth: '85%' },
}));

/** The text of a checkbox, also for labels that a screen puts together itself. */
export const CheckboxLabel = ({ style, ...props }: AlignedTextProps) => (
  <P {...props} style={[useStyles().label, style]} />
);

/** The words in a node, for who can't see it. */
const wordsIn = (node: ReactNode): string => {
  if (typeof node === 'string' || typeof node === 'number') return `${node}`;
  if (Array.isArray(node)) return node.map(wordsIn).join('');
  return isValidElement<{ children?: ReactNode }>(node) ? wordsIn(node.props.children) : '';
};

const Words = ({ label, description, withMaxWidth = true }: CheckboxProps) => {
  const styles = useStyles();
  return (
    <View style={styles.words}>
      {label ? <CheckboxLabel>{label}</CheckboxLabel> : null}
      {description ? <P style={[styles.description, withMaxWidth && styles.narrow]}>{description}</P> : null}
    </View>
  );
};

/** A box to tick, with its label, bound to a field or used alone. */
export const Checkbox = (props: CheckboxProps) => {
  const { input, label = '', description, labelBefore = true, textLeftAlign, checkBoxOnTop, noBorder } = props;
  const { paddingVertical = 12, minHeight = 55, checkboxSize = 27, isLoading, disabled, testID } = props;
  const styles = useStyles();
  const theme = useTheme();
  const isChecked = Boolean(input.value);
  const isNode = typeof label !== 'string';

  const box = isLoading ? (
    <Loader size={30} />
  ) : (
    <View testID={testID}>
      <FontIcon
        name={isChecked ? 'checkbox-fill' : 'checkbox-default'}
        size={checkboxSize}
        color={isChecked ? theme.primary : theme.grey}
      />
    </View>
  );
  const choice = {
    kind: 'checkbox' as const,
    isChosen: isChecked,
    isBusy: isLoading,
    disabled,
    label: props['aria-label'] ?? (isWeb ? undefined : wordsIn(label) || description),
    onPress: () => {
      if (!isLoading) input.onChange(!isChecked);
    },
  };
  // On phones a control hides what is in it from screen readers, so links must stay outside.
  const hasOwnBox = isNode && !isWeb;
  return (
    <Choice
      {...choice}
      accessible={!hasOwnBox}
      style={[
        styles.row,
        { minHeight, paddingVertical },
        textLeftAlign && styles.packed,
        !labelBefore && styles.boxFirst,
        checkBoxOnTop && styles.onTop,
        !noBorder && styles.line,
        disabled && styles.disabled,
      ]}
    >
      {isNode ? <View style={styles.words}>{label}</View> : <Words {...props} />}
      {hasOwnBox ? <Choice {...choice}>{box}</Choice> : box}
    </Choice>
  );
};
