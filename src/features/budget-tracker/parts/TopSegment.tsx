import { Image, View } from 'react-native';
import insightsReady from '@/assets/pictures/budget/insights-ready.png';
import { bankAccountStatus } from '@/core/domain/statuses';
import { budgetTrackerLogs } from '@/core/events/budgetTracker';
import { push } from '@/core/navigation/actions';
import { makeQuery } from '@/core/navigation/query';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { BANK_LIST_PATH, bankPagePath } from '@/features/banks/shared/paths';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { InfoIcon } from '@/ui/InfoIcon';
import { BicycletteBold, P, Subtitle } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { monthAndYear, monthName, thisMonth, thisMonthKey } from '../months';
import { ENTRY_PATH, SELECT_TIME_PATH, STORIES_PATH } from '../paths';
import { bankTexts, texts } from '../texts';
import { IconLink } from './pieces';
import { useRowStyles } from './styles';
import { useDashboardDate } from './useDashboardDate';

const useStyles = createStyles((theme) => ({
  top: { gap: 12 },
  banner: { padding: 16, borderRadius: 8, backgroundColor: theme.primaryDark },
  bannerText: { color: theme.white, fontSize: 18, lineHeight: 23 },
  show: { width: 'auto', alignSelf: 'flex-start', minWidth: 110, marginBottom: 0 },
  picture: { width: 96, height: 96 },
  rewatch: { alignSelf: 'flex-start', maxWidth: '100%' },
  warning: { alignItems: 'center', gap: 4, padding: 12, borderRadius: 8, backgroundColor: theme.errorText },
  warningText: { color: theme.white },
}));

const InsightsBanner = () => {
  const styles = useStyles();
  const rows = useRowStyles();
  const dispatch = useAppDispatch();
  const { isNarrow, hasLargeText } = useWindowFit();
  const isSeen = useAppSelector((state) => state.budgetTracker.lastVisitedDate === thisMonthKey());
  if (isSeen)
    return (
      <IconLink icon="icon-play" label={texts.rewatchMonthlySpending} href={STORIES_PATH} style={styles.rewatch} />
    );
  return (
    <View style={[rows.row, styles.banner]}>
      <View style={rows.fill}>
        <BicycletteBold style={styles.bannerText}>{texts.yourMonthlySpendingInsightsAreReady}</BicycletteBold>
        <Button
          text={texts.showMe}
          height="small"
          fontSize={15}
          onPress={() => dispatch(push(STORIES_PATH))}
          style={styles.show}
        />
      </View>
      {!isNarrow && !hasLargeText && <Image source={insightsReady} alt="" style={styles.picture} />}
    </View>
  );
};

const WarningMessageView = () => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const expired = useAppSelector((state) => state.plaidConnections.data).filter(
    ({ status }) => status === bankAccountStatus.EXPIRED,
  );
  if (!expired.length) return null;
  const isSingle = expired.length === 1;
  const { title, button } = isSingle ? bankTexts.messageSingle : bankTexts.messageMultiple;
  const target = isSingle
    ? bankPagePath(expired[0].id, { successUrl: GROW_TAB, from: GROW_TAB })
    : BANK_LIST_PATH + makeQuery({ from: GROW_TAB });
  return (
    <View style={styles.warning}>
      <P small align="center" style={styles.warningText}>
        {isSingle ? title : `${expired.length}${title}`}
      </P>
      <Button type="errorTertiary" height="small" text={button} onPress={() => dispatch(push(target))} />
    </View>
  );
};

/** What stands above both segments of the dashboard. */
export const TopSegment = () => {
  const styles = useStyles();
  const rows = useRowStyles();
  const dispatch = useAppDispatch();
  const date = useDashboardDate();
  return (
    <View style={styles.top}>
      <InfoIcon label={texts.about} iconSize={18} onPress={() => dispatch(push(ENTRY_PATH))}>
        <Heading level={1} bold style={rows.name}>
          {texts.budgetTracker}
        </Heading>
      </InfoIcon>
      <InsightsBanner />
      <WarningMessageView />
      <View style={rows.ends}>
        <Heading
          level={2}
          as={Subtitle}
          bold
          aria-label={date.year === thisMonth().year ? undefined : monthAndYear(date)}
        >
          {monthName(date)}
        </Heading>
        <IconLink
          icon="calendar_budget"
          label={texts.changePeriod}
          href={SELECT_TIME_PATH}
          onPress={budgetTrackerLogs.changeBudgetDateEvent}
        />
      </View>
    </View>
  );
};
