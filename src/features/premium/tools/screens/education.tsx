/*
 * Introduces three premium tools with one shared page: what the tool is, why it helps, and a
 * button to go on. Each exported screen supplies its texts, picture and extra sections, and the
 * shared component handles the subscription check, the navigation and the closing. The button
 * leads subscribers to the tool or its setup, and others to the plans. Both ways replace the
 * introduction in the history.
 */
import type { ImageSourcePropType } from 'react-native';
import creditPicture from '@/assets/pictures/premium-tools/edu-credit.png';
import financePicture from '@/assets/pictures/premium-tools/edu-finance.png';
import simulatorPicture from '@/assets/pictures/premium-tools/edu-simulator.png';
import { replace } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { openPlans } from '@/state/shared/plans/openPlans';
import { usePremiumIntro } from '@/state/shared/plans/usePremiumIntro';
import { FINANCE_SCORE_PATH, PREMIUM_SETUP_PATH } from '@/state/shared/premium/paths';
import { isProfileComplete, usePremiumToolSelect } from '@/state/shared/premium/selectors';
import { useMatch } from '@/ui/Routes';
import { LoadablePage } from '@/ui/page/LoadablePage';
import { faqSection, ToolIntro } from '@/ui/page/ToolIntro';
import type { IntroSection } from '@/ui/page/ToolIntro';
import { openFaq } from '../../faq';
import { useBack } from '../navigation';
import { education as texts } from '../texts';

/**
 * Each tool needs the same five texts, while the optional parts cover what differs between the
 * screens.
 */
type Props = {
  tool: { title: string; subTitle: string; time: string; what: string; why: string };
  picture: ImageSourcePropType;
  /**
   * Shown after the two standard sections, in the order given.
   */
  moreSections?: IntroSection[];
  /** Names the page in the upgrade event. */
  place: string;
  /** Where a Premium subscriber goes on. */
  next?: string;
  buttonTestID?: string;
};

const ToolEducation = ({ tool, picture, moreSections = [], place, next = PREMIUM_SETUP_PATH, buttonTestID }: Props) => {
  const dispatch = useAppDispatch();
  const back = useBack();
  // The type in the route is passed on to the check, so the page must be rendered within a matched
  // route.
  const { hasPremium, load } = usePremiumIntro(useMatch().params.type);
  const start = () => dispatch(replace(next));
  // Here replace is handed over as a function, so that openPlans can do the navigation the same
  // way start does; start calls it directly.
  const upgrade = () => dispatch(openPlans('RENT_TRACKING', 'UPGRADE', 'PREM', place, replace));
  // The button's text and its action both depend on hasPremium and have to change together, or the
  // button would promise one thing and do another.
  return (
    <LoadablePage {...load} header={{ whiteHeader: true, withHelp: false, onCloseBtnPress: back }}>
      <ToolIntro
        title={tool.title}
        subTitle={tool.subTitle}
        time={tool.time}
        agencies={['Equifax']}
        sections={[
          { title: texts.whatIsIt, text: tool.what },
          { title: texts.whyItsUseful, text: tool.why },
          ...moreSections,
        ]}
        picture={picture}
        button={{
          text: hasPremium ? texts.getStarted : texts.upgradeToPremium,
          onPress: hasPremium ? start : upgrade,
          testID: buttonTestID,
        }}
        onClose={back}
      />
    </LoadablePage>
  );
};

/**
 * Gives no next, so a subscriber goes to the premium setup. The steps are passed as items, unlike
 * the standard sections, which have a text.
 */
export const EduCredit = () => {
  const dispatch = useAppDispatch();
  return (
    <ToolEducation
      tool={texts.credit}
      picture={creditPicture}
      moreSections={[
        { title: texts.credit.justConfirmYour, items: texts.credit.steps },
        faqSection(texts.credit.more, () => dispatch(openFaq('FAQ_CREDIT_REPORT'))),
      ]}
      place="credit_profile_education"
    />
  );
};

/**
 * The only one of the three screens that chooses next itself. A subscriber with a complete profile
 * goes straight to the score, and one with an incomplete profile goes through the setup first.
 * Without Premium the value has no effect, because the button then opens the plans.
 */
export const EduFinance = () => {
  const dispatch = useAppDispatch();
  const { dovrelStatus } = usePremiumToolSelect();
  return (
    <ToolEducation
      tool={texts.finance}
      picture={financePicture}
      moreSections={[faqSection(texts.finance.more, () => dispatch(openFaq('FAQ_FINANCE_SCORE')))]}
      place="fhi_education"
      next={isProfileComplete(dovrelStatus) ? FINANCE_SCORE_PATH : PREMIUM_SETUP_PATH}
      buttonTestID="get-started-btn"
    />
  );
};

/**
 * Needs no dispatch of its own, as it has no FAQ section; it relies on the defaults for the
 * sections and for next.
 */
export const EduScoreSimulator = () => (
  <ToolEducation tool={texts.simulator} picture={simulatorPicture} place="score_sim_education" />
);
