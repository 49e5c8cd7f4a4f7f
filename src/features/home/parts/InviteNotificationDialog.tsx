/*
 * Looks for an agent's connection request that the renter should answer, and shows it in
 * InviteDialog. The hook keeps which request was found, but reads the request itself from the
 * store on each render, so the dialog follows the connection lists. Each way out hides the dialog
 * first and then stores the answer for this renter, which happens in the background.
 */
import { useEffect, useState } from 'react';
import { reportUnexpected } from '@/core/api/failures';
import { matchPath } from '@/core/navigation/match';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { ToastController } from '@/core/toasts';
import { InviteDialog } from '@/features/connections/shared/InviteDialog';
import type { ConnectionRequest } from '@/state/types/agentConnections';
import { getConnectionsForDialog, rememberAnswer } from '@/state/shared/connections/agents';
import { requestGetPassportStatuses } from '@/state/shared/statuses/actions';
import { OnShown } from '@/ui/dialogs/OnShown';
import { successDeclined } from '../dialogTexts';

/** The request to show. Checked when the tabs mount and when the Leasecard tab opens or closes. */
const useOffered = () => {
  const dispatch = useAppDispatch();
  const renterId = useAppSelector((state) => state.auth.user.id);
  const isLeasecard = useAppSelector(({ router }) => Boolean(matchPath(LEASECARD_TAB, router.location.pathname)));
  // That tab has a dialog of its own for these.
  const isOtherDue = useAppSelector(({ statuses }) =>
    statuses.passport.rightToRentPendingRequests.some(({ isReviewed }) => isReviewed === false),
  );
  // Only its id matters afterwards; the copy shown comes from the store.
  const [found, setFound] = useState<ConnectionRequest>();
  // It closes once the lists no longer have it, as after an answer whose response was lost.
  const request = useAppSelector((state) => state.connections.data.newConnections.find(({ id }) => id === found?.id));

  // A change of renter also starts a new look. The flag belongs to one run, so a slow answer for
  // the previous renter or tab can't replace a newer one.
  useEffect(() => {
    let isCurrent = true;
    const look = async () => {
      const next = await dispatch(getConnectionsForDialog());
      // With nothing found, the earlier request is kept rather than cleared.
      if (isCurrent && next) setFound(next);
    };
    void look();
    return () => {
      isCurrent = false;
    };
  }, [dispatch, renterId, isLeasecard]);

  // On the Leasecard tab the request is held back, not dropped, so it can appear once the renter
  // leaves the tab or the other requests are reviewed.
  return { renterId, request: isLeasecard && isOtherDue ? undefined : request, hide: () => setFound(undefined) };
};

/** Shows one agent request at a time, over any tab. */
export default function InviteNotificationDialog() {
  const dispatch = useAppDispatch();
  const { renterId, request, hide } = useOffered();

  // Serves both closing the dialog and "Not now"; only the latter logs a cancel first. Storing the
  // answer comes last, so a failure there is reported without keeping the dialog open.
  const putOff = (id: string) => {
    hide();
    ToastController.showSuccess({ subTitle: successDeclined });
    rememberAnswer(renterId, id).catch(reportUnexpected);
  };
  const notNow = (id: string) => {
    void Analytics.logEvent('overlayConnectAgentCancel');
    putOff(id);
  };
  const connected = (id: string) => {
    void Analytics.logEvent('overlayConnectAgentSuccess');
    hide();
    // The statuses are fetched only after the answer is stored. If storing fails, the error is
    // reported and the fetch is skipped.
    rememberAnswer(renterId, id).then(() => void dispatch(requestGetPassportStatuses()), reportUnexpected);
  };
  return (
    <InviteDialog
      isQueued
      selectedConnection={request}
      onClose={putOff}
      onPrimaryBtnPress={connected}
      secondaryBtnText={CTA.notNow}
      onSecondaryBtnPress={notNow}
    >
      <OnShown run={() => void Analytics.logEvent('overlayConnectAgentShown')} />
    </InviteDialog>
  );
}
