import { agenciesOf } from '@/features/plans/shared/AgencyLogos';
import { SubscriptionCard } from '@/features/plans/shared/SubscriptionCard';
import { UpgradeCard } from '@/features/plans/shared/UpgradeCard';
import type { Section } from '../section';

const Upgrade = () => <UpgradeCard upgradeLocation="gallery" />;
const Plus = () => <SubscriptionCard subscriptionName="PLUS" {...agenciesOf('PLUS')} />;
const PremiumData = () => <SubscriptionCard subscriptionName="PREM" showExperian={false} showPremium />;

export const section: Section = {
  title: 'Plans',
  samples: { 'Upgrade card': Upgrade, 'Subscription card': Plus, 'Subscription card, premium data': PremiumData },
};
