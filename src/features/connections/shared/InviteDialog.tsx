import type { ReactNode } from 'react';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import type { ConnectionRequest } from '@/state/types/agentConnections';
import { Divider } from '@/ui/Divider';
import { P } from '@/ui/Text';
import { PersonProfile } from '@/ui/connections/PersonProfile';
import { CentrallyLocatedDialog } from '@/ui/dialogs/CentrallyLocatedDialog';
import type { DialogProps } from '@/ui/dialogs/Dialog';
import { connectAgent, declineConnection } from '../actions';
import { HeaderData } from '../parts/HeaderData';
import { inviteDetailsModal as texts } from '../texts';

const Content = ({ companyName, branch, agentName }: ConnectionRequest) => (
  <>
    <HeaderData companyName={companyName} branchName={branch?.name} />
    <Divider />
    <PersonProfile fullName={agentName} />
    <P align="center">{[agentName, texts.from, companyName, texts.text].filter(Boolean).join(' ')}</P>
  </>
);

type Props = Pick<DialogProps, 'isQueued'> & {
  /** The request to answer; without one the dialog is closed. */
  selectedConnection?: ConnectionRequest;
  /** The close button; also the fallback for the two handlers below. */
  onClose: (id: string) => void;
  /** Called after the agent is accepted. */
  onPrimaryBtnPress?: (id: string) => void;
  /** Replaces declining. */
  onSecondaryBtnPress?: (id: string) => void;
  primaryBtnTestID?: string;
  secondaryBtnText?: string;
  secondaryBtnTestID?: string;
  children?: ReactNode;
};

/** An agent asks to see the Leasecard. */
export const InviteDialog = (props: Props) => {
  const { selectedConnection: request, isQueued, onClose, onPrimaryBtnPress = onClose, onSecondaryBtnPress } = props;
  const { primaryBtnTestID = 'leasecard-connect-button', secondaryBtnText = CTA.decline, secondaryBtnTestID } = props;
  const dispatch = useAppDispatch();
  const id = request?.id ?? '';

  const decline = async () => {
    await dispatch(declineConnection(id));
    onClose(id);
  };
  return (
    <CentrallyLocatedDialog
      isVisible={request !== undefined}
      isQueued={isQueued}
      title={texts.title}
      onClosePress={() => onClose(id)}
      content={
        request && (
          <>
            <Content {...request} />
            {props.children}
          </>
        )
      }
      primaryBtnText={CTA.connect}
      primaryBtnTestID={primaryBtnTestID}
      onPrimaryBtnPress={() => dispatch(connectAgent(id, () => onPrimaryBtnPress(id)))}
      secondaryBtnText={secondaryBtnText}
      secondaryBtnTestID={secondaryBtnTestID}
      onSecondaryBtnPress={onSecondaryBtnPress ? () => onSecondaryBtnPress(id) : decline}
    />
  );
};
