import { View } from 'react-native';
import { Button } from '@/ui/Button';
import { LoadFailure } from '@/ui/loading/Loadable';
import { Loader } from '@/ui/loading/Loader';
import { P, TextDivider } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { addressSearch } from './texts';

const texts = addressSearch.noResults;

type Props = {
  isLoading?: boolean;
  /** The length of the search text. */
  valueLength?: number;
  /** The message of a failed lookup, or ''. */
  error: string;
  onRetry: () => unknown;
  onEnterManuallyPress: () => unknown;
};

const useStyles = createStyles(() => ({
  loader: { alignSelf: 'center', marginTop: 40 },
  box: { gap: 8, paddingTop: 20 },
  line: { paddingVertical: 12 },
  button: { width: 'auto', alignSelf: 'flex-start' },
}));

/** Shown in place of results: a loader or a hint. */
export const NoResults = ({ isLoading, valueLength = 0, error, onRetry, onEnterManuallyPress }: Props) => {
  const styles = useStyles();
  if (isLoading) return <Loader style={styles.loader} />;
  return (
    <View style={styles.box}>
      {valueLength === 0 ? (
        <P>{texts.startTyping}</P>
      ) : error ? (
        <LoadFailure error={error} onRetry={onRetry} />
      ) : (
        <>
          <P bold role="status" black>
            {texts.noResults}
          </P>
          <P>{valueLength < 6 ? texts.typeFull : texts.notFound}</P>
        </>
      )}
      <View style={styles.line}>
        <TextDivider mh={-20} />
      </View>
      <P>{texts.enterNotUKAddress}</P>
      <Button
        type="tertiary"
        text={texts.manuallyButton}
        onPress={onEnterManuallyPress}
        testID="enter-manually-button"
        btnTextAlign="left"
        ph={0}
        style={styles.button}
      />
    </View>
  );
};
