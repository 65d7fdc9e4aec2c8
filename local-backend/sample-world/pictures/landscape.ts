/*
 * Composes a waterside view as an SVG string, from the sky down to the things in front. A Light
 * supplies the colours and switches clouds, stars and fog on; a Landscape supplies size, shapes
 * and seed. Land and trees are built once and used twice, upright and mirrored in the water. The
 * painters share one random generator, so adding a draw to one of them changes those that run
 * later. What is painted later covers what came before, hence the fixed order: sky, sun, land,
 * water, reflection, glitter, mist, banks, foreground.
 */
import { curve, downwards, mix, outwards, type Point, polygon, randomNumbers, times } from './svg';

export interface Light {
  sky: readonly [high: string, middle: string, low: string];
  /** Colour of the sun or moon, and where it stands: from the left and from the top. */
  sun: { colour: string; x: number; y: number; size: number };
  /**
   * Nearly everything on land is mixed with this colour, which makes it fit the hour.
   */
  land: string;
  /**
   * Distant land fades towards this colour, and the mist consists of it.
   */
  haze: string;
  water: readonly [far: string, near: string];
  /**
   * Without a colour no clouds are drawn.
   */
  clouds?: string;
  /**
   * Also lights up the inside of the tent.
   */
  stars?: boolean;
  fog?: boolean;
}

/**
 * Using satisfies checks each entry against Light but keeps the exact keys for callers. The sun's
 * position is a share of the whole picture; at the default horizon of 0.5 even the lowest one,
 * 0.43 at sunset, stands above the shore.
 */
export const LIGHTS = {
  dawn: {
    sky: ['#5d7fa8', '#e6b9a6', '#ffe0b5'],
    sun: { colour: '#fff1cf', x: 0.63, y: 0.4, size: 0.042 },
    land: '#33483f',
    haze: '#e3bda4',
    water: ['#f3cfae', '#56748c'],
    clouds: '#f7d6c4',
    fog: true,
  },
  morning: {
    sky: ['#5fa3d3', '#a9d3e8', '#eaf4ee'],
    sun: { colour: '#fffbe8', x: 0.24, y: 0.17, size: 0.05 },
    land: '#3c6b3f',
    haze: '#b9d6dc',
    water: ['#bfdfe6', '#2f7290'],
    clouds: '#ffffff',
  },
  noon: {
    sky: ['#2f86c9', '#74b9e4', '#cfeaf5'],
    sun: { colour: '#ffffff', x: 0.8, y: 0.1, size: 0.045 },
    land: '#3f7a35',
    haze: '#a8cfdf',
    water: ['#8cc6dd', '#1c628c'],
    clouds: '#ffffff',
  },
  evening: {
    sky: ['#496a9b', '#d79a7a', '#ffd08a'],
    sun: { colour: '#fff0b8', x: 0.4, y: 0.36, size: 0.05 },
    land: '#3a4630',
    haze: '#d9a67c',
    water: ['#f5c98c', '#4c5f74'],
    clouds: '#f1b493',
  },
  sunset: {
    sky: ['#3b2f5c', '#c2505a', '#ffb04e'],
    sun: { colour: '#ffe9a0', x: 0.52, y: 0.43, size: 0.06 },
    land: '#231f33',
    haze: '#b65a58',
    water: ['#f79a54', '#3c2c55'],
    clouds: '#d8605a',
  },
  dusk: {
    sky: ['#131d3b', '#3a4a78', '#a98aa0'],
    sun: { colour: '#f6f3df', x: 0.7, y: 0.2, size: 0.035 },
    land: '#111b2a',
    haze: '#56608a',
    water: ['#8d83a3', '#131c36'],
    stars: true,
  },
  fog: {
    sky: ['#a9b7bd', '#cdd5d4', '#e8e8df'],
    sun: { colour: '#fffdf0', x: 0.55, y: 0.27, size: 0.045 },
    land: '#4b5d58',
    haze: '#d5dbd8',
    water: ['#dfe3dd', '#7f969c'],
    fog: true,
  },
  autumn: {
    sky: ['#6d95b8', '#b8cdd3', '#f2e3c4'],
    sun: { colour: '#fff3cf', x: 0.74, y: 0.2, size: 0.045 },
    land: '#8a5a24',
    haze: '#cdbf9f',
    water: ['#dcd2b2', '#3f6273'],
    clouds: '#f6efdf',
  },
} satisfies { [name: string]: Light };

