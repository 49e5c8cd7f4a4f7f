import { useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { joinLoads, useLoad } from '@/core/api/useLoad';
import { budgetTrackerLogs } from '@/core/events/budgetTracker';
import { pounds } from '@/core/formatters';
import { decode } from '@/core/navigation/match';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { AsyncAction } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { useMatch } from '@/ui/Routes';
import { P, PrimaryText } from '@/ui/Text';
import { useBusyLock } from '@/ui/dialogs/busyLock';
import { Choice } from '@/ui/forms/Choice';
import { Loadable } from '@/ui/loading/Loadable';
import { StyledKeyboardAvoidingView } from '@/ui/page/StyledKeyboardAvoidingView';
import { createStyles, useTheme } from '@/ui/theme';
import {
  requestBudgetAvgByCategory,
  requestDashboardBudgets,
  requestDeleteBudget,
  requestSaveBudget,
  requestUpdateBudget,
} from '../actions';
import { BUDGET_CATEGORIES, BUDGET_CATEGORIES_EDITABLE, BUDGET_CATEGORIES_ICONS } from '../constants';
import { amountOf, budgetOf, isAmountInvalid, labelOf } from '../figures';
import { thisMonth } from '../months';
import { BudgetAmountField } from '../parts/BudgetAmountField';
import { BudgetPage } from '../parts/BudgetPage';
import { FooterBudget } from '../parts/FooterBudget';
import { HeaderCancel, IconLink } from '../parts/pieces';
import { useRowStyles } from '../parts/styles';
import { back } from '../paths';
import { texts } from '../texts';

const useStyles = createStyles((theme) => ({
  categories: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 14,
    borderRadius: 22,
    backgroundColor: theme.primaryVeryLight,
  },
  chosen: { backgroundColor: theme.primary },
  delete: { alignSelf: 'flex-end' },
}));

const useIsKeyboardShown = () => {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', () => setShown(true));
    const hidden = Keyboard.addListener('keyboardDidHide', () => setShown(false));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return isShown;
};

const CategoryButtons = ({ chosen, onChoose }: { chosen?: string; onChoose: (category: string) => void }) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View role="radiogroup" aria-label={texts.category} style={styles.categories}>
      {BUDGET_CATEGORIES_EDITABLE.map((category) => {
        const isChosen = category === chosen;
        const color = isChosen ? theme.white : theme.primaryText;
        return (
          <View key={category}>
            <Choice
              kind="radio"
              group="budget-category"
              label={labelOf(category)}
              isChosen={isChosen}
              onPress={() => onChoose(category)}
              style={[styles.chip, isChosen && styles.chosen]}
            >
              <FontIcon name={BUDGET_CATEGORIES_ICONS[category]} size={20} color={color} />
              <P small style={{ color }}>
                {labelOf(category)}
              </P>
            </Choice>
          </View>
        );
      })}
    </View>
  );
};

const loadAverage =
  (category?: string): AsyncAction =>
  async (dispatch) => {
    if (category) await dispatch(requestBudgetAvgByCategory(category));
  };

const BudgetForm = ({ initialCategory, isEditMode }: { initialCategory?: string; isEditMode: boolean }) => {
  const styles = useStyles();
  const rows = useRowStyles();
  const dispatch = useAppDispatch();
  const [category, setCategory] = useState(initialCategory);
  const [typed, setTyped] = useState<string>();
  const [pending, setPending] = useState<'save' | 'delete'>();
  useBusyLock(pending !== undefined);
  const isKeyboardShown = useIsKeyboardShown();

  // Saving waits for the month's budgets: they decide whether it creates one or changes one.
  const budgetsLoad = useLoad(requestDashboardBudgets, thisMonth());
  const load = joinLoads(budgetsLoad, useLoad(loadAverage, category));
  const isReady = !load.isLoading && !load.error;
  const budgets = useAppSelector((state) => state.budgetTracker.budgetList);
  const average = Math.round(useAppSelector((state) => state.budgetTracker.averageSpentModel.averageSpent));
  const active = category ? budgetOf(budgets, category) : undefined;
  const text = typed ?? (active ? `${Number(active.budgetAmount)}` : '');
  const amount = amountOf(text);

  const choose = (chosen: string) => {
    if (pending) return;
    setCategory(chosen);
    setTyped(undefined);
  };
  // After a success the form stays busy until its page has gone.
  const run = (kind: 'save' | 'delete', action: AsyncAction) => {
    setPending(kind);
    return dispatch(action).catch(() => {
      setPending(undefined);
      // The change may have gone through with only its response lost: a retry must not create a second budget.
      void budgetsLoad.onRetry();
    });
  };
  const save = (chosen: string) => {
    if (pending) return undefined;
    budgetTrackerLogs.saveBudgetEvent();
    return run(
      'save',
      active ? requestUpdateBudget({ amount, id: active.id }, chosen) : requestSaveBudget({ amount, category: chosen }),
    );
  };

  const footer =
    category && isReady && !isKeyboardShown && text !== '' && !isAmountInvalid(text) ? (
      <FooterBudget
        differenceValue={average - amount}
        cardTitle={active ? texts.youCanSave : texts.setBudgetInfo}
        button={{
          text: active ? texts.saveChanges : CTA.saveBudget,
          loading: pending === 'save',
          onPress: () => save(category),
        }}
      />
    ) : null;

  return (
    <BudgetPage header={<HeaderCancel onClosePress={() => dispatch(back())} />} footer={footer}>
      <Heading level={1} bold>
        {active || (isEditMode && !isReady) ? texts.editYourBudget : texts.setYourBudget}
      </Heading>
      {!isEditMode && <CategoryButtons chosen={category} onChoose={choose} />}
      <Loadable {...load}>
        <View style={[rows.ends, rows.line]}>
          {category ? (
            <Heading level={2} as={PrimaryText} bold style={rows.name}>
              {texts.inCategory(labelOf(category))}
            </Heading>
          ) : null}
          <P>{category ? texts.average(pounds(average, true)) : texts.selectCategory}</P>
        </View>
        {category ? <BudgetAmountField value={text} onChange={setTyped} /> : null}
        {active && (
          <IconLink
            icon="trash"
            label={texts.deleteBudget}
            isBusy={Boolean(pending)}
            onPress={() => run('delete', requestDeleteBudget(active.id))}
            style={styles.delete}
          />
        )}
      </Loadable>
    </BudgetPage>
  );
};

/** Creates, changes or deletes this month's budget of a category. */
export default function SetBudget() {
  const { path, params } = useMatch();
  const category = BUDGET_CATEGORIES.find((one) => one === decode(params.category));
  return (
    <StyledKeyboardAvoidingView>
      <BudgetForm
        key={category}
        initialCategory={category}
        isEditMode={Boolean(category) && path.includes('edit-budget')}
      />
    </StyledKeyboardAvoidingView>
  );
}
