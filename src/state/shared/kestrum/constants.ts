import { HELP_CENTRE_LINK } from '@/core/links';
import { named } from '@/core/named';

/** A record with neither status was never set up. */
export const KESTRUM_SCREDIT_STATUS = named('ACTIVE', 'INACTIVE');

export const KESTRUM_CREDIT_FAQ_URL = `${HELP_CENTRE_LINK}/articles/FAQs-KestrumCredit`;
