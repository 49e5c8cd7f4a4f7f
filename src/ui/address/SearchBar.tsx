import { useState } from 'react';
import { View } from 'react-native';
import { FontIcon } from '@/ui/FontIcon';
import { Input } from '@/ui/forms/Input';
import type { InputProps } from '@/ui/forms/Input';
import { createStyles, useTheme } from '@/ui/theme';

type Props = Pick<InputProps, 'placeholder' | 'error' | 'testID' | 'returnKeyType' | 'autoFocus' | 'aria-label'> & {
  value: string;
  onChange: (text: string) => void;
};

const useStyles = createStyles(() => ({
  row: { flexDirection: 'row', gap: 10 },
  sign: { lineHeight: 44 },
  field: { flex: 1 },
}));

/** The postcode field. */
export const SearchBar = ({ value, onChange, ...field }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  const [isFocused, setFocused] = useState(false);
  const input = { value, onChange, onFocus: () => setFocused(true), onBlur: () => setFocused(false) };
  return (
    <View style={styles.row}>
      <FontIcon name="search" size={20} color={isFocused ? theme.primary : theme.greyLighter} style={styles.sign} />
      <Input
        input={input}
        {...field}
        autoCapitalize="characters"
        autoComplete="postal-code"
        autoCorrect={false}
        containerStyle={styles.field}
      />
    </View>
  );
};
