import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import type { Database } from '../../database/Database';

type Claims = Record<string, unknown>;

/** JSON web tokens with this backend's own signature, so that nobody can claim to be another. */
export class SignedTokens {
  private readonly secret: string;

  constructor(database: Database) {
    const secret = database.tables.secrets.get('tokens') ?? randomBytes(32).toString('hex');
    database.write([['secrets', 'tokens', secret]]);
    this.secret = secret;
  }

  sign(claims: Claims): string {
    const content = [{ alg: 'HS256', typ: 'JWT' }, claims]
      .map((part) => Buffer.from(JSON.stringify(part)).toString('base64url'))
      .join('.');
    return `${content}.${this.signatureOf(content).toString('base64url')}`;
  }

  /** The claims, or null when the token isn't from here. */
  read(token: string): Claims | null {
    const end = token.lastIndexOf('.');
    const signature = Buffer.from(token.slice(end + 1), 'base64url');
    const expected = this.signatureOf(token.slice(0, end));
    if (signature.length !== expected.length || !timingSafeEqual(signature, expected)) return null;
    return JSON.parse(Buffer.from(token.split('.')[1] ?? '', 'base64url').toString());
  }

  private signatureOf(content: string): Buffer {
    return createHmac('sha256', this.secret).update(content).digest();
  }
}