export interface Landscape {
  width: number;
  height: number;
  light: Light;
  /** What stands behind the water. */
  land: 'plain' | 'hills' | 'mountains';
  trees: 'round' | 'poplars' | 'firs';
  /** Share of the picture above the far shore. */
  horizon?: number;
  /**
   * Adds a bank on either side, which narrows the water towards the far shore.
   */
  river?: boolean;
  /**
   * Painted in this order. Rods, tent and chair bring a strip of ground that reaches the bottom
   * edge and hides the lower part of things listed earlier.
   */
  foreground: readonly Foreground[];
  seed: number;
}

export type Foreground = 'reeds' | 'rods' | 'boat' | 'pier' | 'tent' | 'chair';

export function drawLandscape(landscape: Landscape): string {
  const { width, height, light, horizon = 0.5, seed } = landscape;
  const random = randomNumbers(seed);
  const shore = height * horizon;
  const { sun } = light;
  // The size follows the shorter side, so the sun stays a circle of sensible size in upright and
  // wide pictures.
  const [sunX, sunY, sunSize] = [sun.x * width, sun.y * height, sun.size * Math.min(width, height)];
  // Kept in a variable because a second call would draw new random numbers, and the reflection
  // would no longer match the shore.
  const behind = drawLand(landscape, shore, random) + drawTrees(landscape, shore, random);
  // The matrix turns y into 2 * shore - y: with the shore at 300, a treetop at 280 is mirrored at
  // 320. The mask starts at the shore and fades out over 0.34 of the height, so the reflection
  // weakens towards the viewer. The sky reaches 2 units below the shore to leave no seam. The
  // gradient and mask ids are fixed, so two landscapes inlined in one document would share the
  // first one's.
  return `<defs>
    ${downwards('sky', [0, light.sky[0]], [0.6, light.sky[1]], [1, light.sky[2]])}
    ${downwards('water', [0, light.water[0]], [1, light.water[1]])}
    ${outwards('glow', [0, sun.colour, 0.85], [0.25, sun.colour, 0.35], [1, sun.colour, 0])}
    ${outwards('cloud', [0, light.clouds ?? '#fff', 0.75], [1, light.clouds ?? '#fff', 0])}
    ${downwards('mirror', [0, '#fff', 0.62], [1, '#fff', 0])}
    ${downwards('mist', [0, light.haze, 0], [0.5, light.haze, 0.85], [1, light.haze, 0])}
    <mask id="fading"><rect y="${shore}" width="${width}" height="${height * 0.34}" fill="url(#mirror)"/></mask>
  </defs>
  <rect width="${width}" height="${shore + 2}" fill="url(#sky)"/>
  ${light.stars ? drawStars(width, shore, random) : ''}
  <circle cx="${sunX}" cy="${sunY}" r="${sunSize * 7}" fill="url(#glow)"/>
  <circle cx="${sunX}" cy="${sunY}" r="${sunSize}" fill="${sun.colour}"/>
  ${light.clouds ? drawClouds(width, shore, random) : ''}
  ${behind}
  <rect y="${shore}" width="${width}" height="${height - shore}" fill="url(#water)"/>
  <g mask="url(#fading)"><g transform="matrix(1 0 0 -1 0 ${2 * shore})">${behind}</g></g>
  ${drawGlitter(landscape, shore, sunX, random)}
  ${light.fog ? `<rect y="${shore - height * 0.13}" width="${width}" height="${height * 0.24}" fill="url(#mist)"/>` : ''}
  ${landscape.river ? drawBanks(landscape, shore) : ''}
  ${landscape.foreground.map((thing) => FOREGROUNDS[thing](landscape, random)).join('')}`;
}

type Random = () => number;

