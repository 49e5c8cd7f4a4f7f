import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useWindowFit } from '@/ui/useWindowFit';
import { OFFERED_SERVICES } from '../request';

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -4 },
  cell: { width: '33.33%', padding: 4 },
  wideCell: { width: '50%' },
});

/** The offered services in three columns; in two if the text is large. */
export const ServiceGrid = ({ children }: { children: (service: string) => ReactNode }) => {
  const { hasLargeText } = useWindowFit();
  return (
    <View style={styles.grid}>
      {OFFERED_SERVICES.map((service) => (
        <View key={service} style={[styles.cell, hasLargeText && styles.wideCell]}>
          {children(service)}
        </View>
      ))}
    </View>
  );
};
