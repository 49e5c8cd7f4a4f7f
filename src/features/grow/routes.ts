/*
 * Maps the feature's paths to screens, each named by its export in the screens module.
 */
import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

/**
 * The import is wrapped in a function, so loading the routes doesn't by itself load the screens.
 */
const screen = screensOf(() => import('./screens'));

export const grow: FeatureRoute[] = [
  { path: '/dovrel-grow/education', screen: screen('EducationSlider') },
  { path: '/dovrel-grow/webview', screen: screen('WebPage') },
  { path: '/dovrel-grow/video', screen: screen('VideoPage') },
  { path: '/dovrel-grow/credit-quiz', screen: screen('CreditQuiz') },
  { path: '/dovrel-grow/credit-quiz-premium', screen: screen('CreditQuizPremium') },
  { path: '/dovrel-grow/monthly-roundup', screen: screen('MonthlyRoundUp') },
];
