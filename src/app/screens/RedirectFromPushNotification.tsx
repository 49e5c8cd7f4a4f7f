import { useNavigationState } from '@/core/navigation/query';
import { Redirect } from '@/ui/Routes';

/** Redirects to a push message's page without leaving a history entry. */
export default function RedirectFromPushNotification() {
  const { redirectFromPushNotification } = useNavigationState<{ redirectFromPushNotification: string }>();
  return <Redirect to={redirectFromPushNotification || '/home'} />;
}
