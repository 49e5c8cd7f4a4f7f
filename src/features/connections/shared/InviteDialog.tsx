import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import connect from '@/assets/pictures/connect/icon-connect.png';
import { reportUnexpected } from '@/core/api/failures';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import type { ConnectionRequest } from '@/state/types/agentConnections';
import { FontIcon } from '@/ui/FontIcon';
import { P, PrimaryText, TextDivider } from '@/ui/Text';
import { CentrallyLocatedDialog } from '@/ui/dialogs/CentrallyLocatedDialog';
import type { DialogProps } from '@/ui/dialogs/Dialog';
import { createStyles, useTheme } from '@/ui/theme';
import { connectAgent, declineConnection } from '../actions';
import { inviteDetailsModal as texts } from '../texts';

const useStyles = createStyles((theme) => ({
  firm: { alignItems: 'center', gap: 4, paddingVertical: 20 },
  picture: { width: 78, height: 93, marginBottom: 8 },
  name: { color: theme.black },
  agent: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 20 },
  sign: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.primaryVeryLight,
  },
}));

const Content = ({ companyName, branch, agentName }: ConnectionRequest) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <>
      <View style={styles.firm}>
        <Image source={connect} alt="" style={styles.picture} />
        <PrimaryText align="center" style={styles.name}>
          {companyName}
        </PrimaryText>
        {branch?.name ? <P align="center">{branch.name}</P> : null}
      </View>
      <TextDivider />
      <View style={styles.agent}>
        <View style={styles.sign}>
          <FontIcon name="profile-fill" size={24} color={theme.primary} />
        </View>
        <P style={styles.name}>{agentName}</P>
      </View>
      <P>{[agentName, texts.from, companyName, texts.text].filter(Boolean).join(' ')}</P>
    </>
  );
};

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

  const decline = () => {
    onClose(id);
    dispatch(declineConnection(id)).catch(reportUnexpected);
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
