import type { ReactNode } from 'react';
import { View } from 'react-native';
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

const useStyles = createStyles((theme) => ({
  row: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  stack: { flex: 1, gap: 4 },
  label: { color: theme.black },
  value: { flexShrink: 1 },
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
      <View style={isStacked ? styles.stack : styles.row}>
        <P bold style={styles.label}>
          {label}
        </P>
        {button ?? <P style={styles.value}>{value}</P>}
      </View>
    </CustomItem>
  );
};
