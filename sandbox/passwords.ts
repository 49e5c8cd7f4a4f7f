import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

const LENGTH = 32;

/** What is kept of a password: a salt of its own and the scrypt hash, both as hexadecimal text. */
export const hashPassword = (password: string) => {
  const salt = randomBytes(16).toString('hex');
  return `${salt}:${scryptSync(password, salt, LENGTH).toString('hex')}`;
};

export const isPassword = (password: string, kept: string) => {
  const [salt, hash] = kept.split(':');
  return timingSafeEqual(scryptSync(password, salt, LENGTH), Buffer.from(hash, 'hex'));
};
