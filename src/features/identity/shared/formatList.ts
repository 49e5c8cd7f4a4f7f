import { DD_MMM_YYYY, formatDate } from '@/core/dates';
import type { VendorVerification } from '@/state/idnowVerification';
import { DOCUMENT_TYPES } from './documentTypes';

type Translations = Record<'document' | 'documents' | 'inProgress' | 'uploaded', string> & {
  documentTypes: Record<string, string | undefined>;
};

/** The renter's earlier vendor checks, as their cards show them. */
export const formatList = (texts: Translations, verifications: readonly VendorVerification[]) =>
  verifications.map((verification) => {
    const { documentType = '', country, status, totalDocuments = 0, updatedAt } = verification;
    const isPending = status === 'VERIFICATION';
    return {
      ...verification,
      isUkPassport: documentType === DOCUMENT_TYPES.PASSPORT && (country === 'GB' || country === 'IE'),
      docName: [texts.documentTypes[documentType] ?? texts.document, country].filter(Boolean).join(' - '),
      statusText: isPending ? texts.inProgress : '',
      icon: isPending ? ('rt-clock' as const) : ('tick-circle' as const),
      total: `${totalDocuments} ${totalDocuments > 1 ? texts.documents : texts.document}`,
      uploaded: updatedAt ? `${texts.uploaded} ${formatDate(updatedAt, DD_MMM_YYYY)}` : texts.uploaded,
    };
  });

export type EarlierCheck = ReturnType<typeof formatList>[number];
