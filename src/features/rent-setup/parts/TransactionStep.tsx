import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import noPayments from '@/assets/pictures/empty/payments.png';
import { useLoad } from '@/core/api/useLoad';
import { useAppDispatch } from '@/core/store';
import type { AsyncAction } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import type { TransactionPages } from '@/state/helpers/recentTransactions';
import { nextTransactionPage } from '@/state/shared/tracking/transactions';
import type { RentTransaction } from '@/state/types/rentRecords';
import { Button } from '@/ui/Button';
import { P, UppercaseTitle } from '@/ui/Text';
import { selectYourMostRecent } from '../texts';
import { SetupPage } from './SetupPage';
import type { Frame } from './SetupPage';
import { TransactionItem } from './TransactionItem';

type Props = Frame & {
  connectionId: string;
  loadPage: (connectionId: string, page?: number) => AsyncAction;
  /** The slice that `loadPage` fills. */
  pages: TransactionPages;
  initialId: string | null;
  emptyText: string;
  onContinue: (transaction: RentTransaction) => unknown;
};

const styles = StyleSheet.create({
  caption: { marginBottom: 12 },
  empty: { alignItems: 'center', gap: 16 },
  picture: { width: 240, height: 180 },
});

/** Asks for the latest rent payment among a bank's candidates, a page at a time. */
export const TransactionStep = ({
  connectionId,
  loadPage,
  pages,
  initialId,
  emptyText,
  onContinue,
  ...frame
}: Props) => {
  const dispatch = useAppDispatch();
  const load = useLoad(loadPage, connectionId);
  const [chosenId, setChosenId] = useState(initialId);
  const transactions = pages.recentTransactions;
  const chosen = transactions.find(({ id }) => id === chosenId);
  const nextPage = nextTransactionPage(pages);
  return (
    <SetupPage
      {...frame}
      load={load}
      title={selectYourMostRecent}
      footer={
        <Button
          text={CTA.continue}
          testID="continue-button"
          disabled={!chosen}
          onPress={() => chosen && onContinue(chosen)}
        />
      }
    >
      {transactions.length > 0 ? (
        <View role="radiogroup" aria-label={selectYourMostRecent}>
          <UppercaseTitle style={styles.caption}>{CTA.chooseOne}</UppercaseTitle>
          {transactions.map((transaction) => (
            <TransactionItem
              key={transaction.id}
              kind="radio"
              transaction={transaction}
              isChosen={transaction === chosen}
              onPress={() => setChosenId(transaction.id)}
            />
          ))}
        </View>
      ) : (
        <View style={styles.empty}>
          <Image source={noPayments} alt="" style={styles.picture} />
          <P align="center">{emptyText}</P>
        </View>
      )}
      {nextPage ? (
        <Button
          type="tertiary"
          nounderline
          icon="chevron-down"
          iconSize={14}
          fontSize={16}
          text={CTA.loadMore}
          onPress={() => dispatch(loadPage(connectionId, nextPage))}
        />
      ) : null}
    </SetupPage>
  );
};
