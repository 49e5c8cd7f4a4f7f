/*
 * Shows the user's credit insights in groups, with a summary above them and the subscription card
 * below. `getInsightsAPI` is run for its loading state, and the insights are read from the store
 * and split by `groupInsights` into a letter and its rows. Pressing a row puts it in `shown`, the
 * one piece of local state, which both opens the dialog and supplies its text. From there a link
 * can lead to the matching tab of the report.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { SubscriptionCard } from '@/features/plans/shared/SubscriptionCard';
import { getSubscriptionDetail } from '@/state/shared/plans/actions';
import { currentPlan } from '@/state/shared/plans/selectors';
import { getDpDashboardData, getInsightsAPI } from '@/state/shared/premium/actions';
import { creditReportPath } from '@/state/shared/premium/paths';
import { usePremiumReportSelect } from '@/state/shared/premium/selectors';
import { Entrance } from '@/ui/lists/Entrance';
import { Loadable } from '@/ui/loading/Loadable';
import { Skeleton } from '@/ui/loading/Skeleton';
import { DovrelPremiumDialog } from '../parts/DovrelPremiumDialog';
import { InfoCard } from '../parts/InfoCard';
import { InsightSummary, letterTones } from '../report/InsightSummary';
import { ReportPage } from '../report/ReportPage';
import { groupInsights, tabsByLink } from '../report/insights';
import type { InsightRow } from '../report/insights';
import { common, dashboard as texts } from '../report/texts';

const styles = StyleSheet.create({ plan: { marginTop: 8 } });

export default function CreditDashBoard() {
  const dispatch = useAppDispatch();
  // So that an insight's link opens on a filled report.
  useLoad(getDpDashboardData);
  // The only load whose state reaches `Loadable`. The other two ignore their results, so neither
  // can hold back the insights or put an error in their place.
  const page = useLoad(getInsightsAPI);
  // The plan is unknown after a reload.
  useLoad(getSubscriptionDetail, false, true);
  // Any value other than 'STD' shows both the Equifax and the TransUnion part of the card.
  const plan = useAppSelector(currentPlan);
  const groups = groupInsights(usePremiumReportSelect().insights);
  // Undefined means that the dialog is closed.
  const [shown, setShown] = useState<InsightRow>();
  // Doubles as the button's text and as the key into `tabsByLink`, so the wording of a link and
  // the keys of that map must match exactly. Without a link the handler does nothing.
  const link = shown?.buttonTitle;

  return (
    <ReportPage title={texts.title}>
      <Loadable {...page} isKnown={groups.length > 0} waiting={<Skeleton shape="cards" count={3} />}>
        <InsightSummary groups={groups} />
        {groups.map(({ letter, rows }, index) => (
          <Entrance key={letter} order={index}>
            <InfoCard
              {...texts.groups[letter]}
              tone={letterTones[letter]}
              contentList={rows}
              isInitiallyOpen={index === 0}
              onPress={setShown}
            />
          </Entrance>
        ))}
        <SubscriptionCard
          subscriptionName={plan}
          showEquifax={plan !== 'STD'}
          showTransUnion={plan !== 'STD'}
          style={styles.plan}
        />
      </Loadable>
      <DovrelPremiumDialog
        isVisible={Boolean(shown)}
        title={shown?.title ?? ''}
        content={shown?.description}
        buttonTitle={link}
        onLinkTextClick={() => link && dispatch(push(creditReportPath(tabsByLink[link])))}
        buttons={[{ text: common.gotIt, onPress: () => setShown(undefined) }]}
      />
    </ReportPage>
  );
}
