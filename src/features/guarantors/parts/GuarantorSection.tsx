import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Divider } from '@/ui/Divider';
import { InviteItem } from '@/ui/forms/rows/InviteItem';
import { Section } from '@/ui/forms/rows/Section';

type Row = ComponentProps<typeof InviteItem> & { id: string };

/** A titled group of people. Renders nothing without any. */
export const GuarantorSection = ({ sectionTitle, items }: { sectionTitle: string; items: Row[] }) =>
  items.length > 0 && (
    <Section title={sectionTitle}>
      {items.map(({ id, ...row }) => (
        <View key={id}>
          <Divider />
          <InviteItem {...row} />
        </View>
      ))}
    </Section>
  );
