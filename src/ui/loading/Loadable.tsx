import { useEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CTA } from '@/core/texts/CTA';
import { hasTouch } from '@/platform/os';
import { Button } from '../Button';
import { FontIcon } from '../FontIcon';
import { Loader } from './Loader';
import { Shield } from '../Shield';
import { P } from '../Text';
import { createStyles, useTheme } from '../theme';

type Props = {
  isLoading: boolean;
  /** The error message; '' if there is none. */
  error: string;
  onRetry: () => unknown;
  /** The data is already available: it stays on screen during a reload, even one that fails. */
  isKnown?: boolean;
  /** A placeholder such as `Skeleton`, shown instead of the loader. */
  waiting?: ReactNode;
  children: ReactNode;
};

const useStyles = createStyles((theme) => ({
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 20 },
  text: { color: theme.black, maxWidth: 400 },
  retry: { width: 'auto', minWidth: 160 },
}));

/** The props of `Loadable` for a page that has nothing to load. */
export const nothingToLoad = { isLoading: false, error: '', onRetry: () => {} };

/** Most responses are faster than this; a loader would only flicker. */
const LOADER_DELAY_MS = 300;

/** The loading indicator, shown after a short delay. */
export const Waiting = ({ children }: { children: ReactNode }) => {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), LOADER_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  return isLong ? children : null;
};

/** A failed load and its retry button, for a page that lays out its own loader. */
export const LoadFailure = ({ error, onRetry }: Pick<Props, 'error' | 'onRetry'>) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View testID="load-failure" style={styles.middle}>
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

/** Renders the state of `useLoad`: a loader, an error with a retry, or the content. */
export const Loadable = ({ isLoading, error, onRetry, isKnown, waiting, children }: Props) => {
  const styles = useStyles();
  if (isKnown || (!error && !isLoading)) {
    return (
      <>
        {children}
        {hasTouch && <Shield />}
      </>
    );
  }
  if (error) return <LoadFailure error={error} onRetry={onRetry} />;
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
