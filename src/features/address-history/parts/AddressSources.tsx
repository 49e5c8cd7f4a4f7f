/*
 * Turns the address history in the store into rows that can be pressed, and splits them over the
 * cards by position, so it relies on the newest address coming first. A press hands the row's id
 * to the parent, which decides what happens to it.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { months } from '@/core/texts/months';
import { getAddressesForAddressSelect } from '@/state/shared/addresses/selectors';
import { SourceCard } from '@/ui/forms/rows/SourceCard';
import { AddressItem } from '../shared/AddressItem';
import { addressSelect as texts } from '../texts';

type Props = { handleSelect: (id: string) => unknown; onAddPress: () => unknown };

const cards = { gap: 16 };

/** The current address in one card, and the earlier ones in a second. */
export const AddressSources = ({ handleSelect, onAddPress }: Props) => {
  const addresses = useAppSelector((state) => state.addressHistory.addresses);
  // An address without a date gets no description, as the empty `addressDate` is passed on instead
  // of a lone "Since". Three addresses give one row in the first card and two in the second. With
  // none, the first card still shows, under the plain title.
  const rows = getAddressesForAddressSelect(addresses, months.short).map(({ id, addressLine, addressDate }) => ({
    id,
    title: addressLine,
    description: addressDate && `${texts.since} ${addressDate}`,
    onPress: () => handleSelect(id),
  }));
  return (
    <View style={cards}>
      <SourceCard
        title={rows.length ? texts.current : texts.addresses}
        description={texts.empty}
        btnTextInitial={CTA.add}
        btnText={CTA.addAnother}
        onAddBtnTestID="add-another-address"
        onAddPress={() => void onAddPress()}
        sources={rows.slice(0, 1)}
        component={AddressItem}
      />
      {rows.length > 1 && <SourceCard title={texts.previous} sources={rows.slice(1)} component={AddressItem} />}
    </View>
  );
};
