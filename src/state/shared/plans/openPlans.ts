import { DOVREL_COMMON_EVENTS } from '@/core/events/subscriptions';
import { push } from '@/core/navigation/actions';
import { Analytics } from '@/core/services/analytics';
import type { Thunk } from '@/core/store';
import type { FlowStart, FlowType, PlanOnSale } from './constants';
import { planListPath } from './paths';

/** Logs a tap on an offer to upgrade. `place` names the offer, as "fhi_education". */
export const logUpgradeTap = (place: string) =>
  void Analytics.logEvent(DOVREL_COMMON_EVENTS.DOVREL_SUBS_UPGRADE_TAP, { location_upgrade: place });

/** Opens the plan chooser, and logs the tap if `place` is given. Pass `replace` so that going back skips this screen. */
export const openPlans =
  (start: FlowStart, kind: FlowType, plan: PlanOnSale, place?: string, navigate = push): Thunk =>
  (dispatch) => {
    if (place) logUpgradeTap(place);
    dispatch(navigate(planListPath(start, kind, plan)));
  };
