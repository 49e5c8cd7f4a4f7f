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
import { lockedStyle } from './FieldFrame';
import { useFocusTarget } from './useFocusTarget';

export type CheckboxProps = {
  input: ControlInput<boolean>;
  meta?: ControlMeta;
  /** A string, or a node with links in it. */
  label?: ReactNode;
  /** Smaller text under a string label. */
  description?: string;
  /** False puts the box first. */
  labelBefore?: boolean;
  /** Keeps label and box together instead of at opposite ends of the row. */
  textLeftAlign?: boolean;
  paddingVertical?: number;
  minHeight?: number;
  checkboxSize?: number;
  /** Aligns the box with the first line of the label. */
  checkBoxOnTop?: boolean;
  /** Adds side padding to the description. */
  withMaxWidth?: boolean;
  noBorder?: boolean;
  /** Shows a spinner instead of the box and ignores taps. */
  isLoading?: boolean;
  disabled?: boolean;
  testID?: string;
  /** The accessible name, for labels without text. */
  'aria-label'?: string;
};

const useStyles = createStyles((theme) => ({
  label: { color: theme.black, ...(isWeb && { userSelect: 'none' }) },
  frame: { width: '100%' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10, width: '100%' },
  boxFirst: { flexDirection: 'row-reverse', justifyContent: 'flex-end' },
  packed: { justifyContent: 'flex-start' },
  onTop: { alignItems: 'flex-start' },
  line: { borderBottomWidth: 1, borderColor: theme.divider },
  disabled: { opacity: 0.5 },
  textBlock: { flexShrink: 1 },
  description: { marginTop: 10, fontSize: 12, lineHeight: 14 },
  narrow: { maxWidth: '85%' },
}));

/** The label's text style, exported for custom labels. */
export const CheckboxLabel = ({ style, ...props }: AlignedTextProps) => (
  <P {...props} style={[useStyles().label, style]} />
);

/** Extracts a node's text for the accessible name. */
const wordsIn = (node: ReactNode): string => {
  if (typeof node === 'string' || typeof node === 'number') return `${node}`;
  if (Array.isArray(node)) return node.map(wordsIn).join('');
  return isValidElement<{ children?: ReactNode }>(node) ? wordsIn(node.props.children) : '';
};

const LabelText = ({ label, description, withMaxWidth = true }: CheckboxProps) => {
  const styles = useStyles();
  return (
    <View style={styles.textBlock}>
      {label ? <CheckboxLabel>{label}</CheckboxLabel> : null}
      {description ? <P style={[styles.description, withMaxWidth && styles.narrow]}>{description}</P> : null}
    </View>
  );
};

/** A checkbox with a label, for use in a `Field` or alone. */
export const Checkbox = (props: CheckboxProps) => {
  const { input, label = '', description, labelBefore = true, textLeftAlign, checkBoxOnTop, noBorder } = props;
  const { paddingVertical = 12, minHeight = 55, checkboxSize = 27, isLoading, disabled, testID } = props;
  const styles = useStyles();
  const theme = useTheme();
  const frame = useFocusTarget(input.fieldId);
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
    group: input.name,
    isChosen: isChecked,
    isBusy: isLoading,
    disabled,
    label: props['aria-label'] ?? (isWeb ? undefined : wordsIn(label) || description),
    onPress: () => {
      if (!isLoading) input.onChange(!isChecked);
    },
  };
  // On phones a control hides its children from screen readers, so links must stay outside it.
  const hasOwnBox = isNode && !isWeb;
  return (
    <View ref={frame} collapsable={false} style={[styles.frame, props.meta?.isLocked && lockedStyle]}>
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
        {isNode ? <View style={styles.textBlock}>{label}</View> : <LabelText {...props} />}
        {hasOwnBox ? <Choice {...choice}>{box}</Choice> : box}
      </Choice>
    </View>
  );
};
