import type { TextProps } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { StyledText } from '@/ui/Text';
import { useTween } from '@/ui/useTween';

type Props = Omit<TextProps, 'children'> & {
  /** Shows 0 until there is one. */
  score?: number | null;
  /** Milliseconds. */
  duration?: number;
};

// Digits of equal width keep the number from jittering.
const styles = StyleSheet.create({ number: { fontVariant: ['tabular-nums'], textAlign: 'center' } });

/** A whole number that counts up or down to `score`. Screen readers get only the final value. */
export const CountingNumber = ({ score, duration = 900, style, ...props }: Props) => {
  const value = useTween(score ?? 0, duration);
  return (
    <View accessible role="img" aria-label={`${score ?? 0}`}>
      <StyledText {...props} style={[styles.number, style]}>
        {Math.floor(value)}
      </StyledText>
    </View>
  );
};
