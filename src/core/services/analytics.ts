import { analyticsClient } from '@/platform/analyticsClient';
import type { Values } from '@/platform/analyticsClient';
import { attempt } from './reported';

/** Events, screen views and the user's properties for the analytics service. */
export const Analytics = {
  /** Never fails its caller: an event that can't be logged is a crash report. */
  logEvent: (name: string, params: Values = {}) =>
    attempt("Can't log firebase event", () => void analyticsClient.logEvent(name.replace('&', ''), params)),
  setCurrentScreen: async (name: string) => analyticsClient.logScreenView({ screen_name: name, screen_class: name }),
  setUser: (user?: Values) => {
    const isKnown = user !== undefined && Object.keys(user).length > 0;
    void analyticsClient.setUserId(isKnown ? String(user.id ?? '') : '');
    // An empty set would clear nothing, so a user who leaves takes the two known properties along.
    void analyticsClient.setUserProperties(isKnown ? { ...user } : { userType: '', is_guarantor: '' });
  },
  setUserId: async (id = '') => analyticsClient.setUserId(id),
  setUserProperty: async (name: string, value: string) => analyticsClient.setUserProperty(name, value),
  setUserProperties: async (properties: Values) => analyticsClient.setUserProperties(properties),
};