function drawStars(width: number, shore: number, random: Random): string {
  return times(70, () => {
    // Stars keep to the upper three quarters of the sky, away from the bright horizon.
    const [x, y] = [random() * width, random() * shore * 0.75];
    return `<circle cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" r="${(0.8 + random() * 1.6).toFixed(1)}" fill="#fff" fill-opacity="${(0.3 + random() * 0.6).toFixed(1)}"/>`;
  });
}

function drawClouds(width: number, shore: number, random: Random): string {
  return times(4, () => {
    const [x, y] = [random() * width, shore * (0.12 + random() * 0.42)];
    const size = width * (0.05 + random() * 0.06);
    return times(6, (i) => {
      // Six puffs in a row around x. They are spaced 0.75 of the size apart but reach 1.05 to each
      // side, so they melt into one cloud.
      const left = x + (i - 2.5) * size * 0.75;
      // Zero for the outer puffs and highest for the middle ones, which arches the cloud.
      const rise = Math.sin((i / 5) * Math.PI) * size * 0.25;
      return `<ellipse cx="${left.toFixed(0)}" cy="${(y - rise).toFixed(0)}" rx="${(size * 1.05).toFixed(0)}" ry="${(size * 0.32).toFixed(0)}" fill="url(#cloud)"/>`;
    });
  });
}

/**
 * Listed from far to near, because later ridges are painted over earlier ones. The far ones must
 * be higher to show behind them. Heights are shares of the picture's height.
 */
const RIDGES = {
  plain: [{ height: 0.05, steps: 7 }],
  hills: [
    { height: 0.2, steps: 6 },
    { height: 0.12, steps: 8 },
  ],
  mountains: [
    { height: 0.36, steps: 9 },
    { height: 0.25, steps: 10 },
    { height: 0.13, steps: 8 },
  ],
};

function drawLand({ width, height, light, land }: Landscape, shore: number, random: Random) {
  const ridges = RIDGES[land];
  return ridges
    .map((ridge, layer) => {
      // One point more than steps, from 5% left of the picture to 5% right of it, so that the ends
      // stay out of sight. Each peak reaches 45 to 100% of the ridge's height.
      const points = Array.from({ length: ridge.steps + 1 }, (_, i): Point => [
        (i / ridge.steps) * width * 1.1 - width * 0.05,
        shore - height * ridge.height * (0.45 + random() * 0.55),
      ]);
      // The nearest mountain ridge stays rounded, like foothills.
      const isSharp = land === 'mountains' && layer < 2;
      // The last character, which closes the polygon, is cut off so that the path can continue
      // down to the shore.
      const line = isSharp ? polygon(jagged(points, random)).slice(0, -1) : curve(points);
      // Nearer ridges take more of the land's colour and less haze: three layers get about 0.42,
      // 0.58 and 0.75. The nearest one gets 0.75 however many there are.
      const colour = mix(light.haze, light.land, 0.25 + (0.5 * (layer + 1)) / ridges.length);
      return `<path d="${line}L${width * 1.05} ${shore + 1}L${-width * 0.05} ${shore + 1}Z" fill="${colour}"/>`;
    })
    .join('');
}

function jagged(points: Point[], random: Random): Point[] {
  // Puts a point between each pair, so 10 points become 19.
  return points.flatMap((point, i): Point[] => {
    const next = points[i + 1];
    if (!next) return [point];
    // The draw minus 0.3 is positive more often than not, and y grows downwards, so most of these
    // points dip into notches and some rise to extra peaks. Wider gaps give deeper notches.
    const middle: Point = [
      (point[0] + next[0]) / 2,
      (point[1] + next[1]) / 2 + (random() - 0.3) * Math.abs(next[0] - point[0]) * 0.35,
    ];
    return [point, middle];
  });
}

