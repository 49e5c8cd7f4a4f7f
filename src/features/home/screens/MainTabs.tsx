import type { ReactNode } from 'react';
import { View } from 'react-native';
import { TabHeader } from '@/ui/headers/TabHeader';
import { TabBar } from '../parts/TabBar';

/** The frame of the main tabs. */
export default function MainTabs({ children }: { children?: ReactNode }) {
  return (
    <View style={{ flex: 1 }}>
      <TabHeader />
      <View style={{ flex: 1 }}>{children}</View>
      <TabBar />
    </View>
  );
}
