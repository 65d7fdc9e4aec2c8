/*
 * Paints the bottom and top layers of a photo taken from above, as SVG strings. The ground's name
 * selects a painter, which lays an opaque rectangle over the whole picture and scatters shapes on
 * it with random numbers started from the scene's seed. Nearness enlarges the shapes while their
 * number stays fixed, except for planks, where bigger boards mean fewer of them. The light is a
 * half-transparent gradient and must be added after everything else.
 */
import { mix, randomNumbers, stops, times } from './svg';

export type GroundName = 'grass' | 'dry grass' | 'leaves' | 'pebbles' | 'planks' | 'sand';

export interface Scene {
  width: number;
  height: number;
  /**
   * Starts the random numbers and also picks variants directly by its remainder, so it should be a
   * whole number from 0 up.
   */
  seed: number;
  /** How near the phone is held: 1 for a fish of half a metre, more for smaller ones. */
  nearness: number;
}

/** What the fish lies on, as seen from above. */
export function drawGround(name: GroundName, scene: Scene): string {
  // A new generator for each call keeps the ground independent of how many numbers the caller has
  // already drawn.
  return GROUNDS[name](scene, randomNumbers(scene.seed));
}

type Random = () => number;

/**
 * The Record type makes the compiler demand a painter for each new GroundName.
 */
const GROUNDS: Record<GroundName, (scene: Scene, random: Random) => string> = {
  grass: (scene, random) => {
    // Seed 6 leaves remainder 2 and takes the third green; as 6 also divides by 3, it gets daisies
    // too.
    const green = ['#6f9e44', '#80a84a', '#5f9147', '#56803c'][scene.seed % 4] ?? '#6f9e44';
    return (
      drawGrass(scene, random, green) + (scene.seed % 3 === 0 ? drawDaisies(scene, random) : '')
    );
  },
  'dry grass': (scene, random) => drawGrass(scene, random, '#a39a55'),
  // The grass has to come first: its opaque background would hide the leaves.
  leaves: (scene, random) => drawGrass(scene, random, '#7f8444') + drawLeaves(scene, random),
  pebbles: drawPebbles,
  planks: drawPlanks,
  sand: drawSand,
};

/** Blades of one colour are one path: that is much quicker to paint. */
function drawGrass(scene: Scene, random: Random, colour: string): string {
  const { width, height, nearness } = scene;
  const blades = times(7, (shade) => {
    // Odd shades go towards a pale tone and even ones towards a dark one, more strongly with each
    // step, from 0.12 to 0.48.
    const tone = mix(colour, shade % 2 ? '#d3dc84' : '#1b3714', 0.12 + shade * 0.06);
    const path = times(52, () => {
      const length = (32 + random() * 42) * nearness;
      const bend = (random() - 0.5) * 36 * nearness;
      // Blades grow upwards from y, so roots may lie up to one length below the picture. Otherwise
      // the bottom edge would look bare.
      const [x, y] = [random() * width, random() * (height + length)];
      return `M${x.toFixed(0)} ${y.toFixed(0)}q${(bend * 0.2).toFixed(0)} ${(-length * 0.6).toFixed(0)} ${bend.toFixed(0)} ${(-length).toFixed(0)}`;
    });
    return `<path d="${path}" stroke="${tone}"/>`;
  });
  return `<rect width="${width}" height="${height}" fill="${colour}"/>
    <g fill="none" stroke-width="${(4 * nearness).toFixed(1)}" stroke-linecap="round">${blades}</g>`;
}

function drawDaisies({ width, height, nearness }: Scene, random: Random): string {
  return times(8, () => {
    const [x, y] = [random() * width, random() * height];
    const r = 6 * nearness;
    const petals = times(7, (i) => {
      // Seven petals spread evenly around the middle. Their centres are 1.5 radii out, so they
      // overlap each other and the yellow heart leaves no gap.
      const angle = (i / 7) * 2 * Math.PI;
      return `<circle cx="${(x + Math.cos(angle) * r * 1.5).toFixed(1)}" cy="${(y + Math.sin(angle) * r * 1.5).toFixed(1)}" r="${r}"/>`;
    });
    return `<g fill="#fdfdf5">${petals}</g><circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="${r}" fill="#f0bd3a"/>`;
  });
}

function drawLeaves({ width, height, nearness }: Scene, random: Random): string {
  const colours = ['#c9772b', '#d9a13a', '#a4502a', '#8a6a2c'];
  return times(26, (i) => {
    const place = `translate(${(random() * width).toFixed(0)} ${(random() * height).toFixed(0)})`;
    // The leaf is drawn around its own origin, so it turns and grows in place before it is moved.
    const turn = `rotate(${(random() * 360).toFixed(0)}) scale(${(nearness * (0.8 + random() * 0.5)).toFixed(2)})`;
    return `<g transform="${place} ${turn}"><path d="M-30 0Q-8 -20 30 0Q-8 20 -30 0Z" fill="${colours[i % 4]}"/><path d="M-40 0H24" stroke="#5d3a1c" stroke-opacity=".5" stroke-width="2"/></g>`;
  });
}

