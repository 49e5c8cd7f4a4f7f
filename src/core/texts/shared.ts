import { CTA } from './CTA';
import { errors } from './errors';
import { statuses, statusList } from './statuses';

/**
 * Texts in the initial bundle and the store, so keep them few. Texts that only some features need go in a separate
 * file, here or in the feature, and load with the screens that import them.
 */
const english = {
  login: 'Sign in',
  logout: 'Logout',
  loginProblemRecoveringLastSession: 'Problem recovering last session',
  exit__app: 'Exit Application',
  want__to__exit: 'Do you want to exit?',
  cancel: 'Cancel',
  declineInvite: 'Decline invite',
  v2: {
    CTA,
    errors,
    statuses,
    statusList,
    pages: {
      /** Ghost mode: a member of staff is signed in as a renter. */
      ghostMode: {
        title: 'Ghost View',
        exit: 'Exit',
        problem: 'There was a problem entering Ghost Mode',
        backToAdmin: 'Back to Dovrel Admin',
      },
    },
  },
};

type Translations = typeof english;

/** Nothing selects German yet, and most of it is still untranslated. */
const german: Translations = { ...english, login: 'Anmelden', logout: 'Abmelden' };

const tables = { 'en-US': english, 'de-DE': german };

export type Locale = keyof typeof tables;

/** A locale's texts. Every call returns the same object; don't mutate it. */
export const getTranslations = (locale: Locale = 'en-US') => tables[locale];
