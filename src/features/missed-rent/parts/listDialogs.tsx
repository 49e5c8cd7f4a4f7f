import { StyleSheet, View } from 'react-native';
import thumbsDown from '@/assets/pictures/rt-data-capture/thumbs-down.png';
import thumbsUp from '@/assets/pictures/rt-data-capture/thumbs-up.png';
import { formatDateToSlash } from '@/core/dates';
import { formatPayment } from '@/core/formatters';
import { backTo } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { restTransactionSubmitResponse } from '@/state/missingRentPayment';
import type { MissedPaymentTransaction } from '@/state/missingRentPayment';
import { DASHBOARD } from '@/state/shared/tracking/paths';
import { P } from '@/ui/Text';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { PictureDialog } from '@/ui/dialogs/PictureDialog';
import { list as texts } from '../texts';
import { MissedRentBankCard } from './MissedRentBankCard';

const styles = StyleSheet.create({ content: { gap: 10, marginBottom: 16 } });

const amountAndDate = (amount: number, date?: string) =>
  `${formatPayment({ amount, isCents: true })}  ${formatDateToSlash(date)}`;

type Props = { chosen?: MissedPaymentTransaction; onAnswer: (savePreference: boolean) => void };

/** Asks whether future rents look like the chosen transaction. Hidden without one. */
export const ConfirmTransaction = ({ chosen, onAnswer }: Props) => {
  const current = useAppSelector((state) => state.missingRentPayment.transactionReference);
  return (
    <ConfirmationDialog
      isVisible={Boolean(chosen)}
      title={texts.confirmYourRent}
      buttons={[
        { text: CTA.yesUpdate, testID: 'yes-update-button', onPress: () => onAnswer(true) },
        { text: texts.noKeepTheSame, type: 'tertiary', testID: 'keep_the_same', onPress: () => onAnswer(false) },
      ]}
    >
      <View style={styles.content}>
        {current && (
          <>
            <P small bold>
              {texts.currentRent}
            </P>
            <MissedRentBankCard
              logo={current.bankLogo}
              name={current.transactionName}
              date={amountAndDate(current.transactionAmount, current.createdAt)}
            />
          </>
        )}
        <P small bold>
          {texts.newRent}
        </P>
        {chosen && (
          <MissedRentBankCard
            logo={chosen.bankLogo}
            name={chosen.name}
            date={amountAndDate(Math.abs(chosen.amount), chosen.createdAt)}
          />
        )}
        <P small>{texts.yourRentTracking}</P>
      </View>
    </ConfirmationDialog>
  );
};

/** Says whether the back end took the chosen transactions as the rent. */
export const ResultDialog = () => {
  const dispatch = useAppDispatch();
  const isTracked = useAppSelector((state) => state.missingRentPayment.submitTransactionResult);
  const outcome = isTracked
    ? { picture: thumbsUp, title: texts.wahoo, text: texts.yourMissingRentPaymentHasBeen }
    : { picture: thumbsDown, title: texts.notQuite, text: texts.thatRentPaymentDoesNotMatch };
  const button = isTracked
    ? {
        text: texts.goToRentTracking,
        testID: 'go-to-rent-tracking-button',
        onPress: () => dispatch(backTo(DASHBOARD)),
      }
    : { text: CTA.tryAgain, testID: 'try-again-button', onPress: () => dispatch(restTransactionSubmitResponse()) };
  return (
    <PictureDialog
      {...outcome}
      isVisible={isTracked !== null}
      pictureWidth={126}
      pictureHeight={120}
      buttons={[button]}
    />
  );
};
