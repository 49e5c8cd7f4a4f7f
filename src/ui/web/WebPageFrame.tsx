import { useState } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { errors } from '@/core/texts/errors';
import { Loadable } from '../loading/Loadable';
import { Loader } from '../loading/Loader';
import { createStyles } from '../theme';

/** The origin of an http or https URL; undefined for anything else. */
export const originOf = (url: string) => /^https?:\/\/[^/\\?#]+/i.exec(url)?.[0].toLowerCase();

/** How a web view or an iframe reports on its page. */
export type LoadHandlers = { onLoaded: () => void; onFailed: () => void };

type Props = { url: string; isDark?: boolean; children: (handlers: LoadHandlers) => ReactNode };

const useStyles = createStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.white },
  dark: { backgroundColor: theme.black },
}));

/** The loader and the failure view that both platforms' `WebPage` share. Give it the URL as its key. */
export const WebPageFrame = ({ url, isDark, children }: Props) => {
  const styles = useStyles();
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const hasFailed = status === 'failed' || !originOf(url);
  const handlers = {
    // An HTTP error page also finishes loading.
    onLoaded: () => setStatus((before) => (before === 'failed' ? before : 'loaded')),
    onFailed: () => setStatus('failed'),
  };
  return (
    <View style={[styles.page, isDark && !hasFailed && styles.dark]}>
      <Loadable isLoading={false} error={hasFailed ? errors.unknownError : ''} onRetry={() => setStatus('loading')}>
        {children(handlers)}
        {status === 'loading' && <Loader isAbsolute />}
      </Loadable>
    </View>
  );
};
