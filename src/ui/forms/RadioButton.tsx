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
  /** Only shows the state, of a row that is pressed itself and tells it. */
  disabled?: boolean;
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', padding: 2 },
  label: { ...faces.medium, marginHorizontal: 6, color: theme.primaryText, fontSize: 14 },
}));

/** One circle with its label, for rows of which one is chosen. */
export const RadioButtonComponent = ({ isSelected, label, onPress, disabled }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  const content = (
    <>
      {label ? <StyledText style={styles.label}>{label}</StyledText> : null}
      <RadioCircle isChosen={isSelected} size={20} dotSize={10} color={theme.grey} />
    </>
  );
  if (disabled || !onPress) return <View style={styles.row}>{content}</View>;
  return (
    <Choice kind="radio" isChosen={isSelected} label={isWeb ? undefined : label} onPress={onPress} style={styles.row}>
      {content}
    </Choice>
  );
};
