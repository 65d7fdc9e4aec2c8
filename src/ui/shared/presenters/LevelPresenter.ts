/*
 * Turns the points of a user into the model of the current level cell. The points are read once
 * and every figure is worked out from that number, so the levels, the progress and the text agree.
 */
import { fill } from '@/core/helpers/fill';
import { Level } from '@/data/models/Level';
import { User } from '@/data/models/User';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { CurrentLevelCell } from '../rows/CurrentLevelCell';

export class LevelPresenter {
  cardModel(user: User | undefined): CurrentLevelCell.Model {
    const points = User.pointCount(user);
    const currentLevel = Level.currentLevel(points);
    // May be missing; the colour then comes from the current level.
    const nextLevel = Level.nextLevel(points);
    return fill(new CurrentLevelCell.Model(), {
      currentLevel,
      nextLevel,
      progress: Level.progress(points),
      // Of the metal that is worked towards.
      progressColor: (nextLevel ?? currentLevel)?.color,
      remainingPointsTitle: remainingPointsTitle(points),
    });
  }
}

function remainingPointsTitle(points: number): string {
  const { maximumLevelAchievedText, remainingPoints } = ApplicationLocalization.instance;
  const remaining = Level.remainingPointsToNextLevel(points);
  // Nothing remaining means that the top is reached, so a text of its own replaces a count of
  // zero.
  return remaining === 0 ? maximumLevelAchievedText : remainingPoints(remaining.toLocaleString());
}
