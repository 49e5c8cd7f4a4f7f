/*
 * Keeps the frame and heading of a home card while LoadFailure, given the error and the retry
 * callback, fills the body.
 */
import { View } from 'react-native';
import { Heading } from '@/ui/Heading';
import { StyledText } from '@/ui/Text';
import { faces } from '@/ui/fonts';
import { LoadFailure } from '@/ui/loading/Loadable';
import { createStyles } from '@/ui/theme';

const useStyles = createStyles((theme) => ({
  card: { borderRadius: 8, borderWidth: 1, borderColor: theme.skyBlueLighten, backgroundColor: theme.white },
  title: { ...faces.bold, padding: 16, paddingBottom: 0, color: theme.black, fontSize: 18, lineHeight: 23 },
}));

/**
 * The result of `onRetry` isn't used here, so its type lets callers pass an async function or a
 * dispatching one without wrapping it.
 */
type Props = { title: string; error: string; onRetry: () => unknown };

/** Takes the place of a card whose data couldn't load. */
export const FailedCard = ({ title, error, onRetry }: Props) => {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <Heading level={2} as={StyledText} style={styles.title}>
        {title}
      </Heading>
      <LoadFailure error={error} onRetry={onRetry} />
    </View>
  );
};
