import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { statuses as statusTexts } from '@/core/texts/statuses';
import { useLoad } from '@/core/api/useLoad';
import { getConnectionStatus } from '@/state/shared/connections/status';
import { AccordionSection } from '@/ui/accordion/AccordionSection';
import { PassportItem } from '@/ui/forms/rows/PassportItem';
import { Loadable } from '@/ui/loading/Loadable';
import { redirectByStatus } from '../sectionRoutes';
import { progressText, sharing, subTitles } from '../texts';
import { LeasecardHeader } from './LeasecardHeader';
import { useAutoExpand } from './useAutoExpand';

const textOf = (status: string) =>
  Object.hasOwn(statusTexts, status) ? statusTexts[status as keyof typeof statusTexts] : '';

const noSubTitles = {};

/** The agents and landlords who see the Leasecard. */
const Agents = ({ status }: { status: string }) => {
  const dispatch = useAppDispatch();
  return (
    <PassportItem
      title={sharing.connections}
      progress={status}
      progressText={{ begin: statusTexts.BEGIN, inProgress: textOf(status) }}
      subTitles={noSubTitles}
      onPress={() => dispatch(push('/connections/list'))}
      withBorder={false}
      testID="agent-connections"
      statusTestID="agent-connections-status"
      statusTextTestID="agent-connections-status-text"
    />
  );
};

/** A partner firm that asked to see the Leasecard. */
const Partner = ({ name, isWaiting }: { name: string; isWaiting: boolean }) => {
  const dispatch = useAppDispatch();
  const status = isWaiting ? 'REQUIRED' : 'ACCEPTED';
  return (
    <PassportItem
      title={name}
      progress={isWaiting ? 'BLOCKED' : 'ACCEPTED'}
      progressText={progressText}
      subTitles={subTitles}
      onPress={() => dispatch(push(redirectByStatus.partners[status]!))}
      testID="partners-section"
      statusTestID="partners-section-status"
      statusTextTestID="partners-section-status-text"
    />
  );
};

/** Who may see the Leasecard. Expands while a request is pending. */
export const ConnectSection = () => {
  const request = useLoad(getConnectionStatus);
  const status = useAppSelector((state) => state.connections.connectionStatus.leasecardConnections?.status ?? '');
  const requests = useAppSelector((state) => state.partners.requests);

  const waiting = requests.find(({ permissionRequestStatus }) => permissionRequestStatus === 'REQUIRED');
  const partner = waiting ?? requests.at(0);
  const isFinished = status === 'DONE' && !waiting;
  // Stay collapsed until loaded, so that it doesn't open and then snap shut.
  const isKnown = Boolean(status) || !request.isLoading;
  const [isOpen, setIsOpen] = useAutoExpand('sharing', isKnown && !isFinished);
  return (
    <AccordionSection
      isOpen={isOpen}
      setIsOpen={setIsOpen}
      allBordered
      withPH={false}
      withPV={false}
      header={<LeasecardHeader title={sharing.title} isOpen={isOpen} />}
    >
      <Loadable {...request} isKnown={Boolean(status)}>
        <Agents status={status} />
      </Loadable>
      {partner && <Partner name={partner.partnerName} isWaiting={waiting !== undefined} />}
    </AccordionSection>
  );
};
