import { useEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CTA } from '@/core/texts/CTA';
import { Button } from '../Button';
import { FontIcon } from '../FontIcon';
import { Loader } from './Loader';
import { P } from '../Text';
import { createStyles, useTheme } from '../theme';

type Props = {
  isLoading: boolean;
  /** What went wrong, as it was told; the empty text when nothing did. */
  error: string;
  onRetry: () => unknown;
  /** The thing is there already: it stays on screen while it loads anew, and when that fails. */
  isKnown?: boolean;
  /** Bars in the shape of what comes (see ./Bars), in place of the loader. */
  waiting?: ReactNode;
  children: ReactNode;
};

const useStyles = createStyles((theme) => ({
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 20 },
  text: { color: theme.black, maxWidth: 400 },
  retry: { width: 'auto', minWidth: 160 },
}));

/** Most answers come sooner than this; showing a loader for them would only flicker. */
const LOADER_DELAY_MS = 300;

/** What stands for something that loads, once the wait gets long. */
export const Waiting = ({ children }: { children: ReactNode }) => {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), LOADER_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  return isLong ? children : null;
};

const Failure = ({ error, onRetry }: Pick<Props, 'error' | 'onRetry'>) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.middle}>
      <FontIcon name="error" size={40} color={theme.error} />
      <P role="alert" align="center" style={styles.text}>
        {error}
      </P>
      <Button
        type="secondary"
        height="medium"
        fontSize={16}
        text={CTA.tryAgain}
        onPress={onRetry}
        style={styles.retry}
      />
    </View>
  );
};

/** Shows what `useLoad` loads: the wait, a failure with a way to try again, or the thing itself. */
export const Loadable = ({ isLoading, error, onRetry, isKnown, waiting, children }: Props) => {
  const styles = useStyles();
  if (isKnown) return children;
  if (error) return <Failure error={error} onRetry={onRetry} />;
  if (!isLoading) return children;
  return (
    <Waiting>
      {waiting ?? (
        <View style={styles.middle}>
          <Loader />
        </View>
      )}
    </Waiting>
  );
};
