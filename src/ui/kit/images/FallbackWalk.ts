import type { CompoundImage, PictureSource } from './CompoundImage';
import type { FallbackImage } from './FallbackImage';

const RESTARTS = 2;

let loads = 0;

/** Steps through a picture and its fallbacks until one of them loads, three times at most. */
export class FallbackWalk {
  current: CompoundImage;
  private readonly images: CompoundImage[];
  private restartsLeft = RESTARTS;

  /** Names the load that is under way: another name means that a load must start. */
  load = ++loads;
  state: 'loading' | 'loaded' | 'failed' = 'loading';

  constructor(readonly image: FallbackImage) {
    this.current = image.image;
    this.images = [...new Set([image.image, ...image.fallbacks])];
  }

  /** Whether this is what shows for want of a picture. */
  get isAtLastResort(): boolean {
    return this.images.length > 1 && this.current === this.images.at(-1);
  }

  /** Goes on after a failure. False when there is nothing left to try. */
  advance(): boolean {
    const next = this.images[this.images.indexOf(this.current) + 1];
    if (!next && this.restartsLeft === 0) {
      this.state = 'failed';
      return false;
    }
    if (!next) this.restartsLeft -= 1;
    this.current = next ?? this.image.image;
    this.load = ++loads;
    this.state = 'loading';
    return true;
  }

  /** Keeps a picture on screen that another walk loads already, instead of loading it again. */
  takeOver(other: FallbackWalk): void {
    if (other.state === 'failed' || !isSamePicture(this.current, other.current)) return;
    this.load = other.load;
    this.state = other.state;
  }
}

function isSamePicture(one: CompoundImage, other: CompoundImage): boolean {
  return one.resizeMode === other.resizeMode && address(one.source) === address(other.source);
}

function address(source: PictureSource) {
  return typeof source === 'number' ? source : source.uri;
}
