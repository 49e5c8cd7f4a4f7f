import { useEffect, useRef } from 'react';
import { Pressable } from 'react-native';
import { createStyles } from '@/ui/theme';
import { SURVEY_CLOSED, SURVEY_PRESENTED } from '../pageScript';
import type { SurveyPageProps } from './SurveyPage';

const useStyles = createStyles((theme) => ({
  container: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', backgroundColor: theme.blackLight01 },
}));

const frameStyle = { width: 360, maxWidth: '100%', height: 550, marginBottom: 20, border: 0 };

/** The page that shows a survey, in a frame that can't reach the app's own storage. A tap beside it closes it. */
export const SurveyPage = ({ html, onPresented, onClosed }: SurveyPageProps) => {
  const styles = useStyles();
  const frame = useRef<HTMLIFrameElement>(null);

  useEffect(() => {
    const hear = ({ source, data }: MessageEvent<{ name?: unknown } | null>) => {
      if (!source || source !== frame.current?.contentWindow) return;
      if (data?.name === SURVEY_PRESENTED) {
        onPresented();
        frame.current.focus();
      }
      if (data?.name === SURVEY_CLOSED) onClosed();
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, [onPresented, onClosed]);

  // Who leaves the screen leaves its survey, or the next screen would lie under an empty one.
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
