import { replace } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { serverUnavailable } from '@/core/texts/errorPages';
import { GenericError } from '@/ui/page/GenericError';

/** Shown when the back end responds with 503. */
export default function ServerUnavailable() {
  const dispatch = useAppDispatch();
  return (
    <GenericError
      title={serverUnavailable.title}
      description={serverUnavailable.description}
      errorCode={503}
      pageShownAnalyticsEvent="ServerError"
      testID="server-unavailable"
      primaryButton={{ text: serverUnavailable.primaryButtonText, onPress: () => dispatch(replace('/home')) }}
    />
  );
}
