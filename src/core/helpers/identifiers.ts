import { randomUuid } from '@/platform/randomUuid';

const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

export function generateUuid(): string {
  return randomUuid();
}

export function generateRandomString(length: number): string {
  let text = '';
  while (text.length < length) text += ALPHABET[Math.floor(Math.random() * ALPHABET.length)];
  return text;
}
