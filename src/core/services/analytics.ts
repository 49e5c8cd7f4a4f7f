import { analyticsClient } from '@/platform/analyticsClient';
import type { Values } from '@/platform/analyticsClient';
import { attempt } from './reported';

/** Events, screen views and the user's properties for the analytics service. */
export const Analytics = {
  /** Never throws: failures go to the crash reports. */
  logEvent: (name: string, params: Values = {}) =>
    attempt("Can't log firebase event", () => void analyticsClient.logEvent(name.replace('&', ''), params)),
  setCurrentScreen: async (name: string) => analyticsClient.logScreenView({ screen_name: name, screen_class: name }),
  setUser: (user?: Values) => {
    const isKnown = user !== undefined && Object.keys(user).length > 0;
    void analyticsClient.setUserId(isKnown ? String(user.id ?? '') : '');
    // An empty object would clear nothing, so reset the two known properties explicitly.
    void analyticsClient.setUserProperties(isKnown ? { ...user } : { userType: '', is_guarantor: '' });
  },
  setUserId: async (id = '') => analyticsClient.setUserId(id),
  setUserProperty: async (name: string, value: string) => analyticsClient.setUserProperty(name, value),
  setUserProperties: async (properties: Values) => analyticsClient.setUserProperties(properties),
};
