/*
 * Gives `Boundary` two callbacks: one sends the error and its component stack to crash reporting,
 * the other draws a centred alert with fixed texts.
 */
import type { ErrorInfo, ReactNode } from 'react';
import { View } from 'react-native';
import { reportCrash } from '@/core/services/reportCrash';
import { useAppStore } from '@/core/store';
import { errors } from '@/core/texts/errors';
import { constants } from '@/core/theme';
import { Heading } from '@/ui/Heading';
import { Boundary } from './Boundary';
import { FontIcon } from './FontIcon';
import { PrimaryLightText, PrimaryTitle } from './Text';
import { createStyles, useTheme } from './theme';

const useStyles = createStyles(() => ({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10, paddingVertical: constants.safeArea },
}));

const ErrorView = () => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View role="alert" testID="error-boundary" style={styles.view}>
      <FontIcon name="warning" size={50} color={theme.error} />
      <Heading level={1} as={PrimaryTitle} align="center" black>
        {errors.unknownError}
      </Heading>
      <PrimaryLightText align="center">{errors.unknownErrorDescription}</PrimaryLightText>
    </View>
  );
};

/**
 * A plain function can't call hooks, so it returns an element, and the hooks run once React
 * renders `ErrorView`.
 */
const showError = () => <ErrorView />;

/** Catches and reports render errors, and shows a failure view in place of its children. */
export const ErrorBoundary = ({ children }: { children?: ReactNode }) => {
  const store = useAppStore();
  const report = async (error: unknown, { componentStack }: ErrorInfo) => {
    // Read from the store at the moment of failure, so the report carries the current ids and a
    // change of `auth` doesn't re-render the boundary.
    const { ghostId, user } = store.getState().auth;
    const userId = ghostId || user.id;
    try {
      // `componentStack` may be null or undefined. `String` then gives the word "null" or
      // "undefined", so `errorInfo` is a string in either case.
      await reportCrash({ error, errorInfo: String(componentStack), userId });
    } catch {
      // The failure view must render even if crash reporting fails.
    }
  };
  return (
    <Boundary onFailure={report} instead={showError}>
      {children}
    </Boundary>
  );
};
