/*
 * Shows the finance score, or the reason why there is none yet. Two loads run one after the other:
 * first the bank connections, then, only if a bank is connected, the score itself. Each step reads
 * its result from the store and picks a view from it, with a spinner or failure on the dark panel
 * in the meantime. The header stands outside this chain, so the page can be closed in every state.
 */
import type { ComponentProps } from 'react';
import { StatusBar, View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { backTo } from '@/core/navigation/actions';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch } from '@/core/store';
import { constants } from '@/core/theme';
import { getConnections } from '@/state/shared/banks/connections';
import { getFhiDataAPI } from '@/state/shared/premium/actions';
import { FINANCE_API_CONST } from '@/state/shared/premium/constants';
import { usePremiumReportSelect } from '@/state/shared/premium/selectors';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { BicycletteBold } from '@/ui/Text';
import { CloseIcon } from '@/ui/TouchableIcon';
import { Loadable } from '@/ui/loading/Loadable';
import { Page } from '@/ui/page/Page';
import { createStyles, useTheme } from '@/ui/theme';
import { CompleteDetail } from '../finance/CompleteDetail';
import { DarkPanel } from '../finance/DarkPanel';
import { BankDisconnect, InProgress, NoScoreView } from '../finance/emptyViews';
import { finance as texts } from '../texts';

const useStyles = createStyles((theme) => ({
  screen: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: constants.statusbarHeight,
    // As wide as the close button, which centres the logo.
    paddingLeft: 56,
    backgroundColor: theme.darkBlue,
  },
  logo: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  title: { flexShrink: 1, color: theme.white },
}));

const Header = () => {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  return (
    <View style={styles.header}>
      <StatusBar barStyle="light-content" />
      <View style={styles.logo}>
        <FontIcon name="dg-finance" size={22} color={theme.periwinkle} />
        <Heading level={1} as={BicycletteBold} style={styles.title}>
          {texts.title}
        </Heading>
      </View>
      <CloseIcon testID="x-close-btn" iconColor={theme.white} onPress={() => dispatch(backTo(GROW_TAB))} />
    </View>
  );
};

/** A load's spinner or failure, on the dark panel. */
const Pending = (load: Omit<ComponentProps<typeof Loadable>, 'children'>) => (
  <DarkPanel isFull>
    <Loadable {...load}>{null}</Loadable>
  </DarkPanel>
);

/**
 * A component of its own because its load must not start until Content has found a connected bank,
 * and a hook can't be called conditionally.
 */
const FinanceScore = () => {
  const polling = useLoad(getFhiDataAPI);
  const { fhiData } = usePremiumReportSelect();
  // An error wins even when the store still holds an earlier fhiData. A load that is merely
  // running doesn't hide data that is already there, so a known status stays on screen instead of
  // a spinner.
  if (polling.error || !fhiData) return <Pending {...polling} />;
  if (fhiData.status === FINANCE_API_CONST.SUCCESS) return <CompleteDetail {...fhiData} />;
  // A status other than SUCCESS and NO_SCORE counts as in progress, so a new status would show
  // InProgress until it gets a branch here.
  return fhiData.status === FINANCE_API_CONST.NO_SCORE ? <NoScoreView /> : <InProgress />;
};

const Content = () => {
  const banks = useLoad(getConnections);
  const { notConnectBank } = usePremiumReportSelect();
  // This check must come before notConnectBank: until the connections have loaded, that value
  // can't tell a user without banks from one whose banks aren't known yet.
  if (banks.isLoading || banks.error) return <Pending {...banks} />;
  return notConnectBank ? <BankDisconnect /> : <FinanceScore />;
};

/**
 * The page drops its horizontal padding, which lets the dark panel reach both edges.
 */
export default function FinanceDashBoard() {
  return (
    <View style={useStyles().screen}>
      <Header />
      <Page scrollable withPH={false}>
        <Content />
      </Page>
    </View>
  );
}