function drawPebbles({ width, height, nearness }: Scene, random: Random): string {
  const stones = times(8, (shade) => {
    const tone = mix('#6f7370', shade % 2 ? '#d8d2c2' : '#33393b', 0.1 + shade * 0.07);
    const path = times(30, () => {
      const [rx, ry] = [(16 + random() * 30) * nearness, (12 + random() * 20) * nearness];
      const turn = (random() * 180).toFixed(0);
      const [x, y] = [random() * width, random() * height];
      // Half an ellipse. Two of them, there and back, make a stone, provided that their ends lie
      // exactly one long axis apart.
      const arc = `a${rx.toFixed(0)} ${ry.toFixed(0)} ${turn} 1 0`;
      // Takes the rounded angle that is written into the arc, not the raw one, or the ends would
      // miss the axis.
      const [dx, dy] = endOfAxis(rx, Number(turn));
      return `M${(x - dx).toFixed(1)} ${(y - dy).toFixed(1)}${arc} ${(2 * dx).toFixed(1)} ${(2 * dy).toFixed(1)}${arc} ${(-2 * dx).toFixed(1)} ${(-2 * dy).toFixed(1)}Z`;
    });
    return `<path d="${path}" fill="${tone}"/>`;
  });
  return `<rect width="${width}" height="${height}" fill="#4b4f4d"/>
    <g stroke="#23282a" stroke-opacity=".55" stroke-width="3">${stones}</g>`;
}

function endOfAxis(radius: number, degrees: number): [x: number, y: number] {
  const angle = (degrees * Math.PI) / 180;
  // The radius is rounded just as the arc prints it: 20.4 at 90 degrees gives (0, 20).
  return [Math.round(radius) * Math.cos(angle), Math.round(radius) * Math.sin(angle)];
}

function drawPlanks({ width, height, seed, nearness }: Scene, random: Random): string {
  const wood = ['#9a7b58', '#8b8478', '#a98a5e'][seed % 3] ?? '#9a7b58';
  const board = 150 * nearness;
  // The diagonal is the longest distance across, so boards of this reach cover the corners at any
  // angle. A picture of 600 by 800 has a reach of 1000 and needs 7 boards of 150.
  const reach = Math.hypot(width, height);
  const boards = times(Math.ceil(reach / board), (i) => {
    const y = i * board - reach / 2;
    const tone = mix(wood, random() > 0.5 ? '#ffffff' : '#2b1d10', random() * 0.14);
    const grain = times(5, () => {
      const at = (y + random() * board).toFixed(0);
      // The t repeats the curve with its bend mirrored, so the grain swings to one side and then
      // to the other.
      return `M${-reach / 2} ${at}q${reach / 4} ${((random() - 0.5) * 26).toFixed(0)} ${reach / 2} 0t${reach / 2} 0`;
    });
    // The 7 units left off each board let the dark background show as a gap.
    return `<rect x="${-reach / 2}" y="${y}" width="${reach}" height="${board - 7}" fill="${tone}"/>
      <path d="${grain}" stroke="#3b2815" stroke-opacity=".28" stroke-width="3" fill="none"/>`;
  });
  return `<rect width="${width}" height="${height}" fill="#2a2019"/>
    <g transform="translate(${width / 2} ${height / 2}) rotate(${(random() * 60 - 30).toFixed(0)})">${boards}</g>`;
}

function drawSand({ width, height, nearness }: Scene, random: Random): string {
  const grains = times(5, (shade) => {
    const tone = mix('#cdb88c', shade % 2 ? '#ffffff' : '#6b5430', 0.25 + shade * 0.1);
    const path = times(110, () => {
      return `M${(random() * width).toFixed(0)} ${(random() * height).toFixed(0)}h${(2 + random() * 5).toFixed(0)}`;
    });
    return `<path d="${path}" stroke="${tone}" stroke-width="${(3.5 * nearness).toFixed(1)}" stroke-linecap="round"/>`;
  });
  const ripples = times(9, (i) => {
    // One ripple falls in each ninth of the height: with i = 3, a draw of 0.5 and a height of 900
    // it lies at 350.
    const y = ((i + random()) / 9) * height;
    return `M0 ${y.toFixed(0)}q${width / 8} -26 ${width / 4} 0t${width / 4} 0t${width / 4} 0t${width / 4} 0`;
  });
  // Ripples are painted below the grains although the grains take their random numbers first.
  return `<rect width="${width}" height="${height}" fill="#cdb88c"/>
    <path d="${ripples}" stroke="#8d7547" stroke-opacity=".22" stroke-width="${(16 * nearness).toFixed(0)}" fill="none"/>${grains}`;
}

export type LightName = 'day' | 'cloudy' | 'low sun' | 'flash';

/** The light that falls on all of it: the last layer. */
export function drawLight(name: LightName, { width, height, seed }: Scene): string {
  const [inner, outer] = LIGHTS[name];
  const right = seed % 2 === 0;
  // Shares of the picture's width and height. A flash shines from the middle, other light from the
  // upper left or right, depending on the seed.
  const [cx, cy, reach] = name === 'flash' ? [0.5, 0.5, 0.8] : [right ? 0.7 : 0.3, 0.35, 1.1];
  // The inner tint holds up to 0.3 of the radius and then runs to the outer one. With 'flash' the
  // corners reach an opacity of about 0.58. The id is fixed, so two such pictures inlined in one
  // document would share the first gradient.
  return `<defs><radialGradient id="light" cx="${cx}" cy="${cy}" r="${reach}">${stops([
    [0.3, ...inner],
    [1, ...outer],
  ])}</radialGradient></defs>
    <rect width="${width}" height="${height}" fill="url(#light)"/>`;
}

/**
 * The inner tint comes first, then the outer one. Where both have the same colour, only the
 * darkness grows towards the edge.
 */
const LIGHTS: Record<LightName, readonly [Tint, Tint]> = {
  day: [
    ['#0b1f08', 0],
    ['#0b1f08', 0.24],
  ],
  cloudy: [
    ['#22313c', 0.03],
    ['#22313c', 0.34],
  ],
  'low sun': [
    ['#ff9a3c', 0.13],
    ['#5c2440', 0.42],
  ],
  flash: [
    ['#02060c', 0],
    ['#02060c', 1],
  ],
};

type Tint = readonly [colour: string, opacity: number];
