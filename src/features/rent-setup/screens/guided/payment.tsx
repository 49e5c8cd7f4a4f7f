import { useLoad } from '@/core/api/useLoad';
import { push } from '@/core/navigation/actions';
import { decode, path } from '@/core/navigation/match';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { fillSuccessUrl } from '@/features/banks/shared/handOff';
import { bankPagePath } from '@/features/banks/shared/paths';
import { updateBankSelected, updateTransactionObject } from '@/state/rentTrackV3';
import { getConnections } from '@/state/shared/banks/connections';
import {
  putBankAccountIdInSession,
  putRentPaymentDataInSession,
  rtTransactionId,
} from '@/state/shared/tracking/session';
import { PrivateSecure } from '@/ui/PrivateSecure';
import { Redirect, useMatch } from '@/ui/Routes';
import { ensureBanks, loadCandidates } from '../../guidedActions';
import * as texts from '../../guidedTexts';
import { BankStep } from '../../parts/BankStep';
import { RentForm } from '../../parts/RentForm';
import type { Load } from '../../parts/SetupPage';
import { TransactionStep } from '../../parts/TransactionStep';
import { useGuidedStep } from '../../parts/frames';
import { rentPayments } from '../../texts';

export const RtTellUsRentPayment = () => {
  const dispatch = useAppDispatch();
  const { frame, isEdit, buttonText } = useGuidedStep();
  const held = useAppSelector((state) => state.rentTrackV3.rtSessionData?.session);
  return (
    <RentForm
      {...frame}
      frequencies={texts.paymentFrequencyList}
      frequencyNote={texts.ifYouPayWeeklyOrBiweekly}
      initial={{
        amount: held?.rentAmount,
        frequency: held?.paymentFrequency,
        paymentDay: held?.paymentDate,
        paidTo: held?.payeeName,
      }}
      buttonText={buttonText}
      onSubmit={({ amount, frequency, paymentDay, paidTo }) => {
        const rent = { rentAmount: amount, paymentFrequency: frequency, paymentDate: paymentDay, payeeName: paidTo };
        return dispatch(putRentPaymentDataInSession(rent, isEdit));
      }}
    />
  );
};

const successUrl = '/rent-track/rt-transaction-list/[ID]/INITIAL';

const Banks = ({ load }: { load: Load }) => {
  const dispatch = useAppDispatch();
  const { frame, isEdit } = useGuidedStep(rentPayments);
  const connectionId = useAppSelector((state) => state.rentTrackV3.connectionId);
  const onBack = () => {
    dispatch(updateBankSelected(null));
    frame.onBack();
  };
  return (
    <BankStep
      frame={{ ...frame, onBack }}
      load={load}
      successUrl={successUrl}
      explanation={texts.addBank}
      privacy={<PrivateSecure hasMargin withShadow={false} />}
      initialId={connectionId}
      onReconnect={(id) => dispatch(push(bankPagePath(id, { successUrl: fillSuccessUrl(successUrl, id) })))}
      onContinue={(id) => dispatch(putBankAccountIdInSession(id, isEdit))}
    />
  );
};

export const RtAddBankAccount = () => {
  const { status } = useGuidedStep();
  const load = useLoad(ensureBanks);
  const hasBanks = useAppSelector((state) => state.plaidConnections.data.length > 0);
  return hasBanks ? <Redirect to={path('/rent-track/rt-connected-bank/:status', { status })} /> : <Banks load={load} />;
};

export const RtConnectedBanks = () => <Banks load={useLoad(getConnections)} />;

export const RtTransactionsList = () => {
  const dispatch = useAppDispatch();
  const { frame, isEdit } = useGuidedStep(rentPayments);
  const connectionId = decode(useMatch().params.accountId);
  const setup = useAppSelector((state) => state.rentTrackV3);
  return (
    <TransactionStep
      key={connectionId}
      {...frame}
      connectionId={connectionId}
      loadPage={loadCandidates}
      pages={setup}
      initialId={setup.connectionId === connectionId ? setup.transactionId : null}
      emptyText={texts.thereAreNoTransactions}
      onContinue={(transaction) => {
        dispatch(updateTransactionObject(transaction));
        return dispatch(rtTransactionId(transaction.id, isEdit));
      }}
    />
  );
};
