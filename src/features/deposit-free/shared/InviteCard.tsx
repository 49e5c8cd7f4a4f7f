/*
 * Draws a card that leads a renter to their deposit payment, or draws nothing. InviteCard reads
 * eligibility and the quote details from the store, chooses between a failure message and an
 * invitation, and hands the button text, target path and picture to Card, which owns the layout
 * and the navigation. Nothing here starts a load, so the card stays hidden until the store holds a
 * tenancy id.
 */
import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import cashCard from '@/assets/pictures/dfi/cash-card.png';
import { formatValue } from '@/core/formatters';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { Button } from '@/ui/Button';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { P, PrimaryText, Subtitle } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { declinedPath, invitePath } from '../paths';
import { isInsurance, isPaid } from '../rules';

const texts = {
  youHaveBeenInvitedTo: 'You’ve been invited to',
  payYourRentalDeposit: 'pay your rental deposit',
  payDepositNow: 'Pay deposit now',
  nuvaro: 'Nuvaro™',
  cashDeposit: 'Cash deposit',
  depositPaymentFailed: 'Deposit payment failed',
  depositPaymentFailedMessage: 'There was a problem processing your payment',
  tryAgain: 'Try again',
};

const useStyles = createStyles((theme) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 20,
    borderRadius: 8,
    backgroundColor: theme.primaryDark,
  },
  column: { flex: 1, alignItems: 'flex-start', gap: 4 },
  white: { color: theme.white },
  quiet: { color: theme.white075 },
  picture: { width: 104, height: 104 },
  button: { minWidth: 160, marginTop: 12, marginBottom: 0 },
}));

/**
 * The path in "to" is pushed when the button is pressed. Card may leave the picture out, so it
 * must not say anything that the children don't say as well.
 */
type CardProps = { button: string; to: string; picture: ReactNode; children: ReactNode };

/**
 * In a narrow window or with large text the picture is dropped, which leaves the full width to the
 * text and the button.
 */
const Card = ({ button, to, picture, children }: CardProps) => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { isNarrow, hasLargeText } = useWindowFit();
  return (
    <View testID="deposit-invite-card" style={styles.card}>
      <View style={styles.column}>
        {children}
        <Button
          text={button}
          height="medium"
          fontSize={14}
          shouldGrow={false}
          style={styles.button}
          onPress={() => dispatch(push(to))}
        />
      </View>
      {!isNarrow && !hasLargeText && picture}
    </View>
  );
};

/** Invites the renter to pay their deposit, or says that the payment failed. Its page loads the quote and statuses. */
export const InviteCard = () => {
  const styles = useStyles();
  const theme = useTheme();
  const isEligible = useAppSelector((state) => state.statuses.passport.isEligibleForFDI);
  // The quote details can be undefined, and so can the agreement inside them. The empty-object
  // fallbacks let both destructurings run and leave tenancyId undefined, which the check below
  // turns into an empty render.
  const { tenancyAgreement, quote, cashDeposit } = useAppSelector((state) => state.services.quoteDetails) ?? {};
  const { tenancyId, depositType, tenantUser } = tenancyAgreement ?? {};
  // This return has to stay below the hooks, since React needs the same hooks in the same order on
  // every render. A paid deposit hides the card even for an eligible renter.
  if (!isEligible || !tenancyId || isPaid(tenantUser?.paymentStatus)) return null;

  // Handled before an offer is chosen, so the failure card shows no amount. Its button leads to
  // the declined page of the tenancy, not to the invite.
  if (tenantUser?.paymentStatus === 'FAILED') {
    return (
      <Card
        button={texts.tryAgain}
        to={declinedPath(tenancyId)}
        picture={<FontIcon name="close-circle" size={53} color={theme.error} />}
      >
        <Heading level={2} as={Subtitle} bold style={styles.white}>
          {texts.depositPaymentFailed}
        </Heading>
        <P small style={styles.quiet}>
          {texts.depositPaymentFailedMessage}
        </P>
      </Card>
    );
  }
  // Amount and label are picked as a pair so that they can't disagree: a type that isInsurance
  // accepts shows the quote's amount under the insurance name, and any other shows the cash
  // deposit's amount under "Cash deposit". The chosen offer may be undefined, hence the optional
  // access to its amount below.
  const [offer, kind] = isInsurance(depositType) ? [quote, texts.nuvaro] : [cashDeposit, texts.cashDeposit];
  return (
    <Card
      button={texts.payDepositNow}
      to={invitePath(tenancyId)}
      picture={<Image source={cashCard} alt="" style={styles.picture} />}
    >
      <P small style={styles.quiet}>
        {texts.youHaveBeenInvitedTo}
      </P>
      <Heading level={2} as={Subtitle} bold style={styles.white}>
        {texts.payYourRentalDeposit}
      </Heading>
      <PrimaryText style={styles.white}>{formatValue(offer?.amount)}</PrimaryText>
      <P small style={styles.quiet}>
        {kind}
      </P>
    </Card>
  );
};
