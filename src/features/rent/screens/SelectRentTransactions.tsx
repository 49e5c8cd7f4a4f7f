import { backTo, replace } from '@/core/navigation/actions';
import { decode } from '@/core/navigation/match';
import { useLocation, useQuery } from '@/core/navigation/query';
import { useAppDispatch } from '@/core/store';
import { SelectTransactions } from '@/features/evidence/shared/SelectTransactions';
import { Redirect, useMatch } from '@/ui/Routes';
import { useRentRoute } from '../parts/useRentRoute';
import { bankPath, detailsPath } from '../paths';

export default function SelectRentTransactions() {
  const dispatch = useAppDispatch();
  const { item, callbackUrl, backPath } = useRentRoute();
  const connection = decode(useMatch().params.connection);
  const { search } = useLocation();
  const { frequency } = useQuery();
  if (!item) return <Redirect to={backPath} />;
  const chooseBank = () => dispatch(replace(bankPath(item.id) + search));
  return (
    <SelectTransactions
      key={`${item.id} ${connection}`}
      kind="rent"
      id={item.id}
      connectionId={connection}
      frequency={frequency}
      onBack={chooseBank}
      onChooseBank={chooseBank}
      onSuccess={() => dispatch(backTo(detailsPath(item.id, callbackUrl)))}
    />
  );
}
