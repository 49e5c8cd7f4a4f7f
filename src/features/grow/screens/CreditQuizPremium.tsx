/*
 * Shows the Premium offer to those who do not have it, and sends those who do to the Grow tab. The
 * subscription detail and the plan list are loaded together, and both the body and the footer
 * buttons depend on the joined result. The price block reads the plan from the store and keeps the
 * chosen duration to itself, so the switch changes what is shown but not where the upgrade button
 * leads.
 */
import { useState } from 'react';
import { Image, View } from 'react-native';
import brand from '@/assets/pictures/partner/dovrel-grow-black.png';
import { joinLoads, useLoad } from '@/core/api/useLoad';
import { pounds } from '@/core/formatters';
import { goBack, push, replace } from '@/core/navigation/actions';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { agenciesOf, AgencyLogos } from '@/features/plans/shared/AgencyLogos';
import { DurationSwitch } from '@/features/plans/shared/DurationSwitch';
import { priceOf, yearlySaving } from '@/state/shared/plans/prices';
import { getSubscriptionDetail, getSubscriptionListApi } from '@/state/shared/plans/actions';
import { logUpgradeTap } from '@/state/shared/plans/openPlans';
import { billPath } from '@/state/shared/plans/paths';
import { isPremium } from '@/state/shared/plans/selectors';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { Redirect } from '@/ui/Routes';
import { Caption, P, PrimaryText, PrimaryTitle } from '@/ui/Text';
import { StepHeader } from '@/ui/headers/StepHeader';
import { Loadable } from '@/ui/loading/Loadable';
import { Page } from '@/ui/page/Page';
import { PageFooter } from '@/ui/page/PageFooter';
import { createStyles } from '@/ui/theme';
import { pageTitles, upsell as texts } from '../texts';

const useStyles = createStyles((theme) => ({
  content: { alignItems: 'center', gap: 24, paddingBottom: 24 },
  group: { alignItems: 'center', gap: 8, maxWidth: 440 },
  brand: { width: 130, height: 30 },
  title: { textTransform: 'uppercase', letterSpacing: 2 },
  rule: { width: 64, height: 1, backgroundColor: theme.greyMedium },
  price: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 10 },
  amount: { fontSize: 52, lineHeight: 62 },
  badge: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 12, backgroundColor: theme.success },
  badgeText: { color: theme.primaryHeader },
  buttons: { flex: 1 },
}));

/** Renders nothing unless Premium has both its prices. */
const Price = () => {
  const styles = useStyles();
  const [isYearly, setYearly] = useState(false);
  // With no such code in the list, find gives undefined, which is handed to priceOf as it is. The
  // billing path below names the same code, so the two have to change together.
  const product = useAppSelector((state) => state.rentTrackV3.rtSubscriptionList.find(({ code }) => code === 'PREM'));
  // Both prices are looked up whichever is shown, because the yearly view also needs the monthly
  // one to work out the saving.
  const [month, year] = [priceOf(product, 'MONTHLY'), priceOf(product, 'ANUALLY')];
  // Stands after the hooks, which must run in the same order on each render. One missing price
  // hides the switch as well, so it cannot lead to a duration without an amount.
  if (!month || !year) return null;
  // With a yearly price of 60, the yearly view shows 60 as the amount and 60 / 12 = 5 as the
  // monthly equivalent.
  return (
    <View style={styles.group}>
      <DurationSwitch isYearly={isYearly} onChange={setYearly} />
      <View style={styles.price}>
        <PrimaryTitle style={styles.amount}>{pounds((isYearly ? year : month).price)}</PrimaryTitle>
        {isYearly && (
          <View>
            <View style={styles.badge}>
              <Caption style={styles.badgeText}>{texts.save(yearlySaving(month.price, year.price))}</Caption>
            </View>
            <P small>{texts.year}</P>
          </View>
        )}
      </View>
      <P small align="center">
        {isYearly ? texts.equivalent(pounds(Number(year.price) / 12)) : texts.pricePerMonth}
      </P>
    </View>
  );
};

/** The offer of Premium at the end of the quiz. */
export default function CreditQuizPremium() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const page = joinLoads(useLoad(getSubscriptionDetail, true), useLoad(getSubscriptionListApi, 'NORMAL'));
  const hasPremium = useAppSelector(isPremium);
  // Does not wait for the loads: when the store already says Premium the redirect comes at once,
  // and when a load brings the news the next render leaves.
  if (hasPremium) return <Redirect to={GROW_TAB} />;

  const upgrade = () => {
    logUpgradeTap('completed_quiz_upgrade');
    // Replacing takes the offer out of the history, so Back from the billing page does not return
    // to it. The learn more page is pushed, so Back from there does.
    dispatch(replace(billPath('RENT_TRACKING', 'UPGRADE', 'PREM', 'GROW_SUB_SCREEN')));
  };
  // The footer lies outside Loadable and needs its own check, or its buttons would show during
  // loading and beside an error.
  return (
    <>
      <StepHeader whiteHeader withHelp={false} onCloseBtnPress={() => dispatch(goBack(1, GROW_TAB))} />
      <Page scrollable whiteBackground>
        <Loadable {...page}>
          <View style={styles.content}>
            <View style={styles.group}>
              <Image source={brand} aria-label={pageTitles.brand} style={styles.brand} />
              <Heading level={1} bold style={styles.title}>
                {texts.premium}
              </Heading>
              <View style={styles.rule} />
            </View>
            <Price />
            <View style={styles.group}>
              <Heading level={2} as={PrimaryText} bold align="center" black>
                {texts.yourCreditEducation}
              </Heading>
              <P small align="center">
                {texts.understandMore}
              </P>
            </View>
            <View style={styles.group}>
              <Caption>{texts.reportingTo}</Caption>
              <AgencyLogos {...agenciesOf('PREM')} />
            </View>
          </View>
        </Loadable>
      </Page>
      {!page.isLoading && !page.error && (
        <PageFooter>
          <View style={styles.buttons}>
            <Button text={texts.upgradeToPremium} fontSize={18} testID="update-premium-btn" onPress={upgrade} />
            <Button
              text={CTA.learnMore}
              type="tertiary"
              height="small"
              fontSize={16}
              testID="learn-more-btn"
              onPress={() => dispatch(push('/services/common-service/_dovrelpremium'))}
            />
          </View>
        </PageFooter>
      )}
    </>
  );
}
