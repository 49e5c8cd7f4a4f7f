/*
 * Shows the product's questions in a web screen, whose back button asks for one step back and
 * names the Grow tab as the target.
 */
import { goBack } from '@/core/navigation/actions';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch } from '@/core/store';
import { KESTRUM_CREDIT_FAQ_URL } from '@/state/shared/kestrum/constants';
import { WebScreen } from '@/ui/web/WebScreen';

export default function KestrumFaqPage() {
  const dispatch = useAppDispatch();
  return <WebScreen title="FAQs" url={KESTRUM_CREDIT_FAQ_URL} onBack={() => dispatch(goBack(1, GROW_TAB))} />;
}
