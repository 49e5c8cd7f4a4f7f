import { Image, View } from 'react-native';
import people from '@/assets/pictures/empty/people.png';
import { P } from '@/ui/Text';
import { createStyles } from '@/ui/theme';

const useStyles = createStyles(() => ({
  block: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingBottom: 60 },
  picture: { width: 240, height: 180 },
}));

/** A list of connections that has none. */
export const NoEntries = ({ text }: { text: string }) => {
  const styles = useStyles();
  return (
    <View style={styles.block}>
      <Image source={people} alt="" style={styles.picture} />
      <P align="center">{text}</P>
    </View>
  );
};
