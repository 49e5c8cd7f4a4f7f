import { decode } from '@/core/navigation/match';
import { useQuery } from '@/core/navigation/query';
import { useAppSelector } from '@/core/store';
import type { RentItem } from '@/state/types/rentRecords';
import { useMatch } from '@/ui/Routes';

/** The item that the path names, and where its pages return to. An old link may name none. */
export const useRentRoute = () => {
  const id = decode(useMatch().params.id);
  const callbackUrl = useQuery().callbackUrl || undefined;
  const item: RentItem | undefined = useAppSelector(({ rentDetails: { items } }) =>
    items.allIds.includes(id) ? items.byId[id] : undefined,
  );
  return { item, callbackUrl, backPath: callbackUrl ?? '/rent' };
};
