import { operatingSystem } from '../operatingSystem';

/** A web page: the only thing the in-app browser is given. */
export function isPageAddress(url: string): boolean {
  return /^https?:\/\//i.test(url);
}

/** What other apps of the phone answer: its dialler and its mail. */
export function isSystemAddress(url: string): boolean {
  return /^(tel|telprompt|mailto):/i.test(url);
}

/** Whoever taps by mistake is asked before the phone calls; Android's dialler does so by itself. */
export function callAddress(phoneNumber: string): string {
  return `${operatingSystem === 'ios' ? 'telprompt' : 'tel'}:${phoneNumber}`;
}
