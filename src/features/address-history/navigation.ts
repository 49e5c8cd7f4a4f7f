import { goBack, replace } from '@/core/navigation/actions';
import { makeQuery, useNavigationState, useQuery } from '@/core/navigation/query';
import type { Thunk } from '@/core/store';

const CHECK_LIST = '/address-history/list';
export const ACCOUNT_LIST = '/account/settings/edit/addressHistory';

type FlowState = {
  /** The list that the form returns to. */
  backToRTFlowURL: string;
  /** The address being edited, while the search is open. */
  addressId: string;
};

/** What the search and the form hand on to each other. */
export const useAddressFlow = () => {
  const { backToRTFlowURL = CHECK_LIST, addressId } = useNavigationState<FlowState>();
  const { callbackURL } = useQuery();
  return { backToRTFlowURL, addressId, callbackURL, query: makeQuery({ callbackURL }) };
};

const isFormOrSearch = (path = '') => /^\/address-history\/(add|edit|search)/.test(path);

/** Goes back to the list if the flow began there, so that its own Back doesn't reopen the search. */
export const returnToList =
  (list: string): Thunk =>
  (dispatch, getState) => {
    const earlier = [...getState().router.paths].reverse();
    const steps = earlier.findIndex((path) => !isFormOrSearch(path));
    dispatch(earlier[steps] === list ? goBack(steps) : replace(list));
  };
