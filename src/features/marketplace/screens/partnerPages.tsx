/*
 * Defines one small screen for each partner with fixed wording, by spreading that partner's text
 * object into `StaticPartnerPage` with a `partner` key. Most need nothing more; the others add a
 * promotion, a heading that depends on the window, or numbered steps as children. Since the texts
 * are spread as props, renaming a key in a text object changes what the page receives.
 */
import { View, useWindowDimensions } from 'react-native';
import { Caption, P } from '@/ui/Text';
import { NumberedSteps } from '@/ui/lists/NumberedSteps';
import { createStyles } from '@/ui/theme';
import { StaticPartnerPage } from '../parts/StaticPartnerPage';
import { PartnerList } from '../shared/PartnerPage';
import {
  serviceAnorak,
  serviceBoughBy,
  serviceCommuterClub,
  serviceCuvva,
  serviceEnergy,
  serviceLaka,
  servicePluto,
} from '../texts';

const useStyles = createStyles((theme) => ({
  promotion: { gap: 4 },
  banner: { padding: 8, borderRadius: 8, backgroundColor: theme.success, color: theme.primaryHeader },
}));

export const LakaHome = () => {
  const styles = useStyles();
  // Built here because it joins two texts, the highlighted credit and the small print beneath it,
  // in one node for the page's promotion slot.
  const promotion = (
    <View style={styles.promotion}>
      <P align="center" style={styles.banner}>
        {serviceLaka.creditToFollowOurLink}
      </P>
      <Caption align="center">{serviceLaka.termsDisclaimerLaka}</Caption>
    </View>
  );
  return <StaticPartnerPage partner="laka" {...serviceLaka} promotion={promotion} />;
};

export const PlutoHome = () => <StaticPartnerPage partner="pluto" {...servicePluto} />;
export const CuvvaHome = () => <StaticPartnerPage partner="cuvva" {...serviceCuvva} />;
export const EnergyHome = () => <StaticPartnerPage partner="energy" {...serviceEnergy} />;
export const BoughtHome = () => <StaticPartnerPage partner="boughtByMany" {...serviceBoughBy} />;

export const CommuterClubHome = () => {
  const { width } = useWindowDimensions();
  // A window 420 wide or less gets the wording with its own line break; 421 gets the one-line
  // wording. `lead` has to follow the spread below, or the text object's own `lead` would win.
  const lead = width > 420 ? serviceCommuterClub.lead : serviceCommuterClub.commuterClubDescWithSpace;
  return <StaticPartnerPage partner="commuterClub" {...serviceCommuterClub} lead={lead} />;
};

/** Where every offer of the HTML kind lands. */
export const CustomService = () => (
  <StaticPartnerPage partner="anorak" {...serviceAnorak}>
    <PartnerList title={serviceAnorak.itWorkLikeThis}>
      <NumberedSteps steps={serviceAnorak.steps} />
    </PartnerList>
  </StaticPartnerPage>
);
