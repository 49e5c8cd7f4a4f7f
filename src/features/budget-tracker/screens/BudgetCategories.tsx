/*
 * Shows last month's spending by category on a dark page, split into a top list and the rest, and
 * sends the user on to the dashboard or to a budget. Opening the page records the current month as
 * visited and starts the load; the lists themselves are then read from the store. Both ways out
 * replace this page with the dashboard, so going back does not return here.
 */
import { Image, StatusBar, View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { budgetTrackerLogs } from '@/core/events/budgetTracker';
import { formatValue } from '@/core/formatters';
import { push, replace } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { constants } from '@/core/theme';
import { useOnMount } from '@/core/useOnMount';
import { updateDashboardIndex } from '@/state/budgetTracker';
import type { CategoryAmount } from '@/state/budgetTracker';
import { Heading } from '@/ui/Heading';
import { P, PrimaryText } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { Entrance } from '@/ui/lists/Entrance';
import { Loadable, LoadFailure } from '@/ui/loading/Loadable';
import { Page } from '@/ui/page/Page';
import { useBottomBleed } from '@/ui/page/bottomInset';
import { createStyles } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { requestTopCategory, setLastVisitedDate } from '../actions';
import { asCategory } from '../constants';
import { labelOf } from '../figures';
import { thisMonthKey } from '../months';
import { categoryPictures } from '../parts/categoryPictures';
import { logCategory } from '../parts/logCategory';
import { useRowStyles } from '../parts/styles';
import { DASHBOARD_PATH, setBudgetPath } from '../paths';
import { texts } from '../texts';

const useStyles = createStyles((theme) => ({
  page: {
    flexGrow: 1,
    gap: 12,
    padding: constants.safeArea,
    paddingTop: constants.statusbarHeight + 20,
    backgroundColor: theme.primaryDark,
  },
  light: { color: theme.white },
  link: { textDecorationLine: 'underline' },
  section: { marginTop: 12, color: theme.white },
  card: { padding: 16, borderRadius: 8, backgroundColor: theme.white },
  action: { marginTop: 8, color: theme.primaryText },
  picture: { width: 84, height: 84 },
}));

/**
 * One tappable row for a category. The whole row is a single touch target, so its label joins the
 * name, the amount and the action into one phrase for a screen reader.
 */
const CategoryCard = ({ category, amount }: CategoryAmount) => {
  const styles = useStyles();
  const rows = useRowStyles();
  // With large text the picture is left out, which gives its 84 points of width to the words.
  const { hasLargeText } = useWindowFit();
  const dispatch = useAppDispatch();
  // Built once so that the spoken label and the visible line cannot drift apart.
  const spent = `${formatValue(amount)} ${texts.lastMonth}`;
  const open = () => {
    logCategory('categorySetBudget', category);
    // The order matters. With a stack of [home, categories], replace gives [home, dashboard] and
    // push then gives [home, dashboard, set budget], so back from the budget form lands on the
    // dashboard. Pushing first would make replace swap out the form instead.
    dispatch(replace(DASHBOARD_PATH));
    dispatch(push(setBudgetPath(category)));
  };
  return (
    <Touchable
      label={`${labelOf(category)}, ${spent}. ${texts.setBudget}`}
      onPress={open}
      style={[rows.row, styles.card]}
    >
      <View style={rows.fill}>
        <PrimaryText bold style={rows.name}>
          {labelOf(category)}
        </PrimaryText>
        <P small>{spent}</P>
        <P style={[styles.link, styles.action]}>{texts.setBudget}</P>
      </View>
      {!hasLargeText && <Image source={categoryPictures[asCategory(category)]} alt="" style={styles.picture} />}
    </Touchable>
  );
};

/**
 * A titled list that disappears, heading included, when it has no entries. The category serves as
 * the React key, so it must be unique within one list, and the index staggers the entrance of the
 * cards.
 */
const Section = ({ title, entries }: { title: string; entries: CategoryAmount[] }) => {
  const styles = useStyles();
  if (!entries.length) return null;
  return (
    <>
      <Heading level={2} as={P} style={styles.section}>
        {title}
      </Heading>
      {entries.map((entry, index) => (
        <Entrance key={entry.category} order={index}>
          <CategoryCard {...entry} />
        </Entrance>
      ))}
    </>
  );
};

/** Last month's categories, each with the way to a budget. Only links lead here. */
export default function BudgetCategories() {
  const styles = useStyles();
  const rows = useRowStyles();
  const dispatch = useAppDispatch();
  const load = useLoad(requestTopCategory);
  // Marks the month as visited on mount, whether or not the categories load. The void operator
  // discards the result of the dispatch, so the mount callback returns nothing.
  useOnMount(() => void dispatch(setLastVisitedDate(thisMonthKey())));
  // Both lists come from the store, while load supplies only the progress and error state. An
  // error is drawn inside a white card, because the page behind it is dark.
  const top = useAppSelector((state) => state.budgetTracker.topCategories);
  const other = useAppSelector((state) => state.budgetTracker.otherCategories);
  const skip = () => {
    budgetTrackerLogs.skipCategories();
    // Index 0 is the insights tab. It is set before the navigation so that the dashboard already
    // finds it on its first render and does not open on the tab used last.
    dispatch(updateDashboardIndex(0));
    dispatch(replace(DASHBOARD_PATH));
  };
  const bleed = useBottomBleed(20);
  return (
    <Page scrollable withPH={false}>
      <StatusBar barStyle="light-content" />
      <View style={[styles.page, bleed]}>
        <View style={rows.row}>
          <Heading level={1} bold style={[rows.fill, styles.light]}>
            {texts.whereCanSave}
          </Heading>
          <Touchable label={texts.skip} hitSlop={12} onPress={skip}>
            <P style={[styles.light, styles.link]}>{texts.skip}</P>
          </Touchable>
        </View>
        {load.error ? (
          <View style={styles.card}>
            <LoadFailure {...load} />
          </View>
        ) : (
          <Loadable {...load}>
            <Section title={texts.mostInCategories} entries={top} />
            <Section title={texts.otherCategories} entries={other} />
          </Loadable>
        )}
      </View>
    </Page>
  );
}
