import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SLOW_TAP_MS } from '@/core/wait';

/** Covers what has just appeared: for a moment, taps were probably meant for what was there before. */
export const Shield = ({ duration = 300 }: { duration?: number }) => {
  const [isUp, setUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setUp(false), duration);
    return () => clearTimeout(timer);
  }, [duration]);
  // Android drops views that don't draw anything. The browser's guard against double taps goes by the test id.
  return isUp ? <View collapsable={false} testID="shield" style={StyleSheet.absoluteFill} /> : null;
};

/** For what pays, consents, sends or deletes: not even a slow second tap may reach it. */
export const LongShield = () => <Shield duration={SLOW_TAP_MS} />;

/**
 * A `LongShield` that goes up after each change of `value`: the number of a list's rows, which the renter answers or
 * deletes, or the state of a dialog that covers such controls.
 */
export const ChangeShield = ({ value }: { value: unknown }) => {
  const [last, setLast] = useState({ value, changes: 0 });
  if (last.value !== value) setLast({ value, changes: last.changes + 1 });
  return last.changes > 0 && <LongShield key={last.changes} />;
};
