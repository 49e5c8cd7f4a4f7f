import houseBird from '@/assets/pictures/address/house-bird.png';
import { toPostalAddress } from '@/state/shared/addresses/format';
import type { PostalAddress } from '@/state/types/address';
import { Button } from '@/ui/Button';
import { P } from '@/ui/Text';
import { LoadFailure } from '@/ui/loading/Loadable';
import { FlowPage } from '@/ui/page/FlowPage';
import type { FlowFrameProps } from '@/ui/page/FlowPage';
import { AddressResults } from './AddressResults';
import { SearchBar } from './SearchBar';
import { postcodeSearch as texts } from './texts';
import { usePostcodeLookup } from './usePostcodeLookup';

type Props = FlowFrameProps & {
  /** The line above the field. */
  label?: string;
  onSelect: (address: PostalAddress) => unknown;
  onEnterManually: () => unknown;
  fieldTestID?: string;
  resultTestID?: string;
  manualTestID?: string;
};

/** Short, because the page shows no loader while it waits. */
const PAUSE_MS = 250;

const link = { alignSelf: 'flex-start' } as const;

/** The step of a flow that finds an address by its postcode. `ManualAddress` follows it. */
export const PostcodeSearch = (props: Props) => {
  const { label = texts.label, onSelect, onEnterManually, fieldTestID, resultTestID, manualTestID, ...frame } = props;
  const { value, onChange, addresses, isLoading, error, onRetry } = usePostcodeLookup(PAUSE_MS);
  return (
    <FlowPage {...frame} picture={houseBird}>
      <P>{label}</P>
      <SearchBar
        value={value}
        onChange={onChange}
        aria-label={label}
        placeholder={texts.placeholder}
        returnKeyType="done"
        testID={fieldTestID}
      />
      <AddressResults
        addresses={addresses}
        onPress={(address) => onSelect(toPostalAddress(address))}
        testID={resultTestID}
      />
      {error && !isLoading ? <LoadFailure error={error} onRetry={onRetry} /> : null}
      {addresses.length === 0 && (
        <Button
          type="tertiary"
          text={texts.enterManually}
          onPress={onEnterManually}
          testID={manualTestID}
          shouldGrow={false}
          ph={0}
          style={link}
        />
      )}
    </FlowPage>
  );
};
