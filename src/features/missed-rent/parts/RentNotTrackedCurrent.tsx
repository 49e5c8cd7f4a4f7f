/*
 * Walks the user through a month whose rent was not found, one question at a time. The answers and
 * the actions that send them live in the `answers` object from the parent, and each branch appears
 * once the answer above it is set. A paid rent leads to the connected banks and on to the
 * transactions; an unpaid one leads to a reason, and from there to a new tenancy, a stopped
 * tracking or advice. Two things are kept here: whether another bank was used, and the frame to
 * scroll to.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HostInstance } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { push, replace } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { BANK_LIST_PATH } from '@/features/banks/shared/paths';
import { getConnections } from '@/state/shared/banks/connections';
import { Button } from '@/ui/Button';
import { Message } from '@/ui/Message';
import { P } from '@/ui/Text';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { revealField } from '@/ui/forms/revealField';
import { Loadable, Waiting } from '@/ui/loading/Loadable';
import { Loader } from '@/ui/loading/Loader';
import { useScrollView } from '@/ui/page/scrolling';
import { NO, questions as texts, reasons, YES } from '../texts';
import { CouldNotAffordRentInfo } from './Advice';
import { MissedRentBankCard } from './MissedRentBankCard';
import { Question } from './Question';
import type { Answers } from './useAnswers';

const styles = StyleSheet.create({ text: { marginVertical: 8 }, loader: { alignSelf: 'center' } });

type NextStepProps = { title: string; text: string; button: string; onPress: () => unknown };

/**
 * A message with a single action, used where the user has to go elsewhere before the flow can
 * continue.
 */
const NextStep = ({ title, text, button, onPress }: NextStepProps) => (
  <Message text={title} mt={0}>
    <P small style={styles.text}>
      {text}
    </P>
    <Button height="medium" fontSize={16} text={button} onPress={onPress} />
  </Message>
);

/**
 * With banks connected, it asks whether the rent was paid from one of them: yes opens the
 * transactions, no reveals the step for adding a bank. With none connected, the question is
 * skipped and that step shows at once.
 */
const Paid = ({ listPath }: { listPath: string }) => {
  const dispatch = useAppDispatch();
  const load = useLoad(getConnections);
  // The banks come from the store, while `load` supplies the loading state to `Loadable`, which
  // wraps all that depends on them.
  const banks = useAppSelector((state) => state.plaidConnections.data);
  // Stays local because answering "no" sends nothing. "Yes" is not recorded, so neither button is
  // marked when the user comes back from the transactions.
  const [isOtherBank, setOtherBank] = useState(false);
  return (
    <Loadable {...load}>
      {banks.length > 0 && (
        <Question
          title={texts.doYouPayRent}
          selectedButton={isOtherBank ? NO : null}
          onPress={(answer) => (answer === NO ? setOtherBank(true) : dispatch(push(listPath)))}
        >
          {banks.map(({ id, name, logo, status }) => (
            <MissedRentBankCard key={id} name={name} logo={logo} status={status} />
          ))}
        </Question>
      )}
      {(banks.length === 0 || isOtherBank) && (
        <NextStep
          title={texts.youNeedToConnect}
          text={texts.inOrderForUs}
          button={texts.addNewAccount}
          onPress={() => dispatch(replace(BANK_LIST_PATH))}
        />
      )}
    </Loadable>
  );
};

type Props = { answers: Answers };

/**
 * "Yes" offers to create the new tenancy. "No" opens a dialog first, because turning off the
 * tracking needs a confirmation.
 */
