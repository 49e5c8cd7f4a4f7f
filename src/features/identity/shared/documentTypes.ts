import { named } from '@/core/named';

/** The kinds of document that the vendor examines. */
export const DOCUMENT_TYPES = named('IDCARD', 'PASSPORT', 'DRIVERS_LICENSE', 'RESIDENCE_PERMIT');

const names = new Map<string | undefined, string>([
  [DOCUMENT_TYPES.PASSPORT, 'Passport'],
  [DOCUMENT_TYPES.DRIVERS_LICENSE, 'Driver license'],
  [DOCUMENT_TYPES.IDCARD, 'ID card'],
  [DOCUMENT_TYPES.RESIDENCE_PERMIT, 'Residence permit'],
]);

/** A document's name on the overviews. */
export const documentName = (documentType?: string) => names.get(documentType);
