import { goBack } from '@/core/navigation/actions';
import { useLocation } from '@/core/navigation/query';
import { useAppDispatch } from '@/core/store';
import { ConnectedDialogHeader } from '@/ui/headers/DialogHeader';
import { RedirectToTermsAndPrivacy } from '../shared/RedirectToTermsAndPrivacy';

const leave = () => goBack(1, '/account/settings/legal');

export default function LegalDocScreen() {
  const dispatch = useAppDispatch();
  const type = useLocation().pathname.includes('privacy') ? 'privacy' : 'terms';
  return (
    <>
      <ConnectedDialogHeader title="" options={{ goBack: leave, onClose: leave, withoutBorder: true }} />
      <RedirectToTermsAndPrivacy type={type} handleClose={() => dispatch(leave())} />
    </>
  );
}
