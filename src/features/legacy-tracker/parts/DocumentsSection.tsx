/*
 * Lists the files that prove a tenancy and, for a running tracking, leads to the page that changes
 * them. What appears follows from `isActive`, the status and whether there are any documents. The
 * button hands the start date and the documents on as navigation state, in the shape that
 * `TenancyState` checks.
 */
import { View } from 'react-native';
import { push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { DownloadFileItem } from '@/features/documents/shared/DownloadFileItem';
import type { TrackingDetail } from '@/state/trackingDetails';
import { Button } from '@/ui/Button';
import { P } from '@/ui/Text';
import { StatusIcon } from '@/ui/forms/rows/ItemWrapper';
import { createStyles } from '@/ui/theme';
import { UPDATE_TENANCY } from '../paths';
import type { TenancyState } from '../rules';
import { details as texts } from '../texts';

/**
 * `flexShrink` lets the message wrap beside its icon instead of running out of the row.
 */
const useStyles = createStyles((theme) => ({
  section: { gap: 8, paddingBottom: 12 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  failed: { flexShrink: 1, color: theme.errorText },
}));

/** A stopped tracking's proof of tenancy; for the running one, the way to change a proof that isn't accepted yet. */
export const DocumentsSection = ({ data, isActive }: { data: TrackingDetail; isActive: boolean }) => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { documents, startDate, status } = data;
  const hasDocuments = documents.length > 0;
  // Comes after the hooks, which have to run in the same order on each render. An accepted running
  // tracking shows nothing, even with documents, and a stopped one without documents shows nothing
  // either. The texts about missing proof below can therefore only appear for a running tracking:
  // `NO_UPLOAD` with no documents gives the failure line, the requirement and the "complete"
  // button.
  if (isActive ? status === 'ACCEPTED' : !hasDocuments) return null;
  return (
    <View style={styles.section}>
      {documents.map((document) => (
        <DownloadFileItem key={document.documentRefId} document={document} />
      ))}
      {!hasDocuments && status === 'NO_UPLOAD' && (
        <View style={styles.status}>
          <StatusIcon status="fail" />
          <P testID="details-tenancy-status" style={styles.failed}>
            {texts.noProof}
          </P>
        </View>
      )}
      {!hasDocuments && <P small>{texts.proofRequired}</P>}
      {isActive && (
        <Button
          type="secondary"
          height="medium"
          fontSize={14}
          text={hasDocuments ? texts.change : texts.complete}
          testID={hasDocuments ? 'change-tenancy-details-button' : 'complete-tenancy-details-button'}
          onPress={() => dispatch(push(UPDATE_TENANCY, { startDate, documents } satisfies TenancyState))}
        />
      )}
    </View>
  );
};
