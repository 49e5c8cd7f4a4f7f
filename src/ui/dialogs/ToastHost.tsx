import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, View, useWindowDimensions } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import { hostErrors, nextToastId } from '@/core/errorToasts';
import { colors, constants } from '@/core/theme';
import { hostToasts } from '@/core/toasts';
import type { Toast, ToastType } from '@/core/toasts';
import { announce } from '@/platform/announce';
import { isWeb } from '@/platform/os';
import { FontIcon } from '@/ui/FontIcon';
import { LiveRegion } from '@/ui/LiveRegion';
import { P, PrimaryText } from '@/ui/Text';
import { Movement } from './Movement';

// Palette colours, so that toasts look the same in every theme. White has too little contrast on green and yellow.
const variants: Record<ToastType, { background: string; foreground: string; icon: IconName }> = {
  success: { background: colors.success, foreground: colors.primaryHeader, icon: 'tick-circle' },
  normal: { background: colors.primaryText, foreground: colors.white, icon: 'notificationsoutline' },
  warning: { background: colors.warning, foreground: colors.primaryHeader, icon: 'warning' },
  error: { background: colors.errorText, foreground: colors.white, icon: 'error' },
};

const styles = StyleSheet.create({
  host: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  column: { width: '100%', height: '100%', maxWidth: constants.maxScreenWidth, maxHeight: constants.maxScreenHeight },
  list: {
    paddingTop: constants.statusbarHeight || 10,
    gap: 8,
    alignItems: isWeb ? 'flex-end' : 'center',
    paddingHorizontal: 16,
  },
  place: { width: '100%', maxWidth: 400 },
  toast: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 20, borderRadius: 8 },
  texts: { flex: 1, gap: 4 },
});

export const CustomToast = ({ type, title, subTitle, onPress }: Toast) => {
  const { background, foreground, icon } = variants[type];
  return (
    <Pressable
      role={onPress ? 'button' : type === 'error' ? 'alert' : 'status'}
      testID={`${type}-toast`}
      disabled={!onPress}
      focusable={Boolean(onPress)}
      onPress={onPress}
      style={[styles.toast, { backgroundColor: background }]}
    >
      <FontIcon name={icon} size={28} color={foreground} />
      <View style={styles.texts}>
        {title !== '' && <PrimaryText style={{ color: foreground }}>{title}</PrimaryText>}
        {subTitle !== '' && <P style={{ color: foreground }}>{subTitle}</P>}
      </View>
    </Pressable>
  );
};

type Shown = Toast & {
  id: number;
  /** Changes when the same toast is raised again, which restarts its timer. */
  saidAt: number;
  isIn: boolean;
};

const hasSameContent = (one: Toast, other: Toast) =>
  one.type === other.type && one.title === other.title && one.subTitle === other.subTitle;

const add = (all: readonly Shown[], toast: Toast, id: number): readonly Shown[] => {
  const present = all.find((other) => other.isIn && hasSameContent(other, toast));
  if (present) return all.map((other) => (other === present ? { ...present, ...toast, saidAt: id } : other));
  return [...all, { ...toast, id, saidAt: id, isIn: true }];
};

type PlaceProps = { toast: Shown; onEnd: () => void; onOut: () => void };

const ToastPlace = ({ toast, onEnd, onOut }: PlaceProps) => {
  const window = useWindowDimensions();
  const { isIn, saidAt, duration } = toast;
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (!isIn) return undefined;
    const timer = setTimeout(end, duration);
    return () => clearTimeout(timer);
  }, [isIn, saidAt, duration]);
  return (
    <Movement isIn={isIn} from="top" size={window} style={styles.place} onOut={onOut}>
      <CustomToast {...toast} />
    </Movement>
  );
};

/** Renders the toasts above everything else. */
export const ToastHost = () => {
  const [toasts, setToasts] = useState<readonly Shown[]>([]);
  useEffect(
    () =>
      hostToasts((toast) => {
        const id = nextToastId();
        announce(`${toast.title} ${toast.subTitle}`.trim());
        setToasts((all) => add(all, toast, id));
      }),
    [],
  );
  useEffect(
    () =>
      hostErrors((until) =>
        setToasts((all) =>
          all.map((toast) => (toast.type === 'error' && toast.saidAt <= until ? { ...toast, isIn: false } : toast)),
        ),
      ),
    [],
  );
  const end = (id: number) =>
    setToasts((all) => all.map((toast) => (toast.id === id ? { ...toast, isIn: false } : toast)));
  const remove = (id: number) => setToasts((all) => all.filter((toast) => toast.id !== id));
  return (
    <View style={styles.host} pointerEvents="box-none">
      <View style={styles.column} pointerEvents="box-none">
        <LiveRegion style={styles.list} pointerEvents="box-none">
          {toasts.map((toast) => (
            <ToastPlace key={toast.id} toast={toast} onEnd={() => end(toast.id)} onOut={() => remove(toast.id)} />
          ))}
        </LiveRegion>
      </View>
    </View>
  );
};
