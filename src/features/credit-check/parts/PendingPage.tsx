import type { LoadState } from '@/core/api/useLoad';
import { backTo } from '@/core/navigation/actions';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch } from '@/core/store';
import { LoadablePage } from '@/ui/page/LoadablePage';

/** Stands in for a result page while it loads or has failed to load, with a way out. */
export const PendingPage = (page: LoadState) => {
  const dispatch = useAppDispatch();
  const header = { whiteHeader: true, onCloseBtnPress: () => dispatch(backTo(LEASECARD_TAB)) };
  return (
    <LoadablePage {...page} header={header}>
      {null}
    </LoadablePage>
  );
};
