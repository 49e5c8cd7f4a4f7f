import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, useWindowDimensions } from 'react-native';
import type { HostInstance } from 'react-native';
import { hasTouch, isAndroid } from '@/platform/os';
import { constants } from '@/core/theme';
import { Boundary } from '@/ui/Boundary';
import { WindowInset } from '@/ui/page/bottomInset';
import { StyledKeyboardAvoidingView } from '@/ui/page/StyledKeyboardAvoidingView';
import { LongShield, Shield } from '@/ui/Shield';
import { createStyles, useTheme } from '@/ui/theme';
import { Movement } from './Movement';
import { ToastHost } from './ToastHost';
import { BusyLockContext } from './busyLock';
import { closeDialog, useDialogStack } from './dialogStack';
import type { DialogEntry } from './dialogStack';
import { hiddenUnless, useBack, useFocusTrap } from './focusTrap';

const useStyles = createStyles((theme) => ({
  root: { flex: 1, overflow: 'hidden' },
  page: { flex: 1 },
  column: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  frame: {
    width: '100%',
    height: '100%',
    maxWidth: constants.maxScreenWidth,
    maxHeight: constants.maxScreenHeight,
    overflow: 'hidden',
  },
  content: { justifyContent: 'flex-end', pointerEvents: 'box-none' },
  centred: { justifyContent: 'center' },
  belowStatusBar: { paddingTop: constants.statusbarHeight },
  sheet: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    maxWidth: constants.maxScreenWidth,
    alignSelf: 'center',
    flexShrink: 1,
    padding: 20,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: theme.white,
  },
}));

type BackdropProps = { props: DialogEntry['props']; size: { width: number; height: number }; isLocked: boolean };

const Backdrop = ({ props, size, isLocked }: BackdropProps) => {
  const theme = useTheme();
  const { backdropColor, backdropOpacity: opacity = 0.6, onBackdropPress } = props;
  // Not a tab stop: Escape does the same.
  return (
    <Movement isIn from="here" size={size}>
      <Pressable
        tabIndex={-1}
        aria-hidden
        testID="backdrop"
        onPress={isLocked ? undefined : onBackdropPress}
        style={[
          StyleSheet.absoluteFill,
          { backgroundColor: backdropColor || theme.dialogBackdrop, opacity, cursor: 'auto' },
        ]}
      />
    </Movement>
  );
};

const LayerView = ({ layer, isTop }: { layer: DialogEntry; isTop: boolean }) => {
  const styles = useStyles();
  const window = useWindowDimensions();
  const inset = use(WindowInset);
  const view = useRef<HostInstance>(null);
  const { id, isOpen, props, wrap, onFailure } = layer;
  const { coverScreen = true, centerInScreen, avoidKeyboard = false, withCustomContainer, children } = props;
  const isReachable = isOpen && isTop;
  useFocusTrap(view, isReachable, true);
  // Closing a dialog wouldn't stop the request that its button has started.
  const [busyCount, setBusyCount] = useState(0);
  const isLocked = busyCount > 0;
  useBack(isReachable, () => {
    if (!isLocked) (props.onBackButtonPress ?? props.onRequestClose)?.();
  });

  const size = {
    width: Math.min(window.width, constants.maxScreenWidth),
    height: Math.min(window.height, constants.maxScreenHeight),
  };
  return (
    <View
      ref={view}
      role="dialog"
      aria-modal={isReachable}
      aria-label={props.label}
      {...hiddenUnless(isReachable)}
      tabIndex={-1}
      pointerEvents={isOpen ? 'auto' : 'none'}
      style={[StyleSheet.absoluteFill, { outlineWidth: 0 }]}
    >
      {isOpen && (props.hasBackdrop ?? true) && <Backdrop isLocked={isLocked} props={props} size={size} />}
      <View style={styles.column} pointerEvents="box-none">
        <View style={styles.frame} pointerEvents="box-none">
          <Movement
            isIn={isOpen}
            from={props.animationIn === 'slideInRight' ? 'right' : 'bottom'}
            size={size}
            onOut={() => closeDialog(id)}
          >
            <StyledKeyboardAvoidingView
              enabled={avoidKeyboard}
              offset={0}
              style={[
                styles.content,
                centerInScreen && styles.centred,
                isAndroid && !coverScreen && styles.belowStatusBar,
              ]}
            >
              {/* A render error is rethrown in the page that opened the dialog. */}
              <Boundary onFailure={onFailure}>
                {wrap(
                  <BusyLockContext value={{ isLocked, isDimmed: isLocked, setBusyCount }}>
                    {withCustomContainer ? (
                      children
                    ) : (
                      <View style={[styles.sheet, { paddingBottom: Math.max(20, inset) }]}>{children}</View>
                    )}
                  </BusyLockContext>,
                )}
              </Boundary>
            </StyledKeyboardAvoidingView>
          </Movement>
        </View>
      </View>
      {props.isQueued && <LongShield />}
    </View>
  );
};

type Props = {
  children: ReactNode;
  /** Called when the first dialog opens and when the last one closes. */
  onModalVisible: (isVisible: boolean) => void;
};

/** Renders the page, then the dialogs in opening order, then the toasts. */
export const DialogHost = ({ children, onModalVisible }: Props) => {
  const styles = useStyles();
  const layers = useDialogStack();
  const page = useRef<HostInstance>(null);
  const top = layers.findLast((layer) => layer.isOpen);
  const isModalVisible = top !== undefined;
  useFocusTrap(page, !isModalVisible);
  const notify = useEffectEvent(onModalVisible);
  // In braces, so that the listener's return value isn't taken for a clean-up function.
  useEffect(() => {
    notify(isModalVisible);
  }, [isModalVisible]);
  return (
    <View style={styles.root}>
      {/* Phones would otherwise add and drop this view whenever a dialog hides the page from screen readers. */}
      <View ref={page} role="main" collapsable={false} style={styles.page} {...hiddenUnless(!isModalVisible)}>
        {children}
      </View>
      {layers.map((layer) => (
        <LayerView key={layer.id} layer={layer} isTop={layer === top} />
      ))}
      {hasTouch && <Shield key={top?.id ?? 'page'} />}
      <ToastHost />
    </View>
  );
};
