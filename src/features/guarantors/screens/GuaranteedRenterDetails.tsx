import { View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { backTo } from '@/core/navigation/actions';
import { decode } from '@/core/navigation/match';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { requirementsDetails } from '@/core/texts/requirements';
import { Divider } from '@/ui/Divider';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { useMatch } from '@/ui/Routes';
import { P, Subtitle } from '@/ui/Text';
import { ConnectionDetails, ConnectionPage, GoToLeasecard } from '@/ui/connections/ConnectionPage';
import { CardContainer } from '@/ui/page/containers';
import { createStyles, useTheme } from '@/ui/theme';
import { getRenter } from '../actions';
import { HeaderWithAvatar } from '../parts/HeaderWithAvatar';
import { deleteRenter } from '../renterActions';
import { guarantorRequirements } from '../rules';
import type { RequirementGroup } from '../rules';
import { renters as texts } from '../texts';

const useStyles = createStyles((theme) => ({
  card: { gap: 12, padding: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  name: { color: theme.black, textTransform: 'uppercase' },
  IN_PROGRESS: { color: theme.primaryText },
  INCOMPLETE: { color: theme.errorText },
}));

const Requirement = ({ name, status, details }: RequirementGroup) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <CardContainer style={styles.card}>
      <View style={styles.row}>
        <P small style={styles.name}>
          {texts.requirements[name]}
        </P>
        {status === 'COMPLETE' ? (
          <View accessible role="img" aria-label={texts.statuses.COMPLETE}>
            <FontIcon name="tick-circle" size={20} color={theme.success} />
          </View>
        ) : (
          <P small bold style={styles[status]}>
            {texts.statuses[status]}
          </P>
        )}
      </View>
      {details.length > 0 && (
        <>
          <Divider />
          <P small>{details.map((detail) => requirementsDetails[detail]).join(', ')}</P>
        </>
      )}
    </CardContainer>
  );
};

/** One guaranteed renter, and what the user still has to complete for them. */
export default function GuaranteedRenterDetails() {
  const dispatch = useAppDispatch();
  const id = decode(useMatch().params.id);
  const page = useLoad(getRenter, id);
  const renter = useAppSelector((state) => state.connections.renterData);
  return (
    <ConnectionPage {...page} onClose={() => dispatch(backTo('/connections/renters/list'))}>
      <ConnectionDetails
        header={
          <HeaderWithAvatar
            documentTitle={texts.documentTitle}
            person={renter.user}
            email={renter.user.email}
            date={renter.date}
          />
        }
        disconnection={{ ...texts.modal, onConfirm: () => dispatch(deleteRenter(id)) }}
      >
        <View style={{ gap: 4 }}>
          <Heading level={2} as={Subtitle} bold>
            {texts.title}
          </Heading>
          <P small>{texts.text}</P>
        </View>
        <View>
          {guarantorRequirements(renter).map((group) => (
            <Requirement key={group.name} {...group} />
          ))}
        </View>
        <GoToLeasecard />
      </ConnectionDetails>
    </ConnectionPage>
  );
}
