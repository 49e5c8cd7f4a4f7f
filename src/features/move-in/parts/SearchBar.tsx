import { useState } from 'react';
import { View } from 'react-native';
import { FontIcon } from '@/ui/FontIcon';
import { TextDivider } from '@/ui/Text';
import { Input } from '@/ui/forms/Input';
import { createStyles, useTheme } from '@/ui/theme';
import { addressSearch as texts } from '../texts';

type Props = { value: string; onChange: (text: string) => void; error?: string };

const useStyles = createStyles(() => ({
  row: { flexDirection: 'row', gap: 10 },
  sign: { lineHeight: 44 },
  field: { flex: 1 },
}));

/** The postcode field, focused on mount. */
export const SearchBar = ({ value, onChange, error }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  const [isFocused, setFocused] = useState(false);
  const input = { value, onChange, onFocus: () => setFocused(true), onBlur: () => setFocused(false) };
  return (
    <View>
      <View style={styles.row}>
        <FontIcon name="search" size={20} color={isFocused ? theme.primary : theme.greyLighter} style={styles.sign} />
        <Input
          input={input}
          error={error}
          placeholder={texts.placeholder}
          testID="search-address-input-field"
          autoFocus
          autoCapitalize="characters"
          autoComplete="postal-code"
          autoCorrect={false}
          returnKeyType="search"
          containerStyle={styles.field}
        />
      </View>
      <TextDivider mt={4} />
    </View>
  );
};
