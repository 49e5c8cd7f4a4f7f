import { useEffect, useState } from 'react';
import { reportUnexpected } from '@/core/api/failures';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import type { PartnerPermissionRequest } from '@/state/partners';
import { connectPartner } from '../actions';
import { dismiss, forgetDismissal, nextRequest } from '../dismissals';
import { PermissionDialog } from '../parts/PermissionDialog';

/** Offers a partner's request over the tabs, each time the list has loaded. */
export const PartnerPermissionRequestNotification = () => {
  const dispatch = useAppDispatch();
  const renterId = useAppSelector((state) => state.auth.user.id);
  const requests = useAppSelector((state) => state.partners.requests);
  const [request, setRequest] = useState<PartnerPermissionRequest>();
  const requestId = request?.requestId ?? '';

  useEffect(() => {
    let isCurrent = true;
    nextRequest(renterId, requests).then((found) => isCurrent && setRequest(found), reportUnexpected);
    return () => {
      isCurrent = false;
    };
  }, [renterId, requests]);

  // It closes even if storage fails: otherwise consenting would be the only way out.
  const putOff = () => {
    setRequest(undefined);
    dismiss(renterId, requestId).catch(reportUnexpected);
  };
  const connect = async (isLinkEnabled: boolean) => {
    await dispatch(connectPartner(requestId, isLinkEnabled));
    setRequest(undefined);
    forgetDismissal(renterId, requestId).catch(reportUnexpected);
  };
  return (
    <PermissionDialog
      isQueued
      request={request}
      onConnect={connect}
      onClose={putOff}
      secondButton={{ text: CTA.notNow, testID: 'partner-permission-request-not-now-button', onPress: putOff }}
    />
  );
};
