import { useLocation } from '@/core/navigation/query';
import { Redirect } from '@/ui/Routes';

/** The app's own address leads to the welcome page, with whatever the link said. */
export default function RedirectToWelcome() {
  return <Redirect to={`/welcome${useLocation().search}`} />;
}
