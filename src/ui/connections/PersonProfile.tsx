import { View } from 'react-native';
import { FontIcon } from '@/ui/FontIcon';
import { P } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12, paddingVertical: 20 },
  circle: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.primaryVeryLight,
  },
  textBlock: { flexShrink: 1, maxWidth: 200 },
}));

/** The person behind a request. */
export const PersonProfile = ({ fullName, email }: { fullName: string; email?: string }) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.row}>
      <View style={styles.circle}>
        <FontIcon name="profile-fill" size={24} color={theme.primary} />
      </View>
      <View style={styles.textBlock}>
        <P black>{fullName}</P>
        {email ? <P small>{email}</P> : null}
      </View>
    </View>
  );
};
