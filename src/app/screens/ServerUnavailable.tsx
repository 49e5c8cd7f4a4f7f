import { replace } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { serverUnavailable } from '@/core/texts/errorPages';
import { GenericError } from '@/ui/page/GenericError';

/** Where every page leads while the back end is down. */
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
