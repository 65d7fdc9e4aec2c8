import { ANA, OTHERS } from './content/people';
import { SPOTS_OF_ANA, SPOTS_OF_OTHERS } from './content/postTexts';
import { REVIEWS_OF_SPOTS } from './content/reviewTexts';
import { waterNamed } from './places';
import type { Story } from './Story';
import { addSpot, review } from './works';

/** Places that people recommend, and what others found there. */
export function tellOfSpots(story: Story): void {
  const ofAna = SPOTS_OF_ANA.map((spot) => ({
    ...spot,
    author: ANA.uid,
    water: 'Lacul Căldărușani',
  }));
  [...ofAna, ...SPOTS_OF_OTHERS].forEach(({ author, name, text, picture, water }, number) => {
    const daysAgo = 12 + number * 14;
    const spot = addSpot(story, {
      author,
      number,
      at: story.daysAgo(daysAgo, 17),
      name,
      text,
      pictures: [{ view: picture }],
      water: waterNamed(water),
    });
    REVIEWS_OF_SPOTS.slice(number % 3).forEach((said, index) => {
      const visitor = OTHERS[(number * 7 + index * 3) % OTHERS.length]?.uid;
      if (!visitor || visitor === author) return;
      review(story, { spot }, visitor, said, story.daysAgo(daysAgo - 2 - index * 2, 18, number));
    });
  });
}
