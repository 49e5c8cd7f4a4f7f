import { View } from 'react-native';
import { BankCard } from '@/features/banks/shared/BankCard';
import { bankList as texts } from '@/features/banks/texts';
import { BankLogo } from '@/ui/BankLogo';
import type { Section } from '../section';

const nothing = () => {};
const card = {
  title: 'Harbour Building Society',
  image: '',
  sortCode: '04-00-72',
  bic: 'HARBGB21',
  error: texts.needsReconnecting,
  proceedText: texts.proceed,
  rtText: texts.lastUsed,
  rtTextShow: false,
  onPress: nothing,
  onEdit: nothing,
};

export const section: Section = {
  title: 'Bank list',
  samples: {
    'BankLogo, missing and unreadable': () => (
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
        <BankLogo />
        <BankLogo logo="AAAA" size={55} />
      </View>
    ),
    'BankCard (ConnectedBanks is at /account/banks)': () => (
      <>
        <BankCard {...card} status="ACTIVE" rtTextShow noMargin />
        <BankCard {...card} status="EXPIRED" />
        <BankCard {...card} status="INITIAL" error={texts.beingSetUp} />
      </>
    ),
  },
};
