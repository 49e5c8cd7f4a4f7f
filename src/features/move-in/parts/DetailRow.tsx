import { CTA } from '@/core/texts/CTA';
import { Message } from '@/ui/Message';
import { Touchable } from '@/ui/Touchable';
import { ArrowIcon } from '@/ui/forms/rows/ItemWrapper';
import { LabelledValue } from '@/ui/forms/rows/LabelledValue';
import { Loader } from '@/ui/loading/Loader';
import { createStyles } from '@/ui/theme';

type Load = { isLoading: boolean; error?: string; execute: () => unknown };
type Props = { label: string; placeholder: string; value?: string; load: Load; testID: string; onPress: () => unknown };

const useStyles = createStyles((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 60,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: theme.divider,
  },
}));

/** Stands in for a row whose load has failed. */
export const RowFailure = ({ label, load }: Pick<Props, 'label' | 'load'>) => (
  <Message
    type="error"
    additionalText={label}
    text={load.error}
    mt={8}
    mb={0}
    withButton
    buttonProps={{ text: CTA.tryAgain, onPress: load.execute }}
  />
);

/** One detail of the hand-off, which has a load of its own. */
export const DetailRow = ({ label, placeholder, value, load, testID, onPress }: Props) => {
  const styles = useStyles();
  if (load.error) return <RowFailure label={label} load={load} />;
  return (
    <Touchable
      label={`${label}: ${value || placeholder}`}
      testID={testID}
      isBusy={load.isLoading}
      onPress={onPress}
      style={styles.row}
    >
      <LabelledValue isTitle label={label} value={value} placeholder={placeholder}>
        {load.isLoading ? <Loader size={30} /> : undefined}
      </LabelledValue>
      <ArrowIcon />
    </Touchable>
  );
};
