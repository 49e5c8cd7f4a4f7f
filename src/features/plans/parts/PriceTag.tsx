import { View } from 'react-native';
import { pounds } from '@/core/formatters';
import { useAppSelector } from '@/core/store';
import type { SubscriptionPrice } from '@/state/types/subscriptionRecords';
import { P } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { trialDaysOf } from '../rules';
import type { Offer } from '../rules';
import { amountDue } from '@/state/shared/plans/prices';
import { frequencies, plan as texts } from '../texts';

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 },
  amount: { color: theme.white, fontSize: 18, lineHeight: 24 },
  quiet: { color: theme.white075 },
  struck: { textDecorationLine: 'line-through' },
  pill: { marginTop: 4, paddingHorizontal: 10, paddingVertical: 2, borderRadius: 20, backgroundColor: theme.success },
  pillText: { color: theme.primaryHeader },
}));

/** A plan's price with its discount and trial, for a dark ground. */
export const PriceTag = ({ product, price }: { product: Offer; price: SubscriptionPrice | undefined }) => {
  const styles = useStyles();
  const trialDays = useAppSelector((state) => trialDaysOf(price, state.rentTrackV3.rtSubscriptionDetail));
  if (!price || product.code === 'STD') {
    return (
      <View style={styles.row}>
        <P bold style={styles.amount}>
          {texts.free}
        </P>
        <P small style={styles.quiet}>
          {texts.noCard}
        </P>
      </View>
    );
  }
  const amount = amountDue(product, price);
  return (
    <>
      <View style={styles.row}>
        <P bold style={styles.amount}>
          {pounds(amount)}
        </P>
        <P small style={styles.quiet}>
          {frequencies[price.frequency].per}
        </P>
        {amount < Number(price.price) && (
          <P small style={[styles.quiet, styles.struck]}>
            {texts.was(pounds(price.price))}
          </P>
        )}
      </View>
      {trialDays > 0 && (
        <View style={styles.pill}>
          <P small bold style={styles.pillText}>
            {texts.trial(trialDays)}
          </P>
        </View>
      )}
    </>
  );
};
