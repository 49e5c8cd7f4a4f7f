import type { ComponentType } from 'react';
import type { Screen } from './match';

/**
 * Makes the `screen` values of a route table from a feature's `screens.ts`, which the browser loads as one chunk:
 *
 *     const screen = screensOf(() => import('./screens'));
 *     export const auth: FeatureRoute[] = [{ path: '/auth/login', screen: screen('SignIn') }];
 */
export const screensOf =
  <Name extends string>(load: () => Promise<Record<Name, Screen | ComponentType>>) =>
  (name: Name) =>
  async (): Promise<{ default: Screen }> => ({ default: (await load())[name] });
