/*
 * Lays out a column of cards whose order is fixed and whose contents depend on the plan, an
 * available upgrade and a feature flag in the store. The loads object comes in from the parent and
 * is handed on untouched, so the cards that take it decide by themselves whether to show figures,
 * a spinner or a retry. Nothing is fetched here.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { ExpirePlusCard } from '@/features/home/shared/ExpirePlusCard';
import { agenciesOf } from '@/features/plans/shared/AgencyLogos';
import { SubscriptionCard } from '@/features/plans/shared/SubscriptionCard';
import { currentPlan } from '@/state/shared/plans/selectors';
import { Heading } from '@/ui/Heading';
import { P } from '@/ui/Text';
import { Entrance } from '@/ui/lists/Entrance';
import { createStyles } from '@/ui/theme';
import { tab as texts } from '../tabTexts';
import { CreditScoreCard } from './CreditScoreCard';
import { DGSlider } from './DGSlider';
import { RentTrackingApp } from './RentTrackingApp';
import { MissingRentPopup, ResolveMissingRentDialog } from './missedRentDialogs';
import { CreditQuizCard, PillarCard, ProCardBlue } from './offerCards';
import { CreditProfileCard, FinancialCard, KestrumCreditCard, ScoreSimulatorCard } from './toolCards';
import type { CardProps } from './useTabLoads';

/**
 * The gap of 16 is the same in the list and in a group, so cards stay evenly spaced across the
 * border between two groups. The last Entrance has no group style, and SubscriptionCard gets its
 * padding of 24 through plan instead.
 */
const useStyles = createStyles((theme) => ({
  list: { gap: 16, paddingTop: 16 },
  group: { gap: 16 },
  subHeading: { marginTop: 16, color: theme.black },
  plan: { paddingBottom: 24 },
}));

/** The tab of a renter with a plan. Cards enter in groups, as one that renders nothing would leave a gap of its own. */
export const Cards = ({ loads }: CardProps) => {
  const styles = useStyles();
  const plan = useAppSelector(currentPlan);
  // Undefined until the subscription detail is in the store, which hides ProCardBlue just as false
  // does.
  const canUpgrade = useAppSelector((state) => state.rentTrackV3.rtSubscriptionDetail?.isUpgradeAvailable);
  const hasKestrumCard = useAppSelector((state) => Boolean(state.kestrumCredit.isZavodoEnable));
  // Decides the subheading and CreditProfileCard here. CreditScoreCard asks the isPremium selector
  // for itself, so a change to this comparison doesn't reach it.
  const isPremium = plan === 'PREM';
  return (
    <View style={styles.list}>
      <Entrance order={0} style={styles.group}>
        <CreditScoreCard loads={loads} />
        <ExpirePlusCard />
        <RentTrackingApp loads={loads} />
      </Entrance>
      <Entrance order={1} style={styles.group}>
        <CreditQuizCard />
        {!isPremium && (
          <Heading level={2} as={P} bold style={styles.subHeading}>
            {texts.additionalTools}
          </Heading>
        )}
        <PillarCard />
        {hasKestrumCard && <KestrumCreditCard loads={loads} />}
        {!isPremium && <CreditProfileCard />}
        <ScoreSimulatorCard loads={loads} />
      </Entrance>
      <Entrance order={2} style={styles.group}>
        <FinancialCard loads={loads} />
        <DGSlider />
      </Entrance>
      <Entrance order={3}>
        <SubscriptionCard subscriptionName={plan} {...agenciesOf(plan)} style={styles.plan} />
        {canUpgrade && <ProCardBlue />}
      </Entrance>
      <MissingRentPopup loads={loads} />
      <ResolveMissingRentDialog />
    </View>
  );
};
