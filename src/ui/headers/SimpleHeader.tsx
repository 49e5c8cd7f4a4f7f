import { StatusBar, View } from 'react-native';
import { blueTheme, constants, defaultTheme } from '@/core/theme';
import { ThemeProvider, createStyles } from '@/ui/theme';
import { HeaderBar } from './HeaderBar';

type Props = {
  title?: string;
  options?: {
    /** Shows the back link. */
    goBack?: () => unknown;
    /** Shows the close link. */
    onClose?: () => unknown;
    /** "default" for the light bar; without it the bar is blue. */
    theme?: string;
  };
};

const useStyles = createStyles((theme) => ({
  bar: { paddingTop: constants.statusbarHeight, backgroundColor: theme.primaryDark },
  light: { backgroundColor: theme.white },
}));

/** A bar with a title and back and close links. */
export const SimpleHeader = ({ title = '', options = {} }: Props) => {
  const { goBack, onClose, theme } = options;
  const styles = useStyles();
  const isLight = theme === 'default';
  return (
    <ThemeProvider theme={isLight ? defaultTheme : blueTheme}>
      <View style={[styles.bar, isLight && styles.light]}>
        <StatusBar barStyle={isLight ? 'dark-content' : 'light-content'} />
        <HeaderBar
          title={title}
          titleTestID="header-title"
          back={goBack && { onPress: goBack, testID: 'header-back-button' }}
          close={onClose && { onPress: onClose, testID: 'close' }}
          hasLine={isLight}
        />
      </View>
    </ThemeProvider>
  );
};
