import { goBack } from '@/core/navigation/actions';
import { makeQuery } from '@/core/navigation/query';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch } from '@/core/store';
import { BANK_LIST_PATH } from '@/features/banks/shared/paths';

export const FINANCE_ABOUT_PATH = '/dovrel-prem/cc-details/finance-about';
export const FINANCE_TUTORIAL_PATH = '/dovrel-prem/cc-details/finance-tutorial';

/** The bank settings, whose back button leads to `from`. */
export const banksPath = (from: string) => `${BANK_LIST_PATH}${makeQuery({ from })}`;

/** Goes back, or to the Grow tab when a link opened the page. */
export const useBack = () => {
  const dispatch = useAppDispatch();
  return () => dispatch(goBack(1, GROW_TAB));
};
