/*
 * Heads the review of a deposit with either a plain title or a coloured banner. The banner needs
 * both a paid status and a deposit that isn't refunded; its wording then depends on whether the
 * payment was for insurance. The renter's first name comes from the store, the rest from the
 * payment.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import type { TenantUserPayment } from '@/state/types/tenancyRecords';
import { constants } from '@/core/theme';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { Caption, P, PrimaryTitle } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { isInsurance, isPaid } from '../rules';
import { review as texts } from '../texts';

/**
 * The negative side margin lets the banner reach past the page's side padding. Both variants add
 * the status bar height to their top space, so a bar of 24 gives 32 + 24 = 56 and keeps the
 * content clear of it.
 */
const useStyles = createStyles((theme) => ({
  banner: {
    alignItems: 'center',
    gap: 12,
    marginHorizontal: -constants.safeArea,
    padding: 32,
    paddingTop: 32 + constants.statusbarHeight,
    backgroundColor: theme.primaryDark,
  },
  badge: { paddingHorizontal: 12, paddingVertical: 4, borderRadius: 20, backgroundColor: theme.white },
  badgeText: { color: theme.primaryText, textTransform: 'uppercase' },
  white: { color: theme.white },
  plain: { marginTop: 32 + constants.statusbarHeight },
}));

export const CoverageHeader = ({ payment }: { payment: TenantUserPayment }) => {
  const styles = useStyles();
  const theme = useTheme();
  // Read before the early return below, because hooks have to run in the same order on each
  // render, and a payment can change from unpaid to paid while this is mounted.
  const firstName = useAppSelector((state) => state.auth.user.firstName);
  // A link can open the review of an agreement that is unpaid or has been refunded.
  if (!isPaid(payment.paymentStatus) || payment.depositStatus === 'REFUNDED') {
    return (
      <Heading level={1} bold style={styles.plain}>
        {texts.uncoveredTitle}
      </Heading>
    );
  }
  // Any paid type that isInsurance turns down gets the cash wording. The covered text has to read
  // well both alone and after "name, ", since the name is left out when it is empty.
  const { title, covered } = isInsurance(payment.paymentType) ? texts.insurance : texts.cash;
  return (
    <View style={styles.banner}>
      <FontIcon name="successCircle" size={120} color={theme.white} />
      <View style={styles.badge}>
        <Caption bold style={styles.badgeText}>
          {texts.readyToRent}
        </Caption>
      </View>
      <Heading level={1} as={PrimaryTitle} align="center" style={styles.white}>
        {title}
      </Heading>
      <P align="center" style={styles.white}>
        {firstName ? `${firstName}, ${covered}` : covered}
      </P>
    </View>
  );
};
