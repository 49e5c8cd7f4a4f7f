import { backTo } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { useEvidence } from '@/features/evidence/shared/useEvidence';
import type { SavingsItem } from '@/state/savings';
import { LoadablePage } from '@/ui/page/LoadablePage';
import { Return } from '@/ui/Return';
import { SavingPage } from '../parts/SavingPage';
import { useSaving } from '../parts/useSaving';
import { savingsDetails as texts } from '../texts';

const Saving = ({ item }: { item: SavingsItem }) => {
  const dispatch = useAppDispatch();
  const evidence = useEvidence('savings', item.id);
  const leave = () => dispatch(backTo('/savings'));
  const header = { whiteHeader: true, leftBtnText: texts.back, onLeftBtnPress: leave };
  return (
    <LoadablePage header={header} {...evidence.page}>
      <SavingPage item={item} evidence={evidence} header={header} leave={leave} />
    </LoadablePage>
  );
};

export default function SavingsDetails() {
  const item = useSaving();
  return item ? <Saving key={item.id} item={item} /> : <Return to="/savings" />;
}
