import { View } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import { FontIcon } from '@/ui/FontIcon';
import { P, UppercaseTitle } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { createStyles, useTheme } from '@/ui/theme';

type Props = { icon: IconName; label: string; value: string; onPress: () => unknown };

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 10 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: theme.primary,
  },
  textBlock: { flex: 1, gap: 4 },
  label: { color: theme.textColor },
  value: { color: theme.primaryText, textDecorationLine: 'underline' },
}));

export const ContactRow = ({ icon, label, value, onPress }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <Touchable label={`${label} ${value}`} onPress={onPress} style={styles.row}>
      <View style={styles.badge}>
        <FontIcon name={icon} size={20} color={theme.white} />
      </View>
      <View style={styles.textBlock}>
        <UppercaseTitle style={styles.label}>{label}</UppercaseTitle>
        <P style={styles.value}>{value}</P>
      </View>
    </Touchable>
  );
};
