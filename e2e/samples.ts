import type { Me } from '../sandbox/api.ts';

type Sample = string | ((me: Me) => string);

/** What stands for a parameter of an address, by its name, when every address is opened. */
export const samples: Record<string, Sample> = {
  id: '1',
  token: 'sample',
  addressId: (me) => me.addresses[0].id,
  guarantorId: '1',
  productSlugs: 'pennywise-savings',
};

/** The same for one address, where the name alone doesn't say what is meant: '/address-history/edit/:id'. */
export const samplesOf: Record<string, Record<string, Sample>> = {};
