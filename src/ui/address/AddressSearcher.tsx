import { useState } from 'react';
import { View } from 'react-native';
import { errors } from '@/core/texts/errors';
import { isPostCodeValid } from '@/core/validation/validators';
import type { FoundAddress } from '@/state/types/address';
import { TextDivider } from '@/ui/Text';
import { AddressResults } from './AddressResults';
import { NoResults } from './NoResults';
import { SearchBar } from './SearchBar';
import { addressSearch as texts } from './texts';
import { withoutSpareBlanks } from './usePostcodeLookup';

type Props = {
  /** What has been typed. */
  value: string;
  onChange: (text: string) => void;
  addresses: readonly FoundAddress[];
  isLoading: boolean;
  /** The message of a failed lookup, or ''. */
  error: string;
  onRetry: () => unknown;
  onAddressPress: (address: FoundAddress) => unknown;
  onEnterManuallyPress: () => unknown;
};

/** The postcode field and its results. See `usePostcodeLookup`. */
export const AddressSearcher = (props: Props) => {
  const { value, onChange, addresses, onAddressPress, ...others } = props;
  const [isWellFormed, setWellFormed] = useState(true);
  const type = (text: string) => {
    onChange(text);
    const postcode = withoutSpareBlanks(text);
    // Too short to validate: keep the previous message.
    if (postcode.length >= 3) setWellFormed(isPostCodeValid(postcode));
  };
  return (
    <View>
      <SearchBar
        value={value}
        onChange={type}
        error={isWellFormed ? undefined : errors.errorPostCode}
        placeholder={texts.placeholder}
        testID="search-address-input-field"
        returnKeyType="search"
        autoFocus
      />
      <TextDivider mt={4} />
      <AddressResults addresses={addresses} onPress={onAddressPress} />
      {addresses.length === 0 && <NoResults {...others} valueLength={value.length} />}
    </View>
  );
};
