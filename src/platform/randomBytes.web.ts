import type { randomBytes as Native } from './randomBytes';

export const randomBytes: typeof Native = (count) => crypto.getRandomValues(new Uint8Array(count));
