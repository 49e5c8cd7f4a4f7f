import { DOVREL_PREMIUM_DASHBOARD, EQUIFAX_CHARACTERISTICS } from '@/state/shared/premium/constants';
import type { CreditInsights } from '@/state/types/premiumRecords';
import { CCJGroup, insightTexts, REDIRECTION } from './insightTexts';
import type { InsightText, Letter } from './insightTexts';

export type InsightRow = Pick<InsightText, 'buttonTitle' | 'description'> & { title: string; content: string };
export type InsightGroup = { letter: Letter; rows: InsightRow[] };

const LETTERS: readonly Letter[] = ['G', 'A', 'R'];

const { PSP33, PSE34, PSC35, PSC46 } = EQUIFAX_CHARACTERISTICS;
const isJudgment = (key: string) => ([PSP33, PSE34, PSC35, PSC46] as string[]).includes(key);

/** No row for an unknown characteristic, or for a letter that it has no title for. */
const rowsOf = (text: InsightText | undefined, letter: Letter): InsightRow[] => {
  if (!text?.[letter]) return [];
  const [title, content] = text[letter];
  return [{ title, content, description: text.description, buttonTitle: text.buttonTitle }];
};

/** The three lists, or none if all would be empty. Court judgments that agree become one row, at the end of its list. */
export const groupInsights = (insights: CreditInsights): InsightGroup[] => {
  const keys = Object.keys(insights);
  const judged = LETTERS.filter((letter) => keys.some((key) => isJudgment(key) && insights[key] === letter));
  const groups = LETTERS.map((letter) => {
    const isMerged = judged.length === 1 && judged[0] === letter;
    const listed = keys.filter((key) => insights[key] === letter && !(isMerged && isJudgment(key)));
    const texts = [...listed.map((key) => insightTexts[key]), ...(isMerged ? [CCJGroup] : [])];
    return { letter, rows: texts.flatMap((text) => rowsOf(text, letter)) };
  });
  return groups.some(({ rows }) => rows.length) ? groups : [];
};

/** The tab of the report that an insight's link opens. */
export const tabsByLink = {
  [REDIRECTION.account]: DOVREL_PREMIUM_DASHBOARD.ACCOUNT,
  [REDIRECTION.information]: DOVREL_PREMIUM_DASHBOARD.PERSONAL,
  [REDIRECTION.personal]: DOVREL_PREMIUM_DASHBOARD.PERSONAL,
  [REDIRECTION.search]: DOVREL_PREMIUM_DASHBOARD.SEARCH,
};
