import { useState } from 'react';
import { View } from 'react-native';
import { BicycletteBold, Caption, P } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { linear, useTween } from '@/ui/useTween';

const CHARACTER_MS = 200;

const useStyles = createStyles((theme) => ({
  column: { flexGrow: 1, flexBasis: 0, minWidth: 'auto' },
  digits: { flexDirection: 'row' },
  figure: { color: theme.white, fontSize: 22, lineHeight: 28, fontVariant: ['tabular-nums'] },
  title: { color: theme.white075 },
  average: { minWidth: 56 },
  averageFigure: { minHeight: 24, color: theme.black, fontSize: 18, lineHeight: 24 },
}));

/** Reveals a text character by character, once: a later text shows whole. `share` is the progress of the next one. */
const useReveal = (text: string) => {
  const [length] = useState(text.length);
  const position = useTween(length, length * CHARACTER_MS, 0, linear);
  const index = position < length ? Math.floor(position) : text.length;
  return { settled: text.slice(0, index), next: text.charAt(index), share: position % 1 };
};

type Props = { amount: string; title: string };

/** A formatted amount on a dark card. Each digit rises into place while it counts up. */
export const AmountView = ({ amount, title }: Props) => {
  const styles = useStyles();
  const { settled, next, share } = useReveal(amount);
  return (
    <View accessible role="img" aria-label={`${amount} ${title}`} style={styles.column}>
      <View style={styles.digits}>
        <BicycletteBold style={styles.figure}>{settled}</BicycletteBold>
        {next ? (
          <BicycletteBold style={[styles.figure, { opacity: share, transform: [{ translateY: 10 * (1 - share) }] }]}>
            {/\d/.test(next) ? Math.floor(Number(next) * share) : next}
          </BicycletteBold>
        ) : null}
      </View>
      <Caption style={styles.title}>{title}</Caption>
    </View>
  );
};

/** A formatted amount under its title. */
export const BudgetAmountView = ({ amount, title }: Props) => {
  const styles = useStyles();
  return (
    <View accessible role="img" aria-label={`${title} ${amount}`} style={styles.average}>
      <Caption>{title}</Caption>
      <P bold style={styles.averageFigure}>
        {useReveal(amount).settled}
      </P>
    </View>
  );
};
