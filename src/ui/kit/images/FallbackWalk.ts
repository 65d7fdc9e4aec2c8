import { CompoundImage, type PictureResizeMode, type PictureSource } from './CompoundImage';

const RESTARTS = 2;

let loads = 0;

/** Steps through a picture and its fallbacks until one of them loads, three times at most. */
export class FallbackWalk {
  private readonly images: CompoundImage[];
  private index = 0;
  private restartsLeft = RESTARTS;

  /** Names the load that is under way: another name means that a load must start. */
  load = ++loads;
  state: 'loading' | 'loaded' | 'failed' = 'loading';

  constructor(
    readonly source: PictureSource | undefined,
    resizeMode: PictureResizeMode | undefined,
    readonly fallbacks: CompoundImage[] | undefined,
  ) {
    const first = source === undefined ? [] : [new CompoundImage(source, resizeMode)];
    this.images = [...new Set([...first, ...(fallbacks ?? [])])].filter(Boolean);
  }

  get current(): CompoundImage | undefined {
    return this.images[this.index];
  }

  /** Whether this is what shows for want of a picture. */
  get isAtLastResort(): boolean {
    return this.index > 0 && this.index === this.images.length - 1;
  }

  /** Goes on after a failure. False when there is nothing left to try. */
  advance(): boolean {
    if (this.index + 1 < this.images.length) {
      this.index += 1;
    } else if (this.restartsLeft > 0) {
      this.index = 0;
      this.restartsLeft -= 1;
    } else {
      this.state = 'failed';
      return false;
    }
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

function isSamePicture(one: CompoundImage | undefined, other: CompoundImage | undefined): boolean {
  if (!one || !other || one.resizeMode !== other.resizeMode) return false;
  return address(one.source) === address(other.source);
}

function address(source: PictureSource) {
  return typeof source === 'number' ? source : source.uri;
}
