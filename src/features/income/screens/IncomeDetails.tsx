/*
 * Shows one income with its heading, its body and a footer for submitting or deleting it.
 * IncomeDetails takes the id from the URL, Income loads the evidence and decides where leaving
 * leads, and IncomePage renders once there is an item. The same evidence object goes to the body
 * and the footer, so both work on the same state.
 */
import { backTo, push } from '@/core/navigation/actions';
import { decode, path } from '@/core/navigation/match';
import { useAppDispatch } from '@/core/store';
import { EvidenceFooter } from '@/features/evidence/shared/EvidenceFooter';
import { editIcon, problemMessage } from '@/features/evidence/shared/rules';
import { useEvidence } from '@/features/evidence/shared/useEvidence';
import type { Evidence } from '@/features/evidence/shared/useEvidence';
import type { IncomeItem } from '@/state/incomeDetails';
import { useIncomeRedirect } from '@/state/shared/income/useIncomeRedirect';
import type { StepHeaderProps } from '@/ui/headers/StepHeader';
import { LoadablePage } from '@/ui/page/LoadablePage';
import { StepPage } from '@/ui/page/StepPage';
import { PrivateSecure } from '@/ui/PrivateSecure';
import { useMatch } from '@/ui/Routes';
import { amountFormOf } from '../amountForm';
import { IncomeBody, NothingToProve } from '../parts/IncomeBody';
import { hasAmount, headingOf, isStudentWithoutGrantsAndLoans } from '../rules';
import { details as texts, overview } from '../texts';

type PageProps = { item: IncomeItem; evidence: Evidence<'income'>; header: StepHeaderProps; leave: () => unknown };

const IncomePage = ({ item, evidence, header, leave }: PageProps) => {
  const dispatch = useAppDispatch();
  // A student with neither grants nor loans has no amount to enter, so submitting skips the
  // hasAmount check and no problem message is shown. readyForSubmit is still needed.
  const hasNothingToProve = isStudentWithoutGrantsAndLoans(item.employment);
  // Both components take the same props, so the choice can be made once here.
  const Body = hasNothingToProve ? NothingToProve : IncomeBody;
  return (
    <StepPage
      whiteBackground
      header={header}
      pageContent={{
        ...headingOf(item),
        titleTestID: 'income_company',
        documentTitle: overview.title,
        subTitleTestID: 'income_job',
        captionTestID: 'income_since',
        ...editIcon('income_edit', () => dispatch(push(path('/income/sources/edit/:id', { id: item.id })))),
      }}
      message={hasNothingToProve ? undefined : problemMessage('income', item)}
      preFooter={<PrivateSecure withShadow={false} />}
      pageFooter={
        <EvidenceFooter
          evidence={evidence}
          form={amountFormOf(item)}
          canSubmit={Boolean(item.readyForSubmit) && (hasNothingToProve || hasAmount(item))}
          onDeleted={leave}
        />
      }
    >
      <Body item={item} evidence={evidence} />
    </StepPage>
  );
};

const Income = ({ id }: { id: string }) => {
  const dispatch = useAppDispatch();
  const evidence = useEvidence('income', id);
  // Without a redirect from the hook, leaving goes back to the income list. The back button and a
  // completed deletion share this function.
  const leave = useIncomeRedirect() ?? (() => dispatch(backTo('/income')));
  // Built here and not in IncomePage, so the back button is also there while the item is loading.
  const header = { whiteHeader: true, leftBtnText: texts.back, leftBtnTestID: 'income_back', onLeftBtnPress: leave };
  return (
    <LoadablePage header={header} {...evidence.page}>
      {evidence.item && <IncomePage item={evidence.item} evidence={evidence} header={header} leave={leave} />}
    </LoadablePage>
  );
};

export default function IncomeDetails() {
  const id = decode(useMatch().params.incomeId);
  // The key gives each income a fresh component, so state held for one id is not reused for the
  // next.
  return <Income key={id} id={id} />;
}
