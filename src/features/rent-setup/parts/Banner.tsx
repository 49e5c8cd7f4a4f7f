import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';
import confetti from '@/assets/pictures/rent-setup/celebration.png';
import { P, PrimaryTitle } from '@/ui/Text';
import { CloseIcon } from '@/ui/TouchableIcon';
import { createStyles, useTheme } from '@/ui/theme';
import { celebration } from '../texts';

type Props = {
  picture: ImageSourcePropType;
  /** The height of the status bar, if the banner lies under it. */
  topInset?: number;
  onClose: () => unknown;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const useStyles = createStyles((theme) => ({
  banner: { overflow: 'hidden', backgroundColor: theme.primaryDark },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  content: {
    minHeight: 200,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 20,
    paddingVertical: 40,
  },
  close: { position: 'absolute', right: 0 },
  white: { color: theme.white },
}));

/** A dark header with a picture behind its centred content, and a cross. */
export const Banner = ({ picture, topInset = 0, onClose, style, children }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={[styles.banner, style]}>
      <Image source={picture} alt="" resizeMode="cover" style={styles.picture} />
      <View style={[styles.content, { marginTop: topInset }]}>{children}</View>
      <CloseIcon testID="close" iconColor={theme.white} onPress={onClose} style={[styles.close, { top: topInset }]} />
    </View>
  );
};

/** Celebrates the first tracked month, at the end of either setup. */
export const Celebration = (props: Omit<Props, 'children' | 'picture'>) => {
  const styles = useStyles();
  return (
    <Banner {...props} picture={confetti}>
      <P align="center" style={styles.white}>
        {celebration.above}
      </P>
      <PrimaryTitle bold align="center" style={styles.white}>
        {celebration.title}
      </PrimaryTitle>
      <P align="center" style={styles.white}>
        {celebration.below}
      </P>
    </Banner>
  );
};
