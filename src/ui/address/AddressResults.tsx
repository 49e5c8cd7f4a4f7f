import { addressToString } from '@/core/domain/formatAddress';
import type { FoundAddress } from '@/state/types/address';
import { FontIcon } from '@/ui/FontIcon';
import { LiveRegion } from '@/ui/LiveRegion';
import { P } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { createStyles, useTheme } from '@/ui/theme';
import { addressSearch as texts } from './texts';

type Props = {
  addresses: readonly FoundAddress[];
  onPress: (address: FoundAddress) => unknown;
  /** Applies to each row. */
  testID?: string;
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

/** The rows of a postcode lookup. Keep it mounted while there are none, so that their number is announced. */
export const AddressResults = ({ addresses, onPress, testID = 'address-result' }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <>
      <LiveRegion isHidden>{addresses.length > 0 && <P>{texts.found(addresses.length)}</P>}</LiveRegion>
      {addresses.map((address, index) => {
        const line = addressToString(address);
        return (
          <Touchable key={index} label={line} testID={testID} onPress={() => onPress(address)} style={styles.row}>
            <FontIcon name="location" size={20} color={theme.greyPrimary} />
            <P testID={index ? 'suggested-address' : undefined} style={styles.address}>
              {line}
            </P>
          </Touchable>
        );
      })}
    </>
  );
};
