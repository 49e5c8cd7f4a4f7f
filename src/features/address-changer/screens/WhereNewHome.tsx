import { push, replace } from '@/core/navigation/actions';
import { useLocation } from '@/core/navigation/query';
import { useAppDispatch } from '@/core/store';
import { selectAutoSearchAddress } from '@/state/services';
import { PostcodeSearch } from '@/ui/address/PostcodeSearch';
import { useStep } from '../parts/useStep';
import { stepPaths } from '../paths';
import type { SearchType } from '../paths';
import { texts } from '../texts';

/** The postcode search for either home. */
export default function WhereNewHome() {
  const dispatch = useAppDispatch();
  const { mode, isEdit, frame } = useStep();
  const isOld = useLocation().pathname.includes('where-old-home');
  const home = isOld ? 'sourceAddress' : 'destinationAddress';
  const { title, search } = isOld ? texts.oldHome : texts.newHome;

  // Replacing keeps the confirmation one step back.
  const openForm = (type: SearchType) => dispatch((isEdit ? replace : push)(stepPaths.addressForm(home, type, mode)));
  return (
    <PostcodeSearch
      {...frame}
      title={title}
      label={search}
      backText={isOld ? undefined : texts.newHome.back}
      onSelect={(address) => {
        dispatch(selectAutoSearchAddress({ home, address }));
        openForm('auto');
      }}
      onEnterManually={() => openForm('manual')}
    />
  );
}
