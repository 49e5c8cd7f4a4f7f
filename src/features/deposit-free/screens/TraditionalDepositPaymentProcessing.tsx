/*
 * Waits for the result of a payment and moves on to the page for its outcome. The effect runs
 * followPayment for the agreement: a path in return replaces this screen, and no path leads to
 * PaymentNotFound. Along the way nextPath records where the phone app should go, so that leaving
 * at any point posts a path that fits what is known by then.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { reportUnexpected } from '@/core/api/failures';
import { formatValue } from '@/core/formatters';
import { replace } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { postPathToApp } from '@/features/checkout/shared/handOff';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { P, PrimaryText, PrimaryTitle } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { PaymentNotFound } from '../parts/PaymentNotFound';
import { PaymentPage } from '../parts/PaymentPage';
import { useAgreementId } from '../parts/useAgreementId';
import { WaitingDot } from '../parts/WaitingDot';
import { processingPath, stillProcessingPath } from '../paths';
import { followPayment } from '../payment';
import { PRODUCT, payment as texts } from '../texts';

/**
 * Each share is both the key and the prop of a WaitingDot, so the values must differ from one
 * another.
 */
const DOTS = [0.25, 0.5, 0.75, 1];

const useStyles = createStyles((theme) => ({
  amount: { minHeight: 54, fontSize: 48, lineHeight: 54, color: theme.primaryText },
  dots: { gap: 10, paddingVertical: 8 },
  payee: { alignItems: 'center', gap: 4 },
}));

/** The checkout returns here. Inside the phone app's web view, the outcome is handed to that app. */
export default function TraditionalDepositPaymentProcessing() {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const id = useAgreementId();
  const amount = useAppSelector((state) => state.stripe.paymentData?.paymentAmount);
  // Holds an id instead of a flag: if the screen moves on to another agreement, the comparison
  // below fails and the waiting view returns.
  const [unknownId, setUnknownId] = useState<string>();

  useEffect(() => {
    const stop = new AbortController();
    // The value to post if the renter leaves before there is an answer. It is overwritten as soon
    // as followPayment returns, and the cleanup reads whichever value is current.
    let nextPath = stillProcessingPath(id);
    const follow = async () => {
      const outcomePath = await dispatch(followPayment(id, stop.signal));
      if (outcomePath) {
        nextPath = outcomePath;
        // Replaces the history entry, so Back doesn't return to a finished wait. The path isn't
        // posted here, because the cleanup does that when this screen goes away.
        dispatch(replace(outcomePath));
        return;
      }
      // The phone app then shows this page itself, in place of its web view.
      nextPath = processingPath(id);
      // Posted at once, unlike an outcome, because this screen stays mounted to show
      // PaymentNotFound and its cleanup may not run for a while.
      postPathToApp(nextPath);
      setUnknownId(id);
    };
    follow().catch(reportUnexpected);
    // Runs on leaving and when the id changes. The abort signals followPayment to stop, so that an
    // old wait doesn't go on beside a new one.
    return () => {
      stop.abort();
      postPathToApp(nextPath);
    };
  }, [dispatch, id]);

  if (unknownId === id) return <PaymentNotFound />;
  return (
    <PaymentPage>
      <PrimaryTitle style={styles.amount}>{formatValue(amount)}</PrimaryTitle>
      <Heading level={1} as={PrimaryText} align="center">
        {texts.processing}
      </Heading>
      <View style={styles.dots}>
        {DOTS.map((share) => (
          <WaitingDot key={share} share={share} color={theme.primary} />
        ))}
      </View>
      <View style={styles.payee}>
        <FontIcon name="bank" size={60} color={theme.info} />
        <P bold>{PRODUCT}</P>
        <P small align="center">
          {texts.insurance}
        </P>
      </View>
    </PaymentPage>
  );
}
