import { useId } from 'react';
import { View } from 'react-native';
import { pounds } from '@/core/formatters';
import { SUB_LIST_TEST_ID } from '@/state/shared/plans/constants';
import type { PlanOnSale } from '@/state/shared/plans/constants';
import { P } from '@/ui/Text';
import { Choice } from '@/ui/forms/Choice';
import { createStyles } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { listPriceOf } from '../rules';
import type { Offer } from '../rules';
import { amountDue } from '@/state/shared/plans/prices';
import { chooser, plan, planNames } from '../texts';

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', gap: 8 },
  column: { flexDirection: 'column' },
  cell: { flex: 1 },
  option: {
    alignItems: 'center',
    paddingVertical: 10,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: theme.border06,
    backgroundColor: theme.white,
  },
  selected: { borderColor: theme.primary, backgroundColor: theme.primaryVeryLight },
  selectedText: { color: theme.primaryText },
}));

const priceText = (product: Offer) => {
  const price = listPriceOf(product);
  if (!price || product.code === 'STD') return plan.free;
  return `${pounds(amountDue(product, price))}/${chooser.per[price.frequency]}`;
};

type Props = { offers: Offer[]; selected: PlanOnSale; onSelect: (code: PlanOnSale) => void };

/** The plans on offer side by side, as radio buttons. */
export const PlanOptions = ({ offers, selected, onSelect }: Props) => {
  const styles = useStyles();
  const group = useId();
  const { hasLargeText } = useWindowFit();
  return (
    <View role="radiogroup" aria-label={chooser.title} style={[styles.row, hasLargeText && styles.column]}>
      {offers.map((offer) => {
        const isChosen = offer.code === selected;
        return (
          <View key={offer.code} style={!hasLargeText && styles.cell}>
            <Choice
              kind="radio"
              group={group}
              isChosen={isChosen}
              testID={SUB_LIST_TEST_ID[offer.code]}
              onPress={() => onSelect(offer.code)}
              style={[styles.option, isChosen && styles.selected]}
            >
              <P bold black={!isChosen} style={isChosen && styles.selectedText}>
                {planNames[offer.code]}
              </P>
              <P small style={isChosen && styles.selectedText}>
                {priceText(offer)}
              </P>
            </Choice>
          </View>
        );
      })}
    </View>
  );
};
