/*
 * Lets the renter pick the bank whose transactions prove a rent. Selecting a connected bank pushes
 * its transactions page, while a newly linked one gets there through successUrl; closing returns
 * to the rent's details.
 */
import { backTo, push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { ConnectedBanks } from '@/features/banks/shared/ConnectedBanks';
import { StepPage } from '@/ui/page/StepPage';
import { PrivateSecure } from '@/ui/PrivateSecure';
import { Redirect } from '@/ui/Routes';
import { useRentRoute } from '../parts/useRentRoute';
import { detailsPath, transactionsPath } from '../paths';
import { rentBank as texts } from '../texts';

export default function Bank() {
  const dispatch = useAppDispatch();
  const { item, callbackUrl, backPath } = useRentRoute();
  // An id that isn't in the store has no details page to return to, so this goes to backPath.
  if (!item) return <Redirect to={backPath} />;
  // Carries callbackUrl along, so the details page still knows where to return.
  const details = detailsPath(item.id, callbackUrl);
  return (
    <StepPage
      header={{ onCloseBtnPress: () => dispatch(backTo(details)) }}
      pageContent={{ title: texts.title, contentWithPH: true, style: { marginBottom: 12 } }}
      withPH={false}
      preFooter={<PrivateSecure />}
    >
      <ConnectedBanks
        from={details}
        successUrl={transactionsPath(item, callbackUrl)}
        onBankSelect={(connection) => dispatch(push(transactionsPath(item, callbackUrl, connection)))}
      />
    </StepPage>
  );
}
