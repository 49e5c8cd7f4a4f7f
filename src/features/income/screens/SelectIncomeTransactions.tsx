import { backTo, replace } from '@/core/navigation/actions';
import { decode } from '@/core/navigation/match';
import { useLocation, useQuery } from '@/core/navigation/query';
import { useAppDispatch } from '@/core/store';
import { SelectTransactions } from '@/features/evidence/shared/SelectTransactions';
import { useMatch } from '@/ui/Routes';
import { bankPath, detailsPath } from '../paths';

export default function SelectIncomeTransactions() {
  const dispatch = useAppDispatch();
  const { params } = useMatch();
  const [id, connectionId] = [decode(params.incomeId), decode(params.connection)];
  const { search } = useLocation();
  const { frequency } = useQuery();
  return (
    <SelectTransactions
      key={id + connectionId}
      kind="income"
      id={id}
      connectionId={connectionId}
      frequency={frequency}
      onBack={() => dispatch(replace(bankPath(id) + search))}
      onChooseBank={() => dispatch(replace(bankPath(id)))}
      onSuccess={() => dispatch(backTo(detailsPath(id)))}
    />
  );
}
