import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { openURL } from '@/core/navigation/openUrl';
import { Touchable } from '@/ui/Touchable';

const styles = StyleSheet.create({ badge: { minHeight: 32, justifyContent: 'center' } });

/** A partner's rating, which opens its reviews if there is a link to them. */
export const ReviewBadge = ({ link, children }: { link?: string | null; children: ReactNode }) =>
  link ? (
    <Touchable label="Read the reviews" onPress={() => openURL(link)} style={styles.badge}>
      {children}
    </Touchable>
  ) : (
    <View style={styles.badge}>{children}</View>
  );
