import { decode } from '@/core/navigation/match';
import { useMatch } from '@/ui/Routes';

export type Kind = 'employer' | 'landlord';

export const sliceOf = { employer: 'employerReference', landlord: 'landlordReference' } as const;

/** The kind of reference that the current route is about, and its id if the route has one. */
export const useReferenceRoute = () => {
  const { path, params } = useMatch();
  const kind: Kind = path.includes('employer') ? 'employer' : 'landlord';
  return { kind, id: decode(params.id) };
};
