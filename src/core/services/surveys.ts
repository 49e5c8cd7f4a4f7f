import { surveyClient } from '@/platform/surveyClient';
import { serviceKeys } from '../config';
import { LocalStorage } from '../storage';

let environment = '';

/** Cached because signing out removes it from storage, and the next renter's surveys need it too. */
export const surveyEnvironment = async () => (await LocalStorage.getItem('SPRIG_KEY')) || environment;

export const sprigConfigure = async (isAlternative = false) => {
  environment = isAlternative ? serviceKeys.surveysAlternative : serviceKeys.surveys;
  await LocalStorage.setItem('SPRIG_KEY', environment);
  surveyClient.configure(environment);
};

/** Sets the survey user. The e-mail address is not sent. */
export const sprigSetUser = async (id: string) => {
  await LocalStorage.setItem('SPRIG_USER_ID', id);
  await LocalStorage.setItem('SPRIG_USER_EMAIL', '');
  surveyClient.setUser(id, '');
};

export const sprigLogout = async () => {
  await LocalStorage.multiRemove(['SPRIG_KEY', 'SPRIG_USER_ID', 'SPRIG_USER_EMAIL']);
  surveyClient.logout();
};
