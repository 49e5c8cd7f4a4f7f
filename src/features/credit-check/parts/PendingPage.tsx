import type { ComponentProps } from 'react';
import { replace } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { StepHeader } from '@/ui/headers/StepHeader';
import { Loadable } from '@/ui/loading/Loadable';
import { Page } from '@/ui/page/Page';

/** Stands in for a result page while it loads or has failed to load, with a way out. */
export const PendingPage = (page: Omit<ComponentProps<typeof Loadable>, 'children'>) => {
  const dispatch = useAppDispatch();
  return (
    <>
      <StepHeader whiteHeader onCloseBtnPress={() => dispatch(replace(LEASECARD_TAB))} />
      <Page scrollable whiteBackground>
        <Loadable {...page}>{null}</Loadable>
      </Page>
    </>
  );
};
