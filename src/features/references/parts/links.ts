import { push, replace } from '@/core/navigation/actions';
import type { Kind } from '../kind';

const walkthroughs = {
  employer: { to: '/education/employer-references', logEvent: 'lcEmployerRefWalkthruStart' },
  landlord: { to: '/education/landlord-references', logEvent: 'lcLandlordRefWalkthruStart' },
};

export const openWalkthrough = (kind: Kind) => {
  const { to, logEvent } = walkthroughs[kind];
  return push(to, { isRedirect: true, logEvent });
};

/** Opens the income form for a job, which then goes on to the request for its reference. */
export const addEmployedIncome = () =>
  replace('/income/sources/add', { redirectPath: '/employer-reference/add', flow: 'employer' });
