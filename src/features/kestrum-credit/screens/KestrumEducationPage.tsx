import brain from '@/assets/pictures/kestrum-credit/education-brain.png';
import { useLoad } from '@/core/api/useLoad';
import { replace } from '@/core/navigation/actions';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { clearCCData } from '@/state/dovrelPremium';
import { getUserDataDGApi } from '@/state/shared/grow/actions';
import { KESTRUM_CREDIT_SUB } from '@/state/shared/kestrum/constants';
import { openPlans } from '@/state/shared/plans/openPlans';
import { isPremium } from '@/state/shared/plans/selectors';
import { useMatch } from '@/ui/Routes';
import { Loader } from '@/ui/loading/Loader';
import { faqSection, ToolIntro } from '@/ui/page/ToolIntro';
import { CONFIRM, openFaq } from '../navigation';
import { education as texts, partnerTexts, productName } from '../texts';

export default function KestrumEducationPage() {
  const dispatch = useAppDispatch();
  const { type } = useMatch().params;
  const { isLoading } = useLoad(getUserDataDGApi);
  const wording = partnerTexts(useAppSelector((state) => state.dovrelGrow.userData?.partner));
  const hasPremium = useAppSelector(isPremium) || type === KESTRUM_CREDIT_SUB.PREM;
  const upgrade = openPlans('RENT_TRACKING', 'UPGRADE', 'PREM', 'kestrum_credit_education', replace);
  const close = () => {
    dispatch(clearCCData());
    dispatch(replace(GROW_TAB));
  };
  return (
    <>
      <ToolIntro
        title={productName}
        subTitle={wording.subTitle}
        time={texts.time}
        agencies={['Experian', 'Equifax']}
        sections={[
          { title: texts.whatItIs, text: wording.whatItIs },
          { title: texts.howItWorks, text: wording.howItWorks, note: texts.noHardChecks },
          { title: texts.justConfirm, items: texts.details },
          faqSection(texts.moreInformation, () => dispatch(openFaq())),
        ]}
        picture={brain}
        button={{
          text: hasPremium ? texts.start : texts.upgrade,
          testID: 'get-started-btn',
          onPress: () => dispatch(hasPremium ? replace(CONFIRM) : upgrade),
        }}
        onClose={close}
      />
      {isLoading && <Loader isAbsolute />}
    </>
  );
}
