import { createHash } from 'node:crypto';

/** A UUID made from a name, the same in every build. */
export function stableId(name: string): string {
  const hash = createHash('sha1').update(`lumaro/${name}`).digest();
  hash[6] = ((hash[6] ?? 0) & 0x0f) | 0x50;
  hash[8] = ((hash[8] ?? 0) & 0x3f) | 0x80;
  return hash.toString('hex').replace(/^(.{8})(.{4})(.{4})(.{4})(.{12}).*$/, '$1-$2-$3-$4-$5');
}
