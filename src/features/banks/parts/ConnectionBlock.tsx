import { View } from 'react-native';
import { DATE_FORMAT, formatDate } from '@/core/dates';
import { push } from '@/core/navigation/actions';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch } from '@/core/store';
import { Button } from '@/ui/Button';
import { FontIcon } from '@/ui/FontIcon';
import { BicycletteBold, ErrorText, P } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { refreshOfferDays } from '../bankPage';
import type { Bank } from '../bankPage';
import { OpenBankingConnector } from '../shared/OpenBankingConnector';
import { bankPage as texts } from '../texts';

type Props = { bank: Bank; successUrl: string };

const useStyles = createStyles((theme) => ({
  block: { gap: 13, padding: 16, borderRadius: 8, backgroundColor: theme.primaryVeryLight },
  failed: { backgroundColor: theme.errorLight },
  fine: { backgroundColor: theme.greenLimeLight },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  count: { alignItems: 'center' },
  days: { fontSize: 26, lineHeight: 30, color: theme.primaryText },
  text: { flex: 1, color: theme.black },
  error: { fontSize: 14, lineHeight: 20 },
}));

const flows = {
  expiredRefresh: {
    event: 'reconnectExpiredBankStart',
    look: { type: 'error', text: texts.reconnect, testID: 'reconnect-bank-account' },
  },
  earlyRefresh: {
    event: 'reconnectBankEarlyStart',
    look: { type: 'default', text: texts.refresh, testID: 'can-reconnect-bank-account' },
  },
} as const;

const Reauthorise = ({ bank, successUrl, flow }: Props & { flow: keyof typeof flows }) => (
  <OpenBankingConnector
    {...flows[flow].look}
    flow={flow}
    fontSize={16}
    connection={bank.id}
    successUrl={successUrl}
    shouldSetActiveConnection
    onEvent={(name) => {
      if (name === 'OPEN') void Analytics.logEvent(flows[flow].event);
    }}
  />
);

const ActiveConnection = (props: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  const { lastRefreshDate } = props.bank;
  const days = refreshOfferDays(props.bank);
  if (days === undefined) {
    return (
      <View style={[styles.block, styles.fine, styles.row]}>
        <FontIcon name="tick-circle" size={24} color={theme.success} />
        <P small style={styles.text}>
          {texts.refreshedOn + (lastRefreshDate ? formatDate(lastRefreshDate, DATE_FORMAT) : '')}
        </P>
      </View>
    );
  }
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <View style={styles.count}>
          <BicycletteBold style={styles.days}>{days}</BicycletteBold>
          <P small>{days === 1 ? texts.day : texts.days}</P>
        </View>
        <P small style={styles.text}>
          {texts.refreshOffer}
        </P>
      </View>
      <Reauthorise {...props} flow="earlyRefresh" />
    </View>
  );
};

/** The state of a connection, and what the renter can do about it. */
export const ConnectionBlock = (props: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const { status } = props.bank;
  const support = { text: texts.contactSupport, fontSize: 16, onPress: () => dispatch(push('/help')) };
  if (status === 'INITIAL') {
    return (
      <View style={styles.block}>
        <View style={styles.row}>
          <FontIcon name="clock" size={24} color={theme.primary} />
          <P small style={styles.text}>
            {texts.beingSetUp}
          </P>
        </View>
        <Button {...support} type="secondary" />
      </View>
    );
  }
  if (status !== 'EXPIRED' && status !== 'ERROR') return <ActiveConnection {...props} />;
  return (
    <View style={[styles.block, styles.failed]}>
      <ErrorText style={styles.error}>{texts.disconnected}</ErrorText>
      {status === 'EXPIRED' ? <Reauthorise {...props} flow="expiredRefresh" /> : <Button {...support} type="error" />}
    </View>
  );
};
