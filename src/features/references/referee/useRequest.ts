import { createSharedContext } from '@/core/context';
import { useAppSelector } from '@/core/store';
import { sliceOf, useReferenceRoute } from '../kind';

/** Ends the referee's visit with the thank-you page, whose title gets this test id. */
export const FinishContext = createSharedContext<(titleTestID: string) => void>(() => {});

export const testPrefix = { employer: 'verify-employment', landlord: 'verify-landlord' };

/** The request that `RefereeNavigator` has loaded. */
export const useRequest = () => {
  const { kind } = useReferenceRoute();
  const renter = useAppSelector((state) => state[sliceOf[kind]].data.username);
  const token = useAppSelector((state) => state[sliceOf[kind]].token);
  const company = useAppSelector((state) => state.employerReference.data.company);
  const address = useAppSelector((state) => state.landlordReference.data.address.fullAddress);
  return { kind, token, name: renter.firstName, fullName: renter.fullName, company, address };
};
