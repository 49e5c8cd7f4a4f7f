/*
 * Shows the FAQ page for the `type` in the path inside a web screen, with a back action that
 * passes `GROW_TAB` to `goBack`.
 */
import { goBack } from '@/core/navigation/actions';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch } from '@/core/store';
import { useMatch } from '@/ui/Routes';
import { WebScreen } from '@/ui/web/WebScreen';
import { faqUrl } from '../faq';

export default function FaqPage() {
  const dispatch = useAppDispatch();
  const { type } = useMatch().params;
  return <WebScreen title="FAQs" url={faqUrl(type)} onBack={() => dispatch(goBack(1, GROW_TAB))} />;
}
