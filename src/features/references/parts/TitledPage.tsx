import type { ReactNode } from 'react';
import type { LoadState } from '@/core/api/useLoad';
import { backTo } from '@/core/navigation/actions';
import { ConnectedDialogHeader } from '@/ui/headers/DialogHeader';
import { LoadablePage } from '@/ui/page/LoadablePage';

type Props = {
  title: string;
  closeTo: string;
  page: LoadState;
  /** A whole page, rendered once it has loaded. */
  children: ReactNode;
};

/** A page under a dialog header, which stays while the page loads or after it has failed to. */
export const TitledPage = ({ title, closeTo, page, children }: Props) => {
  const header = <ConnectedDialogHeader title={title} options={{ onClose: () => backTo(closeTo) }} />;
  return (
    <LoadablePage {...page} customHeader={header}>
      {header}
      {children}
    </LoadablePage>
  );
};
