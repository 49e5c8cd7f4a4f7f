import { tellOutside } from './outside';

export type Values = Record<string, unknown>;

/** The client of the analytics service. */
export const analyticsClient = {
  logEvent: async (name: string, params: Values) => tellOutside('analytics', 'logEvent', name, params),
  logScreenView: async (params: { screen_name: string; screen_class: string }) =>
    tellOutside('analytics', 'logScreenView', params),
  setUserId: async (id: string) => tellOutside('analytics', 'setUserId', id),
  setUserProperty: async (name: string, value: string) => tellOutside('analytics', 'setUserProperty', name, value),
  setUserProperties: async (properties: Values) => tellOutside('analytics', 'setUserProperties', properties),
};
