import { useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { rentTrackerLogs } from '@/core/events/rentTracking';
import { formatPayment } from '@/core/formatters';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Summary } from '@/features/evidence/shared/Summary';
import { loadTransactionsForConfirm, requestUpdateTransactionsInRent } from '@/state/shared/tracking/shortSetup';
import type { RentItem } from '@/state/types/rentRecords';
import { Button } from '@/ui/Button';
import { Redirect } from '@/ui/Routes';
import { SetupPage } from '../../parts/SetupPage';
import { TransactionItem } from '../../parts/TransactionItem';
import { useFrame } from '../../parts/frames';
import { matches as texts } from '../../shortTexts';

type Props = { rent: RentItem; addressId: string; connectionId: string; transactionId: string };

const Matches = ({ rent, addressId, connectionId, transactionId }: Props) => {
  const dispatch = useAppDispatch();
  const frame = useFrame();
  const load = useLoad(loadTransactionsForConfirm, connectionId, transactionId);
  const matches = useAppSelector((state) => state.simplifiedRT.transactionsForConfirm);
  const [dropped, setDropped] = useState<string[]>([]);
  const kept = matches.filter(({ id }) => !dropped.includes(id));
  const total = Math.abs(kept.reduce((sum, { amount }) => sum + amount, 0));

  const toggle = (id: string) =>
    setDropped(dropped.includes(id) ? dropped.filter((other) => other !== id) : [...dropped, id]);
  const complete = () => {
    rentTrackerLogs.rtPaymentFound();
    const evidence = { transactionsIds: kept.map(({ id }) => id), connectionId };
    return dispatch(requestUpdateTransactionsInRent(rent, evidence, addressId));
  };
  return (
    <SetupPage
      {...frame}
      load={load}
      title={texts.paymentsFound}
      footer={
        <Summary
          caption={`${matches.length} ${texts.paymentsFound}`}
          total={`${texts.totalKeyword} ${formatPayment({ amount: total, currency: matches.at(0)?.currency, isCents: true, digits: false })}`}
        >
          <Button text={CTA.completeSetup} disabled={kept.length === 0} onPress={complete} />
        </Summary>
      }
    >
      {matches.map((match) => (
        <TransactionItem
          key={match.id}
          kind="checkbox"
          transaction={match}
          isChosen={kept.includes(match)}
          onPress={() => toggle(match.id)}
        />
      ))}
    </SetupPage>
  );
};

/** The payments that match the picked one, to keep or drop. A restart forgets the pick, so it goes back to the banks. */
export const SelectedTransaction = () => {
  const setup = useAppSelector((state) => state.simplifiedRT);
  const { rentData, selectedAddress, selectedBankAccountId, selectedBankTransactionId } = setup;
  return rentData && selectedAddress && selectedBankAccountId && selectedBankTransactionId ? (
    <Matches
      rent={rentData}
      addressId={selectedAddress.id}
      connectionId={selectedBankAccountId}
      transactionId={selectedBankTransactionId}
    />
  ) : (
    <Redirect to="/simplified-rt/connected-bank" />
  );
};
