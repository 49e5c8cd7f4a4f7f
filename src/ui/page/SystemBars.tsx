import { useState } from 'react';
import type { ReactNode } from 'react';
import { SafeAreaListener } from 'react-native-safe-area-context';
import { constants } from '@/core/theme';
import { WindowInset } from './bottomInset';

/** Measures the phone's navigation bar. An app that Android started in the background doesn't know it beforehand. */
export const SystemBars = ({ children }: { children: ReactNode }) => {
  const [inset, setInset] = useState(constants.bottomInset);
  return (
    <SafeAreaListener testID="system-bars" onChange={({ insets }) => setInset(insets.bottom)}>
      <WindowInset value={inset}>{children}</WindowInset>
    </SafeAreaListener>
  );
};
