/*
 * Shows the credit report in four tabs and opens on the one given in the path. `CreditHistory`
 * reads that parameter and keeps the dialog that explains what a credit report is. `Report` loads
 * the data once for all tabs, keeps the selected one, and hands each tab its own part of the
 * report from the store.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { DOVREL_PREM_EVENTS as events } from '@/core/events/premium';
import { push } from '@/core/navigation/actions';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch } from '@/core/store';
import { getDpDashboardData } from '@/state/shared/premium/actions';
import { DOVREL_PREMIUM_DASHBOARD } from '@/state/shared/premium/constants';
import { usePremiumToolSelect } from '@/state/shared/premium/selectors';
import { useMatch } from '@/ui/Routes';
import { Tabs } from '@/ui/Tabs';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { Loadable } from '@/ui/loading/Loadable';
import { Skeleton } from '@/ui/loading/Skeleton';
import { useTheme } from '@/ui/theme';
import { DovrelPremiumDialog } from '../parts/DovrelPremiumDialog';
import { Account } from '../report/Account';
import { History } from '../report/History';
import { Personal } from '../report/Personal';
import { ReportPage } from '../report/ReportPage';
import { Search } from '../report/Search';
import { common, report as texts } from '../report/texts';

/**
 * These keys are also used as positions in `tabs`, as `select` looks an entry up by its key.
 */
const { HISTORY, PERSONAL, ACCOUNT, SEARCH } = DOVREL_PREMIUM_DASHBOARD;

/** In the order of their keys. */
const tabs = [
  { key: HISTORY, title: texts.tabs.history, icon: 'nav-history', event: events.DOVREL_PREM_HISTORY_TAP },
  { key: PERSONAL, title: texts.tabs.personal, icon: 'nav-personal', event: events.DOVREL_PREM_PERSONAL_TAP },
  { key: ACCOUNT, title: texts.tabs.accounts, icon: 'nav-card', event: events.DOVREL_PREM_ACCOUNTS_TAP },
  { key: SEARCH, title: texts.tabs.searches, icon: 'search', event: events.DOVREL_PREM_SEARCHES_TAP },
] as const;

const styles = StyleSheet.create({ panel: { flexGrow: 1, gap: 16 } });

const Report = ({ firstTab }: { firstTab: number }) => {
  const page = useLoad(getDpDashboardData);
  // Has no value until the report is known, hence the optional access and the empty list for
  // accounts below. Once it is there, `isKnown` tells `Loadable` so.
  const report = usePremiumToolSelect().aboutDovrelPremium;
  // `useState` takes `firstTab` only on the first render. A later change of the path takes effect
  // through the `key` that `CreditHistory` sets on this component.
  const [tab, setTab] = useState(firstTab);
  // Key 2 logs `tabs[2].event`, so moving an entry without its key would log another tab's event.
  // The tab shown at first is not logged, as it does not pass through here.
  const select = (key: number) => {
    // Not awaited, so the tab changes without waiting for the event to be logged.
    void Analytics.logEvent(tabs[key].event);
    setTab(key);
  };
  return (
    <Tabs variant="buttons" label={texts.title} tabs={tabs} selected={tab} onSelect={select} panelStyle={styles.panel}>
      <Loadable {...page} isKnown={Boolean(report)} waiting={<Skeleton shape="cards" count={3} />}>
        {tab === HISTORY && <History data={report?.creditScore} />}
        {tab === PERSONAL && <Personal data={report?.personal} />}
        {tab === ACCOUNT && <Account groups={report?.accounts ?? []} />}
        {tab === SEARCH && <Search data={report?.searches} />}
      </Loadable>
    </Tabs>
  );
};

export default function CreditHistory() {
  const dispatch = useAppDispatch();
  const theme = useTheme();
  // Arrives as text. It is turned into a number below because the tabs are compared with `===`:
  // '2' would match none of the numeric keys, while 2 does.
  const { currentTab } = useMatch().params;
  const [isExplaining, setExplaining] = useState(false);
  const info = (
    <TouchableIcon
      icon="info"
      size={20}
      ph={8}
      pv={8}
      iconColor={theme.primary}
      label={texts.whatIsMyCredit}
      onPress={() => setExplaining(true)}
    />
  );
  // A new `currentTab` changes the key, which mounts `Report` afresh on that tab.
  return (
    <ReportPage title={texts.title} afterTitle={info}>
      <Report key={currentTab} firstTab={Number(currentTab)} />
      <DovrelPremiumDialog
        isVisible={isExplaining}
        title={texts.whatIsMyCredit}
        content={texts.usedByLenders}
        linkText={texts.learnMore}
        linkTestID="link-btn"
        onLinkTextClick={() => dispatch(push('/dovrel-prem/cc-details/tutorial'))}
        buttons={[{ text: common.gotIt, onPress: () => setExplaining(false) }]}
      />
    </ReportPage>
  );
}
