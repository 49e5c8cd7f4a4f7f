import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** For what pays, consents or deletes, where a second tap must not land even after a slow first one. */
export const LONG_SHIELD_MS = 600;

/** Covers what has just appeared: for a moment, taps were probably meant for what was there before. */
export const Shield = ({ duration = 300 }: { duration?: number }) => {
  const [isUp, setUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setUp(false), duration);
    return () => clearTimeout(timer);
  }, [duration]);
  // Android drops views that don't draw anything.
  return isUp ? <View collapsable={false} style={StyleSheet.absoluteFill} /> : null;
};

/** A shield for a list whose rows the renter answers or deletes: the next one then moves up under the finger. */
export const RowsShield = ({ count }: { count: number }) => {
  const [initialCount] = useState(count);
  return count === initialCount ? null : <Shield key={count} duration={LONG_SHIELD_MS} />;
};
