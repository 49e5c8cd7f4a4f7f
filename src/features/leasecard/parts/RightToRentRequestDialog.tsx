import picture from '@/assets/pictures/right-to-rent/icon-lc-right-to-rent-default.png';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { reviewRtrRequest } from '@/state/shared/statuses/actions';
import { P } from '@/ui/Text';
import { PictureDialog } from '@/ui/dialogs/PictureDialog';
import { useDialogKey } from '@/ui/dialogs/useDialogKey';
import { rightToRentRequest as texts } from '../texts';

/** Shows an agent's right-to-rent request. Closing it in any way marks the request as seen. */
export const RightToRentRequestDialog = () => {
  const dispatch = useAppDispatch();
  const seen = useAppSelector((state) => state.statuses.dismissedRtrRequests);
  const status = useAppSelector((state) => state.statuses.passport.rightToRentVerificationStatus);
  const requests = useAppSelector((state) => state.statuses.passport.rightToRentPendingRequests);
  const request = requests.find(({ id, isReviewed }) => isReviewed === false && !seen.includes(id));
  const key = useDialogKey(request?.id);

  const review = () => {
    if (request) void dispatch(reviewRtrRequest(request.id));
  };
  const go = () => {
    review();
    dispatch(push(status === 'NOT_STARTED' ? '/education/right-to-rent' : '/right-to-rent/allow-access'));
  };
  return (
    <PictureDialog
      key={key}
      isVisible={request !== undefined}
      isQueued
      onClose={review}
      picture={picture}
      title={texts.title}
      text={
        <>
          <P black>{request?.companyName}</P> {texts.text}
        </>
      }
      buttons={[
        { text: CTA.goToRtr, onPress: go },
        { text: CTA.notNow, onPress: review },
      ]}
    />
  );
};
