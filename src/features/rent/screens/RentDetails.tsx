/*
 * Resolves the rent that the path names, loads its evidence and shows RentPage. An unknown id
 * returns to backPath, which is also where leave goes after the back button, a deletion or a
 * submission with other drafts due.
 */
import { backTo } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { useEvidence } from '@/features/evidence/shared/useEvidence';
import type { RentItem } from '@/state/types/rentRecords';
import { LoadablePage } from '@/ui/page/LoadablePage';
import { Return } from '@/ui/Return';
import { RentPage } from '../parts/RentPage';
import { useRentRoute } from '../parts/useRentRoute';
import { rentDetails as texts } from '../texts';

const Rent = ({ item, backPath }: { item: RentItem; backPath: string }) => {
  const dispatch = useAppDispatch();
  const evidence = useEvidence('rent', item.id);
  const leave = () => dispatch(backTo(backPath));
  const header = { whiteHeader: true, withHelp: true, leftBtnText: texts.back, onLeftBtnPress: leave };
  return (
    <LoadablePage header={header} {...evidence.page}>
      <RentPage item={item} evidence={evidence} header={header} leave={leave} />
    </LoadablePage>
  );
};

export default function RentDetails() {
  const { item, backPath } = useRentRoute();
  // The key remounts the page for another id, so the form's initial values, taken once, and
  // isWithoutBank start afresh.
  return item ? <Rent key={item.id} item={item} backPath={backPath} /> : <Return to={backPath} />;
}
