import { named } from '@/core/named';
import type { ColorName } from '@/core/theme';
import type { CreditFigures } from '@/state/types/passportStatuses';

/** The bands of a credit score. */
export const EXPERIAN_SCORES = named('VERY_POOR', 'POOR', 'FAIR', 'GOOD', 'EXCELLENT');
/** The band labels above the score bar. */
export const TRUSTY_SCORE_RANGE = ['POOR', 'FAIR', 'GOOD', 'EXCELLENT'] as const;

/** The bands for which a landlord may want more security. */
export const BAD_EXPERIAN_SCORES: readonly string[] = ['POOR', 'VERY_POOR', 'FAIR'];

type ScoreStyle = { color: ColorName; label: string };

export const scoreStyles = {
  EXCELLENT: { color: 'green', label: 'Excellent' },
  GOOD: { color: 'primaryGreen', label: 'Good' },
  FAIR: { color: 'warning', label: 'Fair' },
  POOR: { color: 'notification', label: 'Poor' },
  VERY_POOR: { color: 'error', label: 'Very Poor' },
  NOT_LIVED_IN_UK: { color: 'divider', label: 'Non-UK Resident' },
  DEFAULT: { color: 'divider', label: 'Action Required' },
} satisfies Record<string, ScoreStyle>;

type Score = Pick<CreditFigures, 'creditScoreCompleteness' | 'creditScoreRate'> & { status?: string };

/** A score's band label, colour and fill percentage. */
export const getExperianScoreData = ({ creditScoreRate, creditScoreCompleteness, status }: Score) => {
  const band = status === 'NOT_LIVED_IN_UK' ? status : creditScoreRate || 'DEFAULT';
  const look: Partial<ScoreStyle> = Object.hasOwn(scoreStyles, band)
    ? scoreStyles[band as keyof typeof scoreStyles]
    : {};
  return { ...look, width: Object.hasOwn(EXPERIAN_SCORES, band) ? (creditScoreCompleteness ?? 0) : 0 };
};
