import { CTA } from '@/core/texts/CTA';
import { P } from '@/ui/Text';
import { LabelledValue } from '@/ui/forms/rows/LabelledValue';
import { CustomItem } from '@/ui/forms/rows/SectionItem';
import { createStyles } from '@/ui/theme';

type Props = { label: string; value: string; testID: string; onPress: () => unknown };

const useStyles = createStyles((theme) => ({
  value: { marginRight: 8, color: theme.black },
  missing: { color: theme.primaryText },
}));

/** A detail that opens its edit. One that is missing says "Add", since it holds up the check. */
export const DetailRow = ({ label, value, testID, onPress }: Props) => {
  const styles = useStyles();
  return (
    <CustomItem testID={testID} onPress={onPress}>
      <LabelledValue label={label}>
        <P bold style={[styles.value, !value && styles.missing]}>
          {value || CTA.add}
        </P>
      </LabelledValue>
    </CustomItem>
  );
};
