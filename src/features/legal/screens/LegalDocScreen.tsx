import { goBack } from '@/core/navigation/actions';
import { useLocation } from '@/core/navigation/query';
import { useAppDispatch } from '@/core/store';
import { RedirectToTermsAndPrivacy } from '../shared/RedirectToTermsAndPrivacy';

export default function LegalDocScreen() {
  const dispatch = useAppDispatch();
  const type = useLocation().pathname.includes('privacy') ? 'privacy' : 'terms';
  return (
    <RedirectToTermsAndPrivacy type={type} isPage handleClose={() => dispatch(goBack(1, '/account/settings/legal'))} />
  );
}
