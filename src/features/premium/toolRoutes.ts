/*
 * Lists the routes of the Premium tools, introductions and stories, and ties each path to a screen
 * by name.
 */
import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

/**
 * The import sits inside a function, so the screens' module isn't requested until that function is
 * called.
 */
const screen = screensOf(() => import('./toolScreens'));

/**
 * Each name has to match an export of `toolScreens`. A segment with a colon, such as `:type`, is a
 * parameter: the set-up's redirect fills it with 'NO_PREM'.
 */
export const premiumTools: FeatureRoute[] = [
  { path: '/dovrel-prem/cc-details/score-simulator', screen: screen('ScoreSimulator') },
  { path: '/dovrel-prem/cc-details/finance-detail', screen: screen('FinanceDashBoard') },
  { path: '/dovrel-prem/cc-details/finance-about', screen: screen('FinanceAbout') },

  // Introductions
  { path: '/dovrel-prem/cc-details/edu-credit/:type', screen: screen('EduCredit') },
  { path: '/dovrel-prem/cc-details/edu-finance/:type', screen: screen('EduFinance') },
  { path: '/dovrel-prem/cc-details/edu-score-simulator/:type', screen: screen('EduScoreSimulator') },

  // Stories
  { path: '/dovrel-prem/cc-details/tutorial', screen: screen('CreditTutorial') },
  { path: '/dovrel-prem/cc-details/finance-tutorial', screen: screen('FinanceTutorial') },
  { path: '/dovrel-prem/walkthrough/:status', screen: screen('PremWalkthrough') },
];
