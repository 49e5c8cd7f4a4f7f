import type { Account } from './features/account.ts';
import { hashPassword } from './passwords.ts';

/** The one password of all ready accounts. */
export const PASSWORD = 'Letmein-2026';

type Person = {
  /** Where this renter stands, in a few words. */
  about: string;
  account: Partial<Account>;
  /** What they have done, in this order. */
  did: ('halfway' | 'finished' | 'guarantor')[];
};

/** The ready accounts. Each is made when somebody first needs it. */
export const people: Record<string, Person> = {
  'new@renter.test': {
    about: 'has just signed up',
    account: { firstName: 'Nell', lastName: 'Archer', selfCertified: false },
    did: [],
  },
  'halfway@renter.test': {
    about: 'is half-way through',
    account: { firstName: 'Hari', lastName: 'Whitfield', phone: '+447700900123', selfCertified: false },
    did: ['halfway'],
  },
  'finished@renter.test': {
    about: 'has finished everything',
    account: { firstName: 'Fay', lastName: 'Okafor', phone: '+447700900456', selfCertified: false },
    did: ['halfway', 'finished'],
  },
  'guarantor@renter.test': {
    about: 'vouches for another renter',
    account: { firstName: 'Gwen', lastName: 'Whitfield', phone: '+447700900789', selfCertified: false },
    did: ['guarantor'],
  },
  'staff@dovrel.example': {
    about: 'works for us, and may open /test-settings',
    account: { firstName: 'Stella', lastName: 'Marsh', selfCertified: false },
    did: ['halfway'],
  },
};

// Slow on purpose, so made once for all of them.
let hash: string | undefined;
export const readyHash = () => (hash ??= hashPassword(PASSWORD));
