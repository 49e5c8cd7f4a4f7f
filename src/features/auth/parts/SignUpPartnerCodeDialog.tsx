import thumbsDown from '@/assets/pictures/rt-data-capture/thumbs-down.png';
import thumbsUp from '@/assets/pictures/rt-data-capture/thumbs-up.png';
import { CTA } from '@/core/texts/CTA';
import type { PartnerErrorCode } from '@/state/auth';
import { PopupCodeRedeem } from '@/ui/dialogs/PopupCodeRedeem';
import { offerCode as texts } from '../texts';

/** An offer code's outcome: already used, or rejected at sign-up. */
export type OfferResult = 'active' | Exclude<PartnerErrorCode, 'SIGNUP_PARTNER_200'>;

const incorrect = { title: texts.incorrectCode, text: texts.thisIsntValid };
const wordings: Record<OfferResult, { title: string; text: string }> = {
  active: { title: texts.offerActive, text: texts.youHaveAlready },
  SIGNUP_PARTNER_400: incorrect,
  SIGNUP_PARTNER_403: { title: texts.codeAlreadyredeemed, text: texts.thisUniqueOffer },
  SIGNUP_PARTNER_404: incorrect,
};

type Props = { result?: OfferResult; onClose: () => void };

/** Shows the outcome of a partner's offer code. Closed without a result. */
export const SignUpPartnerCodeDialog = ({ result, onClose }: Props) => {
  const isActive = result === 'active';
  const { title, text } = wordings[result ?? 'active'];
  return (
    <PopupCodeRedeem
      isVisible={result !== undefined}
      imageThumb={isActive ? thumbsUp : thumbsDown}
      title={title}
      subTitle={text}
      helpText={isActive ? undefined : texts.helpTeam}
      goBackButton={onClose}
      buttons={[
        { testID: 'view-credit-score-btn', text: isActive ? texts.goToDovrelGrow : CTA.close, onPress: onClose },
      ]}
    />
  );
};
