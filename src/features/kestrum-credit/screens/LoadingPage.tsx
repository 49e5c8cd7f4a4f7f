/*
 * Sends the activation request and shows its progress. LoadingPage first compares the address in
 * the route with the one that `startActivation` recorded, so opening the path alone sends nothing.
 * Activation then owns the request and its outcome: waiting, answered or failed. An answer
 * redirects to the status page, and a failure is turned into texts by `describe` and shown by
 * NotActivated, which may offer another try.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { failureMessage, isUnanswered, showFailure, statusOf } from '@/core/api/failures';
import { decode } from '@/core/navigation/match';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { constants } from '@/core/theme';
import { useOnMount } from '@/core/useOnMount';
import { postKestrumCreditApi } from '@/state/shared/kestrum/actions';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { Redirect, useMatch } from '@/ui/Routes';
import { LinkText, P } from '@/ui/Text';
import { Page } from '@/ui/page/Page';
import { PageFooter } from '@/ui/page/PageFooter';
import { WaitingPage } from '@/ui/page/WaitingPage';
import { closeSetup, CONFIRM, openFaq, STATUS } from '../navigation';
import { StatusPicture } from '../parts/StatusPicture';
import { activation as texts } from '../texts';

/**
 * `isRefusal` marks a 4xx response: the message then gets the `comeBack` text appended and the
 * retry button is left out.
 */
type Failure = { title: string; message: string; isRefusal: boolean };

const styles = StyleSheet.create({
  body: { gap: 16, paddingHorizontal: constants.safeArea, paddingVertical: 24 },
});

/** Only a refusal names a date to come back on; anything else can be tried again at once. */
const describe = (failure: unknown): Failure => {
  // A failure without a status becomes 0, which lies outside 400 to 499 and so can be retried. For
  // example, 422 is a refusal, while 500 and 0 are not. An empty result from `showFailure` falls
  // back to `failureMessage`.
  const status = statusOf(failure) ?? 0;
  return {
    title: isUnanswered(failure) ? texts.unconfirmed : texts.failed,
    message: showFailure(failure) || failureMessage(failure),
    isRefusal: status >= 400 && status < 500,
  };
};

/**
 * The picture gets no close handler here; the footer button is the way out and ends the setup
 * through `closeSetup`.
 */
const NotActivated = ({ title, message, isRefusal, onRetry }: Failure & { onRetry: () => unknown }) => {
  const dispatch = useAppDispatch();
  return (
    <>
      <Page scrollable whiteBackground withPH={false}>
        <StatusPicture isActive={false} />
        <View style={styles.body}>
          <Heading level={1} bold>
            {title}
          </Heading>
          <P>{isRefusal ? message + texts.comeBack : message}</P>
          <P>
            {texts.details}
            <LinkText testID="faq-btn" onPress={() => dispatch(openFaq())}>
              {texts.faq}
            </LinkText>
          </P>
          {!isRefusal && <Button type="secondary" text={CTA.tryAgain} onPress={onRetry} />}
        </View>
      </Page>
      <PageFooter>
        <Button text={texts.leave} testID="continue-btn" onPress={() => dispatch(closeSetup())} />
      </PageFooter>
    </>
  );
};

const Activation = ({ addressId }: { addressId: string }) => {
  const dispatch = useAppDispatch();
  // Holds either one of two words or the failure itself. Once both words are ruled out below,
  // TypeScript knows that a Failure is left, and it can be spread into NotActivated.
  const [outcome, setOutcome] = useState<Failure | 'answered' | 'waiting'>('waiting');
  const activate = () => {
    // Has no effect on the first run. On a retry it swaps the failure for the waiting page at
    // once, which removes the retry button while the new request is under way.
    setOutcome('waiting');
    void dispatch(postKestrumCreditApi({ addressId })).then(
      () => setOutcome('answered'),
      (failure: unknown) => setOutcome(describe(failure)),
    );
  };
  // Sent on mount and not during rendering, so the state changes that follow don't send it again.
  useOnMount(activate);

  // Whatever the response's status, the status page shows it.
  if (outcome === 'answered') return <Redirect to={STATUS} />;
  if (outcome !== 'waiting') return <NotActivated {...outcome} onRetry={activate} />;
  return (
    <WaitingPage loaderSize={63}>
      <Heading level={1} bold align="center">
        {texts.waiting}
      </Heading>
      <P align="center">{texts.moment}</P>
    </WaitingPage>
  );
};

export default function LoadingPage() {
  // Decoded so that it can be compared with the id as it is kept in the store.
  const addId = decode(useMatch().params.addId);
  const stored = useAppSelector((state) => state.kestrumCredit.confirmedAddressId);
  // As on arrival, since the request uses it up.
  const [confirmedId] = useState(stored);
  // Without a match, as when the path is opened with no confirmation before it, Activation is
  // never mounted and the renter goes back to confirm.
  return confirmedId === addId ? <Activation addressId={addId} /> : <Redirect to={CONFIRM} />;
}
