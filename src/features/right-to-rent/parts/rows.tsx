import { StyleSheet, View } from 'react-native';
import { DATE_FORMAT_WITH_SPACES, formatDate } from '@/core/dates';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { DownloadFileItem } from '@/features/documents/shared/DownloadFileItem';
import { DetailRow } from '@/features/identity/shared/DetailRow';
import type { RightToRentVerification } from '@/state/rightToRent';
import { Button } from '@/ui/Button';
import { getEvidence } from '../rules';
import { details as texts } from '../texts';

export type CheckProps = { check: RightToRentVerification };

const styles = StyleSheet.create({ button: { width: 'auto', marginVertical: 0 } });

/** How many agents have access, or how many are waiting for an answer. */
export const AccessRow = () => {
  const dispatch = useAppDispatch();
  const { active, pending } = useAppSelector((state) => state.rightToRent.requests);
  const open = () => dispatch(push('/right-to-rent/allow-access'));
  const button = (
    <Button
      text={texts.newRequests(pending.length)}
      height="medium"
      fontSize={14}
      onPress={open}
      style={styles.button}
    />
  );
  return (
    <DetailRow
      label={texts.access}
      value={texts.agents(active.length)}
      button={pending.length ? button : undefined}
      onPress={open}
    />
  );
};

/** What the proof is, and when the vendor checked it. */
export const EvidenceRows = ({ check }: CheckProps) => (
  <>
    <DetailRow label={texts.evidence} value={getEvidence(check)} />
    {check.idnowVerifiedAt ? (
      <DetailRow label={texts.verified} value={formatDate(check.idnowVerifiedAt, DATE_FORMAT_WITH_SPACES)} />
    ) : null}
  </>
);

export const SentDocuments = ({ check }: CheckProps) => (
  <View>
    {check.documents?.map(({ documentUrl, documentName = '', createdAt }) => (
      <DownloadFileItem
        key={documentUrl}
        document={{ decodeFileName: documentName, updatedAt: createdAt }}
        withDownloadButton={false}
      />
    ))}
  </View>
);
