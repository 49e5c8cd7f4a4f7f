import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Divider } from '@/ui/Divider';
import { InviteItem } from '@/ui/forms/rows/InviteItem';
import { Section } from '@/ui/forms/rows/Section';
import { HeldEntry } from '@/ui/lists/HeldEntry';

type Row = ComponentProps<typeof InviteItem> & { id: string };

type Props = {
  sectionTitle: string;
  items: Row[];
  /** From `useChangingList`, if the rows can be answered. */
  busyId?: string;
};

/** A titled group of people. Renders nothing without any. */
export const GuarantorSection = ({ sectionTitle, items, busyId }: Props) =>
  items.length > 0 && (
    <Section title={sectionTitle}>
      {items.map(({ id, ...row }) => (
        <View key={id}>
          <Divider />
          <HeldEntry id={id} busyId={busyId}>
            <InviteItem {...row} />
          </HeldEntry>
        </View>
      ))}
    </Section>
  );
