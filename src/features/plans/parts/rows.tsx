import type { ReactNode } from 'react';
import { View } from 'react-native';
import { FontIcon } from '@/ui/FontIcon';
import { P } from '@/ui/Text';
import { LabelledValue } from '@/ui/forms/rows/LabelledValue';
import { createStyles, useTheme } from '@/ui/theme';

const useStyles = createStyles((theme) => ({
  point: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  pointText: { flex: 1 },
  dark: { flexShrink: 1, color: theme.black },
}));

/** Something that a plan includes, or lacks. The children follow the text. */
export const Point = ({ text, isMissing, children }: { text: string; isMissing?: boolean; children?: ReactNode }) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.point}>
      <FontIcon
        name={isMissing ? 'close-circle' : 'successCircle'}
        size={20}
        color={isMissing ? theme.grey : theme.success}
      />
      <P small style={[styles.pointText, !isMissing && styles.dark]}>
        {text}
      </P>
      {children}
    </View>
  );
};

/** A label and its value, at the two ends of a row. */
export const Fact = ({ label, value, isMain }: { label: string; value: string; isMain?: boolean }) => (
  <LabelledValue isTitle={isMain} label={label}>
    <P bold={isMain} style={useStyles().dark}>
      {value}
    </P>
  </LabelledValue>
);
