/*
 * A Motif says what a picture shows, and drawMotif turns it into the finished picture by testing
 * which key the object has. Views, portraits and species have fixed sizes, while fish on the
 * ground or in somebody's hands take their format from the seed. Views come from the VIEWS table,
 * which also serves as the background of the photos with hands. People are drawn from a likeness
 * derived from their uid, so a portrait and a photo with a fish show the same look.
 */
import { ANA, ION, MIHAI, PEOPLE } from '../content/people';
import { drawFishInHands } from './fishInHands';
import { drawFishOnGround } from './fishOnGround';
import type { FishName } from './fishShapes';
import { drawLandscape, type Landscape, LIGHTS } from './landscape';
import { drawPerson, lookOf } from './people';
import { drawSpecies } from './speciesPicture';
import { mix, picture } from './svg';

type View = Omit<Landscape, 'width' | 'height' | 'seed'> & { isUpright?: boolean };

/**
 * satisfies checks each entry against View but keeps the literal keys, from which ViewName is
 * built. Order counts too: drawView takes its seed from the position, so a view inserted in the
 * middle redraws those after it.
 */
const VIEWS = {
  'dawn boat': { light: LIGHTS.dawn, land: 'plain', trees: 'round', foreground: ['reeds', 'boat'] },
  'morning pier': { light: LIGHTS.morning, land: 'hills', trees: 'round', foreground: ['pier'] },
  'noon reeds': {
    light: LIGHTS.noon,
    land: 'plain',
    trees: 'round',
    foreground: ['reeds'],
    isUpright: true,
  },
  'evening rods': { light: LIGHTS.evening, land: 'hills', trees: 'poplars', foreground: ['rods'] },
  'sunset angler': {
    light: LIGHTS.sunset,
    land: 'plain',
    trees: 'round',
    foreground: ['chair', 'reeds'],
  },
  'sunset reeds': {
    light: LIGHTS.sunset,
    land: 'hills',
    trees: 'poplars',
    foreground: ['reeds'],
    isUpright: true,
  },
  'night tent': {
    light: LIGHTS.dusk,
    land: 'hills',
    trees: 'firs',
    foreground: ['tent'],
    isUpright: true,
  },
  'fog pier': { light: LIGHTS.fog, land: 'plain', trees: 'poplars', foreground: ['pier', 'reeds'] },
  'autumn boat': { light: LIGHTS.autumn, land: 'hills', trees: 'round', foreground: ['boat'] },
  'autumn reeds': { light: LIGHTS.autumn, land: 'plain', trees: 'poplars', foreground: ['reeds'] },
  'mountain noon': { light: LIGHTS.noon, land: 'mountains', trees: 'firs', foreground: [] },
  'mountain morning': {
    light: LIGHTS.morning,
    land: 'mountains',
    trees: 'firs',
    foreground: ['reeds'],
    isUpright: true,
  },
  'mountain river': {
    light: LIGHTS.morning,
    land: 'mountains',
    trees: 'firs',
    foreground: [],
    river: true,
  },
  'river plain': {
    light: LIGHTS.noon,
    land: 'plain',
    trees: 'poplars',
    foreground: ['reeds'],
    river: true,
    horizon: 0.42,
  },
  'river hills': {
    light: LIGHTS.evening,
    land: 'hills',
    trees: 'round',
    foreground: [],
    river: true,
    horizon: 0.45,
  },
  'wide river': { light: LIGHTS.sunset, land: 'plain', trees: 'poplars', foreground: ['boat'] },
  'sea lagoon': {
    light: LIGHTS.noon,
    land: 'plain',
    trees: 'round',
    foreground: ['boat'],
    horizon: 0.4,
  },
  'pond noon': { light: LIGHTS.morning, land: 'plain', trees: 'round', foreground: ['rods'] },
} satisfies { [name: string]: View };

export type ViewName = keyof typeof VIEWS;

/** What a picture of the sample world shows. */
export type Motif =
  | { view: ViewName }
  | { portrait: string }
  | { species: FishName }
  | { ground: FishName; length: number; seed: number }
  /** Held by somebody. */
  | { hands: FishName; length: number; seed: number; person: string };

/** As phones take them, lying and upright; portraits are square. */
const [LONG, SHORT] = [960, 720];

export function drawMotif(motif: Motif): string {
  if ('view' in motif) return drawView(motif.view);
  if ('portrait' in motif) return drawPortrait(motif.portrait);
  if ('species' in motif) return picture(640, 320, drawSpecies(motif.species, 640, 320));
  const { length, seed } = motif;
  // Seeds divisible by 3 give an upright photo: seed 6 is 720 by 960, seed 7 is 960 by 720.
  const [width, height] = seed % 3 === 0 ? [SHORT, LONG] : [LONG, SHORT];
  if ('ground' in motif) {
    return picture(width, height, drawFishOnGround(motif.ground, length, { width, height, seed }));
  }
  // Seed 6 leaves remainder 1 and picks 'evening rods'. A negative seed would find no entry and
  // fall back to 'morning pier'.
  const view: View = VIEWS[PROUD_VIEWS[seed % PROUD_VIEWS.length] ?? 'morning pier'];
  // river comes after the spread so that it overrides the view: 'river plain' keeps its light,
  // land and horizon here but loses its river.
  const landscape = { ...view, river: false, width, height, seed };
  const look = likenessOf(motif.person);
  return picture(width, height, drawFishInHands(motif.hands, length, look, landscape));
}

function drawView(name: ViewName): string {
  // isUpright only decides the format, so it is taken out before the rest goes to the landscape.
  const { isUpright, ...view }: View = VIEWS[name];
  const [width, height] = isUpright ? [SHORT, LONG] : [LONG, SHORT];
  // The seed is fixed for each name, 3 for 'dawn boat' and 4 for 'morning pier', so a view gets
  // the same one wherever it is used.
  const seed = Object.keys(VIEWS).indexOf(name) + 3;
  return picture(width, height, drawLandscape({ ...view, width, height, seed }));
}

const LIKENESSES: { [uid: string]: number } = { [ANA.uid]: 10, [ION.uid]: 0, [MIHAI.uid]: 12 };

function likenessOf(uid: string) {
  // A uid that is not in PEOPLE gives index -1, which leads to likeness 12 and isWoman false
  // instead of an error. Others without an entry in LIKENESSES get their index plus 13.
  const index = PEOPLE.findIndex((person) => person.uid === uid);
  return lookOf(LIKENESSES[uid] ?? index + 13, PEOPLE[index]?.isWoman ?? false);
}

function drawPortrait(uid: string): string {
  const look = likenessOf(uid);
  // The wall is the jacket's colour mixed strongly towards white, so the background matches the
  // person yet stays lighter.
  const wall = mix(look.jacket, '#ffffff', 0.65);
  return picture(
    600,
    600,
    `<rect width="600" height="600" fill="${wall}"/>
    <g transform="translate(300 290) scale(1.4)">${drawPerson(look)}</g>`,
  );
}

/**
 * drawMotif reads this list only when it is called, so the list may stand below it as long as
 * nothing draws while the module is still loading.
 */
const PROUD_VIEWS: readonly ViewName[] = [
  'morning pier',
  'evening rods',
  'autumn boat',
  'fog pier',
  'river plain',
];
