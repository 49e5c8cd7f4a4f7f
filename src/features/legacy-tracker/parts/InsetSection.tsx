import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { constants } from '@/core/theme';
import { Section } from '@/ui/forms/rows/Section';

const styles = StyleSheet.create({ inset: { paddingHorizontal: constants.safeArea } });

/** A `Section` for content that, unlike a row, has no side padding of its own. */
export const InsetSection = ({ children, ...section }: ComponentProps<typeof Section>) => (
  <Section {...section}>
    <View style={styles.inset}>{children}</View>
  </Section>
);
