import { decode } from '@/core/navigation/match';
import { useAppSelector } from '@/core/store';
import { useMatch } from '@/ui/Routes';

/** The saving that the path names. An old link may name none. */
export const useSaving = () => {
  const id = decode(useMatch().params.savingId);
  return useAppSelector(({ savings: { items } }) => (items.allIds.includes(id) ? items.byId[id] : undefined));
};
