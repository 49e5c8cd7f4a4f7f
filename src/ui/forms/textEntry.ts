import type { TextInputProps } from 'react-native';
import { isWeb } from '@/platform/os';

/**
 * An HTML autocomplete token. React Native's list lacks the county (level 1) and the town (level 2). "none" isn't one:
 * it keeps Chrome from guessing a part of the address, which it does in spite of "off".
 */
export type AutoComplete = TextInputProps['autoComplete'] | 'address-level1' | 'address-level2' | 'none';

/** The tokens that React Native doesn't know, or maps to the wrong part of an address on Android. */
const onPhones: Partial<Record<NonNullable<AutoComplete>, TextInputProps>> = {
  'address-line1': { autoComplete: 'street-address', textContentType: 'streetAddressLine1' },
  'address-level1': { autoComplete: 'postal-address-region', textContentType: 'addressState' },
  'address-level2': { autoComplete: 'postal-address-locality', textContentType: 'addressCity' },
  none: { autoComplete: 'off' },
};

type Options = Pick<TextInputProps, 'keyboardType' | 'multiline' | 'autoCorrect'> & {
  autoComplete?: AutoComplete;
  password?: boolean;
};

const capitalsOf = ({ password, keyboardType, autoComplete = 'off' }: Options): TextInputProps['autoCapitalize'] => {
  if (password || keyboardType === 'email-address') return 'none';
  if (autoComplete === 'postal-code') return 'characters';
  return /^(name|given-name|family-name|address-)/.test(autoComplete) ? 'words' : undefined;
};

/**
 * The keyboard and autofill props of a text field. Autofill is opt-in, since many fields ask about somebody else.
 * Only multiline text is spell-checked: a single line holds a name, an address or a number.
 */
export const textEntryProps = (options: Options): TextInputProps => {
  const { keyboardType = 'default', autoComplete = 'off', multiline = false, autoCorrect = multiline } = options;
  return {
    // A browser's "numeric" keyboard has no decimal point.
    keyboardType: isWeb && keyboardType === 'numeric' ? 'decimal-pad' : keyboardType,
    autoCapitalize: capitalsOf(options),
    autoCorrect,
    spellCheck: autoCorrect,
    autoComplete: autoComplete as TextInputProps['autoComplete'],
    ...(!isWeb && onPhones[autoComplete]),
  };
};
