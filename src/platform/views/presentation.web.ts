import type { Presentation } from './presentation.types';

/** Covered screens would be taken out of the page, and their lists would jump to the top. */
export function presentation(_wanted: Presentation | undefined): Presentation {
  return 'transparentModal';
}
