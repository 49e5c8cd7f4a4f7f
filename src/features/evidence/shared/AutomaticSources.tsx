import { View } from 'react-native';
import { counted, pounds } from '@/core/formatters';
import { CTA } from '@/core/texts/CTA';
import type { AutomaticVerificationItem } from '@/state/types/rentRecords';
import { BankLogo } from '@/ui/BankLogo';
import { SourceCard } from '@/ui/forms/rows/SourceCard';
import { Details, Title, Wrapper } from '@/ui/forms/rows/SourceItem';
import { createStyles } from '@/ui/theme';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { bankCard } from '../texts';

type Row = { title: string; description: string };

const useStyles = createStyles((theme) => ({
  card: { marginBottom: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingLeft: 15,
    paddingRight: 3,
    borderTopWidth: 1,
    borderColor: theme.divider,
  },
}));

/** One piece of bank evidence. `onPress` is its delete button's. */
export const AutoItem = ({
  title,
  description,
  bankLogo,
  onPress,
}: Row & { bankLogo?: string; onPress: () => unknown }) => (
  <View style={useStyles().row}>
    <BankLogo logo={bankLogo} size={40} />
    <Wrapper>
      <Title>{title}</Title>
      <Details>{description}</Details>
    </Wrapper>
    <TouchableIcon icon="trash" label={`${CTA.delete} ${title}`} ph={12} pv={12} onPress={onPress} />
  </View>
);

const describeTransactions = ({ amount, transactions = [], bankName = '' }: AutomaticVerificationItem): Row => ({
  title: transactions[0]?.name ?? bankName,
  description: `${pounds(amount)}  ${counted(transactions.length, CTA.transaction, CTA.transactions)}`,
});

type Props = {
  payments: AutomaticVerificationItem[];
  onAddPress: () => unknown;
  onDelete: (id: string) => unknown;
  /** A row's two lines. By default, those of an item with transactions. */
  describe?: (payment: AutomaticVerificationItem) => Row;
};

/** The card that lists an item's bank evidence. */
export const AutomaticSources = ({ payments, onAddPress, onDelete, describe = describeTransactions }: Props) => (
  <SourceCard
    title={bankCard.title}
    btnText={CTA.addAnother}
    btnTextInitial={CTA.addAnother}
    onAddPress={onAddPress}
    component={AutoItem}
    sources={payments.map((payment) => ({
      ...describe(payment),
      id: payment.id,
      bankLogo: payment.bankLogo,
      onPress: () => onDelete(payment.id),
    }))}
    style={useStyles().card}
  />
);
