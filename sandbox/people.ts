import type { Account } from './features/account.ts';
import { hashPassword } from './passwords.ts';

/** The password of all ready accounts. */
export const PASSWORD = 'Letmein-2026';

type Person = {
  /** A short description for `/sandbox/people`. */
  about: string;
  account: Partial<Account>;
  /** The seed stages to run, in order. */
  did: ('halfway' | 'finished' | 'guarantor' | 'standard' | 'premium')[];
};

/** The ready accounts, each created on first use. */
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
    about: 'has finished everything, and is on Plus',
    account: { firstName: 'Fay', lastName: 'Okafor', phone: '+447700900456', selfCertified: false },
    did: ['halfway', 'finished'],
  },
  'standard@renter.test': {
    about: 'is half-way through, and on the free plan',
    account: { firstName: 'Stan', lastName: 'Novak', phone: '+447700900234', selfCertified: false },
    did: ['halfway', 'standard'],
  },
  'premium@renter.test': {
    about: 'has finished everything, and is on Premium',
    account: { firstName: 'Priya', lastName: 'Raman', phone: '+447700900567', selfCertified: false },
    did: ['halfway', 'finished', 'premium'],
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

// Hashing is deliberately slow, so all ready accounts share one hash.
let hash: string | undefined;
export const readyHash = () => (hash ??= hashPassword(PASSWORD));
