import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import plus from '@/assets/pictures/plans/plus.png';
import premium from '@/assets/pictures/plans/premium.png';
import standard from '@/assets/pictures/plans/standard.png';
import type { PlanCode } from '@/state/types/subscriptionRecords';
import { Heading } from '@/ui/Heading';
import { BicycletteBold, P } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { plan as texts, planNames } from '../texts';

const emblems = { STD: standard, PLUS: plus, PREM: premium, TEST: standard };

const useStyles = createStyles((theme) => ({
  card: { overflow: 'hidden', borderRadius: 8, backgroundColor: theme.white },
  banner: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 20, backgroundColor: theme.primaryDark },
  column: { flex: 1, alignItems: 'flex-start', gap: 4 },
  brand: { color: theme.white075 },
  name: { color: theme.white, fontSize: 28, lineHeight: 32 },
  emblem: { width: 104, height: 104, marginVertical: -8, marginRight: -4 },
  smallEmblem: { width: 72, height: 72 },
  body: {
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: theme.border06,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
  },
  // Leaves room for the button of the billing page.
  lowBanner: { paddingVertical: 12 },
  lowBody: { gap: 8, paddingVertical: 12 },
}));

type Props = {
  code: PlanCode;
  /** Under the plan's name, on the dark ground. */
  summary?: ReactNode;
  children: ReactNode;
  testID?: string;
};

/** A card headed by a plan's name and emblem. */
export const PlanFrame = ({ code, summary, children, testID }: Props) => {
  const styles = useStyles();
  const { isNarrow, hasLargeText } = useWindowFit();
  return (
    <View testID={testID} style={styles.card}>
      <View style={[styles.banner, isNarrow && styles.lowBanner]}>
        <View style={styles.column}>
          {!isNarrow && (
            <P small style={styles.brand}>
              {texts.brand}
            </P>
          )}
          <Heading level={2} as={BicycletteBold} style={styles.name}>
            {planNames[code]}
          </Heading>
          {summary}
        </View>
        {!hasLargeText && (
          <Image source={emblems[code]} alt="" style={[styles.emblem, isNarrow && styles.smallEmblem]} />
        )}
      </View>
      <View style={[styles.body, isNarrow && styles.lowBody]}>{children}</View>
    </View>
  );
};
