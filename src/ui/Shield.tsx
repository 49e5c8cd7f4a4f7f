import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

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

/** For what pays, consents, sends or deletes: not even a slow second tap may reach it. */
export const LongShield = () => <Shield duration={600} />;

/** A shield for a list whose rows the renter answers or deletes: the next one then moves up under the finger. */
export const RowsShield = ({ count }: { count: number }) => {
  const [last, setLast] = useState({ count, changes: 0 });
  if (last.count !== count) setLast({ count, changes: last.changes + 1 });
  return last.changes > 0 && <LongShield key={last.changes} />;
};
