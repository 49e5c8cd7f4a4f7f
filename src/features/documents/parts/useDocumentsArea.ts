import { useLoad } from '@/core/api/useLoad';
import { goBack } from '@/core/navigation/actions';
import { decode, path } from '@/core/navigation/match';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { requestCategorizationData } from '@/state/shared/documents/actions';
import { useMatch } from '@/ui/Routes';
import type { DocumentsArea } from '../shared/paths';

/** Reads the area from the path and loads its document types. */
export const useDocumentsArea = () => {
  const dispatch = useAppDispatch();
  const { params } = useMatch();
  const [source, frequency] = [decode(params.source), decode(params.frequency)];
  const [section, sectionItemId] = [decode(params.section), decode(params.sectionItemId)];
  const area: DocumentsArea = { source, frequency, section, sectionItemId };
  const typesLoad = useLoad(requestCategorizationData, { frequency, source });
  const types = useAppSelector((state) => state.documents.categorizationData);
  // After a deep link there is no screen to go back to.
  const itemPath = section === 'income' ? path('/income/:id', { id: sectionItemId }) : LEASECARD_TAB;
  return {
    area,
    /** Set where documents are evidence of an item on the server. */
    kind: section === 'income' || section === 'savings' ? section : undefined,
    typesLoad,
    types,
    back: () => dispatch(goBack(1, itemPath)),
  } as const;
};

export type Area = ReturnType<typeof useDocumentsArea>;