function drawTrees({ width, height, light, trees }: Landscape, shore: number, random: Random) {
  // Depends on the proportions: 1600 by 900 gives 63 places for trees.
  const count = Math.round(width / (height * 0.028));
  return times(count, (i) => {
    // Each tree stays within its own place, which keeps the row even without looking planted.
    const x = ((i + random() * 0.9) / count) * width;
    // Two waves of different length open clearings: tree 0 comes to 0.91 and stays, tree 3 to 1.62
    // and is left out. The seed plays no part, so the clearings fall at the same numbers each
    // time.
    const gap = Math.sin(i * 0.37) + Math.sin(i * 0.11 + 2) > 1.1;
    if (gap) return '';
    const size = height * (0.03 + random() * 0.035);
    const colour = mix(light.land, random() > 0.5 ? light.haze : '#0d1a12', 0.08 + random() * 0.2);
    return drawTree(trees, x, shore, size, colour);
  });
}

/**
 * y is the shoreline. All three shapes reach a little below it, so no sky shows under them; the
 * water covers the rest, and the mask cuts it from the reflection.
 */
function drawTree(kind: Landscape['trees'], x: number, y: number, size: number, colour: string) {
  switch (kind) {
    case 'firs':
      return `<path d="${polygon([
        [x - size * 0.42, y + 2],
        [x, y - size * 2],
        [x + size * 0.42, y + 2],
      ])}" fill="${colour}"/>`;
    case 'poplars':
      return `<ellipse cx="${x.toFixed(0)}" cy="${(y - size * 1.05).toFixed(0)}" rx="${(size * 0.34).toFixed(1)}" ry="${(size * 1.2).toFixed(1)}" fill="${colour}"/>`;
    case 'round':
      return `<ellipse cx="${x.toFixed(0)}" cy="${(y - size * 0.45).toFixed(0)}" rx="${(size * 0.85).toFixed(1)}" ry="${(size * 0.72).toFixed(1)}" fill="${colour}"/>`;
  }
}

/** Light on the waves: most below the sun, wider and farther apart towards the viewer. */
function drawGlitter(
  { width, height, light }: Landscape,
  shore: number,
  sunX: number,
  random: Random,
) {
  const depth = height - shore;
  const lines = times(150, () => {
    // The power crowds the strokes towards the far shore: a draw of 0.5 becomes 0.33.
    const near = random() ** 1.6;
    const y = shore + 3 + near * depth;
    const spread = width * (0.05 + near * 0.22);
    const below = random() < 0.62;
    // The sum of two draws minus 1 lies between -1 and 1 and is mostly near 0, so the strokes
    // gather under the sun. The others spread over the whole width.
    const x = below ? sunX + (random() + random() - 1) * spread : random() * width;
    const length = (8 + near * 60) * (below ? 1 : 1.5);
    // Strokes away from the sun are fainter and take the colour of the low sky.
    return `<path d="M${x.toFixed(0)} ${y.toFixed(0)}h${length.toFixed(0)}" stroke="${below ? light.sun.colour : light.sky[2]}" stroke-width="${(1 + near * 3.2).toFixed(1)}" stroke-linecap="round" stroke-opacity="${(below ? 0.62 : 0.22).toFixed(2)}"/>`;
  });
  return `<g>${lines}</g>`;
}

function drawBanks({ width, height, light }: Landscape, shore: number): string {
  const colour = mix(light.land, light.haze, 0.12);
  // Starts 10 units outside the picture so that the rounded corners of the closed curve are not
  // seen. At the shore this bank ends at 0.4 of the width and the right one at 0.56, which leaves
  // the river 0.16 there.
  const left: Point[] = [
    [-10, shore],
    [width * 0.4, shore + 1],
    [width * 0.27, shore + height * 0.07],
    [width * 0.3, shore + height * 0.16],
    [width * 0.04, height * 0.87],
    [-10, height * 0.95],
  ];
  const right: Point[] = [
    [width + 10, shore],
    [width * 0.56, shore + 1],
    [width * 0.68, shore + height * 0.09],
    [width * 0.78, shore + height * 0.22],
    [width + 10, height * 0.84],
  ];
  return `<path d="${curve(left, true)}" fill="${colour}"/><path d="${curve(right, true)}" fill="${mix(colour, '#000000', 0.1)}"/>`;
}

/**
 * Only reeds draws from the shared generator. The others look the same for any seed, and adding
 * them does not disturb what follows.
 */
