import { useRef, useState } from 'react';
import { TextInput, View } from 'react-native';
import type { TextInputInstance } from 'react-native';
import { ErrorText, MAX_FONT_SCALE, P } from '@/ui/Text';
import { faces } from '@/ui/fonts';
import { useFieldElement } from '@/ui/forms/fieldElement';
import { fieldText } from '@/ui/forms/fieldText';
import { createStyles, useTheme } from '@/ui/theme';
import { filterAmount, isAmountInvalid } from '../figures';
import { texts } from '../texts';

const useStyles = createStyles((theme) => ({
  field: { gap: 4 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    borderBottomWidth: 2,
    borderBottomColor: theme.greyMedium,
  },
  focusedRow: { borderBottomColor: theme.primary },
  invalidRow: { borderBottomColor: theme.error },
  invalidLabel: { color: theme.errorText },
  figure: { ...faces.medium, color: theme.black, fontSize: 36, lineHeight: 44 },
  empty: { color: theme.greyLight },
  input: { ...fieldText(theme), minHeight: 52 },
}));

export const BudgetAmountField = ({ value, onChange }: { value: string; onChange: (text: string) => void }) => {
  const styles = useStyles();
  const theme = useTheme();
  const field = useRef<TextInputInstance>(null);
  const [isFocused, setFocused] = useState(false);
  useFieldElement(field);
  const isInvalid = isAmountInvalid(value);
  return (
    <View style={styles.field}>
      <P style={isInvalid && styles.invalidLabel}>{texts.monthlyBudgetOf}</P>
      <View style={[styles.row, isFocused && styles.focusedRow, isInvalid && styles.invalidRow]}>
        <P aria-hidden maxFontSizeMultiplier={MAX_FONT_SCALE.display} style={[styles.figure, !value && styles.empty]}>
          {texts.prefix}
        </P>
        <TextInput
          ref={field}
          aria-label={texts.monthlyBudgetOf}
          aria-invalid={isInvalid}
          value={value}
          onChangeText={(typed) => onChange(filterAmount(typed, value))}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          keyboardType="decimal-pad"
          returnKeyType="done"
          autoComplete="off"
          placeholder="0"
          placeholderTextColor={theme.greyLight}
          maxFontSizeMultiplier={MAX_FONT_SCALE.display}
          style={[styles.input, styles.figure]}
        />
      </View>
      {isInvalid && <ErrorText role="alert">{texts.invalidAmount}</ErrorText>}
    </View>
  );
};
