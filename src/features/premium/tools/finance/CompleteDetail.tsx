/*
 * Shows a finance score that has arrived: a dark panel with the dial, the weekly change and the
 * age of the data, then a light sheet with the insights. `CompleteDetail` takes the whole record
 * and splits it, giving the numbers to the panel and the flags to `Insights`, where `groupFlags`
 * sorts them into two cards. Nothing is loaded here. The button logs an event and opens the page
 * about the finance data.
 */
import { View } from 'react-native';
import { DOVREL_PREM_EVENTS } from '@/core/events/premium';
import { push } from '@/core/navigation/actions';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch } from '@/core/store';
import { constants } from '@/core/theme';
import { calculateFinanceGrade } from '@/state/shared/premium/grades';
import type { FinanceScoreData } from '@/state/types/premiumRecords';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { Caption, LinkText, P, PrimaryText, Subtitle } from '@/ui/Text';
import { ButtonAnim } from '@/ui/dial/ButtonAnim';
import { Dial } from '@/ui/dial/Dial';
import { createStyles, useTheme } from '@/ui/theme';
import { InfoCard } from '../../parts/InfoCard';
import { DataProvidedBy } from '../DataProvidedBy';
import { FINANCE_ABOUT_PATH, FINANCE_TUTORIAL_PATH } from '../navigation';
import { finance as texts } from '../texts';
import { DarkPanel } from './DarkPanel';
import { groupFlags } from './flags';

/**
 * The sheet's negative margin pulls it 24 over the dark panel, so that the panel's colour shows
 * behind the rounded corners. The panel has 48 of bottom padding, which leaves 24 clear above the
 * sheet.
 */
const useStyles = createStyles((theme) => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderRadius: 20,
    backgroundColor: theme.white015,
  },
  white: { flexShrink: 1, color: theme.white },
  soft: { color: theme.white08 },
  sheet: {
    flexGrow: 1,
    gap: 32,
    marginTop: -24,
    paddingTop: 12,
    paddingBottom: 32,
    paddingHorizontal: constants.safeArea,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: theme.whiteCream,
  },
  grab: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    marginBottom: 4,
    borderRadius: 2,
    backgroundColor: theme.greyMedium,
  },
  section: { gap: 12 },
}));

/**
 * Zero falls through to the last case, so no change gets a text of its own.
 */
const changeOf = (difference: number) => {
  if (difference > 0) return { icon: 'arrow_up', color: 'green', text: texts.up(difference) } as const;
  // The sign is dropped because the arrow and the wording already say which way: -2 calls
  // `texts.down(2)`.
  if (difference < 0) return { icon: 'arrow_down', color: 'warmPink2', text: texts.down(-difference) } as const;
  return { icon: 'arrow-right', color: 'white', text: texts.noChange } as const;
};

/**
 * `as const` in `changeOf` keeps the colour names literal, so `theme[color]` is checked against
 * the theme's own keys.
 */
const WeeklyChange = ({ difference }: { difference: number }) => {
  const styles = useStyles();
  const theme = useTheme();
  const { icon, color, text } = changeOf(difference);
  return (
    <View style={styles.pill}>
      <FontIcon name={icon} size={14} color={theme[color]} />
      <P small style={styles.white}>
        <P small bold style={styles.white}>
          {text}
        </P>
        {texts.sinceLastWeek}
      </P>
    </View>
  );
};

/**
 * Expects whole days: 0 reads as today, and any other number goes to `daysAgo`, 1 included.
 */
const Updated = ({ days }: { days: number }) => {
  const styles = useStyles();
  return (
    <Caption style={styles.soft}>
      {texts.updated}{' '}
      <Caption bold style={styles.soft}>
        {days === 0 ? texts.today : texts.daysAgo(days)}
      </Caption>
    </Caption>
  );
};

/**
 * Both cards are drawn whatever the flags hold, and only the first starts open. The sheet lies
 * outside the dark panel, so it doesn't get the panel's blue theme.
 */
const Insights = ({ flags }: Pick<FinanceScoreData, 'flags'>) => {
  const styles = useStyles();
  const { doingRight, toWatch } = groupFlags(flags);
  return (
    <View style={styles.sheet}>
      <View style={styles.section}>
        <View style={styles.grab} />
        <Heading level={2} as={Subtitle} bold>
          {texts.yourFinancialInsights}
        </Heading>
        <InfoCard isInitiallyOpen title={texts.whatYouAreDoingRight} tone="good" contentList={doingRight} />
        <InfoCard title={texts.whatToWatch} tone="watch" contentList={toWatch} />
      </View>
      <View style={styles.section}>
        <Heading level={2} as={PrimaryText} bold black>
          {texts.aboutYourFinancial}
        </Heading>
        <P small>{texts.basedOnYourTransaction}</P>
        <LinkText small bold href={FINANCE_TUTORIAL_PATH}>
          {texts.learnMoreAbout}
        </LinkText>
      </View>
      <DataProvidedBy />
    </View>
  );
};

export const CompleteDetail = ({ score, difference, previouslyFetchedSince, flags }: FinanceScoreData) => {
  const dispatch = useAppDispatch();
  const openAccounts = () => {
    // `void` marks the event as not waited for, so the navigation doesn't depend on the logging.
    void Analytics.logEvent(DOVREL_PREM_EVENTS.DOVREL_PREM_FHI_REPORT_TAP);
    dispatch(push(FINANCE_ABOUT_PATH));
  };
  // The `typeof` checks let 0 through, where a plain truth test would drop it: a difference of 0
  // still shows "no change", and 0 days still shows today. A missing value leaves out its line.
  // The grade is read with `?.`, so a score without one still gets its dial.
  return (
    <>
      <DarkPanel>
        <Dial kind="finance" score={score} caption={texts.outOf9} grade={calculateFinanceGrade(score)?.title} />
        {typeof difference === 'number' && <WeeklyChange difference={difference} />}
        <ButtonAnim text={texts.viewYourConnected} testID="learn-btn" onPress={openAccounts} />
        {typeof previouslyFetchedSince === 'number' && <Updated days={previouslyFetchedSince} />}
      </DarkPanel>
      <Insights flags={flags} />
    </>
  );
};
