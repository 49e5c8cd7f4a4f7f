// Logos of the partners whose content comes from remote config.
import type { Pictures } from '../picture.ts';
import { word } from '../words.ts';

export const pictures: Pictures = {};

// This partner has a light background.
pictures['partner-landlord-tp'] = [
  117,
  38,
  () => [word('Landlord & Tenant', 0, 0, 117, 19), word('Protection', 0, 18, 80, 19)],
];
