import { use, useEffect, useRef, useState } from 'react';
import type { ReactNode } from 'react';
import { AppState, Keyboard, View } from 'react-native';
import { createSharedContext } from '@/core/context';
import { Analytics } from '@/core/services/analytics';
import { LocalStorage } from '@/core/storage';

const idleTime = 120_000;

type Inactivity = [isActive: boolean, reset: () => void];

const InactivityContext = createSharedContext<Inactivity | undefined>(undefined);

/** Whether the user is active, and a way to mark them so. */
export const useUserInactivity = () => {
  const inactivity = use(InactivityContext);
  if (!inactivity) throw new Error('useUserInactivity must be used within a UserInactivityProvider');
  return inactivity;
};

/** Refreshes a screen when the user returns after a period of inactivity. */
export const useBackgroundUpdate = (refresh: () => void) => {
  const [isActive, reset] = useUserInactivity();
  useEffect(() => {
    if (isActive) return;
    reset();
    refresh();
    void Analytics.logEvent('lcDataRefreshTriggerReturnToApp');
  }, [isActive, reset, refresh]);
};

/** `leftAt` takes precedence over the stored time, which another browser tab may have written. */
const wasAwayLong = async (leftAt?: number) => {
  const kept = await LocalStorage.getItem('wentToBackgroundAt');
  await LocalStorage.removeItem('wentToBackgroundAt');
  return Date.now() - (leftAt ?? Date.parse(kept ?? '')) > idleTime;
};

const useActivity = (): Inactivity => {
  const [isActive, setActive] = useState(true);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stop = () => clearTimeout(timer.current);
  const reset = () => {
    stop();
    setActive(true);
    timer.current = setTimeout(() => setActive(false), idleTime);
  };

  useEffect(() => {
    let before = AppState.currentState;
    let leftAt: number | undefined;
    const follow = async (now: typeof before) => {
      const hasLeft = before === 'active' && now !== 'active';
      const hasReturned = before !== 'active' && now === 'active';
      before = now;
      if (hasLeft) {
        stop();
        leftAt = Date.now();
        await LocalStorage.setItem('wentToBackgroundAt', new Date().toISOString());
      }
      if (!hasReturned) return;
      if (await wasAwayLong(leftAt)) setActive(false);
      else reset();
    };
    // The storage error is already reported; treat an unknown absence as short.
    const listeners = [
      AppState.addEventListener('change', (now) => void follow(now).catch(reset)),
      Keyboard.addListener('keyboardDidShow', reset),
      Keyboard.addListener('keyboardDidHide', reset),
    ];
    reset();
    return () => {
      stop();
      for (const listener of listeners) listener.remove();
    };
  }, []);

  return [isActive, reset];
};

/** Observes all touches and key presses in the capture phase. */
export const UserInactivityProvider = ({ children }: { children: ReactNode }) => {
  const inactivity = useActivity();
  const notice = () => {
    inactivity[1]();
    return false;
  };
  return (
    <View
      collapsable={false}
      style={{ flex: 1 }}
      onStartShouldSetResponderCapture={notice}
      onMoveShouldSetResponderCapture={notice}
      {...{ onKeyDownCapture: notice }}
    >
      <InactivityContext value={inactivity}>{children}</InactivityContext>
    </View>
  );
};
