/*
 * Declares the tab's route, with its screen module behind a dynamic import.
 */
import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./tabScreens'));

/** One of the main tabs. */
export const growTab: FeatureRoute[] = [{ path: '/home/dovrel-grow', screen: screen('Hearthwell') }];
