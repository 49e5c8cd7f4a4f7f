import { View } from 'react-native';
import { STATUSES } from '@/core/theme';
import { FontIcon } from '@/ui/FontIcon';
import { P, PrimaryText } from '@/ui/Text';
import { Loader } from '@/ui/loading/Loader';
import { createStyles } from '@/ui/theme';

/** Empty while the stage waits for the one before it; "blocked" once that one has failed. */
export type StageStatus = 'loading' | 'success' | 'error' | 'blocked' | '';

type Props = { text: string; status: StageStatus; errorMessage?: string; withBorder?: boolean; statusTestID?: string };

const useStyles = createStyles((theme) => ({
  step: { paddingVertical: 16, gap: 8 },
  border: { borderTopWidth: 1, borderTopColor: theme.divider },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 50, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  ring: { width: 36, height: 36, borderRadius: 18, borderWidth: 3, borderColor: theme.divider },
  text: { flex: 1 },
  message: { marginLeft: 62 },
}));

const StatusIcon = ({ status }: Pick<Props, 'status'>) => {
  const styles = useStyles();
  if (status === 'blocked') return <View style={styles.ring} />;
  if (status !== 'success' && status !== 'error') return <Loader size={36} />;
  const { iconName, color } = STATUSES[status];
  return (
    <View accessible role="img" aria-label={status === 'success' ? 'Done' : 'Failed'}>
      <FontIcon name={iconName!} color={color} size={44} />
    </View>
  );
};

/** One stage of a link: its status icon, its name and its error. */
export const LoadingStep = ({ text, status, errorMessage = '', withBorder = true, statusTestID }: Props) => {
  const styles = useStyles();
  return (
    <View style={[styles.step, withBorder && styles.border]}>
      <View testID={statusTestID} style={styles.row}>
        <View style={styles.icon}>
          <StatusIcon status={status} />
        </View>
        <PrimaryText testID={status === 'error' ? 'credit-profile-error-notification' : undefined} style={styles.text}>
          {text}
        </PrimaryText>
      </View>
      {errorMessage ? (
        <P small role="alert" style={styles.message}>
          {errorMessage}
        </P>
      ) : null}
    </View>
  );
};
