import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';
import type { PressableProps, StyleProp, ViewProps, ViewStyle } from 'react-native';
import { CTA } from '@/core/texts/CTA';
import { constants, statusLook } from '@/core/theme';
import { FontIcon } from '@/ui/FontIcon';
import { StyledText } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { useBusyLock } from '@/ui/dialogs/busyLock';
import { runHandler } from '@/ui/runHandler';
import { createStyles, useTheme } from '@/ui/theme';
import { useInertView } from '@/ui/useInertView';

const useStyles = createStyles((theme) => ({
  row: {
    justifyContent: 'center',
    minHeight: 62,
    maxWidth: '100%',
    paddingHorizontal: constants.safeArea,
    backgroundColor: theme.white,
  },
  // Rows reach the viewport's edge, so the focus ring is inset.
  pressable: { outlineOffset: -2 },
  pressed: { backgroundColor: theme.cream },
  dimmed: { opacity: 0.4 },
  line: { borderTopWidth: 1, borderColor: theme.divider },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  textBlock: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  // The chevron's tip ends where the row's content does: a sheet clips what goes beyond.
  arrow: { width: 20, alignItems: 'center', marginRight: -4 },
  icon: { marginLeft: 'auto', paddingHorizontal: 8 },
  hidden: { position: 'absolute', opacity: 0, fontSize: 1 },
  subtitle: { marginTop: 4, fontSize: 13, lineHeight: 16 },
  alert: { color: theme.errorText },
  disabled: { color: theme.textColor },
  primary: { color: theme.primaryText },
}));

type ContainerProps = Omit<PressableProps, 'onPress' | 'style' | 'children'> & {
  onPress?: () => unknown;
  /** The row contains its own controls. */
  clickableContent?: boolean;
  style?: StyleProp<ViewStyle>;
  pressedStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The base of pressable rows. Without a handler it renders only its content. */
export const Container = (props: ContainerProps) => {
  const { onPress, clickableContent, disabled, style, pressedStyle, children, ...rest } = props;
  const styles = useStyles();
  const theme = useTheme();
  const { isLocked, isDimmed } = useBusyLock();
  const view = useInertView(isLocked, disabled);
  if (disabled || !onPress) {
    return (
      <View {...(rest as ViewProps)} style={style}>
        {children}
      </View>
    );
  }
  // Controls can't be nested: the row stays tappable but not focusable, and a button inside it does the same.
  const manner = clickableContent ? { accessible: false, tabIndex: -1 as const } : { role: 'button' as const };
  return (
    <Pressable
      {...manner}
      {...rest}
      ref={view}
      aria-disabled={isLocked || undefined}
      onPress={isLocked ? undefined : () => void runHandler(onPress)}
      android_ripple={{ color: theme.divider }}
      style={({ pressed }) => [
        styles.pressable,
        style,
        pressed && !isLocked && (pressedStyle ?? styles.pressed),
        isDimmed && !clickableContent && styles.dimmed,
      ]}
    >
      {children}
    </Pressable>
  );
};

export type ItemWrapperProps = ContainerProps & {
  /** Adds a top border. */
  withBorder?: boolean | 'true' | 'false';
  /** Vertical padding. */
  contentPadding?: number;
  /** Rendered below the content row. */
  footer?: ReactNode;
};

/** The frame of a row in a section. */
export const ItemWrapper = (props: ItemWrapperProps) => {
  const { withBorder = true, contentPadding = 15, footer, style, children, ...container } = props;
  const styles = useStyles();
  const hasLine = `${withBorder}` === 'true';
  return (
    <Container {...container} style={[styles.row, { paddingVertical: contentPadding }, hasLine && styles.line, style]}>
      <View style={styles.content}>{children}</View>
      {footer}
    </Container>
  );
};

/** A row's text column; fills the free width. */
export const TextWrapper = ({ ml = 0, style, ...props }: ViewProps & { ml?: number }) => (
  <View {...props} style={[useStyles().textBlock, { marginLeft: ml }, style]} />
);

type ArrowProps = {
  color?: string;
  testID?: string;
  /** Makes it a button, for rows that can't be one themselves. */
  onPress?: () => unknown;
};

/** The chevron of a row that navigates. */
export const ArrowIcon = ({ color, testID, onPress }: ArrowProps) => {
  const styles = useStyles();
  const theme = useTheme();
  const icon = <FontIcon name="chevron-right" size={24} color={color ?? theme.greyLight} />;
  return onPress ? (
    <Touchable label={CTA.view} onPress={onPress} hitSlop={12} testID={testID} style={styles.arrow}>
      {icon}
    </Touchable>
  ) : (
    <View testID={testID} style={styles.arrow}>
      {icon}
    </View>
  );
};

/** The icon of a lower-case status from the theme's table; nothing for an unknown one. */
export const StatusIcon = ({ status, testID }: { status?: string; testID?: string }) => {
  const styles = useStyles();
  const look = statusLook(status);
  return look?.iconName ? (
    <View accessible role="img" aria-label={look.name.replaceAll('_', ' ')} testID={testID} style={styles.icon}>
      <FontIcon name={look.iconName} size={28} color={look.color} />
    </View>
  ) : null;
};

type HiddenProps = { testID?: string; children?: string };

/** Findable in tests, but invisible and hidden from screen readers. */
export const Hidden = ({ testID, children }: HiddenProps) => {
  const styles = useStyles();
  return testID ? (
    <Text aria-hidden testID={testID} style={styles.hidden}>
      {children}
    </Text>
  ) : null;
};

const kinds: { [progress: string]: 'alert' | 'disabled' | undefined } = {
  FAIL: 'alert',
  NOT_FOUND: 'alert',
  ERROR: 'alert',
  EXPIRED: 'alert',
  AUTO_REJECTED: 'alert',
  REJECTED: 'alert',
  BLOCKED: 'alert',
  READY_TO_VERIFY: 'alert',
  DECLINED: 'alert',
  HOMEOWNER: 'disabled',
  DISABLED: 'disabled',
};

type SubtitleProps = {
  /** In upper case. Defaults to a warning. */
  progress?: string;
  testID?: string;
  children?: string;
};

/** A row's progress text. */
export const ItemSubtitle = ({ progress, testID, children }: SubtitleProps) => {
  const styles = useStyles();
  const kind = progress === undefined ? 'alert' : (kinds[progress] ?? 'primary');
  return children ? (
    <StyledText testID={testID} style={[styles.subtitle, styles[kind]]}>
      {children}
    </StyledText>
  ) : null;
};
