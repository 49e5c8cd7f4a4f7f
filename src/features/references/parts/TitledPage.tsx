import type { ComponentProps } from 'react';
import type { ReactNode } from 'react';
import { replace } from '@/core/navigation/actions';
import { ConnectedDialogHeader } from '@/ui/headers/DialogHeader';
import { Loadable } from '@/ui/loading/Loadable';
import { Page } from '@/ui/page/Page';

type Props = {
  title: string;
  closeTo: string;
  page: Omit<ComponentProps<typeof Loadable>, 'children'>;
  /** A whole page, rendered once it has loaded. */
  children: ReactNode;
};

/** A page under a dialog header, which stays while the page loads or after it has failed to. */
export const TitledPage = ({ title, closeTo, page, children }: Props) => (
  <>
    <ConnectedDialogHeader title={title} options={{ onClose: () => replace(closeTo) }} />
    {page.isLoading || page.error ? (
      <Page scrollable>
        <Loadable {...page}>{null}</Loadable>
      </Page>
    ) : (
      children
    )}
  </>
);
