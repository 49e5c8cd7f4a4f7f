import { CTA } from './CTA';
import { errors } from './errors';
import { statuses, statusList } from './statuses';

/**
 * The texts that load before the first page. They stand in the store, so keep them few: what only some features read
 * has a file of its own here or in the feature, and comes with the screens that import it.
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
      /** A member of staff looks at the app as a renter sees it. */
      ghostMode: {
        title: 'Ghost View',
        exit: 'Exit',
        problem: 'There was a problem entering Ghost Mode',
        backToAdmin: 'Back to Dovrel Admin',
      },
    },
  },
};

export type Translations = typeof english;

/** Nothing selects German yet, and most of it still stands in English. */
const german: Translations = { ...english, login: 'Anmelden', logout: 'Abmelden' };

const tables = { 'en-US': english, 'de-DE': german };

export type Locale = keyof typeof tables;

/** The text table of a locale: the same object at every call, to be read only. */
export const getTranslations = (locale: Locale = 'en-US') => tables[locale];
