import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';

type Metal = 'bronze' | 'silver' | 'gold';
type Figure = 'Hook' | 'Rod' | 'Fish' | 'Fisherman';

/** A rung of the ladder that experience points lead up. Nobody below 5 points has one. */
export class Level {
  private constructor(
    private readonly metal: Metal,
    private readonly figure: Figure,
    readonly minimumPoints: number,
    readonly maximumPoints: number,
  ) {}

  static readonly bronzeHook = new Level('bronze', 'Hook', 5, 299);
  static readonly bronzeRod = new Level('bronze', 'Rod', 300, 499);
  static readonly bronzeFish = new Level('bronze', 'Fish', 500, 699);
  static readonly bronzeFisherman = new Level('bronze', 'Fisherman', 700, 999);
  static readonly silverHook = new Level('silver', 'Hook', 1000, 2999);
  static readonly silverRod = new Level('silver', 'Rod', 3000, 4999);
  static readonly silverFish = new Level('silver', 'Fish', 5000, 6999);
  static readonly silverFisherman = new Level('silver', 'Fisherman', 7000, 9999);
  static readonly goldHook = new Level('gold', 'Hook', 10000, 29999);
  static readonly goldRod = new Level('gold', 'Rod', 30000, 39999);
  static readonly goldFish = new Level('gold', 'Fish', 40000, 49999);
  static readonly goldFisherman = new Level('gold', 'Fisherman', 50000, 59999);

  /** From the lowest to the highest. */
  static readonly allLevels: readonly Level[] = [
    Level.bronzeHook,
    Level.bronzeRod,
    Level.bronzeFish,
    Level.bronzeFisherman,
    Level.silverHook,
    Level.silverRod,
    Level.silverFish,
    Level.silverFisherman,
    Level.goldHook,
    Level.goldRod,
    Level.goldFish,
    Level.goldFisherman,
  ];

  static currentLevel(points: number): Level | undefined {
    return Level.achievedLevels(points).at(-1);
  }

  static achievedLevels(points: number): Level[] {
    return Level.allLevels.filter((level) => level.minimumPoints <= points);
  }

  static nextLevel(points: number): Level | undefined {
    return Level.allLevels.find((level) => level.minimumPoints > points);
  }

  static remainingPointsToNextLevel(points: number): number {
    const next = Level.nextLevel(points);
    return next ? next.minimumPoints - points : 0;
  }

  /** From 0 to 1, counted from no points at all. */
  static progress(points: number): number {
    const next = Level.nextLevel(points);
    return next ? points / next.minimumPoints : 1;
  }

  nextLevel(): Level | undefined {
    return Level.allLevels[Level.allLevels.indexOf(this) + 1];
  }

  // Pictures and texts are looked up when asked for: their modules may still be loading now.

  get title(): string {
    return ApplicationLocalization.instance[`${this.metal}${this.figure}Title`];
  }

  get color(): string {
    return ApplicationStyle.colors[this.metal];
  }

  get image() {
    return ApplicationStyle.images[`small${this.badge}`];
  }

  get largeImage() {
    return ApplicationStyle.images[`large${this.badge}`];
  }

  /** For who hasn't come so far yet. */
  get largeGrayImage() {
    return ApplicationStyle.images[`largeGray${this.figure}Icon`];
  }

  private get badge() {
    return `${METAL_NAMES[this.metal]}${this.figure}Icon` as const;
  }
}

const METAL_NAMES = { bronze: 'Bronze', silver: 'Silver', gold: 'Gold' } as const;
