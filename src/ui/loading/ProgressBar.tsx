import { View } from 'react-native';
import { createStyles } from '../theme';

const useStyles = createStyles((theme) => ({
  track: { width: '100%', height: 4, backgroundColor: theme.primaryVeryLight },
  fill: { height: '100%', borderTopRightRadius: 2, borderBottomRightRadius: 2, backgroundColor: theme.primary },
}));

type Props = {
  /** In percent. */
  progress: number;
  /** The accessible name. */
  label?: string;
};

/** A thin, full-width progress bar. */
export const ProgressBar = ({ progress, label = 'Progress' }: Props) => {
  const styles = useStyles();
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={progress}
      style={styles.track}
    >
      <View style={[styles.fill, { width: `${progress}%` }]} />
    </View>
  );
};
