/*
 * Covers the document pages of the account's first income item. The path params are built in
 * layers: the four shared segments come first, then a category or a document reference is added
 * for the pages that need one.
 */
import type { Me } from '../../sandbox/api.ts';
import type { Samples } from '../routes/sample.ts';

/**
 * Everything here hangs on this first item, so it must exist.
 */
const job = (me: Me) => me.income.items[0];
const area = (me: Me) => ({ source: 'EMPLOYED', frequency: 'MONTHLY', section: 'income', sectionItemId: job(me).id });

export const samples: Samples = {
  '/documents/:source/:frequency/:section/:sectionItemId/categorization': {
    params: ({ me }) => area(me),
    shows: 'Employment contract',
  },
  '/documents/:source/:frequency/:section/:sectionItemId/upload/:category': {
    params: ({ me }) => ({ ...area(me), category: 'PAYSLIP' }),
    shows: 'Upload your three most recent payslips',
  },
  '/documents/:source/:frequency/:section/:sectionItemId/preview/:docRefId': {
    // Needs at least one manual verification item on that same income, or reading docRefId throws.
    params: ({ me }) => ({ ...area(me), docRefId: job(me).manualVerificationItems[0].docRefId }),
    shows: 'Document Accepted',
  },
};
