/*
 * Turns passwords into "salt:hash" texts with scrypt and checks a password by deriving its hash
 * again with the stored salt.
 */
import { randomBytes, scrypt, scryptSync, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';

const LENGTH = 32;
const derive = promisify<string, string, number, Buffer>(scrypt);

/** Salt and hash: the password itself is kept nowhere. */
export function hashPassword(password: string): string {
  const salt = randomBytes(16).toString('hex');
  return `${salt}:${scryptSync(password, salt, LENGTH).toString('hex')}`;
}

export async function isPassword(password: string, passwordHash: string): Promise<boolean> {
  const [salt = '', hash = ''] = passwordHash.split(':');
  // Comparing buffers of different lengths would throw, so both sides must have LENGTH bytes.
  return timingSafeEqual(await derive(password, salt, LENGTH), Buffer.from(hash, 'hex'));
}
