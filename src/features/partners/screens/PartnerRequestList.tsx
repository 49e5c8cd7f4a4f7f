import { useState } from 'react';
import { useChangingList } from '@/core/api/useChangingList';
import { goBack, push } from '@/core/navigation/actions';
import { path } from '@/core/navigation/match';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { AgentConnectionItem } from '@/features/connections/shared/AgentConnectionItem';
import type { PartnerPermissionRequest } from '@/state/partners';
import { requestPermissionRequests } from '@/state/shared/partners/actions';
import { NoEntries } from '@/ui/connections/NoEntries';
import { Section } from '@/ui/forms/rows/Section';
import { ChangeShield } from '@/ui/Shield';
import { ConnectedDialogHeader } from '@/ui/headers/DialogHeader';
import { HeldEntry } from '@/ui/lists/HeldEntry';
import { Loadable } from '@/ui/loading/Loadable';
import { Page } from '@/ui/page/Page';
import { connectPartner, requestAcceptPermissionRequest, requestDeclinePermissionRequest } from '../actions';
import { PermissionDialog } from '../parts/PermissionDialog';
import { list as texts, partnerFirm } from '../texts';

// Without a toast: the page shows the failure.
const loadRequests = () => requestPermissionRequests(true);

/** The partner firms that asked to share the Leasecard. */
export default function PartnerRequestList() {
  const dispatch = useAppDispatch();
  const { load, busyId, change } = useChangingList(loadRequests);
  const requests = useAppSelector((state) => state.partners.requests);
  const [selected, setSelected] = useState<PartnerPermissionRequest>();
  const selectedId = selected?.requestId ?? '';

  const rowProps = (request: PartnerPermissionRequest) => {
    const { requestId, permissionRequestStatus: status } = request;
    if (status === 'ACCEPTED') return { onPress: () => dispatch(push(path('/partners/:partnerId/details', request))) };
    if (status !== 'REQUIRED') return { withArrowIcon: false };
    return {
      rightIcon: true,
      sendRequest: texts.pendingRequest,
      isAccepting: busyId === requestId,
      onPress: () => setSelected(request),
      onRightBtnPress: () => change(requestId, requestAcceptPermissionRequest),
    };
  };
  const rows = requests.map((request) => {
    const { requestId, partnerName, permissionRequestStatus: status } = request;
    return (
      <HeldEntry key={requestId} id={requestId} busyId={status === 'REQUIRED' ? busyId : undefined}>
        <AgentConnectionItem companyName={partnerName} {...rowProps(request)} />
      </HeldEntry>
    );
  });
  return (
    <>
      <ConnectedDialogHeader title={partnerFirm} options={{ goBack: () => goBack(1, LEASECARD_TAB) }} />
      <Page scrollable>
        <Loadable {...load}>
          <Section title={texts.listTitle} hasTopMargin>
            {rows.length > 0 && rows}
          </Section>
          {rows.length === 0 && <NoEntries text={texts.noRequests} />}
          <ChangeShield value={selectedId} />
        </Loadable>
      </Page>
      <PermissionDialog
        request={selected}
        onClose={() => setSelected(undefined)}
        onConnect={(isLinkEnabled) => dispatch(connectPartner(selectedId, isLinkEnabled, LEASECARD_TAB))}
        secondButton={{
          text: CTA.decline,
          testID: 'partner-permission-request-decline-button',
          onPress: () => dispatch(requestDeclinePermissionRequest(selectedId)),
        }}
      />
    </>
  );
}
