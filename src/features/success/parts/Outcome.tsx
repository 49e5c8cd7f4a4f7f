import { View } from 'react-native';
import { Heading } from '@/ui/Heading';
import { P, PrimaryTitle } from '@/ui/Text';
import { createStyles } from '@/ui/theme';

const useStyles = createStyles((theme) => ({
  block: { gap: 12, paddingHorizontal: theme.constants.safeArea, paddingBottom: 20 },
  title: { fontSize: 28, lineHeight: 34, color: theme.black },
}));

/** The outcome of an application. */
export const Outcome = ({ title, body }: { title: string; body: string }) => {
  const styles = useStyles();
  return (
    <View style={styles.block}>
      <Heading level={1} as={PrimaryTitle} style={styles.title}>
        {title}
      </Heading>
      <P>{body}</P>
    </View>
  );
};