const FOREGROUNDS: Record<Foreground, (landscape: Landscape, random: Random) => string> = {
  reeds({ width, height, light }, random) {
    const colour = mix(light.land, '#0c140d', 0.45);
    return times(46, (i) => {
      // Two stems in three stand on the left, which keeps the middle of the view open.
      const isLeft = i % 3 !== 0;
      // The power pushes stems towards the edges: they stay within 30% of the width on the left
      // and 20% on the right.
      const x = isLeft ? random() ** 1.4 * width * 0.3 : width * (1 - random() ** 1.4 * 0.2);
      const length = height * (0.2 + random() * 0.28);
      const lean = (random() - 0.4) * length * 0.22;
      const tip: Point = [x + lean, height - length];
      // The root lies 4 units below the picture, so the end of the stroke is not seen.
      const stem: Point[] = [[x, height + 4], [x + lean * 0.3, height - length * 0.5], tip];
      const head =
        random() > 0.45
          ? `<rect x="${(tip[0] - height * 0.006).toFixed(1)}" y="${(tip[1] - height * 0.015).toFixed(1)}" width="${(height * 0.012).toFixed(1)}" height="${(height * 0.062).toFixed(1)}" rx="${(height * 0.006).toFixed(1)}" fill="${mix('#5c3a1d', light.land, 0.35)}"/>`
          : '';
      // The leaf bends to the side opposite the stem's lean, apart from a small constant shift to
      // the right.
      const leaf: Point[] = [
        [x, height],
        [x - lean * 0.9 + 8, height - length * 0.45],
        [x - lean * 1.8 + 16, height - length * 0.62],
      ];
      return `<path d="${curve(stem)}" stroke="${colour}" stroke-width="${(height * 0.0042).toFixed(1)}" fill="none"/><path d="${curve(leaf)}" stroke="${colour}" stroke-width="${(height * 0.007).toFixed(1)}" fill="none" stroke-linecap="round"/>${head}`;
    });
  },

  rods(landscape) {
    const { width, height, light } = landscape;
    const dark = mix(light.land, '#0b0f12', 0.7);
    const [x, y] = [width * 0.5, height * 0.86];
    return (
      drawShore(landscape, 0.9) +
      times(3, (i) => {
        // The middle rod stands at x, its neighbours 7.5% of the width to either side.
        const left = x + (i - 1) * width * 0.075;
        // The tips lean less from rod to rod, by 0.17, 0.14 and 0.11 of the width, so the rods fan
        // out a little.
        const tip: Point = [left - width * 0.17 + i * width * 0.03, height * 0.42];
        return `<path d="M${left} ${height * 0.97}L${tip[0]} ${tip[1]}" stroke="${dark}" stroke-width="${height * 0.006}" stroke-linecap="round"/>
        <path d="M${tip[0]} ${tip[1]}L${tip[0] - width * 0.1} ${height * 0.6}" stroke="#fff" stroke-opacity=".45" stroke-width="1.2"/>
        <ellipse cx="${left + 4}" cy="${y + height * 0.045}" rx="${height * 0.019}" ry="${height * 0.014}" fill="${dark}"/>
        <circle cx="${left - width * 0.0205}" cy="${y - height * 0.006}" r="${height * 0.006}" fill="#e2533a"/>`;
      }) +
      `<path d="M${x - width * 0.13} ${y}H${x + width * 0.11}M${x - width * 0.1} ${y}V${height}M${x + width * 0.085} ${y}V${height}" stroke="${dark}" stroke-width="${height * 0.008}" fill="none" stroke-linecap="round"/>`
    );
  },

  boat({ width, height, light }) {
    // Half the length of the hull, which reaches from x - size to x + size.
    const [x, y, size] = [width * 0.55, height * 0.72, Math.min(width, height) * 0.21];
    const hull: Point[] = [
      [x - size, y - size * 0.16],
      [x + size, y - size * 0.2],
      [x + size * 0.78, y + size * 0.14],
      [x - size * 0.76, y + size * 0.16],
    ];
    const wood = mix('#8a4f2a', light.land, 0.25);
    const dark = mix(wood, '#000000', 0.5);
    // The angler comes before the hull, which hides his legs and makes him sit inside the boat.
    return `<ellipse cx="${x}" cy="${y + size * 0.2}" rx="${size * 0.95}" ry="${size * 0.07}" fill="#000" fill-opacity=".25"/>
      ${drawAngler(x - size * 0.1, y - size * 0.12, size * 0.62, light)}
      <path d="${polygon(hull)}" fill="${wood}"/>
      <path d="M${x - size} ${y - size * 0.16}L${x + size} ${y - size * 0.2}" stroke="${dark}" stroke-width="${size * 0.045}" stroke-linecap="round"/>
      <path d="M${x - size * 0.88} ${y}L${x + size * 0.9} ${y - size * 0.03}" stroke="#000" stroke-opacity=".2" stroke-width="${size * 0.02}"/>`;
  },

  pier({ width, height, light }) {
    const wood = mix('#8c6a48', light.land, 0.3);
    const far = height * 0.66;
    // Narrow at the far end and wide at the near one, which gives the depth. The near end lies 5
    // units below the picture.
    const planks: Point[] = [
      [width * 0.36, height + 5],
      [width * 0.47, far],
      [width * 0.56, far],
      [width * 0.72, height + 5],
    ];
    const gaps = times(13, (i) => {
      // The power sets the gaps close together far away and wider apart nearby.
      const near = (i / 13) ** 1.7;
      const y = far + near * (height - far);
      // Follows the edges of the planks: at near = 0.5 the gap runs from 0.415 to 0.64 of the
      // width. The numbers 0.11 and 0.16 are the differences between the corners above and must
      // change with them.
      return `M${width * (0.47 - near * 0.11)} ${y}L${width * (0.56 + near * 0.16)} ${y}`;
    });
    const posts = [0, 0.35, 1].map((near) => {
      // The factor 0.8 keeps the nearest pair of posts inside the picture, at about 0.93 of its
      // height.
      const y = far + near * (height - far) * 0.8;
      const thick = 5 + near * 12;
      return [0.468 - near * 0.085, 0.56 + near * 0.125]
        .map(
          (x) =>
            `<rect x="${width * x - thick / 2}" y="${y - thick * 2.4}" width="${thick}" height="${thick * 5}" rx="2" fill="${mix(wood, '#000000', 0.45)}"/>`,
        )
        .join('');
    });
    return `${posts.join('')}<path d="${polygon(planks)}" fill="${wood}"/><path d="${gaps}" stroke="#000" stroke-opacity=".35" stroke-width="2.5"/>`;
  },

  tent(landscape) {
    const { width, height, light } = landscape;
    const [x, y, size] = [width * 0.68, height * 0.9, Math.min(width, height) * 0.2];
    const cloth = mix('#56703c', light.land, 0.3);
    // An open curve: the fill closes it along the ground, while the outline drawn later leaves
    // that side without a line.
    const dome: Point[] = [
      [x - size, y],
      [x - size * 0.75, y - size * 0.75],
      [x, y - size * 1.05],
      [x + size * 0.75, y - size * 0.75],
      [x + size, y],
    ];
    const door: Point[] = [
      [x - size * 0.42, y],
      [x - size * 0.3, y - size * 0.6],
      [x, y - size * 0.78],
      [x + size * 0.3, y - size * 0.6],
      [x + size * 0.42, y],
    ];
    // At night a lamp seems to burn inside; by day the opening is just darker than the cloth.
    const warm = light.stars ? '#ffcf73' : mix(cloth, '#000000', 0.6);
    return `${drawShore(landscape, 0.84)}
      <path d="${curve(dome)}Z" fill="${cloth}"/><path d="${curve(door)}Z" fill="${warm}"/>
      <path d="${curve(dome)}" fill="none" stroke="#000" stroke-opacity=".3" stroke-width="3"/>
      <path d="M${x} ${y - size * 0.78}V${y}" stroke="#000" stroke-opacity=".35" stroke-width="3"/>`;
  },

  chair(landscape) {
    const { width, height, light } = landscape;
    const size = Math.min(width, height) * 0.24;
    // The ground begins at 0.87 of the height, so the seat at 0.95 stands well on it.
    return drawShore(landscape, 0.87) + drawAngler(width * 0.45, height * 0.95, size, light);
  },
};

