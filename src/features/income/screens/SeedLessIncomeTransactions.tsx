import { useState } from 'react';
import { View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { backTo, push } from '@/core/navigation/actions';
import { decode } from '@/core/navigation/match';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { AsyncAction } from '@/core/store';
import { submitAutoVerification } from '@/state/shared/evidence/actions';
import type { BankEvidence } from '@/state/shared/evidence/api';
import { BankLogo } from '@/ui/BankLogo';
import { Button, StepFormButton } from '@/ui/Button';
import { Divider } from '@/ui/Divider';
import { LoadingFullScreen } from '@/ui/loading/Loader';
import { CardContainer } from '@/ui/page/containers';
import { StepPage } from '@/ui/page/StepPage';
import { Redirect, useMatch } from '@/ui/Routes';
import { P } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { getIncomeSeedLessTransactions } from '../actions';
import { bankPath, detailsPath, paymentsPath } from '../paths';
import { detectedCardOf } from '../rules';
import { detected as texts } from '../texts';

const useStyles = createStyles(() => ({
  list: { marginTop: 30 },
  card: { gap: 10, marginBottom: 20, padding: 16, paddingBottom: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  textBlock: { flex: 1 },
}));

type CardProps = ReturnType<typeof detectedCardOf> & { logo?: string; isBusy: boolean; onSelect: () => unknown };

const TransactionsSeedsCard = ({ title, description, text, logo, isBusy, onSelect }: CardProps) => {
  const styles = useStyles();
  return (
    <CardContainer style={styles.card}>
      <View style={styles.row}>
        <BankLogo logo={logo} size={50} />
        <View style={styles.textBlock}>
          <P bold black>
            {title}
          </P>
          <P small>{description}</P>
          <P small>{text}</P>
        </View>
      </View>
      <Divider />
      <StepFormButton text={texts.select} aria-label={`${texts.select} ${title}`} loading={isBusy} onPress={onSelect} />
    </CardContainer>
  );
};

const takeAsEvidence =
  (id: string, body: BankEvidence): AsyncAction =>
  async (dispatch) => {
    await dispatch(submitAutoVerification({ kind: 'income', id }, body));
    dispatch(backTo(detailsPath(id)));
  };

export default function SeedLessIncomeTransactions() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { params } = useMatch();
  const [id, connectionId] = [decode(params.incomeId), decode(params.connectionId)];
  const { isLoading, error } = useLoad(getIncomeSeedLessTransactions, connectionId);
  const incomes = useAppSelector((state) => state.incomeDetails.seedLessTransactions);
  const logo = useAppSelector((state) => state.incomeDetails.institution.logo);
  const [isBusy, setBusy] = useState(false);

  if (error) return <Redirect to={paymentsPath(id, connectionId)} />;
  if (isLoading) return <LoadingFullScreen {...texts.loading} loaderSize={110} />;

  const select = (transactionsIds: string[]) => {
    setBusy(true);
    return dispatch(takeAsEvidence(id, { transactionsIds, connectionId })).finally(() => setBusy(false));
  };
  const cards = incomes.filter(({ transactions }) => transactions.length > 0).map(detectedCardOf);
  return (
    <StepPage
      header={{ onCloseBtnPress: () => dispatch(backTo(bankPath(id))), withHelp: false }}
      pageContent={{ title: texts.title, text: texts.text }}
    >
      <View style={styles.list}>
        {cards.map((card) => (
          <TransactionsSeedsCard
            key={card.transactionsIds[0]}
            {...card}
            logo={logo}
            isBusy={isBusy}
            onSelect={() => select(card.transactionsIds)}
          />
        ))}
        <Button
          type="tertiary"
          icon="search"
          iconSize={18}
          ph={0}
          text={texts.search}
          onPress={() => dispatch(push(paymentsPath(id, connectionId)))}
        />
      </View>
    </StepPage>
  );
}
