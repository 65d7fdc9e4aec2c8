import { randomUUID } from 'expo-crypto';

const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

export function generateUuid(): string {
  return randomUUID();
}

export function generateRandomString(length: number): string {
  let text = '';
  while (text.length < length) text += ALPHABET[Math.floor(Math.random() * ALPHABET.length)];
  return text;
}