function drawShore({ width, height, light }: Landscape, at: number): string {
  // Seeded from its own height, 0.9 giving 900, so the grass neither depends on the landscape's
  // seed nor uses up numbers from the shared generator.
  const random = randomNumbers(Math.round(at * 1000));
  const ground = mix(light.land, '#14200f', 0.3);
  // Runs from 2% left of the picture to 2% right of it, and waves up and down by at most 2% of the
  // height.
  const edge = Array.from({ length: 8 }, (_, i): Point => [
    (i / 7) * width * 1.04 - width * 0.02,
    height * (at + 0.02 * Math.sin(i * 1.9)),
  ]);
  const grass = times(160, () => {
    const x = random() * width;
    // Tufts begin just below the average edge and spread over a tenth of the height.
    const y = height * (at + 0.012 + random() * 0.1);
    const length = height * (0.02 + random() * 0.035);
    return `M${x.toFixed(0)} ${y.toFixed(0)}q${((random() - 0.5) * 8).toFixed(0)} ${(-length * 0.6).toFixed(0)} ${((random() - 0.5) * 20).toFixed(0)} ${(-length).toFixed(0)}`;
  });
  return `<path d="${curve(edge)}L${width} ${height}L0 ${height}Z" fill="${ground}"/>
    <path d="${grass}" stroke="${mix(ground, light.haze, 0.22)}" stroke-width="3" fill="none" stroke-linecap="round"/>`;
}

