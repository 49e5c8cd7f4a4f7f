import type { useLoad } from '@/core/api/useLoad';
import { createSharedContext } from '@/core/context';

/** The load of the agents' requests and the renter's check, which runs once for all pages of the section. */
export const SectionLoad = createSharedContext<ReturnType<typeof useLoad>>({
  isLoading: true,
  error: '',
  onRetry: async () => {},
});
