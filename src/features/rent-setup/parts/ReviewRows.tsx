import { View } from 'react-native';
import { formatDayMonthYearToSlash } from '@/core/dates';
import type { DayMonthYear } from '@/core/dates';
import { shortAddressToString } from '@/core/domain/formatAddress';
import { formatValue } from '@/core/formatters';
import { useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { FontIcon } from '@/ui/FontIcon';
import { P } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { createStyles, useTheme } from '@/ui/theme';
import { savedAddress } from '../guidedActions';
import { paymentFrequencyList, review as texts } from '../guidedTexts';
import { rentPayments } from '../texts';

type RowProps = { heading: string; value?: string; placeholder?: string; testID: string; href: string };

const useStyles = createStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: theme.divider,
  },
  lines: { flex: 1, gap: 2 },
}));

const Row = ({ heading, value, placeholder = '', testID, href }: RowProps) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <Touchable
      label={`${heading}: ${value || placeholder}. ${CTA.edit}`}
      testID={testID}
      href={href}
      style={styles.row}
    >
      <View style={styles.lines}>
        <P small>{heading}</P>
        <P black={Boolean(value)}>{value || placeholder}</P>
      </View>
      <FontIcon name="edit" size={20} color={theme.primary} />
    </Touchable>
  );
};

/** Empty unless every part is known. */
export const dayText = ({ date, month, year }: DayMonthYear = {}) =>
  date && month && year ? formatDayMonthYearToSlash(date, Number(month) - 1, year) : '';

/** The setup's answers and the renter's details, each a link to its edit. */
export const ReviewRows = () => {
  const { address, rentAmount, paymentFrequency, payeeName, documentRefs } = useAppSelector(
    (state) => state.rentTrackV3,
  );
  const { dateOfBirth, phone } = useAppSelector((state) => state.auth.user);
  const entry = useAppSelector(savedAddress);
  const home = entry ?? address;
  const rent =
    rentAmount && paymentFrequency
      ? `${formatValue(rentAmount, true)} / ${paymentFrequencyList[paymentFrequency] ?? ''} to ${payeeName}`
      : '';
  return (
    <View>
      <Row
        heading={texts.yourAddress}
        value={home ? shortAddressToString(home, true) : ''}
        testID="your-address"
        href="/rent-track/rt-mannual-address/EDIT"
      />
      <Row
        heading={texts.moveInDateText}
        value={dayText(entry?.startDate)}
        testID="move-in-date"
        href="/rent-track/rt-movein-property/EDIT"
      />
      <Row heading={rentPayments} value={rent} testID="rent-payments" href="/rent-track/rt-tell-rent/EDIT" />
      <Row
        heading={texts.proofOfTenancy}
        value={texts.documents(documentRefs?.length ?? 0)}
        testID="proof-of-tenancy"
        href="/rent-track/rt-upload-doc/EDIT"
      />
      <Row
        heading={texts.dateOfBirth}
        value={dayText(dateOfBirth)}
        placeholder={texts.noDateOfBirth}
        testID="date-of-birth"
        href="/rent-track/rt-edit-dob/EDIT"
      />
      <Row
        heading={texts.phoneNumber}
        value={phone}
        placeholder={texts.yourPhone}
        testID="phone-number"
        href="/rent-track/rt-edit-phone/EDIT"
      />
    </View>
  );
};
