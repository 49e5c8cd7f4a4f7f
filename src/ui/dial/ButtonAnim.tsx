import { View } from 'react-native';
import { P } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { createStyles } from '@/ui/theme';
import { useTween } from '@/ui/useTween';

type Props = { text: string; onPress: () => unknown; testID: string; mt?: number; mb?: number };

const useStyles = createStyles((theme) => ({
  frame: { alignSelf: 'center', width: 260, maxWidth: '100%' },
  pill: {
    minHeight: 39,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderRadius: 24,
    backgroundColor: theme.white,
  },
  // The pill stays white on dark panels, so it takes a colour that their theme doesn't lighten.
  text: { color: theme.buttons.primaryLight.textColor },
}));

/** The white pill under a dial. It fades in while settling from 300 by 50 points to its size. */
export const ButtonAnim = ({ text, onPress, testID, mt, mb }: Props) => {
  const styles = useStyles();
  const shown = useTween(1, 700);
  const transform = [{ scaleX: 1 + (1 - shown) * (300 / 260 - 1) }, { scaleY: 1 + (1 - shown) * (50 / 39 - 1) }];
  return (
    <View style={[styles.frame, { marginTop: mt, marginBottom: mb, opacity: shown, transform }]}>
      <Touchable label={text} onPress={onPress} testID={testID} hitSlop={4} style={styles.pill}>
        <P small bold align="center" style={styles.text}>
          {text}
        </P>
      </Touchable>
    </View>
  );
};
