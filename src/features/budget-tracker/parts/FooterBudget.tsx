import type { ReactNode } from 'react';
import { View } from 'react-native';
import coin from '@/assets/pictures/motion/coin.png';
import confetti from '@/assets/pictures/motion/confetti.png';
import star from '@/assets/pictures/motion/star.png';
import { pounds } from '@/core/formatters';
import { constants } from '@/core/theme';
import { Button } from '@/ui/Button';
import type { ButtonProps } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { LottieView } from '@/ui/LottieView';
import type { Animation } from '@/ui/LottieView';
import { P } from '@/ui/Text';
import { BottomBar } from '@/ui/page/BottomBar';
import { createStyles } from '@/ui/theme';
import { useTween } from '@/ui/useTween';
import { useWindowFit } from '@/ui/useWindowFit';
import { texts } from '../texts';
import { AmountView } from './AmountView';

// oxfmt-ignore
const starAnimation: Animation = {
  width: 250,
  height: 282,
  frames: 60,
  layers: [
    { picture: confetti, x: 0, y: 10, size: 250, opacity: [[0, 0], [6, 1]], translateX: [[0, 80], [8, 0]], rotate: [[0, 40], [8, 0]] },
    { picture: star, x: 35, y: 35, size: 180, scale: [[10, 0], [28, 1.15], [38, 0.95]], rotate: [[10, -180], [30, 0]] },
    { picture: coin, x: 45, y: 215, size: 160, opacity: [[0, 0], [14, 1], [18, 0], [26, 0], [40, 1]], scale: [[0, 0.6], [14, 1], [26, 0.6], [40, 1]] },
  ],
};

const useStyles = createStyles((theme) => ({
  clip: { overflow: 'hidden', backgroundColor: theme.white },
  card: {
    gap: 4,
    paddingTop: 14,
    paddingHorizontal: constants.safeArea,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: theme.primaryDark,
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1, gap: 6 },
  title: { color: theme.white },
  figures: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  star: { width: 62, height: 70 },
}));

type Props = {
  /** The monthly saving in pounds. A negative one shows as none. */
  differenceValue: number;
  cardTitle: string;
  button?: ButtonProps;
};

const Rising = ({ children, button }: { children: ReactNode; button: ReactNode }) => {
  const styles = useStyles();
  const { isNarrow, hasLargeText } = useWindowFit();
  const risen = useTween(1, 400);
  return (
    <View testID="savings-footer" style={styles.clip}>
      <BottomBar padding={14} style={[styles.card, { transform: [{ translateY: 300 * (1 - risen) }] }]}>
        <View style={styles.top}>
          <View style={styles.text}>{children}</View>
          {!isNarrow && !hasLargeText && (
            <LottieView
              source={starAnimation}
              animationStatus={risen < 1 ? 'reset' : 'play'}
              contentStyles={styles.star}
            />
          )}
        </View>
        {button}
      </BottomBar>
    </View>
  );
};

/** What keeping to a budget saves in a month, a year and five years. */
export const FooterBudget = ({ differenceValue, cardTitle, button }: Props) => {
  const styles = useStyles();
  const monthly = differenceValue >= 1 ? Math.floor(differenceValue) : 0;
  return (
    <Rising button={button && <Button {...button} />}>
      <Heading level={2} as={P} bold style={styles.title}>
        {cardTitle}
      </Heading>
      <View style={styles.figures}>
        <AmountView amount={pounds(monthly, true)} title={texts.aMonth} />
        <AmountView amount={pounds(monthly * 12, true)} title={texts.aYear} />
        <AmountView amount={pounds(monthly * 60, true)} title={texts.fiveYear} />
      </View>
    </Rising>
  );
};
