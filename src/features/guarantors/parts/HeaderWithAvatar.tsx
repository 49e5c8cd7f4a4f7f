/*
 * Shows a person's avatar, full name, email and connection date in a centred column. Email and
 * date are left out when missing or empty, and a missing person is treated as one without names.
 */
import { View } from 'react-native';
import { makeFullName } from '@/core/domain/fullName';
import { Heading } from '@/ui/Heading';
import { P, Subtitle } from '@/ui/Text';
import { UserCircle } from '@/ui/UserCircle';
import { createStyles } from '@/ui/theme';
import { connected } from '../texts';

/**
 * `date` is printed as given, so it has to be formatted already, as `guarantorDateFormatter` does.
 */
type Props = { documentTitle: string; person?: Parameters<typeof makeFullName>[0]; email?: string; date?: string };

/**
 * Centred children take their content's width; `maxWidth` keeps a long name or email inside the
 * block.
 */
const useStyles = createStyles((theme) => ({
  block: { alignItems: 'center', gap: 4, paddingBottom: 24 },
  name: { marginTop: 12, maxWidth: '100%' },
  email: { color: theme.black, maxWidth: '100%' },
}));

/** A guarantor or a guaranteed renter, and since when they are connected. */
export const HeaderWithAvatar = ({ documentTitle, person = {}, email, date }: Props) => {
  const styles = useStyles();
  return (
    <View style={styles.block}>
      <UserCircle dark size={64} fs={24} firstName={person.firstName} lastName={person.lastName} />
      <Heading level={1} documentTitle={documentTitle} as={Subtitle} bold align="center" style={styles.name}>
        {makeFullName(person)}
      </Heading>
      {email ? <P style={styles.email}>{email}</P> : null}
      {date ? <P small>{`${connected} ${date}`}</P> : null}
    </View>
  );
};
