/*
 * Shows a label followed by a radio circle, either as a pressable radio or as a plain picture of
 * one. It holds no selection: isSelected decides what is drawn, and a press only calls onPress.
 */
import { View } from 'react-native';
import { isWeb } from '@/platform/os';
import { StyledText } from '@/ui/Text';
import { faces } from '@/ui/fonts';
import { createStyles, useTheme } from '@/ui/theme';
import { Choice } from './Choice';
import { RadioCircle } from './RadioCircle';

type Props = {
  isSelected: boolean;
  label?: string;
  onPress?: () => unknown;
  /** Display only, for use inside a row that is the actual control. */
  disabled?: boolean;
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', padding: 2 },
  label: { ...faces.medium, marginHorizontal: 6, color: theme.primaryText, fontSize: 14 },
}));

/** A single radio button with its label. */
export const RadioButtonComponent = ({ isSelected, label, onPress, disabled }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  const content = (
    <>
      {label ? <StyledText style={styles.label}>{label}</StyledText> : null}
      <RadioCircle isChosen={isSelected} size={20} dotSize={10} color={theme.grey} />
    </>
  );
  // Without a handler there is nothing to press, so the content goes in a plain View with the same
  // row style. This also keeps a control from being nested inside a row that is itself the
  // control.
  if (disabled || !onPress) return <View style={styles.row}>{content}</View>;
  return (
    <Choice kind="radio" isChosen={isSelected} label={isWeb ? undefined : label} onPress={onPress} style={styles.row}>
      {content}
    </Choice>
  );
};
