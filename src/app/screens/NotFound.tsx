import { replace } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { notFound } from '@/core/texts/errorPages';
import { GenericError } from '@/ui/page/GenericError';

/** Shown when no route matches. */
export default function NotFound() {
  const dispatch = useAppDispatch();
  return (
    <GenericError
      title={notFound.title}
      description={notFound.description}
      errorCode={404}
      pageShownAnalyticsEvent="PageNotFound"
      testID="not-found-page"
      primaryButton={{ text: notFound.primaryButtonText, onPress: () => dispatch(replace('/home')) }}
    />
  );
}
