import { useState } from 'react';
import type { ReactNode } from 'react';
import { SafeAreaListener } from 'react-native-safe-area-context';
import { constants } from '@/core/theme';
import { isAndroid } from '@/platform/os';
import { WindowInset } from './bottomInset';

/** Measures the phone's own bars. An app that Android started in the background doesn't know them beforehand. */
export const SystemBars = ({ children }: { children: ReactNode }) => {
  const [{ top, bottom }, setInsets] = useState({ top: 0, bottom: constants.bottomInset });
  // The headers keep clear of the height that was known at start.
  const paddingTop = isAndroid ? Math.max(0, top - constants.statusbarHeight) : 0;
  return (
    <SafeAreaListener testID="system-bars" style={{ paddingTop }} onChange={({ insets }) => setInsets(insets)}>
      <WindowInset value={bottom}>{children}</WindowInset>
    </SafeAreaListener>
  );
};
