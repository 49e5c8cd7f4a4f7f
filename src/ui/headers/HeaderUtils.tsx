import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import { CTA } from '@/core/texts/CTA';
import { FontIcon } from '@/ui/FontIcon';
import { Touchable } from '@/ui/Touchable';
import { useTheme } from '@/ui/theme';

type HeaderLinkProps = {
  onPress: () => unknown;
  iconName: IconName;
  testID?: string;
  /** The accessible name; defaults to "Go back" or "Close". */
  label?: string;
  /** Reduces the inner padding, to make room for a neighbour. */
  smallPaddings?: boolean;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 57 },
  link: { position: 'absolute', bottom: 0, height: '100%', justifyContent: 'center', paddingHorizontal: 20, zIndex: 1 },
  left: { left: 0 },
  right: { right: 0 },
  smallLeft: { paddingRight: 6 },
  smallRight: { paddingLeft: 6 },
  turned: { transform: [{ rotate: '180deg' }] },
});

type SidedProps = HeaderLinkProps & { label: string; side: 'left' | 'right'; size: number };

const HeaderLink = ({ side, size, iconName, smallPaddings, style, ...props }: SidedProps) => {
  const theme = useTheme();
  const isLeft = side === 'left';
  const small = isLeft ? styles.smallLeft : styles.smallRight;
  return (
    <Touchable {...props} style={[styles.link, styles[side], smallPaddings && small, style]}>
      <FontIcon name={iconName} size={size} color={theme.grey} style={isLeft && styles.turned} />
    </Touchable>
  );
};

/** The link at the left end of a header. Its icon is rotated to point back. */
export const LeftLink = (props: HeaderLinkProps) => <HeaderLink label={CTA.goBack} {...props} side="left" size={16} />;

/** The same with a large icon. */
export const LeftLinkNew = (props: HeaderLinkProps) => (
  <HeaderLink label={CTA.goBack} {...props} side="left" size={27} />
);

/** The link at the right end of a header. */
export const RightLink = (props: HeaderLinkProps) => <HeaderLink label={CTA.close} {...props} side="right" size={16} />;

/** The row of a header, at least 57 points high. */
export const HeaderContent = ({ children, style }: { children?: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.content, style]}>{children}</View>
);
