import { rentTrackerLogs } from '@/core/events/rentTracking';
import { DOVREL_REFERENCING_TC_LINK, DOVREL_TC_LINK } from '@/core/links';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { giveConsent } from '@/state/simplifiedRT';
import { TermsForm } from '../../parts/TermsForm';
import { WalkThroughScreen } from '../../parts/WalkThroughScreen';
import { useFrame } from '../../parts/frames';
import { terms as texts } from '../../shortTexts';
import { terms } from '../../texts';
import { SelectAddressGate } from './address';

export const SimplifiedRentTracking = () =>
  useAppSelector((state) => state.simplifiedRT.tAndCStatus) ? <SelectAddressGate /> : <WalkThroughScreen />;

const links = [
  { text: terms.dovrelTermsConditions, url: DOVREL_TC_LINK },
  { text: texts.creditReferencingTermsConditions, url: DOVREL_REFERENCING_TC_LINK },
];

export const TermsCondition = () => {
  const dispatch = useAppDispatch();
  const accept = () => {
    rentTrackerLogs.rtTermsAndCondition();
    dispatch(giveConsent());
    dispatch(push('/simplified-rt/select-address'));
  };
  return (
    <TermsForm
      {...useFrame()}
      backText={texts.back}
      title={texts.oneLastThing}
      text={texts.youNeedToTrack}
      notice={texts.notice}
      links={links}
      buttonText={CTA.continue}
      onAccept={accept}
    />
  );
};
