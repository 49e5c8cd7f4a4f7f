import { use } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { constants } from '@/core/theme';
import { Loader } from '@/ui/loading/Loader';
import { WindowInset } from '@/ui/page/bottomInset';
import { createStyles } from '@/ui/theme';
import { ScrollArea } from './ScrollArea';

type Props = {
  /** Stays in place while the children scroll. */
  header?: ReactNode;
  children: ReactNode;
  /** Stays in place too. Leave it out of low windows, where it would take the children's room. */
  footer?: ReactNode;
  /** Shows a loader instead of the card. */
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
};

const useStyles = createStyles((theme) => ({
  wrapper: {
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: constants.safeArea,
    paddingTop: constants.safeArea + constants.statusbarHeight,
  },
  card: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 400,
    borderRadius: 10,
    backgroundColor: theme.white,
    overflow: 'hidden',
  },
  body: { flexGrow: 0 },
}));

/** The frame of the centred dialogs. It keeps clear of the window's edges and scrolls if it doesn't fit. */
export const CentredCard = ({ header, children, footer, isLoading, style }: Props) => {
  const styles = useStyles();
  return (
    <View style={[styles.wrapper, { paddingBottom: constants.safeArea + use(WindowInset) }]} pointerEvents="box-none">
      {isLoading ? (
        <Loader />
      ) : (
        <View style={[styles.card, style]}>
          {header}
          <ScrollArea style={styles.body}>{children}</ScrollArea>
          {footer}
        </View>
      )}
    </View>
  );
};
