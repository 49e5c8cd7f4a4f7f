/*
 * Two queued dialogs about a rent that couldn't be found, both driven by the missingRentPayment
 * state. The first appears for a freshly loaded record and sends both buttons through one handler,
 * which logs the choice, hides the dialog locally and then updates the store. The second follows a
 * flag in the store and leads on to the found rent.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import manSearch from '@/assets/pictures/rt-data-capture/man-search.png';
import thumbsUp from '@/assets/pictures/rt-data-capture/thumbs-up.png';
import { reportUnexpected } from '@/core/api/failures';
import { missedRentLogs } from '@/core/events/missedRent';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { resolveMissedPayment } from '@/state/shared/tracking/dashboard';
import { updateNotifyMissedRentPaymentStatus } from '@/state/shared/tracking/missed';
import { P } from '@/ui/Text';
import { OnShown } from '@/ui/dialogs/OnShown';
import { PictureDialog } from '@/ui/dialogs/PictureDialog';
import { openFoundRent } from '../actions';
import { missingRentPayment as texts } from '../tabTexts';
import type { CardProps } from './useTabLoads';

/**
 * In window height: at 600 the picture is still shown, at 599 the dialog has text and buttons
 * alone.
 */
const MIN_HEIGHT_FOR_PICTURE = 600;

/** Tells the renter, once, that a rent wasn't found. A record from an earlier visit may have been answered since. */
export const MissingRentPopup = ({ loads }: CardProps) => {
  const dispatch = useAppDispatch();
  const { height } = useWindowDimensions();
  const missed = useAppSelector((state) => state.missingRentPayment.missRentPaymentData);
  const [answeredId, setAnsweredId] = useState<string>();
  // Doubles as the condition for showing the dialog: it stays undefined until the load is fresh
  // and the record is both trackable and not yet notified.
  const id = loads.missed.isFresh && missed?.trackable && !missed.isNotified ? missed.id : undefined;

  const answer = (wantsToResolve: boolean) => {
    if (!id) return;
    void (wantsToResolve ? missedRentLogs.missedRentResolveCTA() : missedRentLogs.missedRentClose());
    // Hides the dialog at once, whatever becomes of the request below. Keeping the id rather than
    // a flag lets a record with another id still appear.
    setAnsweredId(id);
    dispatch(updateNotifyMissedRentPaymentStatus(id)).catch(reportUnexpected);
    if (wantsToResolve) dispatch(resolveMissedPayment(id, 'dovrel-grow'));
  };

  return (
    <PictureDialog
      isVisible={id !== undefined && id !== answeredId}
      isQueued
      picture={height >= MIN_HEIGHT_FOR_PICTURE ? manSearch : undefined}
      pictureWidth={120}
      pictureHeight={120}
      title={`${texts.oops}\n${texts.yourRentCouldntBeTracked}`}
      buttons={[
        { text: texts.resolveMissingPayment, testID: 'resolve-missing-payment-button', onPress: () => answer(true) },
        { text: CTA.close, testID: 'close-button', onPress: () => answer(false) },
      ]}
    >
      <OnShown run={() => void missedRentLogs.missedRentPopupVisible()} />
      <P small align="center">
        {texts.weCouldntFindYourRentPaymentFor}
      </P>
      <P small align="center">
        {texts.ifYouHaventBeenAbleToMake}
      </P>
    </PictureDialog>
  );
};

/** Tells the renter that a missed rent has been found after all. */
export const ResolveMissingRentDialog = () => {
  const dispatch = useAppDispatch();
  // Nothing is hidden locally here, so the dialog stays asked for until this flag turns false in
  // the store.
  const isDue = useAppSelector((state) => state.missingRentPayment.autoResolvePaymentStatus);
  return (
    <PictureDialog
      isVisible={isDue}
      isQueued
      picture={thumbsUp}
      title={texts.wahoo}
      text={texts.yourMissingRentPaymentHasBeen}
      buttons={[
        {
          text: texts.goToRentTracking,
          testID: 'go-to-rent-tracking-button',
          onPress: () => dispatch(openFoundRent()),
        },
      ]}
    />
  );
};
