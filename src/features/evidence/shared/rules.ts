import { rejectStatuses } from '@/core/domain/statuses';
import { named } from '@/core/named';
import { CTA } from '@/core/texts/CTA';
import type { EvidenceKind } from '@/state/itemVerification';
import type { EvidenceNote, VerifiableItem } from '@/state/types/rentRecords';
import type { MessageProps } from '@/ui/Message';
import { evidenceStatus, problemHelp, textsOf } from '../texts';

export const VERIFICATION_FLOW = named('EXTENDED', 'SIMPLE');

/** The `reason` of an income's or a rent's evidence note. */
export const RENT_EVIDENCE_REASONS = named(
  'REQUIREMENTS',
  'NOT_ENOUGH_EVIDENCE',
  'AMOUNT_DOES_NOT_MATCH_EVIDENCE_NOTE',
  'UPLOAD_MANUAL_DOCUMENTS',
);

export const fileUploadSectionIDs = {
  uploadExpander: 'expand_upload_documents',
  uploadBtn: 'upload_documents',
  description: 'document_description',
};

/** The status line that says what the bank evidence lacks. */
export const shortfallOf = ({ reason, minMonthOfTransactionsRequired }: EvidenceNote = {}) => {
  if (reason === RENT_EVIDENCE_REASONS.AMOUNT_DOES_NOT_MATCH_EVIDENCE_NOTE) return evidenceStatus.mismatch;
  if (reason !== RENT_EVIDENCE_REASONS.NOT_ENOUGH_EVIDENCE) return undefined;
  const months = minMonthOfTransactionsRequired || 1;
  return `${evidenceStatus.under} ${months} ${months > 1 ? evidenceStatus.months : evidenceStatus.month}`;
};

/** The page's message for an item that the team sent back. */
export const problemMessage = (kind: EvidenceKind, item: VerifiableItem): MessageProps | undefined => {
  if (!rejectStatuses.includes(item.status ?? '')) return undefined;
  const { problem } = textsOf(kind);
  return { type: 'error', text: item.messageHistory?.length ? `${problem} ${problemHelp}` : problem };
};

/** The "Edit" beside an item's title, for `pageContent`. */
export const editIcon = (testID: string, onIconPress: () => unknown) =>
  ({ iconName: 'edit', iconText: CTA.edit, iconTextAlign: 'right', iconWithTextTestID: testID, onIconPress }) as const;
