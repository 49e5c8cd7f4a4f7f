/*
 * Shows the rent of an agreement and, below it, a card for the insurance and one for the cash
 * deposit. Everything hangs on the agreement's deposit type: isInsured highlights one card or the
 * other, so exactly one is dark. It also decides the badge and whether the insurance card links to
 * its explanation.
 */
import { Image, View } from 'react-native';
import cashPicture from '@/assets/pictures/dfi/cash-deposit.png';
import { formatValue } from '@/core/formatters';
import type { TenancyAgreementWithQuote } from '@/state/types/tenancyRecords';
import { Divider } from '@/ui/Divider';
import { FontIcon } from '@/ui/FontIcon';
import { Caption, LinkText, P, PrimaryText, Title } from '@/ui/Text';
import { cardFrame, createStyles, useTheme } from '@/ui/theme';
import { useTextColumn } from '@/ui/useTextColumn';
import { isInsurance } from '../rules';
import { PRODUCT, dfiInviteToRent as texts, tenancy } from '../texts';
import { Section } from './layout';

/**
 * selected and onSelected come after the base styles in the arrays below, which is what lets their
 * colours win. The decoration colour is set along with the text colour so that the underline of a
 * link is white on the dark card too.
 */
const useStyles = createStyles((theme) => ({
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 132,
    padding: 10,
    ...cardFrame(theme),
    backgroundColor: theme.cream,
  },
  selected: { borderColor: theme.primaryDark, backgroundColor: theme.primaryDark },
  onSelected: { color: theme.white, textDecorationColor: theme.white },
  badge: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 10, backgroundColor: theme.white },
  badgeText: { textTransform: 'uppercase' },
  available: { color: theme.primaryText },
  picture: { width: 40, height: 40 },
  choose: { marginTop: 8, color: theme.black },
}));

/** The rent, and the two kinds of deposit. The agent has chosen between them, so the cards aren't pressable. */
export const PaymentCardsSection = ({ data }: { data: TenancyAgreementWithQuote }) => {
  const styles = useStyles();
  const theme = useTheme();
  const column = useTextColumn();
  // The empty object stands in for a missing agreement, so the fields become undefined instead of
  // the destructuring throwing.
  const { rentAmount, paymentFrequency, depositType } = data.tenancyAgreement ?? {};
  const isInsured = isInsurance(depositType);
  // Any frequency but 'Weekly' counts as monthly here, even a missing one. That case is caught
  // below, where without a frequency both the period and the caption above the amount are left
  // out, and the rent stands alone.
  const period = paymentFrequency === 'Weekly' ? texts.perWeek : texts.perMonth;
  // On the dark insurance card the explanation is a white link; when cash was chosen the same text
  // is plain, so the card offers nothing to press. The badge stays white in both states, which is
  // why its text doesn't take the onSelected colour. The cash card always shows its amount, also
  // when it isn't the chosen one. Both cards ask for the same column width, so they stay equal
  // whether side by side or wrapped.
  return (
    <Section title={texts.tenancySubTitle}>
      <Divider />
      <View>
        {paymentFrequency ? <P small>{tenancy.totalRent}</P> : null}
        <Title>{formatValue(rentAmount) + (paymentFrequency ? period : '')}</Title>
      </View>
      <P bold style={styles.choose}>
        {texts.chooseDeposit}
      </P>
      <View style={styles.cards}>
        <View style={[styles.card, column(130), isInsured && styles.selected]}>
          <FontIcon name="piggybank" size={32} color={isInsured ? theme.white : theme.textColor} />
          <P bold style={isInsured && styles.onSelected}>
            {PRODUCT}
          </P>
          <View style={styles.badge}>
            <Caption align="center" style={[styles.badgeText, isInsured && styles.available]}>
              {isInsured ? texts.available : texts.notAvailable}
            </Caption>
          </View>
          {isInsured ? (
            <LinkText small align="center" href="/deposit-free/what-is-deposit-free" style={styles.onSelected}>
              {texts.redavavEvadText}
            </LinkText>
          ) : (
            <P small align="center">
              {texts.redavavEvadText}
            </P>
          )}
        </View>
        <View style={[styles.card, column(130), !isInsured && styles.selected]}>
          <Image source={cashPicture} alt="" style={styles.picture} />
          <P bold align="center" style={!isInsured && styles.onSelected}>
            {tenancy.cashDeposit}
          </P>
          <PrimaryText style={!isInsured && styles.onSelected}>{formatValue(data.cashDeposit?.amount)}</PrimaryText>
        </View>
      </View>
    </Section>
  );
};
