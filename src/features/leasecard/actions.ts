import { push } from '@/core/navigation/actions';
import { Analytics } from '@/core/services/analytics';
import type { Thunk } from '@/core/store';
import { redirectByStatus, rightToRentRoute } from './sectionRoutes';
import { sectionStatusSelector } from './shared/sections';
import type { SectionName } from './shared/sections';

/** The events logged before a section opens, in order. */
const startEvents: { [Section in SectionName]?: readonly string[] } = {
  income: ['psptVerifyIncomeStart', 'psptVerifyRentIncomeStart'],
  rent: ['psptVerifyRentStart', 'psptVerifyRentIncomeStart'],
  savings: ['psptVerifySavingsStart'],
};

/** Opens a Leasecard section at the route for its status. */
export const openSection =
  (section: SectionName): Thunk =>
  (dispatch, getState) => {
    const state = getState();
    const status = sectionStatusSelector(state, section);
    for (const event of startEvents[section] ?? []) void Analytics.logEvent(event);
    const route =
      section === 'rightToRent'
        ? rightToRentRoute(state.statuses.passport)
        : (redirectByStatus[section] as { [status: string]: string | undefined })[String(status)];
    if (route) dispatch(push(route));
  };
