import type { ReactNode } from 'react';
import { View, useWindowDimensions } from 'react-native';
import { constants } from '@/core/theme';
import { createStyles } from '../theme';
import { BottomEdge } from './bottomInset';

/** For windows larger than the app's content area. */
export const useMainWrapperDimensions = () => {
  const { width, height } = useWindowDimensions();
  const withBorder = width > constants.maxScreenWidth;
  return {
    withBorder,
    withHorizontalWhiteSpace: withBorder,
    withVerticalWhiteSpace: height > constants.maxScreenHeight,
  };
};

const useStyles = createStyles((theme) => ({
  surround: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: theme.cream },
  column: {
    width: '100%',
    height: '100%',
    maxWidth: constants.maxScreenWidth,
    maxHeight: constants.maxScreenHeight,
    overflow: 'hidden',
    backgroundColor: theme.white,
  },
  beside: { paddingHorizontal: 10 },
  aboveAndBelow: { paddingVertical: 10 },
  app: { width: '100%', height: '100%' },
  border: { borderWidth: 1, borderColor: theme.divider },
}));

/** Centres the app in a column in large windows. No effect on phones. */
export const WebContainer = ({ children }: { children?: ReactNode }) => {
  const styles = useStyles();
  const { withBorder, withHorizontalWhiteSpace, withVerticalWhiteSpace } = useMainWrapperDimensions();
  return (
    <View style={styles.surround}>
      <View
        style={[
          styles.column,
          withHorizontalWhiteSpace && styles.beside,
          withVerticalWhiteSpace && styles.aboveAndBelow,
        ]}
      >
        <View style={[styles.app, withBorder && styles.border]}>
          <BottomEdge>{children}</BottomEdge>
        </View>
      </View>
    </View>
  );
};
