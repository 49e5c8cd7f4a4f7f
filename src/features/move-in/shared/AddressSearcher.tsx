/*
 * Shows a postcode search bar and, below it, the addresses found. The text belongs to the parent
 * and each change is passed up through `onChange`; the only state kept here is whether the text
 * last checked was a valid postcode. Without addresses, `NoResults` takes the place of the list
 * and receives the loading flag, the text length and the way to manual entry.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { addressToString } from '@/core/domain/formatAddress';
import { errors } from '@/core/texts/errors';
import { isPostCodeValid } from '@/core/validation/validators';
import type { FoundAddress } from '@/state/types/address';
import { FontIcon } from '@/ui/FontIcon';
import { P } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { createStyles, useTheme } from '@/ui/theme';
import { NoResults } from '../parts/NoResults';
import { SearchBar } from '../parts/SearchBar';

type Props = {
  /** What has been typed. */
  value: string;
  onChange: (text: string) => void;
  /**
   * An empty list brings up `NoResults`, whether a lookup is running or not.
   */
  addresses: readonly FoundAddress[];
  isLoading: boolean;
  onAddressPress: (address: FoundAddress) => unknown;
  onEnterManuallyPress: () => unknown;
};

const useStyles = createStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: theme.divider,
  },
  address: { flex: 1, color: theme.black },
}));

/** The postcode field and its results. See `usePostcodeLookup`. */
export const AddressSearcher = (props: Props) => {
  const { value, onChange, addresses, isLoading, onAddressPress, onEnterManuallyPress } = props;
  const styles = useStyles();
  const theme = useTheme();
  // Begins as true, so that no error shows before a third character is typed.
  const [isWellFormed, setWellFormed] = useState(true);
  const type = (text: string) => {
    // Passed on before the check and whatever its outcome: the check only drives the message and
    // does not hold back a lookup.
    onChange(text);
    // Too short to validate: keep the previous message.
    if (text.length >= 3) setWellFormed(isPostCodeValid(text));
  };
  return (
    <View>
      <SearchBar value={value} onChange={type} error={isWellFormed ? undefined : errors.errorPostCode} />
      {addresses.map((address, index) => {
        // Serves as both the visible text and the label of the row, so the two cannot differ.
        const line = addressToString(address);
        return (
          <Touchable
            key={index}
            label={line}
            testID="address-result"
            onPress={() => onAddressPress(address)}
            style={styles.row}
          >
            <FontIcon name="location" size={20} color={theme.greyPrimary} />
            <P testID={index ? 'suggested-address' : undefined} style={styles.address}>
              {line}
            </P>
          </Touchable>
        );
      })}
      {addresses.length === 0 && (
        <NoResults isLoading={isLoading} valueLength={value.length} onEnterManuallyPress={onEnterManuallyPress} />
      )}
    </View>
  );
};
