/*
 * Shows an error as a row of text with an optional icon in front, and gives the row the alert role
 * so that screen readers announce it.
 */
import { View } from 'react-native';
import type { ViewProps } from 'react-native';
import { FontIcon } from './FontIcon';
import { ErrorText } from './Text';
import { createStyles, useTheme } from './theme';

type Props = ViewProps & {
  text: string;
  hasIcon?: boolean;
  /** Font size. */
  fs?: number;
  mt?: number;
  mb?: number;
};

const useStyles = createStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  icon: { marginRight: 10 },
  text: { flex: 1, paddingTop: 6 },
}));

/** A form-level error message. */
export const Error = ({ text, hasIcon, fs = 15, mt = 0, mb = 30, style, ...row }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  // The caller's `style` comes last and so overrides the margins. The line height is rounded up to
  // a whole number: `fs` 16 gives 19.2, hence 20.
  return (
    <View role="alert" {...row} style={[styles.row, { marginTop: mt, marginBottom: mb }, style]}>
      {hasIcon && <FontIcon name="error" size={27} color={theme.error} style={styles.icon} />}
      <ErrorText style={[styles.text, { fontSize: fs, lineHeight: Math.ceil(fs * 1.2) }]}>{text}</ErrorText>
    </View>
  );
};
