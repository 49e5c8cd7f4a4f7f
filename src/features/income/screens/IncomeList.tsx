import picture from '@/assets/pictures/income/income-overview.png';
import { useAsync } from '@/core/api/useAsync';
import { backTo, push } from '@/core/navigation/actions';
import { useNavigationState } from '@/core/navigation/query';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch } from '@/core/store';
import { Loadable } from '@/ui/loading/Loadable';
import { FootPicture } from '@/ui/page/FootPicture';
import { StepPage } from '@/ui/page/StepPage';
import { fetchIncomes } from '../actions';
import { HelpText } from '../parts/HelpText';
import { DeclaredNoIncome, Incomes, NotStarted } from '../parts/IncomeOverview';
import { overview as texts } from '../texts';

const introduction = (
  <HelpText
    small={false}
    before={texts.notStartedText}
    link={texts.notStartedLinkText}
    after={texts.notStartedTextSecondPart}
  />
);

export default function IncomeList() {
  const dispatch = useAppDispatch();
  const { redirectPath } = useNavigationState<{ redirectPath: string }>();
  const { value, isLoading, error = '', execute } = useAsync(fetchIncomes);
  const isEmpty = value?.items.length === 0;
  const isNotStarted = isEmpty && !value.hasNoIncome;
  const add = () => dispatch(push('/income/sources/add', { redirectPath }));
  return (
    <StepPage
      header={{ leftBtnText: texts.back, onLeftBtnPress: () => dispatch(backTo(LEASECARD_TAB)) }}
      pageContent={{
        title: texts.title,
        text: isNotStarted && introduction,
        onIconPress: () => dispatch(push('/education/income', { logEvent: 'lcIncomeWalkthruStart', isRedirect: true })),
      }}
      message={{ text: isEmpty && texts.messageNoIncome }}
      withPaddingBottom={false}
    >
      <Loadable isLoading={isLoading} error={error} onRetry={execute}>
        {isNotStarted && <NotStarted onAdd={add} />}
        {value?.hasNoIncome && <DeclaredNoIncome onAdd={add} />}
        {value && !isEmpty && !value.hasNoIncome && <Incomes items={value.items} onAdd={add} />}
        <FootPicture source={picture} height={185} />
      </Loadable>
    </StepPage>
  );
}
