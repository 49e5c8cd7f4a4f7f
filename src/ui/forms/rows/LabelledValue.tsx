import type { ReactNode } from 'react';
import { View } from 'react-native';
import { P } from '@/ui/Text';
import { createStyles } from '@/ui/theme';

type Props = {
  label: string;
  /** A bold label, for a value that isn't. */
  isTitle?: boolean;
  value?: string;
  /** In place of a missing value. */
  placeholder?: string;
  /** Replaces the value. */
  children?: ReactNode;
};

const useStyles = createStyles(() => ({
  pair: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
}));

/** A label and its value at the two ends of a row. A long value goes below its label. */
export const LabelledValue = ({ label, isTitle, value, placeholder, children }: Props) => {
  const styles = useStyles();
  return (
    <View style={styles.pair}>
      <P bold={isTitle} black={isTitle}>
        {label}
      </P>
      {children ?? (
        <P bold={!isTitle && Boolean(value)} black={Boolean(value)}>
          {value || placeholder}
        </P>
      )}
    </View>
  );
};
