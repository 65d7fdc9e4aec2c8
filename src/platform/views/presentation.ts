import type { Presentation } from './presentation.types';

export function presentation(wanted: Presentation | undefined): Presentation | undefined {
  return wanted;
}
