/*
 * Draws a large icon on a white band with a title and a line of text centred below it; icon and
 * colour come ready from the caller.
 */
import type { TrackedPaymentView } from '@/state/types/trackedRent';
import { FontIcon } from '@/ui/FontIcon';
import { P, Subtitle } from '@/ui/Text';
import { WhiteContainer } from '@/ui/page/containers';
import { createStyles } from '@/ui/theme';

/**
 * Built on the payment view's `icon`, so that object can be spread straight into the props. A
 * missing title or subtitle leaves its text element empty.
 */
type Props = TrackedPaymentView['icon'] & { title?: string; subTitle?: string };

const useStyles = createStyles((theme) => ({
  band: { alignItems: 'center', gap: 4, paddingTop: 8, paddingBottom: 40 },
  title: { marginTop: 8, color: theme.black },
}));

/** The month and amount at the top of a payment's page. */
export const PaymentStatus = ({ title, subTitle, iconType, iconColor }: Props) => {
  const styles = useStyles();
  return (
    <WhiteContainer hasPaddings style={styles.band}>
      <FontIcon name={iconType} size={75} color={iconColor} />
      <Subtitle align="center" style={styles.title}>
        {title}
      </Subtitle>
      <P>{subTitle}</P>
    </WhiteContainer>
  );
};
