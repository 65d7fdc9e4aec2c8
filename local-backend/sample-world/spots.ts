import { OTHERS } from './content/people';
import { REVIEWS_OF_SPOTS } from './content/reviewTexts';
import { SPOTS } from './content/spotTexts';
import { waterNamed } from './places';
import type { Story } from './Story';
import { addSpot, review } from './works';

/** Everybody's places to fish, and what others found at those they know of. */
export function tellOfSpots(story: Story): void {
  SPOTS.forEach(({ picture, water, ...facts }, number) => {
    const { author, isHidden } = facts;
    const daysAgo = 12 + number * 8;
    const spot = addSpot(story, {
      ...facts,
      number,
      at: story.daysAgo(daysAgo, 17),
      pictures: [{ view: picture }],
      water: water === null ? null : waterNamed(water),
    });
    if (isHidden) return;
    REVIEWS_OF_SPOTS.slice(number % 3).forEach((said, index) => {
      const visitor = OTHERS[(number * 7 + index * 3) % OTHERS.length]?.uid;
      if (!visitor || visitor === author) return;
      review(story, { spot }, visitor, said, story.daysAgo(daysAgo - 2 - index * 2, 18, number));
    });
  });
}
