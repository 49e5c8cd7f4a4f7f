import { useEffect, useEffectEvent } from 'react';
import thumbsDown from '@/assets/pictures/rt-data-capture/thumbs-down.png';
import thumbsUp from '@/assets/pictures/rt-data-capture/thumbs-up.png';
import { replace } from '@/core/navigation/actions';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { cleanPartnerDataUpdate } from '@/state/referralProgram';
import type { Redemption } from '@/state/referralProgram';
import { PopupCodeRedeem } from '@/ui/dialogs/PopupCodeRedeem';
import { partnerTxt } from '../dialogTexts';
import { verifyCodeAndPartnerAPI } from '../partnerCode';

const isGood = (statusCode?: Redemption['statusCode']) =>
  statusCode === 'subscription_activated' || statusCode === 'embed_subscription_found';

/** Redeems the offer code from a partner's link and shows the outcome. */
export default function PartnerCodeResult() {
  const dispatch = useAppDispatch();
  const { partnerIdAndCode: offer, validateCodePartner } = useAppSelector((state) => state.referralProgram);
  const statusCode = validateCodePartner?.statusCode;
  // An unknown response shows nothing.
  const isKnown = Object.hasOwn(partnerTxt.POPUP_TXT, statusCode ?? '');
  const redeem = useEffectEvent(() => {
    if (offer && !isKnown) void dispatch(verifyCodeAndPartnerAPI(offer));
  });
  useEffect(() => redeem(), [offer]);

  const close = (isGrowNext: boolean) => {
    dispatch(cleanPartnerDataUpdate());
    if (isGrowNext) dispatch(replace(GROW_TAB));
  };
  const { title, subTitle, btnTxt } = partnerTxt.POPUP_TXT[isKnown && statusCode ? statusCode : 'code_not_found'];
  return (
    <PopupCodeRedeem
      isVisible={isKnown}
      isQueued
      imageThumb={isGood(statusCode) ? thumbsUp : thumbsDown}
      title={title}
      subTitle={subTitle}
      helpText={isGood(statusCode) ? undefined : partnerTxt.helpText}
      goBackButton={() => close(true)}
      buttons={[{ text: btnTxt, testID: 'view-credit-score-btn', onPress: () => close(isGood(statusCode)) }]}
    />
  );
}
