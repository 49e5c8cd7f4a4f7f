import type { ReactNode } from 'react';
import { View } from 'react-native';
import { LabelledValue } from '@/ui/forms/rows/LabelledValue';
import { CustomItem } from '@/ui/forms/rows/SectionItem';
import { P } from '@/ui/Text';
import { createStyles } from '@/ui/theme';

type Props = {
  label: string;
  value?: string;
  /** Puts a long value under the label. */
  isStacked?: boolean;
  onPress?: () => unknown;
  /** Replaces the value and the chevron. */
  button?: ReactNode;
};

const useStyles = createStyles(() => ({
  stack: { flex: 1, gap: 4 },
}));

/** A bold label and its value, for a `Section`. */
export const DetailRow = ({ label, value, isStacked, onPress, button }: Props) => {
  const styles = useStyles();
  return (
    <CustomItem
      onPress={() => onPress?.()}
      disabled={!onPress}
      clickableContent={Boolean(button)}
      withStatusIcon={false}
      withArrowIcon={Boolean(onPress) && !button}
    >
      {isStacked ? (
        <View style={styles.stack}>
          <P bold black>
            {label}
          </P>
          <P>{value}</P>
        </View>
      ) : (
        <LabelledValue isTitle label={label}>
          {button ?? <P>{value}</P>}
        </LabelledValue>
      )}
    </CustomItem>
  );
};
