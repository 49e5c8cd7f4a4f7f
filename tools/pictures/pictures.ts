import type { Pictures } from './picture.ts';
import { entry } from './tables/entry.ts';
import { home } from './tables/home.ts';
import { leasecard } from './tables/leasecard.ts';
import { partners } from './tables/partners.ts';
import { small } from './tables/small.ts';

/** Every picture of the app, by the name under which it lies in src/assets/pictures. */
export const pictures: Pictures = { ...entry, ...home, ...leasecard, ...partners, ...small };
