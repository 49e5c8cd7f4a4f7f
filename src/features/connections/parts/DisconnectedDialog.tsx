/*
 * Asks whether to restore a deleted connection, in a dialog whose visibility follows the
 * `selectedConnection` prop. Reconnecting runs `restoreConnections` through the shared list's
 * `change` and then calls `onClose`; cancelling calls `onClose` directly. The dialog holds no
 * state, so the parent closes it by clearing the selection.
 */
import { View } from 'react-native';
import { CTA } from '@/core/texts/CTA';
import type { DeletedConnection } from '@/state/types/agentConnections';
import { P } from '@/ui/Text';
import { CentrallyLocatedDialog } from '@/ui/dialogs/CentrallyLocatedDialog';
import { restoreConnections } from '../actions';
import { disconnected as texts } from '../screenTexts';
import { HeaderData } from './HeaderData';
import { useAgentsList } from './agentsList';

type Props = { selectedConnection?: DeletedConnection; onClose: () => void };

/** Offers to reconnect an agent. Without one it is closed. */
export const DisconnectedDialog = ({ selectedConnection, onClose }: Props) => {
  // Must render under the `AgentsList` provider: without it the context is undefined and this
  // destructuring throws.
  const { change } = useAgentsList();
  // The content is built even while the dialog is closed, so the defaults stand in for the absent
  // connection.
  const { id = '', companyName = '', branch, acceptanceDate = '' } = selectedConnection ?? {};
  return (
    <CentrallyLocatedDialog
      isVisible={selectedConnection !== undefined}
      title={texts.title}
      onClosePress={onClose}
      subHeaderContent={<HeaderData withLogo companyName={companyName} branchName={branch?.name} />}
      content={
        <View style={{ gap: 8, paddingTop: 20 }}>
          <P align="center">{`${texts.text} ${companyName}.`}</P>
          <P small align="center">{`${texts.title} ${acceptanceDate}`}</P>
        </View>
      }
      primaryBtnText={texts.reconnect}
      primaryBtnTestID="request_connect"
      onPrimaryBtnPress={() => change(id, restoreConnections).then(onClose)}
      secondaryBtnText={CTA.cancel}
      secondaryBtnTestID="request_decline"
      onSecondaryBtnPress={onClose}
    />
  );
};
