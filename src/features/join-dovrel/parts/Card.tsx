import { View } from 'react-native';
import { CTA } from '@/core/texts/CTA';
import { P } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { Fill } from '@/ui/forms/Fill';
import { cardFrame, createStyles } from '@/ui/theme';

type Props = { isSelected?: boolean; title: string; text?: string; onPress: () => unknown; testID: string };

const useStyles = createStyles((theme) => ({
  card: {
    ...cardFrame(theme),
    overflow: 'hidden',
    backgroundColor: theme.white,
  },
  selected: { borderColor: theme.primary },
  fill: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: theme.primary },
  texts: { gap: 4, padding: 16 },
  title: { color: theme.primaryText, fontSize: 17, lineHeight: 21 },
  onFill: { color: theme.white },
}));

/** One answer to choose. */
export const Card = ({ isSelected = false, title, text, onPress, testID }: Props) => {
  const styles = useStyles();
  const label = [title, text, isSelected && CTA.selected].filter(Boolean).join('. ');
  return (
    <Touchable label={label} testID={testID} onPress={onPress} style={[styles.card, isSelected && styles.selected]}>
      <Fill isFilled={isSelected} duration={300} style={styles.fill} />
      <View style={styles.texts}>
        <P bold style={[styles.title, isSelected && styles.onFill]}>
          {title}
        </P>
        {text ? (
          <P small style={isSelected && styles.onFill}>
            {text}
          </P>
        ) : null}
      </View>
    </Touchable>
  );
};
