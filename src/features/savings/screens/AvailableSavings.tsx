import { useEffect } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { Form } from '@/core/forms/Form';
import { formName } from '@/core/forms/forms';
import { backTo, replace } from '@/core/navigation/actions';
import { decode } from '@/core/navigation/match';
import { useLocation } from '@/core/navigation/query';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Summary } from '@/features/evidence/shared/Summary';
import { clearBalances } from '@/state/savings';
import { submitAutoVerification } from '@/state/shared/evidence/actions';
import { SubmitButton } from '@/ui/forms/SubmitButton';
import { Loadable } from '@/ui/loading/Loadable';
import { StepPage } from '@/ui/page/StepPage';
import { Redirect, useMatch } from '@/ui/Routes';
import { getSavingBalance } from '../actions';
import { assess, formatBalance } from '../balances';
import { SavingsBalanceList } from '../parts/SavingsBalanceList';
import { useSaving } from '../parts/useSaving';
import { bankPath, detailsPath } from '../paths';
import { availableSavings as texts } from '../texts';

const form = formName<object>('availableSavings');

const Balances = ({ id, connectionId }: { id: string; connectionId: string }) => {
  const dispatch = useAppDispatch();
  const { search } = useLocation();
  const page = useLoad(getSavingBalance, id, connectionId);
  useEffect(() => () => void dispatch(clearBalances()), [dispatch]);
  const { minimum, look, rows } = assess(useAppSelector((state) => state.savings.balances));
  const isKnown = !page.isLoading && !page.error;
  const isEmpty = rows.length === 0;

  return (
    <Form
      name={form}
      onSubmit={() => dispatch(submitAutoVerification({ kind: 'savings', id }, { connectionId }))}
      onSuccess={() => dispatch(backTo(detailsPath(id)))}
    >
      <StepPage
        header={{ leftBtnText: texts.back, onLeftBtnPress: () => dispatch(replace(bankPath(id) + search)) }}
        pageContent={{ title: texts.title }}
        message={{ type: isKnown ? look : 'info', text: isKnown && isEmpty ? texts.notFound : texts.message }}
        pageFooter={
          <Summary total={isKnown ? `${texts.total} ${formatBalance(minimum)}` : undefined}>
            <SubmitButton text={CTA.save} height="medium" fontSize={14} disabled={!isKnown || isEmpty} />
          </Summary>
        }
      >
        <Loadable {...page}>{!isEmpty && <SavingsBalanceList rows={rows} look={look} />}</Loadable>
      </StepPage>
    </Form>
  );
};

export default function AvailableSavings() {
  const item = useSaving();
  const connectionId = decode(useMatch().params.connectionId);
  return item ? <Balances id={item.id} connectionId={connectionId} /> : <Redirect to="/savings" />;
}
