import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

const LENGTH = 32;

/** A random salt and the scrypt hash, both hex-encoded. */
export const hashPassword = (password: string) => {
  const salt = randomBytes(16).toString('hex');
  return `${salt}:${scryptSync(password, salt, LENGTH).toString('hex')}`;
};

export const isPassword = (password: string, kept: string) => {
  const [salt, hash] = kept.split(':');
  return timingSafeEqual(scryptSync(password, salt, LENGTH), Buffer.from(hash, 'hex'));
};
