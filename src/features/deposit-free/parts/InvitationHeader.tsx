/*
 * Presents an invitation to rent: who is invited, to which address, by whom and for which dates,
 * and how far the other tenants have got. The signed-in renter's name comes from the store, while
 * the agreement supplies the rest. MultipleTenantSection is separate from the header, so the
 * screen decides whether and where to list the tenants.
 */
import { Image, View } from 'react-native';
import house from '@/assets/pictures/dfi/house.png';
import { useAppSelector } from '@/core/store';
import type { TenancyAgreementDetails, TenantUser } from '@/state/types/tenancyRecords';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { P, PrimaryText } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { formatLetters } from '@/ui/UserCircle';
import { countAccepted, formatDates, inviteAddressOf } from '../rules';
import { dfiInviteToRent as texts, tenancy } from '../texts';
import { InitialsCircle, StatusPill } from './InitialsCircle';
import { Section } from './layout';
import { TenancySpan } from './TenancySpan';

/**
 * The front circle overlaps the next one by 10 through its negative margin, and needs the zIndex
 * because the later sibling would otherwise be painted over it. The dashes likewise reach 6 into
 * the chevrons on both sides so that the arrow looks unbroken.
 */
const useStyles = createStyles((theme) => ({
  header: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center' },
  scene: { paddingTop: 8, paddingBottom: 8, borderBottomWidth: 4, borderBottomColor: theme.primaryVeryLight },
  front: { zIndex: 1, marginRight: -10 },
  arrow: { flex: 1, marginLeft: 20, marginRight: 12 },
  dashes: { flex: 1, marginHorizontal: -6, borderWidth: 0.5, borderStyle: 'dashed', borderColor: theme.textColor },
  house: { width: 69, height: 69 },
  tenant: { gap: 10, minHeight: 56, borderTopWidth: 1, borderTopColor: theme.divider },
  name: { flex: 1, color: theme.black },
}));

/**
 * withUsers is the number of tenants besides the signed-in one. Zero or less hides the second
 * circle, so the caller needn't guard against a missing list.
 */
const UserInviteToRent = ({ withUsers }: { withUsers: number }) => {
  const styles = useStyles();
  const theme = useTheme();
  const { firstName, lastName } = useAppSelector((state) => state.auth.user);
  return (
    <View style={[styles.row, styles.scene]}>
      <View style={styles.front}>
        <InitialsCircle isRenter size={64} text={formatLetters(firstName, lastName)} />
      </View>
      {withUsers > 0 && <InitialsCircle size={64} text={`+${withUsers}`} />}
      <View style={[styles.row, styles.arrow]}>
        <FontIcon name="chevron-left" size={14} color={theme.textColor} />
        <View style={styles.dashes} />
        <FontIcon name="chevron-right" size={14} color={theme.textColor} />
      </View>
      <Image source={house} alt="" style={styles.house} />
    </View>
  );
};

/**
 * The count passed on takes one off for the renter, who is expected to be among tenantUsers: three
 * tenants show "+2" and one shows no extra circle. A missing list gives 0 - 1 = -1, which hides
 * the circle too. Joining the agent's names as an array turns an absent one into empty text rather
 * than the word "undefined".
 */
export const InvitationHeader = ({ agreement }: { agreement: TenancyAgreementDetails }) => {
  const styles = useStyles();
  const { agentFirstName, agentLastName, agencyName, tenantUsers } = agreement;
  const [start, end] = formatDates(agreement.startDate, agreement.endDate);
  return (
    <View style={styles.header}>
      <Heading level={1} bold align="center">
        {texts.title}
      </Heading>
      <PrimaryText align="center">{inviteAddressOf(agreement)}</PrimaryText>
      <UserInviteToRent withUsers={(tenantUsers?.length ?? 0) - 1} />
      <P align="center">
        {texts.invitedBy} <P bold>{[agentFirstName, agentLastName].join(' ')}</P> {texts.atAgency(agencyName ?? '')}
      </P>
      <TenancySpan start={start} end={end} />
    </View>
  );
};

/**
 * The title carries the tally, for example (2/3) when countAccepted finds two among three tenants.
 * The index is the key since names can repeat and the rows hold no state. A tenant without a
 * status gets no pill.
 */
export const MultipleTenantSection = ({ tenants }: { tenants: TenantUser[] }) => {
  const styles = useStyles();
  return (
    <Section title={`${tenancy.acceptedInvites} (${countAccepted(tenants)}/${tenants.length})`}>
      <View role="list">
        {tenants.map(({ firstName, lastName, depositStatus }, index) => (
          <View key={index} role="listitem" style={[styles.row, styles.tenant]}>
            <InitialsCircle size={34} text={formatLetters(firstName, lastName)} />
            <P style={styles.name}>{[firstName, lastName].join(' ')}</P>
            <StatusPill status={depositStatus} />
          </View>
        ))}
      </View>
    </Section>
  );
};
