import { useState } from 'react';
import { useNavigationState } from '@/core/navigation/query';
import { Analytics } from '@/core/services/analytics';
import { useOnMount } from '@/core/useOnMount';

/** What a section's info icon passes when it reopens its walkthrough. */
type OpenerState = { isRedirect: boolean; logEvent: unknown };

/** Logs the showing once. Returns false if the renter is rereading the walkthrough from inside its section. */
export const useFirstTimeRenderDetector = ({ onMountEventName }: { onMountEventName: string }) => {
  const { isRedirect, logEvent } = useNavigationState<OpenerState>();
  // Kept from the first render: the location changes before this screen has gone.
  const [isFirstShowing] = useState(!isRedirect);
  useOnMount(() => void Analytics.logEvent(typeof logEvent === 'string' ? logEvent : onMountEventName));
  return isFirstShowing;
};
