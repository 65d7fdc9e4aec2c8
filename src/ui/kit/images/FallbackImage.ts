import type { CompoundImage } from './CompoundImage';

/** A picture, and what to show instead, in order, when it can't be loaded. */
export class FallbackImage {
  constructor(
    public image: CompoundImage,
    public fallbacks: CompoundImage[],
  ) {}
}
