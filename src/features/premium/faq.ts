import { HELP_CENTRE_LINK } from '@/core/links';
import { path } from '@/core/navigation/match';
import { FAQ_CREDIT_FINANCE } from '@/state/shared/premium/constants';
import { openArticle } from '@/ui/web/openArticle';

const CREDIT_PROFILE_FAQ_URL = `${HELP_CENTRE_LINK}/articles/FAQs-Credit-profile`;
const FINANCE_SCORE_FAQ_URL = `${HELP_CENTRE_LINK}/articles/FAQs-Finance-score`;

export const faqUrl = (type?: string) =>
  type === FAQ_CREDIT_FINANCE.FAQ_CREDIT_REPORT ? CREDIT_PROFILE_FAQ_URL : FINANCE_SCORE_FAQ_URL;

/** Opens the article in the browser, and the FAQ page on phones. */
export const openFaq = (type: keyof typeof FAQ_CREDIT_FINANCE) =>
  openArticle(faqUrl(type), path('/dovrel-prem/cc-details/faq/:type', { type }));
