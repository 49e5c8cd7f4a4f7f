import type { ReactNode } from 'react';
import { View } from 'react-native';
import { P } from '@/ui/Text';
import { createStyles } from '@/ui/theme';

type Props = {
  /** Non-string content is rendered as is. */
  text: ReactNode;
  error?: boolean;
  mt?: number;
  mb?: number;
};

const useStyles = createStyles((theme) => ({
  block: {
    width: '100%',
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderLeftWidth: 5,
    borderColor: theme.primary,
    backgroundColor: theme.primary01,
  },
  blockInError: { borderColor: theme.error, backgroundColor: theme.error01 },
  text: { color: theme.primaryText },
  textInError: { color: theme.black },
}));

/** A tinted note for an explanation or an error. */
export const ExplanationBlock = ({ text, error, mt = 20, mb = 0 }: Props) => {
  const styles = useStyles();
  return (
    <View
      role={error ? 'alert' : undefined}
      style={[styles.block, error && styles.blockInError, { marginTop: mt, marginBottom: mb }]}
    >
      {typeof text === 'string' ? (
        <P small bold style={error ? styles.textInError : styles.text}>
          {text}
        </P>
      ) : (
        text
      )}
    </View>
  );
};
