import { StyleSheet } from 'react-native';
import { useAsync } from '@/core/api/useAsync';
import { pounds } from '@/core/formatters';
import { backTo, push } from '@/core/navigation/actions';
import { path } from '@/core/navigation/match';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Income } from '@/state/shared/income/api';
import { SourceCard } from '@/ui/forms/rows/SourceCard';
import { Loadable } from '@/ui/loading/Loadable';
import { Skeleton } from '@/ui/loading/Skeleton';
import { StepPage } from '@/ui/page/StepPage';
import { EmploymentReferenceSource } from '../parts/EmploymentReferenceSource';
import { addEmployedIncome } from '../parts/links';
import { listPath } from '../paths';
import { chooseIncome as texts, list } from '../texts';

const styles = StyleSheet.create({ card: { marginTop: 20 } });

export default function ChooseEmployedIncome() {
  const dispatch = useAppDispatch();
  const { value: incomes, error = '', execute } = useAsync(Income.getEmployedIncomes);
  const rows = incomes?.map(({ id, amount, companyName = '' }) => ({
    id,
    title: companyName,
    description: amount && amount > 0 ? `${pounds(amount)} ${list.perAnnum}` : '',
    buttonText: texts.choose,
    onPress: () => dispatch(push(path('/employer-reference/add/:id', { id }))),
  }));
  return (
    <StepPage
      header={{ onCloseBtnPress: () => dispatch(backTo(listPath.employer)) }}
      pageContent={{ title: texts.title, text: texts.text }}
    >
      <Loadable isLoading={!incomes} error={error} onRetry={execute} waiting={<Skeleton shape="cards" count={1} />}>
        <SourceCard
          title={texts.cardTitle}
          description={list.notAddedYet}
          btnTextInitial={CTA.add}
          btnText={CTA.addAnother}
          onAddPress={() => dispatch(addEmployedIncome())}
          sources={rows}
          component={EmploymentReferenceSource}
          style={styles.card}
        />
      </Loadable>
    </StepPage>
  );
}
