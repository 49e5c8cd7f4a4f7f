/*
 * Draws the band below the payment cards that explains the chosen deposit and breaks down its
 * price. offerOf first turns the agreement, quote and cash deposit into one common shape, so the
 * markup is the same for both kinds. The kind matters again just for the pointer, which shows the
 * card that the band belongs to.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { formatValue } from '@/core/formatters';
import { path } from '@/core/navigation/match';
import type { TenancyAgreementWithQuote } from '@/state/types/tenancyRecords';
import { constants } from '@/core/theme';
import { Divider } from '@/ui/Divider';
import { Heading } from '@/ui/Heading';
import { Caption, P, PrimaryTitle, Subtitle } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { useWindowFit } from '@/ui/useWindowFit';
import { isInsurance } from '../rules';
import { PRODUCT, dfiInviteToRent as texts, tenancy } from '../texts';
import { Fact } from './layout';

/**
 * The pointer is a 16 by 16 square turned by 45 degrees, so its top and left borders become the
 * two upper edges of an arrow. With top at -9 its centre lies at -9 + 8 = -1, on the band's top
 * border: half of it sticks out, and its cream fill covers the border line beneath. Changing the
 * size means changing top as well.
 */
const useStyles = createStyles((theme) => ({
  band: {
    gap: 12,
    marginTop: -8,
    marginHorizontal: -constants.safeArea,
    padding: constants.safeArea,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: theme.divider,
    backgroundColor: theme.cream,
  },
  pointer: {
    position: 'absolute',
    top: -9,
    width: 16,
    height: 16,
    borderTopWidth: 1,
    borderLeftWidth: 1,
    borderColor: theme.divider,
    backgroundColor: theme.cream,
    transform: [{ rotate: '45deg' }],
  },
  underLeftCard: { left: '25%' },
  underRightCard: { right: '25%' },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  title: { flexShrink: 1 },
  breakdown: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 10 },
}));

/**
 * The amount is optional because the quote or the cash deposit may be absent; the label is still
 * shown then, and formatValue receives undefined.
 */
type Part = [label: string, amount?: number];

/**
 * An agreement that isInsurance turns down gets the cash offer, and its amounts come from
 * cashDeposit instead of quote. The casts to Part[] are needed because TypeScript would otherwise
 * widen the pairs to arrays of mixed values, and label and amount would lose their separate types.
 */
const offerOf = (id: string, { tenancyAgreement, quote, cashDeposit }: TenancyAgreementWithQuote) =>
  isInsurance(tenancyAgreement?.depositType)
    ? {
        title: PRODUCT,
        description: texts.redavavEvadDescription,
        infoPath: path('/deposit-free/no-pay-costly-deposit/:id', { id }),
        amount: quote?.amount,
        parts: [
          [texts.premium, quote?.insuranceAmount],
          [texts.taxes, quote?.taxesAmount],
          [texts.dovrelFee, quote?.adminFees],
        ] as Part[],
      }
    : {
        title: texts.cashDepositRequired,
        description: texts.cashDepositDescription,
        infoPath: '/deposit-free/why-should-pay-trad-deposit',
        amount: cashDeposit?.amount,
        parts: [
          [tenancy.cashDeposit, cashDeposit?.depositAmount],
          [texts.dovrelFee, cashDeposit?.adminFees],
        ] as Part[],
      };

/** What the renter would pay. The amounts are the back end's: nothing is added up here. */
export const DepositInfoSection = ({ id, data }: { id: string; data: TenancyAgreementWithQuote }) => {
  const styles = useStyles();
  const theme = useTheme();
  const { hasLargeText } = useWindowFit();
  const { title, description, infoPath, amount, parts } = offerOf(id, data);
  // A plus sign goes before each part but the first, so the three insurance parts read "premium +
  // taxes + fee" with two signs. The keyed Fragment keeps the sign and its part together without a
  // wrapping view, which lets them wrap as separate items of the row. Labels are the keys, so they
  // must differ within an offer.
  return (
    <View style={styles.band}>
      {/* With large text the cards are below each other. */}
      {!hasLargeText && (
        <View
          style={[
            styles.pointer,
            isInsurance(data.tenancyAgreement?.depositType) ? styles.underLeftCard : styles.underRightCard,
          ]}
        />
      )}
      <View style={styles.head}>
        <Heading level={2} as={Subtitle} bold style={styles.title}>
          {title}
        </Heading>
        <TouchableIcon icon="info" size={22} iconColor={theme.primary} label={texts.about(title)} href={infoPath} />
      </View>
      <P small>{description}</P>
      <Fact label={texts.oneOffPayment}>
        <PrimaryTitle>{formatValue(amount)}</PrimaryTitle>
      </Fact>
      <Divider />
      <View style={styles.breakdown}>
        {parts.map(([label, value], index) => (
          <Fragment key={label}>
            {index > 0 && <P>+</P>}
            <Fact label={label} value={formatValue(value)} />
          </Fragment>
        ))}
      </View>
      <Caption>{texts.monthPay}</Caption>
    </View>
  );
};
