import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { OFFERED_SERVICES } from '../request';

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -4 },
  cell: { width: '33.33%', padding: 4 },
});

/** The offered services in three columns. */
export const ServiceGrid = ({ children }: { children: (service: string) => ReactNode }) => (
  <View style={styles.grid}>
    {OFFERED_SERVICES.map((service) => (
      <View key={service} style={styles.cell}>
        {children(service)}
      </View>
    ))}
  </View>
);
