/*
 * Introduces rent reporting before the setup begins and leads on to either the confirmation or the
 * plans. Two loads run side by side: the Premium check controls the page as a whole, while the
 * account's data only supplies the partner for the wording. The button's text and its target both
 * follow `hasPremium`, so they change together.
 */
import brain from '@/assets/pictures/kestrum-credit/education-brain.png';
import { useLoad } from '@/core/api/useLoad';
import { backTo, replace } from '@/core/navigation/actions';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { clearCCData } from '@/state/dovrelPremium';
import { getUserDataDGApi } from '@/state/shared/grow/actions';
import { openPlans } from '@/state/shared/plans/openPlans';
import { usePremiumIntro } from '@/state/shared/plans/usePremiumIntro';
import { useMatch } from '@/ui/Routes';
import { Loader } from '@/ui/loading/Loader';
import { LoadablePage } from '@/ui/page/LoadablePage';
import { faqSection, ToolIntro } from '@/ui/page/ToolIntro';
import { CONFIRM, openFaq } from '../navigation';
import { education as texts, partnerTexts, productName } from '../texts';

export default function KestrumEducationPage() {
  const dispatch = useAppDispatch();
  const { hasPremium, load } = usePremiumIntro(useMatch().params.type);
  // Only `isLoading` is used, to lay a loader over the introduction. If this load fails, the page
  // stays usable and the wording is chosen with whatever partner is stored, possibly undefined.
  const { isLoading } = useLoad(getUserDataDGApi);
  const wording = partnerTexts(useAppSelector((state) => state.dovrelGrow.userData?.partner));
  // Created on each render but dispatched only by the button. `replace` is handed over as the way
  // to navigate, in line with the Premium branch.
  const upgrade = openPlans('RENT_TRACKING', 'UPGRADE', 'PREM', 'kestrum_credit_education', replace);
  // Used by both the page header and ToolIntro, so the data is cleared whichever of them closes
  // the page.
  const close = () => {
    dispatch(clearCCData());
    dispatch(backTo(GROW_TAB));
  };
  return (
    <LoadablePage {...load} header={{ whiteHeader: true, withHelp: false, onCloseBtnPress: close }}>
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
          // Replacing, not pushing, takes the introduction out of the history, so stepping back
          // from the confirmation doesn't reopen it.
          onPress: () => dispatch(hasPremium ? replace(CONFIRM) : upgrade),
        }}
        onClose={close}
      />
      {isLoading && <Loader isAbsolute />}
    </LoadablePage>
  );
}
