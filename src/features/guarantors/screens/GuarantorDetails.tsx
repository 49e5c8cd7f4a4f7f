import { View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { backTo } from '@/core/navigation/actions';
import { decode } from '@/core/navigation/match';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { Divider } from '@/ui/Divider';
import { FontIcon } from '@/ui/FontIcon';
import { Return } from '@/ui/Return';
import { useMatch } from '@/ui/Routes';
import { Caption, NewPrimaryText, P } from '@/ui/Text';
import { ConnectionDetails, ConnectionPage } from '@/ui/connections/ConnectionPage';
import { createStyles, useTheme } from '@/ui/theme';
import { deleteGuarantor, getGuarantor } from '../actions';
import { HeaderWithAvatar } from '../parts/HeaderWithAvatar';
import { useGuarantorsList } from '../parts/guarantorsList';
import { details as texts, list } from '../texts';

const variants = {
  DONE: { text: texts.statuses.ACCEPTED, icon: 'tick-circle', color: 'successText' },
  REQUIRED: { text: texts.statuses.REQUIRED, icon: 'error', color: 'errorText' },
  other: { text: texts.statuses.LC_IN_PROGRESS, icon: 'clock', color: 'primaryText' },
} as const;

const useStyles = createStyles(() => ({
  block: { gap: 8 },
  label: { textTransform: 'uppercase' },
  status: { flexDirection: 'row', alignItems: 'center', gap: 10 },
}));

const GuarantorStatus = ({ status }: { status?: string }) => {
  const theme = useTheme();
  const { text, icon, color } = variants[status === 'DONE' || status === 'REQUIRED' ? status : 'other'];
  return (
    <View style={useStyles().status}>
      <FontIcon name={icon} size={28} color={theme[color]} />
      <NewPrimaryText style={{ color: theme[color] }}>{text}</NewPrimaryText>
    </View>
  );
};

/** One connected guarantor. If they can't be loaded, the list opens under the error toast. */
export default function GuarantorDetails() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const id = decode(useMatch().params.id);
  const page = useLoad(getGuarantor, id);
  const { change } = useGuarantorsList();
  const { guarantor, email, date, userGuarantorsState } = useAppSelector((state) => state.connections.guarantorData);
  if (page.error) return <Return to="/connections/guarantor/list" />;
  return (
    <ConnectionPage {...page} onClose={() => dispatch(backTo(LEASECARD_TAB))}>
      <ConnectionDetails
        header={<HeaderWithAvatar documentTitle={texts.title} person={guarantor ?? undefined} date={date} />}
        disconnection={{ ...list.modal, onConfirm: () => change(id, deleteGuarantor) }}
      >
        <View style={styles.block}>
          <Caption style={styles.label}>{texts.guarantorEmail}</Caption>
          <P black>{guarantor?.email ?? email}</P>
        </View>
        <Divider />
        <View style={styles.block}>
          <Caption style={styles.label}>{texts.guarantorStatus}</Caption>
          <GuarantorStatus status={userGuarantorsState} />
        </View>
      </ConnectionDetails>
    </ConnectionPage>
  );
}
