/*
 * Finds the level that a number of points has reached, the next one and the way to it. The lookups
 * share one ascending list, and the texts, colors and images are found by keys put together from
 * metal and figure.
 */
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';

/**
 * These words are parts of localization and style keys, so a renamed one needs its keys renamed
 * too.
 */
type Metal = 'bronze' | 'silver' | 'gold';
type Figure = 'Hook' | 'Rod' | 'Fish' | 'Fisherman';

/** A rung of the ladder that experience points lead up. Nobody below 5 points has one. */
export class Level {
  /**
   * Private, so the levels in allLevels are the only ones and can be compared by identity.
   */
  private constructor(
    private readonly metal: Metal,
    private readonly figure: Figure,
    readonly minimumPoints: number,
  ) {}

  /** From the lowest to the highest. */
  static readonly allLevels: readonly Level[] = [
    new Level('bronze', 'Hook', 5),
    new Level('bronze', 'Rod', 300),
    new Level('bronze', 'Fish', 500),
    new Level('bronze', 'Fisherman', 700),
    new Level('silver', 'Hook', 1000),
    new Level('silver', 'Rod', 3000),
    new Level('silver', 'Fish', 5000),
    new Level('silver', 'Fisherman', 7000),
    new Level('gold', 'Hook', 10000),
    new Level('gold', 'Rod', 30000),
    new Level('gold', 'Fish', 40000),
    new Level('gold', 'Fisherman', 50000),
  ];

  /**
   * Relies on the ascending order: 650 points reach 5, 300 and 500, and the last is the bronze
   * Fish.
   */
  static currentLevel(points: number): Level | undefined {
    return Level.achievedLevels(points).at(-1);
  }

  static achievedLevels(points: number): Level[] {
    return Level.allLevels.filter((level) => level.minimumPoints <= points);
  }

  /**
   * A threshold counts as reached, so exactly 700 points lead on to 1000.
   */
  static nextLevel(points: number): Level | undefined {
    return Level.allLevels.find((level) => level.minimumPoints > points);
  }

  static remainingPointsToNextLevel(points: number): number {
    const next = Level.nextLevel(points);
    return next ? next.minimumPoints - points : 0;
  }

  /** From 0 to 1, counted from no points at all. */
  static progress(points: number): number {
    // With 650 points it is 650 / 700, about 0.93; at the top it stays 1.
    const next = Level.nextLevel(points);
    return next ? points / next.minimumPoints : 1;
  }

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

  /**
   * "as const" keeps the exact key, such as BronzeHookIcon, for the type checker.
   */
  private get badge() {
    return `${METAL_NAMES[this.metal]}${this.figure}Icon` as const;
  }
}

/**
 * May stand below the class because the getter reads it later, not while allLevels is built.
 */
const METAL_NAMES = { bronze: 'Bronze', silver: 'Silver', gold: 'Gold' } as const;
