import { useEffect, useState } from 'react';
import { HostedPage } from '@/features/checkout/shared/HostedPage';
import { identityClient } from '@/platform/identityClient';
import { FullpageDialog } from '@/ui/dialogs/FullpageDialog';
import { identityCheck } from '../texts';

const RETURN_PATHS = ['/redirect-from-idnow'];

/** Shows the vendor's page on phones during `IdnowAutoident.startIdent`. Render it beside the button that starts it. */
export const IdentityVendorDialog = () => {
  const [session, setSession] = useState<{ url: string; finish: () => void }>();
  useEffect(() => identityClient.addPresenter((url) => new Promise((finish) => setSession({ url, finish }))), []);
  // Also on unmount, so that the caller never waits for a page that is gone.
  useEffect(() => session?.finish, [session]);

  const close = () => setSession(undefined);
  return (
    <FullpageDialog
      isVisible={session !== undefined}
      label={identityCheck}
      onClose={close}
      withCustomHeader={null}
      scrollEnabled={false}
      withoutPaddingTop
      withoutBottomPadding
      withoutHorizontalPadding
      content={
        session && (
          <HostedPage
            url={session.url}
            title={identityCheck}
            returnPaths={RETURN_PATHS}
            allowsAutoplay
            onReturn={close}
            onClose={close}
          />
        )
      }
    />
  );
};
