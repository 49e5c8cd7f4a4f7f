import { useLoad } from '@/core/api/useLoad';
import { sites } from '@/core/config';
import { goBack, replace } from '@/core/navigation/actions';
import { decode } from '@/core/navigation/match';
import { openURL } from '@/core/navigation/openUrl';
import { makeQuery } from '@/core/navigation/query';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { ensurePlan } from '@/state/shared/plans/actions';
import { openPlans } from '@/state/shared/plans/openPlans';
import { isPremium } from '@/state/shared/plans/selectors';
import { useMatch } from '@/ui/Routes';
import { ProductPage } from '../parts/ProductPage';
import { productPage as texts } from '../texts';

const PILLAR_PRODUCT = 'pillarCardBuild';
const PILLAR_UTM_SOURCE = 'dovrel';
const PILLAR_UTM_MEDIUM = 'partners';
const PILLAR_UTM_CAMPAIGN = 'partners-dovrel_app-';

const onboardingLink = (userId: string) =>
  `${sites.pillar}/onboard${makeQuery({
    product: PILLAR_PRODUCT,
    utm_source: PILLAR_UTM_SOURCE,
    utm_medium: PILLAR_UTM_MEDIUM,
    utm_campaign: PILLAR_UTM_CAMPAIGN + userId,
    ulid: userId,
  })}`;

/** The product page of the Grow tier's partner, whose card comes with Premium. */
export default function PillarEdu() {
  const dispatch = useAppDispatch();
  const offerIdentifier = decode(useMatch().params.offerIdentifier);
  const plan = useLoad(ensurePlan, true);
  const hasPremium = useAppSelector(isPremium);
  const userId = useAppSelector((state) => state.auth.user.id);
  const upgrade = () => dispatch(openPlans('RENT_TRACKING', 'UPGRADE', 'PREM', 'pillar_education', replace));

  return (
    <ProductPage
      key={offerIdentifier}
      offerIdentifier={offerIdentifier}
      isGrow
      load={plan}
      onBack={() => dispatch(goBack(1, GROW_TAB))}
      button={({ cta }, logVisit) => {
        if (!hasPremium) return { text: texts.upgradeToPremium, onPress: upgrade };
        const visit = () => {
          logVisit();
          openURL(onboardingLink(userId));
        };
        return { text: cta || CTA.continue, onPress: visit };
      }}
    />
  );
}
