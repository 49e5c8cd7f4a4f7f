/*
 * Shows the renter's reason for joining as a link to the form that changes it, or a failure
 * message with a retry button. The parent owns the request and passes its state in. Failure wins
 * over loading, and with large text both forms stack their parts instead of setting them side by
 * side.
 */
import { Pressable, View } from 'react-native';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { FontIcon } from '@/ui/FontIcon';
import { P } from '@/ui/Text';
import { linkProps } from '@/ui/linkProps';
import { createStyles, useTheme } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { joinDovrelBlock as texts } from '../texts';

const useStyles = createStyles((theme) => ({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 20,
    paddingBottom: 12,
    backgroundColor: theme.cream,
  },
  stacked: { flexDirection: 'column', alignItems: 'flex-start', gap: 4 },
  pressed: { opacity: 0.6 },
  failure: { flexShrink: 1 },
  retry: { flexShrink: 0 },
  answer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderRadius: 20,
    backgroundColor: theme.primaryVeryLight,
  },
  // Reserve its space, to avoid layout shift.
  hidden: { opacity: 0 },
  answerText: { color: theme.primaryText },
}));

/**
 * `answer` is a key into the answer texts, not the words to show.
 */
type Props = { answer?: string | null; isLoading: boolean; hasFailed: boolean; onRetry: () => unknown };

/** Shows why the renter joined, with a link to change it. The answer decides the home cards. */
export const JoinDovrelTile = ({ answer, isLoading, hasFailed, onRetry }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  const { hasLargeText } = useWindowFit();
  // The tile isn't a link in this state, so the retry button is the only thing to press. The alert
  // role lets screen readers announce the message when it appears.
  if (hasFailed) {
    return (
      <View style={[styles.tile, hasLargeText && styles.stacked]}>
        <P small role="alert" black style={styles.failure}>
          {texts.failed}
        </P>
        <Button
          type="secondary"
          height="small"
          fontSize={14}
          shouldGrow={false}
          text={CTA.tryAgain}
          onPress={onRetry}
          style={styles.retry}
        />
      </View>
    );
  }
  // While loading, only the answer is made transparent; the question stays visible and the link
  // keeps working. The hidden pill already has the prompt's size, and an answer that has no entry
  // in the texts keeps showing that prompt.
  return (
    <Pressable
      {...linkProps({ href: '/join-dovrel' })}
      testID="go-to-join-dovrel-form"
      style={({ pressed }) => [styles.tile, hasLargeText && styles.stacked, pressed && styles.pressed]}
    >
      <P small black>
        {texts.whyJoin}
      </P>
      <View style={[styles.answer, isLoading && styles.hidden]}>
        <P small style={styles.answerText}>
          {texts.answers[answer ?? ''] ?? texts.selectOption}
        </P>
        <FontIcon name="chevron-down" size={12} color={theme.primaryText} />
      </View>
    </Pressable>
  );
};
