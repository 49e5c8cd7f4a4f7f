import { useState } from 'react';
import { View } from 'react-native';
import { getDate, today } from '@/core/dates';
import { pounds } from '@/core/formatters';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { FlowStart } from '@/state/shared/plans/constants';
import { Button } from '@/ui/Button';
import { Divider } from '@/ui/Divider';
import { LongShield } from '@/ui/Shield';
import { P } from '@/ui/Text';
import { confirm } from '@/ui/dialogs/confirm';
import { createStyles } from '@/ui/theme';
import { buyPlan } from '../actions';
import { describeCard, formatDay, trialDaysOf } from '../rules';
import type { Offer } from '../rules';
import { DurationSwitch } from '../shared/DurationSwitch';
import { amountDue, priceOf, yearlySaving } from '@/state/shared/plans/prices';
import { bill as texts, frequencies } from '../texts';
import { PendingOrder } from './PendingOrder';
import { PlanFrame } from './PlanFrame';
import { PriceTag } from './PriceTag';
import { Fact } from './rows';

const useStyles = createStyles((theme) => ({
  bill: { gap: 12 },
  saving: { color: theme.successText },
}));

const inDays = (days: number) => {
  const now = today();
  return getDate(now.getUTCDate() + days, now.getUTCMonth(), now.getUTCFullYear());
};

type Props = { product: Offer; startNav: FlowStart; onOrderSettled: () => unknown };

/** What a plan costs today and afterwards. The button comes last, so that it is never seen without the terms. */
export const Bill = ({ product, startNav, onOrderSettled }: Props) => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const detail = useAppSelector((state) => state.rentTrackV3.rtSubscriptionDetail);
  const [isYearly, setYearly] = useState(false);
  const [isPaying, setPaying] = useState(false);

  const monthly = priceOf(product, 'MONTHLY');
  const yearly = priceOf(product, 'ANUALLY');
  const price = (isYearly ? yearly : monthly) ?? product.prices[0];
  const amount = pounds(amountDue(product, price));
  const saving = monthly && yearly ? yearlySaving(amountDue(product, monthly), amountDue(product, yearly)) : 0;
  const trialDays = trialDaysOf(price, detail);
  const card = detail?.paymentMethod && describeCard(detail.paymentMethod);
  const cardButton = card && (trialDays ? texts.trialWith(card) : texts.payWith(amount, card));

  const buy = () => {
    setPaying(true);
    return dispatch(buyPlan(startNav, product, price)).finally(() => setPaying(false));
  };
  const showNotice = () =>
    confirm({ title: texts.noticeTitle, text: texts.noticeText, yes: texts.noticeYes, onYes: buy });

  return (
    <View style={styles.bill}>
      <PlanFrame code={product.code} summary={<PriceTag product={product} price={price} />}>
        {monthly && yearly && (
          <>
            <DurationSwitch isYearly={isYearly} onChange={setYearly} disabled={isPaying} />
            {saving > 0 && (
              <P small align="center" style={styles.saving}>
                {isYearly ? texts.saving(saving, pounds(amountDue(product, yearly) / 12)) : texts.savingOnOffer(saving)}
              </P>
            )}
            <Divider />
          </>
        )}
        <Fact isMain label={texts.today} value={trialDays ? pounds(0) : amount} />
        <Fact label={texts.afterwards} value={`${amount} ${frequencies[price.frequency].every}`} />
        {trialDays > 0 && <Fact label={texts.firstCharge} value={formatDay(inDays(trialDays))} />}
      </PlanFrame>
      <P small align="center">
        {texts.terms}
      </P>
      <PendingOrder onSettled={onOrderSettled} />
      <Button text={cardButton || texts.continue} onPress={card ? buy : showNotice} />
      {/* It charges a known card at once, and lies where the plan was chosen. */}
      <LongShield />
    </View>
  );
};
