import { named } from '../named';

/** Credit score bands, lowest first. */
export const premiumType = {
  POOR: 'poor',
  FAIR: 'fair',
  GOOD: 'good',
  VERY_GOOD: 'veryGood',
  EXCELLENT: 'excellent',
} as const;

/** The labels of finance score grades 1 to 9. */
export const premiumFinanceType = {
  TERRIBLE: 'TERRIBLE',
  VERY_POOR: 'VERY POOR',
  POOR: 'POOR',
  FAIR: 'FAIR',
  GOOD: 'GOOD',
  VERY_GOOD: 'VERY GOOD',
  STRONG: 'STRONG',
  VERY_STRONG: 'VERY STRONG',
  EXCELLENT: 'EXCELLENT',
} as const;
export type FinanceGrade = keyof typeof premiumFinanceType;

/** The colour key of each grade. */
export const premiumFinanceTypeColor = named(...(Object.keys(premiumFinanceType) as FinanceGrade[]));

/** The theme colours of finance score grades 1 to 9. */
export const financeColors = [
  'ruby',
  'warmPink1',
  'warmPink2',
  'warmPink3',
  'warmPurple1',
  'warmPurple2',
  'warmPurple3',
  'warmBlue1',
  'warmBlue2',
] as const;
