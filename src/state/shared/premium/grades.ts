import { financeColors, premiumFinanceType, premiumType } from '@/core/domain/creditGrades';
import type { FinanceGrade } from '@/core/domain/creditGrades';

/**
 * The credit bands, lowest first. A band begins at `from`; `score` is its printed range, and `start` and `span` place a
 * score on its segment of a bar. The `key` is also the theme colour of a marker; `color` is that of the band.
 */
// prettier-ignore
export const creditBands = [
  { key: premiumType.POOR, color: 'redBlood', from: -Infinity, start: 0, span: 438, title: 'Poor', score: '0 - 438',
    content: 'Many lenders may turn you down, or offer only low limits at high rates.' },
  { key: premiumType.FAIR, color: 'fair', from: 438, start: 439, span: 92, title: 'Fair', score: '439 - 530',
    content: 'You may be offered credit, though often with lower limits and higher rates.' },
  { key: premiumType.GOOD, color: 'good', from: 530, start: 531, span: 139, title: 'Good', score: '531 - 670',
    content: 'Many lenders are likely to consider you, though perhaps not for their best rates.' },
  { key: premiumType.VERY_GOOD, color: 'veryGood', from: 670, start: 671, span: 139, title: 'Very Good', score: '671 - 810',
    content: 'Most lenders are likely to see you as a low risk, which can mean better rates.' },
  { key: premiumType.EXCELLENT, color: 'excellent', from: 810, start: 811, span: 189, title: 'Excellent', score: '810 - 1000',
    content: 'Lenders are likely to see you as a very low risk, though each makes its own decision.' },
] as const;

type CreditBand = (typeof creditBands)[number];
type Score = number | string | null | undefined;

/** A score's band. A missing score has none, although `Number` would make it 0. */
export const calculateGrade = (score: Score): CreditBand | undefined => {
  if (score === null || `${score}`.trim() === '') return undefined;
  return creditBands.filter(({ from }) => Number(score) >= from).pop();
};

type Bar = {
  /** The length of one of the five segments. */
  width: number;
  /** Where the first segment starts. */
  offset: number;
  /** From one segment's start to the next. */
  pitch: number;
};

/** Where a score lies on a bar of the five bands. It isn't clamped. */
export const scoreBubbleXPosition = (score: Score, { width, offset, pitch }: Bar) => {
  const band = calculateGrade(score);
  return band && ((Number(score) - band.start) / band.span) * width + offset + creditBands.indexOf(band) * pitch;
};

const financeTexts: Record<FinanceGrade, [title: string, content: string]> = {
  TERRIBLE: ['Terrible', 'Your transactions suggest that repaying credit would be very hard at the moment.'],
  VERY_POOR: ['Very Poor', 'Your transactions show several signs that your money is under strain.'],
  POOR: ['Poor', 'Your transactions suggest that there is little room for repayments.'],
  FAIR: ['Fair', 'You cover most of your costs, but a few habits may worry a lender.'],
  GOOD: ['Good', 'Your income and spending are broadly in balance.'],
  VERY_GOOD: ['Very Good', 'You pay your regular bills and usually have money left over.'],
  STRONG: ['Strong', 'Your income is steady and your spending leaves room to spare.'],
  VERY_STRONG: ['Very Strong', 'You meet your commitments comfortably, month after month.'],
  EXCELLENT: ['Excellent', 'Your transactions show very well managed money, with no signs of strain.'],
};

/** The finance grades from 1 to 9. `color` is a theme colour. */
export const financeGrades = (Object.keys(premiumFinanceType) as FinanceGrade[]).map((type, index) => ({
  type,
  score: index + 1,
  title: financeTexts[type][0],
  content: financeTexts[type][1],
  scoreText: premiumFinanceType[type],
  color: financeColors[index],
}));

/** Undefined for anything but a whole number from 1 to 9. */
export const calculateFinanceGrade = (score?: number | null) => financeGrades.find((grade) => grade.score === score);
