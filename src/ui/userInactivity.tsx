import { use, useEffect, useRef, useState } from 'react';
import type { ReactNode } from 'react';
import { AppState, Keyboard, View } from 'react-native';
import { createSharedContext } from '@/core/context';
import { Analytics } from '@/core/services/analytics';
import { LocalStorage } from '@/core/storage';

const idleTime = 120_000;

type Inactivity = [isActive: boolean, reset: () => void];

const InactivityContext = createSharedContext<Inactivity | undefined>(undefined);

/** Whether the renter is at it, and how to say that they are. */
export const useUserInactivity = () => {
  const inactivity = use(InactivityContext);
  if (!inactivity) throw new Error('useUserInactivity must be used within a UserInactivityProvider');
  return inactivity;
};

/** Refreshes a screen when the renter comes back to it after a while. */
export const useBackgroundUpdate = (refresh: () => void) => {
  const [isActive, reset] = useUserInactivity();
  useEffect(() => {
    if (isActive) return;
    reset();
    refresh();
    void Analytics.logEvent('lcDataRefreshTriggerReturnToApp');
  }, [isActive, reset, refresh]);
};

/** `leftAt` counts before what the device keeps: in a browser that may be another tab's. */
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
    // Storage that fails has been reported; a renter whose absence is unknown was away shortly.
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

/** Watches touches and keys of the whole app on their way to what they are meant for. */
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
