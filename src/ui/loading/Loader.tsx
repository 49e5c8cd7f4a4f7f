import { View, StyleSheet } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { LiveRegion } from '../LiveRegion';
import { Spinner } from './Spinner';
import { P } from '../Text';
import { createStyles, useTheme } from '../theme';

type Props = {
  size?: number;
  style?: StyleProp<ViewStyle>;
  /** Overlays the content without shifting it. */
  isAbsolute?: boolean;
};

const useStyles = createStyles((theme) => ({
  overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  // The second click of a double click lands here and would select the following text.
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', userSelect: 'none' },
  box: { width: 290, alignItems: 'center', gap: 20 },
  title: { color: theme.black, fontSize: 35, lineHeight: 47 },
  text: { fontSize: 18, lineHeight: 24 },
}));

/** The standard loading indicator. */
export const Loader = ({ size = 50, style, isAbsolute }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  const spinner = (
    <View accessible role="progressbar" aria-label="Loading" testID="spinner" style={!isAbsolute && style}>
      <Spinner size={size} color={theme.primary} trackColor={theme.primary03} />
    </View>
  );
  if (!isAbsolute) return spinner;
  // Phones drop a view that only lays out its children, and then taps would pass.
  return (
    <View collapsable={false} style={[styles.overlay, style]}>
      {spinner}
    </View>
  );
};

type FullScreenProps = { title: string; text?: string; loaderSize?: number };

/** A full-screen loader with a message. */
export const LoadingFullScreen = ({ title, text = '', loaderSize }: FullScreenProps) => {
  const styles = useStyles();
  return (
    <LiveRegion style={styles.screen}>
      <View style={styles.box}>
        <Loader size={loaderSize} />
        <P bold align="center" style={styles.title}>
          {title}
        </P>
        {text !== '' && (
          <P align="center" style={styles.text}>
            {text}
          </P>
        )}
      </View>
    </LiveRegion>
  );
};
