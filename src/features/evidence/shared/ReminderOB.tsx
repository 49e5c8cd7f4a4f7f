import { Image, View } from 'react-native';
import lightning from '@/assets/pictures/rent/icons-ob-default.png';
import { LinkText, P } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { reminderOB as texts } from '../texts';

const useStyles = createStyles((theme) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.primary03,
    backgroundColor: theme.primaryBg,
  },
  picture: { width: 21, height: 36 },
  textBlock: { flex: 1, alignItems: 'flex-start', gap: 2 },
}));

/** Reminds a renter who chose documents that open banking verifies instantly. */
export const ReminderOB = ({ onPress }: { onPress: () => unknown }) => {
  const styles = useStyles();
  return (
    <View style={styles.box}>
      <Image source={lightning} accessible={false} style={styles.picture} />
      <View style={styles.textBlock}>
        <P bold black>
          {texts.dontForget} <P small>{texts.toInstantlyVerify}</P>
        </P>
        <LinkText small onPress={onPress}>
          {texts.link}
        </LinkText>
      </View>
    </View>
  );
};
