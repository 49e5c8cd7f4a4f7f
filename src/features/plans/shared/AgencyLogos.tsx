import { Image, StyleSheet, View } from 'react-native';
import premiumData from '@/assets/pictures/dovrel-prem/equifax-default-logo.png';
import equifax from '@/assets/pictures/rent-tracking/equifax-logo.png';
import experian from '@/assets/pictures/rent-tracking/experian-logo.png';
import transUnion from '@/assets/pictures/rent-tracking/img-transunion.png';

export type AgencyFlags = {
  /** Defaults to true. */
  showExperian?: boolean;
  showEquifax?: boolean;
  showTransUnion?: boolean;
  /** The supplier of the premium credit data. */
  showPremium?: boolean;
};

/** The credit reference agencies that a plan reports rent to. */
export const agenciesOf = (planCode: string | undefined): AgencyFlags => {
  const isPaid = planCode === 'PLUS' || planCode === 'PREM';
  return { showEquifax: isPaid, showTransUnion: isPaid };
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexShrink: 1, flexWrap: 'wrap', alignItems: 'center', columnGap: 11 },
  experian: { width: 75, height: 25 },
  equifax: { width: 66, height: 14 },
  transUnion: { width: 66, height: 22 },
  premiumData: { width: 86, height: 17 },
});

/** A row of the agencies' logos, for a light background. */
export const AgencyLogos = ({ showExperian = true, showEquifax, showTransUnion, showPremium }: AgencyFlags) => (
  <View style={styles.row}>
    {showExperian && <Image source={experian} accessible aria-label="Experian" style={styles.experian} />}
    {showEquifax && <Image source={equifax} accessible aria-label="Equifax" style={styles.equifax} />}
    {showTransUnion && <Image source={transUnion} accessible aria-label="TransUnion" style={styles.transUnion} />}
    {showPremium && <Image source={premiumData} accessible aria-label="Equifax" style={styles.premiumData} />}
  </View>
);
