import { useEffect, useRef } from 'react';
import { Pressable } from 'react-native';
import { createStyles } from '@/ui/theme';
import { SURVEY_CLOSED, SURVEY_PRESENTED } from '../pageScript';
import type { SurveyPageProps } from './SurveyPage';

const useStyles = createStyles((theme) => ({
  container: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', backgroundColor: theme.blackLight01 },
}));

const frameStyle = { width: 360, maxWidth: '100%', height: 550, marginBottom: 20, border: 0 };

/** Renders a survey in an iframe without access to the app's storage. A tap outside closes it. */
export const SurveyPage = ({ html, onPresented, onClosed }: SurveyPageProps) => {
  const styles = useStyles();
  const frame = useRef<HTMLIFrameElement>(null);

  useEffect(() => {
    const handleMessage = ({ source, data }: MessageEvent<{ name?: unknown } | null>) => {
      if (!source || source !== frame.current?.contentWindow) return;
      if (data?.name === SURVEY_PRESENTED) {
        onPresented();
        frame.current.focus();
      }
      if (data?.name === SURVEY_CLOSED) onClosed();
    };
    window.addEventListener('message', handleMessage);
    return () => window.removeEventListener('message', handleMessage);
  }, [onPresented, onClosed]);

  // Close the survey on unmount, or an empty overlay would cover the next screen.
  useEffect(() => onClosed, [onClosed]);

  return (
    <Pressable accessible={false} focusable={false} style={styles.container} onPress={onClosed}>
      <iframe
        ref={frame}
        title="Survey"
        srcDoc={html}
        sandbox="allow-scripts allow-forms allow-popups"
        style={frameStyle}
      />
    </Pressable>
  );
};
