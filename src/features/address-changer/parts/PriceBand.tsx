import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import partnerLogo from '@/assets/pictures/address-changer/zozerorud.png';
import dovrelLogo from '@/assets/pictures/tab-header/dovrel.png';
import { formatValue } from '@/core/formatters';
import { Caption, Subtitle } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { texts } from '../texts';

const useStyles = createStyles((theme) => ({
  band: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-around',
    gap: 4,
    paddingVertical: 16,
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: theme.lightestGrayBg,
  },
  column: { alignItems: 'center', gap: 4 },
  label: { fontSize: 11 },
  value: { minHeight: 30, justifyContent: 'center' },
  logo: { width: 83, height: 22 },
  narrow: { width: 72 },
}));

const Column = ({ label, children }: { label: string; children: ReactNode }) => {
  const styles = useStyles();
  return (
    <View style={styles.column}>
      <Caption style={styles.label}>{label}</Caption>
      <View style={styles.value}>{children}</View>
    </View>
  );
};

const Logo = ({ source, name }: { source: ImageSourcePropType; name: string }) => {
  const styles = useStyles();
  const { isNarrow } = useWindowFit();
  return (
    <Image
      source={source}
      alt={name}
      aria-label={name}
      resizeMode="contain"
      style={[styles.logo, isNarrow && styles.narrow]}
    />
  );
};

export const PartnerLogo = () => <Logo source={partnerLogo} name="ZozerOrud" />;

export const PriceBand = ({ price }: { price?: number }) => {
  const styles = useStyles();
  return (
    <View style={styles.band}>
      <Column label={texts.landing.oneOffPrice}>
        <Subtitle bold>{formatValue(price, true)}</Subtitle>
      </Column>
      <Column label={texts.landing.providedBy}>
        <Logo source={dovrelLogo} name="Dovrel" />
      </Column>
      <Column label={texts.landing.poweredBy}>
        <PartnerLogo />
      </Column>
    </View>
  );
};
