import start from '@/assets/pictures/plans/no-plan.png';
import { checkDateExpire } from '@/core/dates';
import type { SubscriptionDetail } from '@/state/types/subscriptionRecords';
import { Button } from '@/ui/Button';
import { Message } from '@/ui/Message';
import { P } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { describeCard, formatDay, hasPaidPlan, nextDateOf } from '../rules';
import { frequencies, plan, subscription as texts } from '../texts';
import { Notice } from './Notice';
import { PlanFrame } from './PlanFrame';
import { Fact } from './rows';

const useStyles = createStyles((theme) => ({ summary: { color: theme.white } }));

type Props = { detail: SubscriptionDetail; onResume: () => Promise<void> };

/** The renter's plan: how it is billed, what happens to it next, and the card. */
export const CurrentPlan = ({ detail, onResume }: Props) => {
  const styles = useStyles();
  const { subscription, paymentMethod: card } = detail;
  if (!subscription) return <Notice picture={start} title={texts.noPlan} text={texts.noPlanText} />;

  const { name, frequency, startedAt, subscriptionExpiringAt: cancelledFrom } = subscription;
  const next = nextDateOf(detail);
  const billing = hasPaidPlan(detail) ? frequency && frequencies[frequency].billed : plan.free;
  return (
    <PlanFrame code={name} summary={<P style={styles.summary}>{billing}</P>}>
      {startedAt ? <Fact label={texts.started} value={formatDay(startedAt)} /> : null}
      {next && <Fact label={texts.dates[next.kind]} value={formatDay(next.date)} />}
      {card && <Fact label={texts.card} value={describeCard(card)} />}
      {card && <Fact label={texts.cardExpires} value={`${card.expMonth}/${card.expYear}`.padStart(7, '0')} />}
      {cancelledFrom && !checkDateExpire(cancelledFrom) ? (
        <>
          <Message type="warn" bold={false} mt={0} text={texts.cancelled(formatDay(cancelledFrom))} />
          <Button text={texts.resume} height="medium" fontSize={16} onPress={onResume} />
        </>
      ) : null}
    </PlanFrame>
  );
};
