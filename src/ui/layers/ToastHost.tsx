/*
 * Shows toasts in a list over the app and takes them away when their time is up. `useToasts`
 * registers a handler with `hostToasts`, gives each new toast an id and a timer, and keeps the
 * list in state. When a timer ends, the toast is only marked as leaving; `Movement` then calls
 * `onOut`, and that removes the entry from state.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View, useWindowDimensions } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import { colors, constants } from '@/core/theme';
import { hostToasts } from '@/core/toasts';
import type { Toast, ToastType } from '@/core/toasts';
import { FontIcon } from '@/ui/FontIcon';
import { P, PrimaryText } from '@/ui/Text';
import { Movement } from './Movement';

// Taken from the palette, not from the theme around: a toast looks the same everywhere. White can't be read on green and yellow.
const looks: Record<ToastType, { back: string; ink: string; icon: IconName }> = {
  success: { back: colors.success, ink: colors.primaryHeader, icon: 'tick-circle' },
  normal: { back: colors.primaryText, ink: colors.white, icon: 'notificationsoutline' },
  warning: { back: colors.warning, ink: colors.primaryHeader, icon: 'warning' },
  error: { back: colors.errorText, ink: colors.white, icon: 'error' },
};

const styles = StyleSheet.create({
  host: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  column: { width: '100%', height: '100%', maxWidth: constants.maxScreenWidth, maxHeight: constants.maxScreenHeight },
  list: { paddingTop: constants.statusbarHeight || 10, gap: 8, alignItems: 'center', paddingHorizontal: 16 },
  place: { width: '100%', maxWidth: 400 },
  toast: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 20, borderRadius: 8 },
  texts: { flex: 1, gap: 4 },
});

/**
 * `isIn` turns false when the time is up, but the entry stays in the list until its way out is
 * finished.
 */
type Shown = Toast & { id: number; isIn: boolean };

/** One notice: an icon, a title, a line below. */
export const CustomToast = ({ type, title, subTitle, onPress }: Toast) => {
  const { back, ink, icon } = looks[type];
  return (
    <Pressable
      role={type === 'error' ? 'alert' : 'status'}
      aria-live={type === 'error' ? 'assertive' : 'polite'}
      disabled={!onPress}
      focusable={Boolean(onPress)}
      onPress={onPress}
      style={[styles.toast, { backgroundColor: back }]}
    >
      <FontIcon name={icon} size={28} color={ink} />
      <View style={styles.texts}>
        {title !== '' && <PrimaryText style={{ color: ink }}>{title}</PrimaryText>}
        {subTitle !== '' && <P style={{ color: ink }}>{subTitle}</P>}
      </View>
    </Pressable>
  );
};

/**
 * Duration and `onPress` don't count, so the same message with another duration is still the same
 * toast.
 */
const says = (one: Toast, other: Toast) =>
  one.type === other.type && one.title === other.title && one.subTitle === other.subTitle;

/** Keeps the toasts on screen. One that says what stands there already only keeps it there longer. */
const useToasts = () => {
  const [toasts, setToasts] = useState<readonly Shown[]>([]);

  useEffect(() => {
    let lastId = 0;
    const timers = new Map<number, ReturnType<typeof setTimeout>>();
    // The handler and the timers outlive the render that made them, so `toasts` read from here
    // would stay the first, empty list. `draw` updates this variable at once, so two toasts raised
    // before the next render still see each other.
    let shown: readonly Shown[] = [];
    const draw = (next: readonly Shown[]) => {
      shown = next;
      setToasts(next);
    };
    const stop = hostToasts((toast) => {
      // A toast that is already leaving doesn't match, so the same message then comes in as a new
      // entry with a new id.
      const present = shown.find((other) => other.isIn && says(other, toast));
      const id = present?.id ?? (lastId += 1);
      // Restarts the time of a repeated toast: raised at 0 and again at 10 with a duration of 30,
      // it leaves at 40. For a new id there is no timer yet, and clearing `undefined` does
      // nothing.
      clearTimeout(timers.get(id));
      timers.set(
        id,
        setTimeout(
          () => draw(shown.map((other) => (other.id === id ? { ...other, isIn: false } : other))),
          toast.duration,
        ),
      );
      // A repeated toast needs no drawing, only its new timer. A new one goes to the end of the
      // list, and entries on their way out are dropped at once.
      if (!present) draw([...shown.filter((other) => other.isIn), { ...toast, id, isIn: true }]);
    });
    return () => {
      stop();
      for (const timer of timers.values()) clearTimeout(timer);
    };
  }, []);

  const remove = (id: number) => setToasts((all) => all.filter((toast) => toast.id !== id));
  return { toasts, remove };
};

/** Draws the toasts above everything else. */
export const ToastHost = () => {
  const { toasts, remove } = useToasts();
  const window = useWindowDimensions();
  // The three outer views are `box-none`, so a touch beside a toast reaches the page below.
  return (
    <View style={styles.host} pointerEvents="box-none">
      <View style={styles.column} pointerEvents="box-none">
        <View style={styles.list} pointerEvents="box-none">
          {toasts.map(({ id, isIn, ...toast }) => (
            <Movement key={id} isIn={isIn} from="top" size={window} style={styles.place} onOut={() => remove(id)}>
              <CustomToast {...toast} />
            </Movement>
          ))}
        </View>
      </View>
    </View>
  );
};
