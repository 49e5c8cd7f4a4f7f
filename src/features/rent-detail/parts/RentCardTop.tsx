/*
 * Draws the top of the rent detail page from two separate values: the card status, and the proof
 * status of the current tracking. Together they choose between a badge and one or two notices. The
 * totals below come straight from the store and show in every state.
 */
import { View } from 'react-native';
import { statusText } from '@/core/domain/paymentStatuses';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { currentTracking, selectCardStatus } from '@/state/shared/tracking/selectors';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { P, PrimaryTitle } from '@/ui/Text';
import { cardShadow, createStyles, useTheme } from '@/ui/theme';
import { splitPence } from '../rules';
import { states, texts } from '../texts';
import { Notice, STATUS_LABEL, StatusNotice } from './StatusNotice';

const useStyles = createStyles((theme) => ({
  card: { gap: 16 },
  titleRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  title: { fontSize: 30, lineHeight: 36 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 35,
    paddingHorizontal: 12,
    borderRadius: 20,
    backgroundColor: theme.greenLimeLight,
  },
  badgeText: { color: theme.successText },
  figures: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 16,
    padding: 16,
    borderRadius: 8,
    backgroundColor: theme.white,
    boxShadow: cardShadow,
  },
  figure: { flexGrow: 1, gap: 4 },
  value: { color: theme.black, fontSize: 26, lineHeight: 32, fontVariant: ['tabular-nums'] },
  total: { flexDirection: 'row', alignItems: 'baseline' },
}));

/**
 * The two figures wrap onto separate rows when they don't fit side by side.
 */
const Figures = () => {
  const styles = useStyles();
  const count = useAppSelector((state) => state.simplifiedRT.count);
  // The amount is converted to a number before the split, so that pounds and pence can be set in
  // different sizes. The baseline alignment of the row keeps them on one line of text.
  const { pounds, pence } = splitPence(Number(useAppSelector((state) => state.simplifiedRT.amount)));
  return (
    <View style={styles.figures}>
      <View style={styles.figure}>
        <P small>{texts.monthsTracked}</P>
        <PrimaryTitle testID="rent-tracking-months-label" style={styles.value}>
          {count}
        </PrimaryTitle>
      </View>
      <View style={styles.figure}>
        <P small>{texts.totalTracked}</P>
        <View style={styles.total}>
          <PrimaryTitle testID="rent-tracking-money-label" style={styles.value}>
            {pounds}
          </PrimaryTitle>
          <P small>{pence}</P>
        </View>
      </View>
    </View>
  );
};

/** The title, the tracking's state with the action that fits it, and the running totals. */
export const RentCardTop = () => {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const status = useAppSelector(selectCardStatus);
  const tracking = useAppSelector(currentTracking);
  // An inactive tracking ignores its proof, so an old rejection doesn't appear beside the notice
  // that the tracking has stopped. Note that `status` on the tracking is the proof's, while
  // `trackingStatus` is that of the tracking itself.
  const proof = status === 'INACTIVE' ? undefined : tracking?.status;
  // Any other status has a notice of its own, which is then the one with the label.
  const titleTestID = status === 'ACTIVE' ? STATUS_LABEL : undefined;
  // Reached only from the rejection notice, and only when `trackingStatus` is 'ACTIVE', so a
  // tracking exists by then and the id comes from it.
  const sendAnother = () => dispatch(push('/rent-tracking/details', { id: tracking?.id, mode: 'active' }));
  // Exactly one element should carry the status label. Active with no pending or rejected proof:
  // the badge has it. Active with a pending proof: the badge gives way and the proof notice takes
  // the label. Not active with a rejected proof: `StatusNotice` comes first and the proof notice
  // follows without the label. Keep the badge's conditions in step with the two proof notices when
  // adding a state.
  return (
    <View style={styles.card}>
      <View style={styles.titleRow}>
        <Heading level={1} bold style={styles.title}>
          {texts.title}
        </Heading>
        {status === 'ACTIVE' && proof !== 'REJECTED' && proof !== 'PENDING' && (
          <View style={styles.badge}>
            <FontIcon name="icon-smile" size={16} color={theme.successText} />
            <P small bold testID={STATUS_LABEL} style={styles.badgeText}>
              {states.ACTIVE.title}
            </P>
          </View>
        )}
      </View>
      {status !== 'ACTIVE' && <StatusNotice status={status} />}
      {proof === 'PENDING' && (
        <Notice isCalm icon="clock" title={statusText.PENDING} titleTestID={titleTestID} text={texts.proofPending} />
      )}
      {proof === 'REJECTED' && (
        <Notice
          icon="rt-error"
          title={statusText.REJECTED}
          titleTestID={titleTestID}
          text={texts.proofRejected}
          button={tracking?.trackingStatus === 'ACTIVE' ? { text: texts.sendAnother, onPress: sendAnother } : undefined}
        />
      )}
      <Figures />
    </View>
  );
};
