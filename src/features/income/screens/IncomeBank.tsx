/*
 * Lets the user pick the bank in which an income's payments are looked for. A connected bank leads
 * straight to its detected payments, a newly linked one goes through linkedBankPath, and closing
 * returns to the income's details.
 */
import { backTo, push } from '@/core/navigation/actions';
import { decode } from '@/core/navigation/match';
import { useLocation } from '@/core/navigation/query';
import { useAppDispatch } from '@/core/store';
import { ConnectedBanks } from '@/features/banks/shared/ConnectedBanks';
import { StepPage } from '@/ui/page/StepPage';
import { PrivateSecure } from '@/ui/PrivateSecure';
import { useMatch } from '@/ui/Routes';
import { bankPath, detailsPath, detectedPath, linkedBankPath } from '../paths';
import { details as texts } from '../texts';

export default function IncomeBank() {
  const dispatch = useAppDispatch();
  const id = decode(useMatch().params.incomeId);
  // The query string is added to the from path, so that path names this page with the same
  // parameters it was opened with.
  const { search } = useLocation();
  return (
    <StepPage
      withPH={false}
      header={{ onCloseBtnPress: () => dispatch(backTo(detailsPath(id))) }}
      pageContent={{ title: texts.bankTitle, contentWithPH: true, style: { marginBottom: 12 } }}
      preFooter={<PrivateSecure />}
    >
      <ConnectedBanks
        from={bankPath(id) + search}
        successUrl={linkedBankPath(id)}
        onBankSelect={(connectionId) => dispatch(push(detectedPath(id, connectionId)))}
      />
    </StepPage>
  );
}
