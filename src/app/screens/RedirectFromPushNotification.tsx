import { useNavigationState } from '@/core/navigation/query';
import { Redirect } from '@/ui/Routes';

/** The stop on the way from a push message to its page; it leaves no trace in the history. */
export default function RedirectFromPushNotification() {
  const { redirectFromPushNotification } = useNavigationState<{ redirectFromPushNotification: string }>();
  return <Redirect to={redirectFromPushNotification || '/home'} />;
}
