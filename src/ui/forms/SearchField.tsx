/*
 * Draws a controlled search box: the caller owns the text, and each edit goes straight to onChange
 * with no delay. The only state kept here is whether the field has focus, which sets the border.
 * The clear button exists only while the text isn't empty, and it reports an empty string through
 * the same onChange.
 */
import { useRef, useState } from 'react';
import { TextInput, View } from 'react-native';
import type { TextInputInstance } from 'react-native';
import { CTA } from '@/core/texts/CTA';
import { isWeb } from '@/platform/os';
import { FontIcon } from '@/ui/FontIcon';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { createStyles, useTheme } from '@/ui/theme';
import { fieldText } from './fieldText';

type Props = {
  value: string;
  /**
   * Called on every keystroke and with '' on clearing. The caller must pass the text back as
   * value, or the field won't keep it.
   */
  onChange: (text: string) => void;
  placeholder: string;
  /** The accessible name; the placeholder by default. */
  label?: string;
};

const useStyles = createStyles((theme) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingLeft: 12,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: theme.greyLight,
    backgroundColor: theme.white,
  },
  focused: { borderColor: theme.primaryText, boxShadow: `0 0 0 1px ${theme.primaryText}` },
  field: fieldText(theme),
}));

/** A search box with a button that clears it. */
export const SearchField = ({ value, onChange, placeholder, label = placeholder }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  // Needed only by clear, to put the focus back in the field.
  const field = useRef<TextInputInstance>(null);
  // The focused style adds a 1px shadow around the 1px border, so the outline looks 2px thick
  // without shifting the layout.
  const [isFocused, setFocused] = useState(false);
  const clear = () => {
    // Once value comes back as '', the clear button is no longer rendered.
    onChange('');
    // The button disappears, and would take the keyboard focus with it.
    if (isWeb) field.current?.focus();
  };
  return (
    <View style={[styles.box, isFocused && styles.focused]}>
      <FontIcon name="search" size={18} color={theme.primaryText} />
      <TextInput
        ref={field}
        role="searchbox"
        aria-label={label}
        placeholder={placeholder}
        placeholderTextColor={theme.placeholder}
        returnKeyType="search"
        autoCapitalize="none"
        autoComplete="off"
        autoCorrect={false}
        value={value}
        onChangeText={onChange}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={styles.field}
      />
      {value !== '' && (
        <TouchableIcon
          label={CTA.clear}
          icon="close-circle"
          iconSize={20}
          iconColor={theme.grey}
          ph={12}
          pv={12}
          onPress={clear}
        />
      )}
    </View>
  );
};
