import { backTo, push } from '@/core/navigation/actions';
import { useLocation, useQuery } from '@/core/navigation/query';
import { useAppDispatch } from '@/core/store';
import { ConnectedBanks } from '@/features/banks/shared/ConnectedBanks';
import { StepPage } from '@/ui/page/StepPage';
import { PrivateSecure } from '@/ui/PrivateSecure';
import { Redirect } from '@/ui/Routes';
import { useSaving } from '../parts/useSaving';
import { bankPath, detailsPath } from '../paths';
import { savingsBank as texts } from '../texts';

export default function SavingsBank() {
  const dispatch = useAppDispatch();
  const item = useSaving();
  const { search } = useLocation();
  const { savingsType } = useQuery();
  if (!item) return <Redirect to="/savings" />;
  const balancesPath = (segment: string) => `${bankPath(item.id)}/${segment}${search}`;
  return (
    <StepPage
      header={{ onCloseBtnPress: () => dispatch(backTo(detailsPath(item.id))) }}
      pageContent={{ title: texts.title, contentWithPH: true, style: { marginBottom: 12 } }}
      withPH={false}
      preFooter={<PrivateSecure />}
    >
      <ConnectedBanks
        from={detailsPath(item.id)}
        savingType={savingsType ?? item.type}
        successUrl={balancesPath('[ID]')}
        onBankSelect={(connectionId) => dispatch(push(balancesPath(encodeURIComponent(connectionId))))}
      />
    </StepPage>
  );
}
