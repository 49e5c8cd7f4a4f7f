/*
 * Hands each analytics call to the shared recorder under one service name, together with the
 * method's name and arguments. The methods are async, so an error thrown by the recorder becomes a
 * rejected promise.
 */
import { recordServiceCall } from './outside';

export type Values = Record<string, unknown>;

/** The client of the analytics service. */
export const analyticsClient = {
  logEvent: async (name: string, params: Values) => recordServiceCall('analytics', 'logEvent', name, params),
  logScreenView: async (params: { screen_name: string; screen_class: string }) =>
    recordServiceCall('analytics', 'logScreenView', params),
  setUserId: async (id: string) => recordServiceCall('analytics', 'setUserId', id),
  setUserProperty: async (name: string, value: string) =>
    recordServiceCall('analytics', 'setUserProperty', name, value),
  setUserProperties: async (properties: Values) => recordServiceCall('analytics', 'setUserProperties', properties),
};
