import { useEffect, useState } from 'react';
import { reportUnexpected } from '@/core/api/failures';
import { getEvidenceNote } from '@/state/shared/income/api';

/** What counts as evidence of such an income. The page can do without it, so a failure only leaves it out. */
export const useGeneralNote = (sectionType: string, frequency = 'OTHER') => {
  const [response, setResponse] = useState<{ note?: string }>();
  useEffect(() => {
    let isCurrent = true;
    void getEvidenceNote({ section: 'income', sectionType, frequency })
      .catch(reportUnexpected)
      .then((notes) => isCurrent && setResponse({ note: notes?.[0]?.message }));
    return () => {
      isCurrent = false;
    };
  }, [sectionType, frequency]);
  // Only the first request counts as loading: a later one must not unmount the message while it is typed.
  return { isLoading: !response, note: response?.note };
};
