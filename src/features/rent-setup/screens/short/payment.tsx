import { View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { rentTrackerLogs } from '@/core/events/rentTracking';
import { addBankLearnMore } from '@/core/links';
import { push, replace } from '@/core/navigation/actions';
import { decode, path } from '@/core/navigation/match';
import { openURL } from '@/core/navigation/openUrl';
import { makeQuery } from '@/core/navigation/query';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { errors } from '@/core/texts/errors';
import { getConnections } from '@/state/shared/banks/connections';
import { updateSelectedTransaction } from '@/state/simplifiedRT';
import { Button } from '@/ui/Button';
import { FontIcon } from '@/ui/FontIcon';
import { useMatch } from '@/ui/Routes';
import { Caption } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { BankStep } from '../../parts/BankStep';
import { TransactionStep } from '../../parts/TransactionStep';
import { useFrame } from '../../parts/frames';
import { loadCandidates } from '../../shortActions';
import { addBank, yourSafetyIsOurPriority } from '../../shortTexts';

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  lines: { flex: 1 },
  title: { color: theme.black, textTransform: 'uppercase' },
}));

const PrivacyRow = () => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.row}>
      <FontIcon name="lock" size={22} color={theme.primary} />
      <View style={styles.lines}>
        <Caption bold style={styles.title}>
          {CTA.privateAndSecure}
        </Caption>
        <Caption>{yourSafetyIsOurPriority}</Caption>
      </View>
      <Button
        type="secondary"
        height="small"
        fontSize={12}
        shouldGrow={false}
        ph={12}
        text={CTA.learnMore}
        onPress={() => openURL(addBankLearnMore)}
      />
    </View>
  );
};

const listPath = (id: string) => path('/simplified-rt/transactions-list/:id', { id });

export const ConnectedBanks = () => {
  const dispatch = useAppDispatch();
  const frame = useFrame('/simplified-rt/tell-payment');
  const load = useLoad(getConnections);
  const accountId = useAppSelector((state) => state.simplifiedRT.selectedBankAccountId);
  return (
    <BankStep
      frame={frame}
      load={load}
      successUrl="/simplified-rt/transactions-list/[ID]"
      explanation={addBank}
      privacy={<PrivacyRow />}
      initialId={accountId}
      onReconnect={(id) =>
        dispatch(push(path('/account/banks/:id/clearStack', { id }) + makeQuery({ successUrl: listPath(id) })))
      }
      onContinue={(id) => {
        rentTrackerLogs.rtBankAccountSelected();
        dispatch(updateSelectedTransaction(null));
        dispatch(replace(listPath(id)));
      }}
    />
  );
};

export const TransactionsList = () => {
  const dispatch = useAppDispatch();
  const frame = useFrame('/simplified-rt/connected-bank');
  const connectionId = decode(useMatch().params.selectedAccountId);
  const setup = useAppSelector((state) => state.simplifiedRT);
  return (
    <TransactionStep
      key={connectionId}
      {...frame}
      connectionId={connectionId}
      loadPage={loadCandidates}
      pages={setup}
      initialId={setup.selectedBankTransactionId}
      emptyText={errors.noTransactionsForConfirm}
      onContinue={({ id }) => {
        rentTrackerLogs.rtMostRecentPayment();
        dispatch(updateSelectedTransaction(id));
        dispatch(push('/simplified-rt/selected-transactions'));
      }}
    />
  );
};