const MovedHouse = ({ answers: { isRenting, isSending, setRenting, createTenancy, turnOff } }: Props) => {
  // The dialog's visibility is derived from the answer, so clearing the answer is what closes it.
  // It also leaves the question open to be answered again.
  const cancel = () => void setRenting(undefined);
  return (
    <>
      <Question
        title={texts.areYouRentingNewQus}
        selectedButton={isRenting}
        onPress={setRenting}
        isLocked={isSending}
      />
      {isRenting === YES && (
        <NextStep
          title={texts.editYouTenancyText}
          text={texts.editYouTenancyDesc}
          button={texts.editYouTenancyText}
          onPress={createTenancy}
        />
      )}
      <ConfirmationDialog
        isVisible={isRenting === NO}
        withDivider
        title={texts.newHousePopupText}
        text={texts.newHousePopupDesc}
        onBackdropPress={cancel}
        onRequestClose={cancel}
        buttons={[
          { text: texts.turnOffRentTracking, onPress: turnOff },
          { text: CTA.cancel, type: 'tertiary', onPress: cancel },
        ]}
      />
    </>
  );
};

/** Scrolls itself into view, from behind the button that appears with it. */
const Outcome = ({ text }: { text: string }) => {
  // Marks the element to reveal; React fills it before the effect below runs.
  const frame = useRef<HostInstance>(null);
  const scrollView = useScrollView();
  // Runs after the message has mounted, as there is no position to scroll to before that. A later
  // change of text alone doesn't scroll again.
  useEffect(() => {
    if (frame.current) revealField(frame.current, undefined, scrollView?.current);
  }, [scrollView]);
  return (
    <View ref={frame}>
      <Message text={text} mt={0} />
    </View>
  );
};

/**
 * Asks for the reason and then shows what follows from it. Moving house and not affording the rent
 * each open a further question; the other reasons go straight to the outcome.
 */
const NotPaid = ({ answers }: Props) => {
  // `isComplete` and `isStopped` together choose the closing message: the thanks or the "will
  // continue" text needs a completed answer and a tracking that still runs. The notice that the
  // tracking was turned off has its own flag, `isStopShown`.
  const { reason, shouldContinue, isSending, isStopped, isComplete } = answers;
  // Used three times below: for the follow-up question, for the wording of the outcome, and for
  // the advice that appears once the answer is complete.
  const couldNotAfford = reason === reasons.couldNotAfford;
  return (
    <>
      <Question
        title={texts.whenMakeRentPaymentQus}
        buttonList={Object.values(reasons)}
        wrapInRow
        selectedButton={reason}
        onPress={answers.setReason}
        isLocked={answers.isLocked}
      >
        <Message text={texts.noWorryYourCreditText} bold={false} mt={0} />
      </Question>
      {reason === reasons.movedHouse && <MovedHouse answers={answers} />}
      {couldNotAfford && (
        <Question
          title={texts.sorryToHearThatQus}
          // Nothing here restarts a tracking. "No" stays, to send the reason again if that failed.
          buttonList={isStopped ? [NO] : undefined}
          selectedButton={shouldContinue}
          onPress={answers.setContinue}
          isLocked={isSending}
        />
      )}
      {isSending && reason !== reasons.movedHouse && (
        <Waiting>
          <Loader size={30} style={styles.loader} />
        </Waiting>
      )}
      {answers.isStopShown && <Outcome text={texts.weHaveTurnedOff} />}
      {isComplete && !isStopped && (
        <Outcome text={couldNotAfford ? texts.rentTrackingWillContinue : texts.thanksForLettingUsKnowText} />
      )}
      {isComplete && couldNotAfford && <CouldNotAffordRentInfo />}
    </>
  );
};

/** Asks whether the rent was paid: if so, leads to the transactions at `listPath`; if not, asks why. */
export const RentNotTrackedCurrent = ({ answers, listPath }: Props & { listPath: string }) => (
  <>
    <P>{texts.ohNoWeCouldntFindYour}</P>
    <Question
      title={texts.rentPaymentQus}
      selectedButton={answers.didPay}
      onPress={answers.setDidPay}
      isLocked={answers.isLocked}
    />
    {answers.didPay === YES && <Paid listPath={listPath} />}
    {answers.didPay === NO && <NotPaid answers={answers} />}
  </>
);
