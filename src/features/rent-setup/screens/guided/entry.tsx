import picture from '@/assets/pictures/rent-setup/education.png';
import { useLoad } from '@/core/api/useLoad';
import { PUSH } from '@/core/domain/rentSetup';
import { RENT_TRACKING_FAQ_URL } from '@/core/domain/rentTracking';
import { DOVREL_REFERENCING_TC_LINK, DOVREL_TC_LINK, EQUIFAX_TC_LINK, TRANSUNION_TC_LINK } from '@/core/links';
import { push } from '@/core/navigation/actions';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { UpgradeCard } from '@/features/plans/shared/UpgradeCard';
import { getKestrumCreditFirebaseKey } from '@/state/shared/kestrum/actions';
import { ensurePlan } from '@/state/shared/plans/actions';
import { currentPlan } from '@/state/shared/plans/selectors';
import { putTermsAndCondition } from '@/state/shared/tracking/actions';
import { Redirect } from '@/ui/Routes';
import { ToolIntro, faqSection } from '@/ui/page/ToolIntro';
import { openArticle } from '@/ui/web/openArticle';
import { enterSetup } from '../../guidedActions';
import { education, terms } from '../../guidedTexts';
import { TermsForm } from '../../parts/TermsForm';
import { useFrame } from '../../parts/frames';
import { resumePath } from '../../rules';
import * as shared from '../../texts';
import { Gate } from '../gates';

export const EducationScreen = () => {
  const dispatch = useAppDispatch();
  const { onBack, onClose } = useFrame();
  useLoad(getKestrumCreditFirebaseKey);
  useLoad(ensurePlan);
  const isPartner = useAppSelector((state) => Boolean(state.kestrumCredit.isZavodoEnable));
  const plan = useAppSelector(currentPlan);
  const isStandard = plan === 'STD';
  const wasPushed = useAppSelector((state) => `${state.router.action}` === PUSH);
  return (
    <ToolIntro
      title={shared.rentTracking}
      subTitle={education.improveYourCredit}
      agencies={plan && (isStandard ? ['Experian'] : ['Experian', 'Equifax', 'TransUnion'])}
      sections={[
        education.whatIsIt,
        education.whyItsUseful,
        faqSection(education.forMoreInformation, () => dispatch(openArticle(RENT_TRACKING_FAQ_URL, '/rent-track/faq'))),
        education.whatDoIneed,
      ]}
      picture={picture}
      banner={isStandard && <UpgradeCard upgradeLocation="rent_tracking_education" />}
      button={{
        text: CTA.getStarted,
        testID: 'get-started-button',
        onPress: () => (isPartner ? dispatch(putTermsAndCondition()) : dispatch(push('/rent-track/rt-tac'))),
      }}
      onClose={wasPushed ? onBack : onClose}
    />
  );
};

const NextStep = () => {
  const { tAndCStatus, nextStep, connectionId } = useAppSelector((state) => state.rentTrackV3);
  const target =
    nextStep === 'CHOOSE_PLAN' ? '/rent-track/rt-education/RENT_TRACKING/NORMAL' : resumePath(nextStep, connectionId);
  return tAndCStatus && target ? <Redirect to={target} /> : <EducationScreen />;
};

export const RentTrackEntry = () => (
  <Gate check={enterSetup}>
    <NextStep />
  </Gate>
);

const links = [
  { testID: 'open-tc', text: shared.terms.dovrelTermsConditions, url: DOVREL_TC_LINK },
  { testID: 'open-referencing-tc', text: terms.experianTerms, url: DOVREL_REFERENCING_TC_LINK },
  { testID: 'open-equifax-tc', text: terms.equifaxTerms, url: EQUIFAX_TC_LINK },
  { testID: 'open-transunion-tc', text: terms.transUnionTerms, url: TRANSUNION_TC_LINK },
];

export const RtTermsCondition = () => {
  const dispatch = useAppDispatch();
  return (
    <TermsForm
      {...useFrame(GROW_TAB)}
      backTestID="back-button"
      closeTestID="close-button"
      title={terms.title}
      text={terms.youNeedToTrack}
      notice={terms.notice}
      links={links}
      buttonText={CTA.next}
      onAccept={() => dispatch(putTermsAndCondition())}
    />
  );
};