/** Somebody who sits and fishes, seen from the side and from afar. */
function drawAngler(x: number, y: number, size: number, light: Light): string {
  const dark = mix(light.land, '#10151c', 0.6);
  const jacket = mix('#b4552f', light.land, 0.3);
  // Measures the figure in its own size from the seat at (x, y). Negative values lead left, where
  // he looks, and up.
  const at = (dx: number, dy: number): Point => [x + dx * size, y + dy * size];
  const back: Point[] = [
    at(0.16, 0),
    at(0.2, -0.42),
    at(0.08, -0.66),
    at(-0.1, -0.62),
    at(-0.14, -0.3),
    at(-0.1, 0),
  ];
  const [headX, headY] = at(-0.02, -0.8);
  const [handX, handY] = at(-0.4, -0.42);
  // The rod reaches 1.75 sizes to the left and the line ends 2 sizes away, so the caller has to
  // leave that much room.
  const [tipX, tipY] = at(-1.75, -1.25);
  const [lineX, lineY] = at(-2, 0.06);
  // The jacket covers nothing of the rod's tip, but the arm is painted over its lower end, so the
  // hand seems to hold it. The hat comes last to sit on the head.
  return `<path d="M${handX} ${handY}L${tipX} ${tipY}" stroke="${dark}" stroke-width="${size * 0.025}" stroke-linecap="round"/>
    <path d="M${tipX} ${tipY}L${lineX} ${lineY}" stroke="#fff" stroke-opacity=".5" stroke-width="1.2"/>
    <path d="${curve(back, true)}" fill="${jacket}"/>
    <path d="${curve([at(0.02, -0.5), at(-0.16, -0.36), at(-0.42, -0.42)])}" stroke="${mix(jacket, '#000000', 0.2)}" stroke-width="${size * 0.12}" fill="none" stroke-linecap="round"/>
    <path d="${curve([at(0.1, -0.05), at(-0.3, -0.1), at(-0.36, 0.18)])}" stroke="${dark}" stroke-width="${size * 0.15}" fill="none" stroke-linecap="round"/>
    <circle cx="${headX}" cy="${headY}" r="${size * 0.125}" fill="${mix('#e0ac86', light.land, 0.2)}"/>
    <path d="M${headX - size * 0.25} ${headY - size * 0.03}L${headX + size * 0.13} ${headY - size * 0.03}A${size * 0.135} ${size * 0.135} 0 0 0 ${headX - size * 0.13} ${headY - size * 0.05}Z" fill="${dark}"/>`;
}
