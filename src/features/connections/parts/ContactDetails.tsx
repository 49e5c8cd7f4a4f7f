/*
 * Renders the contact card of a connected agent: company, branch and connection time on top, then
 * a phone, an email and an address row below a divider. The fields arrive as the props of one
 * `ActiveConnection`, and `ContactItem` draws each row from a glyph, a label and a value. Nothing
 * is loaded or stored here.
 */
import { View } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import type { ActiveConnection } from '@/state/types/agentConnections';
import { Divider } from '@/ui/Divider';
import { FontIcon } from '@/ui/FontIcon';
import { Heading } from '@/ui/Heading';
import { Caption, P, PrimaryText } from '@/ui/Text';
import { cardFrame, createStyles, useTheme } from '@/ui/theme';
import { details as texts } from '../screenTexts';

/**
 * `cardFrame` is spread before `backgroundColor`, so white wins over a background the frame might
 * bring. `flexShrink` lets a long value wrap beside the glyph, since a React Native view doesn't
 * shrink by default.
 */
const useStyles = createStyles((theme) => ({
  card: {
    gap: 16,
    padding: 20,
    ...cardFrame(theme),
    backgroundColor: theme.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  // The glyphs differ in width.
  icon: { minWidth: 20, textAlign: 'center' },
  textBlock: { flexShrink: 1, gap: 2 },
}));

/**
 * Without a `value` the row keeps its glyph and label and leaves the text empty.
 */
type ItemProps = { iconName: IconName; label: string; value?: string; dataTestID: string };

const ContactItem = ({ iconName, label, value, dataTestID }: ItemProps) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.row}>
      <FontIcon name={iconName} size={20} color={theme.primary} style={styles.icon} />
      <View style={styles.textBlock}>
        <Caption>{label}</Caption>
        <P small selectable testID={dataTestID} black>
          {value}
        </P>
      </View>
    </View>
  );
};

export const ContactDetails = ({ companyName, branch, agentEmail, acceptanceDate }: ActiveConnection) => {
  const styles = useStyles();
  // Absent parts are dropped before the join, so a connection without a branch address shows the
  // company name alone, with no trailing comma.
  const address = [companyName, branch?.address].filter(Boolean).join(', ');
  return (
    <View style={styles.card}>
      <View style={styles.textBlock}>
        <Heading level={2} as={PrimaryText} black>
          {companyName}
        </Heading>
        <P small>{branch?.name}</P>
        <P small testID="connection-detail-connected-time">{`${texts.connected} ${acceptanceDate}`}</P>
      </View>
      <Divider />
      <ContactItem
        iconName="fill-phone"
        label={texts.phone}
        value={branch?.phone}
        dataTestID="connection-detail-agent-phone"
      />
      <ContactItem
        iconName="email_fill"
        label={texts.email}
        value={agentEmail}
        dataTestID="connection-detail-agent-email"
      />
      <ContactItem
        iconName="location"
        label={texts.address}
        value={address}
        dataTestID="connection-detail-agent-address"
      />
    </View>
  );
};
