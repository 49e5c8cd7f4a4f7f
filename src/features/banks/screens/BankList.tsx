import { backTo, push } from '@/core/navigation/actions';
import { useQuery } from '@/core/navigation/query';
import { useAppDispatch } from '@/core/store';
import { PrivateSecure } from '@/ui/PrivateSecure';
import { SimpleHeader } from '@/ui/headers/SimpleHeader';
import { BottomBar } from '@/ui/page/BottomBar';
import { Page } from '@/ui/page/Page';
import { ConnectedBanks } from '../shared/ConnectedBanks';
import { BANK_LIST_PATH, bankPagePath } from '../shared/paths';
import { bankList as texts } from '../texts';

export default function BankList() {
  const dispatch = useAppDispatch();
  const { from, successUrl } = useQuery();
  const openBank = (id: string) => dispatch(push(bankPagePath(id, { from: from || BANK_LIST_PATH })));
  return (
    <>
      <SimpleHeader title={texts.title} options={{ goBack: () => dispatch(backTo(from || '/account')) }} />
      <Page scrollable withPH={false}>
        <ConnectedBanks onBankSelect={openBank} onBankEdit={openBank} successUrl={successUrl || BANK_LIST_PATH} />
      </Page>
      <BottomBar>
        <PrivateSecure />
      </BottomBar>
    </>
  );
}
