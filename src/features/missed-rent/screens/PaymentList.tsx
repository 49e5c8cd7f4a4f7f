import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { reportUnexpected } from '@/core/api/failures';
import { useLoad } from '@/core/api/useLoad';
import { missedRentLogs } from '@/core/events/missedRent';
import { goBack, replace } from '@/core/navigation/actions';
import { decode } from '@/core/navigation/match';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { wait } from '@/core/wait';
import { Button } from '@/ui/Button';
import { useMatch } from '@/ui/Routes';
import { Loadable } from '@/ui/loading/Loadable';
import { Loader } from '@/ui/loading/Loader';
import { StepPage } from '@/ui/page/StepPage';
import { getTransactionListStatus, postTransactionListStatus } from '../actions';
import { ReportIssue } from '../parts/Advice';
import { ConfirmTransaction, ResultDialog } from '../parts/listDialogs';
import { Transactions } from '../parts/Transactions';
import { detailsPath, manualTrack, originOf } from '../rules';
import type { Origin } from '../rules';
import { list as texts } from '../texts';

/** Lets the confirmation close before the result opens. */
const SEND_DELAY_MS = 500;

const styles = StyleSheet.create({ screen: { flex: 1 }, content: { gap: 28, marginTop: 16 } });

type Choice = { chosenIds: readonly string[]; phase: 'choosing' | 'confirming' | 'sending' };

const choiceAfter = (choice: Choice, id: string, isSplit: boolean): Choice => {
  if (choice.phase === 'sending') return choice;
  if (!isSplit) return { chosenIds: [id], phase: 'confirming' };
  const others = choice.chosenIds.filter((other) => other !== id);
  return { ...choice, chosenIds: choice.chosenIds.includes(id) ? others : [...others, id] };
};

type Props = { paymentId: string; month: string; isSplit: boolean; origin: Origin };

const Candidates = ({ paymentId, month, isSplit, origin }: Props) => {
  const dispatch = useAppDispatch();
  const page = useLoad(getTransactionListStatus, month, isSplit, paymentId);
  const transactions = useAppSelector((state) => state.missingRentPayment.paymentArrayList);
  const [{ chosenIds, phase }, setChoice] = useState<Choice>({ chosenIds: [], phase: 'choosing' });
  const setPhase = (next: Choice['phase']) => setChoice((choice) => ({ ...choice, phase: next }));
  const chosen = transactions.filter(({ id }) => chosenIds.includes(id));

  // The questions are one step back, unless the wait screen led here. Replacing would put them in the history twice.
  const questions = detailsPath(origin, paymentId);
  const back = () => dispatch(origin === 'payment-list' ? goBack(1, questions) : replace(questions));

  // Reads the state in the update, so that the rows get the same function after each choice.
  const choose = (id: string) => setChoice((choice) => choiceAfter(choice, id, isSplit));
  const submit = async (savePreference = false) => {
    setPhase('sending');
    void (isSplit ? missedRentLogs.splitPayment() : missedRentLogs.onePayment());
    await wait(SEND_DELAY_MS);
    const ids = chosen.map(({ id }) => id);
    await dispatch(postTransactionListStatus(manualTrack(paymentId, ids, savePreference))).catch(reportUnexpected);
    setPhase('choosing');
  };

  return (
    <View style={styles.screen}>
      <StepPage
        header={{ onLeftBtnPress: back, leftBtnText: texts.rentPayment, withHelp: false }}
        pageContent={{ title: texts.selectTheMissingPayment }}
        pageFooter={isSplit && <Button text={CTA.done} disabled={chosen.length === 0} onPress={() => submit()} />}
      >
        <Loadable {...page}>
          <View style={styles.content}>
            <Transactions transactions={transactions} chosenIds={chosenIds} isSplit={isSplit} onPress={choose} />
            <ReportIssue title={texts.cantSeeYourMissing} />
          </View>
          <ConfirmTransaction chosen={phase === 'confirming' ? chosen[0] : undefined} onAnswer={submit} />
          <ResultDialog />
        </Loadable>
      </StepPage>
      {phase === 'sending' && <Loader isAbsolute />}
    </View>
  );
};

/** The renter points out the missed rent among that month's bank transactions. */
export default function PaymentList() {
  const { path: pattern, params } = useMatch();
  const paymentId = decode(params.paymentId);
  return (
    <Candidates
      key={`${pattern}/${params.paymentId}/${params.month}`}
      paymentId={paymentId}
      month={decode(params.month)}
      isSplit={pattern.includes('multi-payment-list')}
      origin={originOf(pattern)}
    />
  );
}
