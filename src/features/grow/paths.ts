/*
 * Builds the paths to the tools' introductions, which differ only in their last segment, and names
 * the simulator's own path.
 */
import { path } from '@/core/navigation/match';

/**
 * Fills the :variant segment, so creditIntroPath(true) ends in edu-credit/PREM and
 * creditIntroPath(false) in edu-credit/NO_PREM.
 */
const variantOf = (isPremium: boolean) => ({ variant: isPremium ? 'PREM' : 'NO_PREM' });

/* Each tool's introduction offers its setup with Premium, and an upgrade without. */

export const creditIntroPath = (isPremium: boolean) =>
  path('/dovrel-prem/cc-details/edu-credit/:variant', variantOf(isPremium));
export const financeIntroPath = (isPremium: boolean) =>
  path('/dovrel-prem/cc-details/edu-finance/:variant', variantOf(isPremium));
export const simulatorIntroPath = (isPremium: boolean) =>
  path('/dovrel-prem/cc-details/edu-score-simulator/:variant', variantOf(isPremium));
export const kestrumIntroPath = (isPremium: boolean) =>
  path('/kestrum-credit/education/:variant', variantOf(isPremium));

export const SIMULATOR_PATH = '/dovrel-prem/cc-details/score-simulator';
