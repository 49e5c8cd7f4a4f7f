import { replace } from '@/core/navigation/actions';
import { useNavigationState } from '@/core/navigation/query';
import type { ReturnState } from '@/core/navigation/returnPath';
import { redirect } from '@/core/navigation/router';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { serverUnavailable } from '@/core/texts/errorPages';
import { GenericError } from '@/ui/page/GenericError';

/** Shown when the back end responds with 503. */
export default function ServerUnavailable() {
  const dispatch = useAppDispatch();
  const { from = '/home', fromState, owner } = useNavigationState<ReturnState>();
  const retry = { text: CTA.tryAgain, onPress: () => redirect(from, fromState, owner) };
  return (
    <GenericError
      title={serverUnavailable.title}
      description={serverUnavailable.description}
      errorCode={503}
      pageShownAnalyticsEvent="ServerError"
      testID="server-unavailable"
      primaryButton={{ text: serverUnavailable.primaryButtonText, onPress: () => dispatch(replace('/home')) }}
      secondaryButton={from === '/home' ? undefined : retry}
    />
  );
}
